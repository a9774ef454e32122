/*
 * Adds a required e-mail address to the shared password rules. The call to shape returns a new
 * schema, so ResetPasswordSchema itself stays unchanged.
 */
import { string } from 'yup';
import { ResetPasswordSchema } from '@/components/accounts/passwordSchema';
import { emailPattern } from '@/components/forms/schemas';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';

export const profileSchema = ResetPasswordSchema.shape({
  email: string().matches(emailPattern, CreateAccountTexts.INVALID_EMAIL1).required(),
});
