import { object, string } from 'yup';
import { emailPattern } from '@/components/forms/schemas';
import type { useForm } from '@/components/forms/useForm';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import type { ContactInfo } from '@/store/scheduling/types';

/** Letters at both ends; no two periods or hyphens in a row. */
const namePattern = /^[A-Za-z](?!.*[.-]{2})[A-Za-z.-]*[A-Za-z]$/;

const name = (missing: string) =>
  string().required(missing).matches(namePattern, CommonTexts.PLEASE_ENTER_A_VALID_NAME);

export const contactSchema = object({
  firstName: name(CommonTexts.FIRST_NAME_IS_REQUIRED),
  lastName: name(CommonTexts.LAST_NAME_IS_REQUIRED),
  phone: string()
    .required(CommonTexts.PHONE_NUMBER_IS_REQUIRED)
    .matches(/^\d{3}-\d{3}-\d{4}$/, CommonTexts.PELASE_ENTER_A_VALID_PHONE_NUMBER),
  email: string()
    .required(CommonTexts.EMAIL_IS_REQUIRED)
    .matches(emailPattern, CommonTexts.PELASE_ENTER_A_VALID_EMAIL),
});

export type ContactForm = ReturnType<typeof useForm<Pick<ContactInfo, keyof ContactInfo>>>;

const proved = ['phone', 'email', 'firstName', 'lastName'] as const;

/** Is this another contact than the one that a code was asked for? */
export const isOtherContact = (known: ContactInfo, typed: ContactInfo) =>
  proved.some((field) => known[field] !== typed[field]);

/** Where a contact's code goes first: to the mailbox when only that is new, else to the phone. */
export const isMailboxNew = (known: ContactInfo, typed: ContactInfo) =>
  known.phone === typed.phone && known.email !== typed.email;
