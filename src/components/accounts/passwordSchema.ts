import { object, ref, string } from 'yup';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';

const rules = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*[!@#$%^&*])[A-Za-z\d!@#$%^&*]{9,64}$/;

export const newPassword = string()
  .matches(rules, LoginTexts.PASSWORD_RULES_ERROR_MSG)
  .required(CommonTexts.FIELD_REQUIRED);

/** The password typed once more has to match the first one. */
export const repeated = (field: string) =>
  string()
    .when(field, ([first], schema) =>
      first ? schema.oneOf([ref(field)], LoginTexts.PASSWORDS_DO_NOT_MATCH) : schema,
    )
    .required(CommonTexts.FIELD_REQUIRED);

export const ResetPasswordSchema = object({
  password: newPassword,
  confirmPassword: repeated('password'),
});

/** The rules in the words of iOS, so that a suggested password keeps them. */
export const passwordRules =
  'minlength: 9; maxlength: 64; required: lower; required: upper; required: digit; required: [!@#$%^&*];';

/** Leaves out what no password may hold. */
export const withoutForbidden = (text: string) => text.replace(/[^A-Za-z\d!@#$%^&*]/g, '');
