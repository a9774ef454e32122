import { object, string } from 'yup';
import { CLIENT_CONSENT_TEXTS } from '@/foundation/tables/texts/CLIENT_CONSENT_TEXTS';

/** The initials under the consent. */
export const clientConsentSchema = object({
  intialsVal: string()
    .required(CLIENT_CONSENT_TEXTS.INVALID_INTIAL)
    .max(2, CLIENT_CONSENT_TEXTS.INVALID_INTIAL_MAX_LENGTH)
    .matches(/^[a-zA-Z]*$/, CLIENT_CONSENT_TEXTS.INVALID_INTIAL_NUMBER),
});
