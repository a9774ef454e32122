/*
 * Asks for an e-mail address and has a link for a new password sent to it. The form checks the
 * address and passes it to the sender, which asks the services and sorts their answer into three
 * cases. An unknown address puts a message at the field, a failure only ends the wait, and a
 * success shows a sent button for a moment before the caller is told. The keyboard's send key and
 * the submit button both go through the form.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import { PhoneLink } from '@/components/core/PhoneLink';
import { Title } from '@/components/core/Title';
import { useIsHeld } from '@/components/core/useHold';
import { useSend } from '@/components/core/useSend';
import { liveField } from '@/components/forms/liveField';
import { SignupEmailIDSchema } from '@/components/forms/schemas';
import { useForm } from '@/components/forms/useForm';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { resumeSteps } from '@/navigation';
import { useAppDispatch } from '@/store';
import { initEmailID } from '@/store/signin/requests';

/**
 * In milliseconds, so the sent button stays for one second.
 */
const SENT_SHOWS_FOR = 1000;

interface ForgotPasswordModalProps {
  /** Whether the sheet is open. */
  status: boolean;
  onClose: () => void;
  /** Called when the mail with the link is on its way. */
  onSuccess: () => void;
}

/** Has a link for a new password sent by e-mail. */
export function ForgotPasswordModal({ status, onClose, onSuccess }: ForgotPasswordModalProps) {
  // The open sheet is mounted only while the flag is true. Each opening therefore starts with an
  // empty field, no sent mark and no unknown address, without anything having to be reset.
  return status ? <OpenSheet onClose={onClose} onSuccess={onSuccess} /> : null;
}

function OpenSheet({ onClose, onSuccess }: Omit<ForgotPasswordModalProps, 'status'>) {
  const dispatch = useAppDispatch();
  const [isSent, setIsSent] = useState(false);
  const isHeld = useIsHeld();
  /** The address that belongs to no account. */
  const [unknownAddress, setUnknownAddress] = useState<string>();
  const form = useForm({
    initialValues: { email: '' },
    schema: SignupEmailIDSchema,
    // The sender is declared further down. That works because this function runs on submit, when
    // the whole component body has been executed, and so it must not be called during the render.
    onSubmit: ({ email }) => send(email),
  });

  // Each way out has to call end, or the sheet goes on waiting with its field locked. An unknown
  // address and a failure do so at once, a success after its delay.
  const [isSending, send] = useSend((end, email: string) => {
    fireAnalyticEvent('Forgot_Password_Submit');
    dispatch(
      initEmailID({
        EMAIL_ID: email,
        onEmailSuccess(userExists) {
          if (!userExists) {
            setUnknownAddress(email);
            return end();
          }
          fireAnalyticEvent('Forgot_Password_Email_Sent');
          // Swaps the submit button for the sent one straight away. As end runs only a second
          // later, the field stays locked meanwhile, and the caller hears of the success after the
          // user has seen it.
          setIsSent(true);
          setTimeout(() => end(onSuccess, LoginTexts.FORGOTPASSWORD_DESC), SENT_SHOWS_FOR);
        },
        // Changes nothing else, so the sheet stays open with the typed address and the user can
        // submit it again.
        onFailure: () => end(),
      }),
    );
  });

  // Always visible, because the parent removes the whole component to close it. The stored address
  // starts as undefined, which an empty field doesn't equal, so no message shows at first.
  return (
    <LRVBottomSheet
      visible
      title={LoginTexts.FORGOTPASSWORD}
      backDrop={onClose}
      isShowHomeIndicator
    >
      <View style={styles.content}>
        <Title testID={tID('login/forgotpassword/header')}>{LoginTexts.FORGOTPASSWORD}</Title>
        <TextView
          size={15}
          color={Theme.colors.text.secondary}
          testID={tID('login/forgotpassword/desc')}
        >
          {LoginTexts.FORGOTPASSWORDDECS}
        </TextView>
        <LRVTextInput
          label={LoginTexts.EMAILADD}
          {...liveField(form, 'email')}
          editable={!isSending}
          placeholder={LoginTexts.ENTER_EMAIL_ADDRESS}
          maxLength={320}
          autoComplete="email"
          keyboardType="email-address"
          returnKeyType="send"
          onSubmitEditing={form.submit}
          oopsErrorMsg={
            form.values.email === unknownAddress ? LoginTexts.FORGOTPASSWORDERRORMSG : ''
          }
          oopsErrorMsgBoarder
          createAccountErrormsg={LoginTexts.WHOOPS_ERROR_MSG}
          oopsErrorHandler={() => {
            // Closes the sheet before the sign-up steps open, so that it doesn't stay open behind
            // them.
            onClose();
            resumeSteps('SignUpForMyLorvane');
          }}
          testID={tID('forgotpassword/enter/email')}
        />
        <TextView size={15} color={Theme.colors.text.secondary}>
          {`${LoginTexts.IF_YOU_STILL_NEED_HELP} ${LoginTexts.CUSTOMERSUPPORT}`}
          <PhoneLink
            number={LoginTexts.HELP_LINE_NUMBER}
            dialsDigits
            accessibilityLabel={`Call ${CreateAccountTexts.SUPPORT_NUMBER}`}
            accessibilityHint={`Tap here to call ${CreateAccountTexts.SUPPORT_NUMBER}`}
            onPress={() => fireAnalyticEvent('Forgot_Password_Support_Number')}
          />
        </TextView>
        <View style={styles.buttons}>
          <View style={styles.button}>
            <LRVButton
              type="retrieveClientIDButton"
              title={LoginTexts.CANCEL}
              height={48}
              disabled={isHeld}
              testID={tID('login/forgotpassword/cancel-btn')}
              onPress={onClose}
            />
          </View>
          <View style={styles.half}>
            {isSent ? (
              <View style={[styles.button, styles.sent]}>
                <LRVButton
                  type="clientIdSent"
                  title={LoginTexts.EMAILSENT}
                  disabled
                  iconSrc={IconAssets.success_Icon}
                  iconPosition="right"
                  iconSize="small"
                  paddingLeft={8}
                />
              </View>
            ) : (
              <ContinueButton
                title={LoginTexts.SUBMIT}
                enabled={form.isValid}
                isWaiting={isSending}
                testID={tID('login/forgotpassword/submit-btn')}
                onPress={form.submit}
              />
            )}
          </View>
        </View>
      </View>
    </LRVBottomSheet>
  );
}

/**
 * The minimum height of 48 matches the Cancel button's, which keeps the row steady when the sent
 * button takes the place of the submit button.
 */
const styles = StyleSheet.create({
  content: { gap: 16 },
  buttons: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  button: { minHeight: 48, justifyContent: 'center', borderRadius: 16 },
  sent: { backgroundColor: Theme.colors.background.sendClientID },
});
