/*
 * Checks three required fields: a phone number with dashes, such as 916-555-0177, a zip code of
 * exactly five digits, and a pet name.
 */
import { object, string } from 'yup';

export const identitySchema = object({
  phoneNumber: string()
    .matches(/^\d{3}-\d{3}-\d{4}$/, 'Please enter a valid phone number.')
    .required(),
  zipCode: string()
    .matches(/^\d{5}$/, 'Please enter a valid zip code.')
    .required(),
  petName: string().required(),
});
