import { useSend } from '@/components/core/useSend';
import { liveField } from '@/components/forms/liveField';
import { useForm } from '@/components/forms/useForm';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { useAppDispatch } from '@/store';
import { initEmailID } from '@/store/signin/requests';
import { ResetLinkEmailSchema } from './resetLinkSchema';

interface ResetLinkFormProps {
  placeholder: string;
  onSend?: () => void;
  /** The link is on its way, or no account has this address. */
  onAnswer: (userExists: boolean) => void;
  fieldTestID: string;
  buttonTestID: string;
}

/** Has a link for a new password sent to an e-mail address. */
export function ResetLinkForm({
  placeholder,
  onSend,
  onAnswer,
  fieldTestID,
  buttonTestID,
}: ResetLinkFormProps) {
  const dispatch = useAppDispatch();
  const form = useForm({
    initialValues: { email: '' },
    schema: ResetLinkEmailSchema,
    onSubmit: ({ email }) => send(email),
  });

  const [isSending, send] = useSend((end, email: string) => {
    onSend?.();
    dispatch(
      initEmailID({
        EMAIL_ID: email,
        onEmailSuccess: (userExists) =>
          end(() => onAnswer(userExists), userExists ? LoginTexts.FORGOTPASSWORD_DESC : undefined),
        onFailure: () => end(),
      }),
    );
  });

  return (
    <>
      <LRVTextInput
        {...liveField(form, 'email')}
        editable={!isSending}
        placeholder={placeholder}
        maxLength={320}
        autoComplete="email"
        keyboardType="email-address"
        returnKeyType="send"
        onSubmitEditing={form.submit}
        testID={fieldTestID}
      />
      <ContinueButton
        title={LoginTexts.SEND_MY_RESET_LINK}
        enabled={form.isValid}
        isWaiting={isSending}
        testID={buttonTestID}
        onPress={form.submit}
      />
    </>
  );
}
