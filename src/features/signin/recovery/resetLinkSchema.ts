import { object, string } from 'yup';
import { emailPattern } from '@/components/forms/schemas';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';

export const ResetLinkEmailSchema = object({
  email: string()
    .matches(emailPattern, CommonTexts.INVALID_ERROR_MAIL)
    .required(CommonTexts.INVALID_ERROR_MAIL),
});
