import { object, string } from 'yup';
import { emailPattern } from '@/components/forms/schemas';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';

const portalName = /^[A-Za-z\d@._/\\-]+$/;

/** Any e-mail address that an account can have, or a name of the web portal. */
const isUserName = (name = '') => name === '' || portalName.test(name) || emailPattern.test(name);

export const LoginSchema = object({
  emailaddress: string()
    .max(320, LoginTexts.INVALID_PASSWORD)
    .test('user-name', LoginTexts.USERNAME_RULE, isUserName)
    .required(' '),
  password: string().max(64, LoginTexts.INVALID_PASSWORD).required(' '),
});

/** The services know names that are no e-mail addresses by their domain. */
export function withDomain(typed: string) {
  const name = typed.trim();
  return /\S+@\S+\.\S+/.test(name) ? name : `extranet\\${name}`;
}
