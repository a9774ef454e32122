import { object, string } from 'yup';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';

const run = '[^<>()[\\]\\\\.,;:\\s@"]+';
const localPart = `(${run}(\\.${run})*|".+")`;
const domain =
  '(\\[\\d{1,3}\\.\\d{1,3}\\.\\d{1,3}\\.\\d{1,3}\\]|([A-Za-z\\d-]+\\.){1,2}[A-Za-z]{2,})';

/** An e-mail address as the services take it. */
export const emailPattern = new RegExp(`^${localPart}@${domain}$`);

export const SignupEmailIDSchema = object({
  email: string().matches(emailPattern, CreateAccountTexts.INVALID_EMAIL).required(' '),
});

/** A client number holds letters and digits, at least one of each. */
export const EnterClientIdSchema = object({
  lorvaneClientId: string()
    .matches(/^(?=.*[A-Za-z])(?=.*\d)[A-Za-z\d]+$/, CreateAccountTexts.INVALID_CLIENT_ID)
    .required(' '),
});
