import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ButtonRow } from '@/components/core/ButtonRow';
import { LRVButton } from '@/components/core/LRVButton';
import { PhoneLink } from '@/components/core/PhoneLink';
import { Title } from '@/components/core/Title';
import { useIsHeld } from '@/components/core/useHold';
import { useSend } from '@/components/core/useSend';
import { liveField } from '@/components/forms/liveField';
import { SignupEmailIDSchema } from '@/components/forms/schemas';
import { useForm } from '@/components/forms/useForm';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { useKeyboardOpen } from '@/components/inputs/useKeyboardOpen';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppDispatch } from '@/store';
import { initEmailID } from '@/store/account-creation/requests';
import { isRefusal } from '@/store/api';

const SENT_SHOWS_FOR = 1000;
const titleID = tID('createaccount/singupforlorvane/clientidtitle');

interface FindClientIdSheetProps {
  isOpen: boolean;
  onClose: () => void;
  /** Called when the mail with the number is on its way. */
  onSent: () => void;
}

/** Has the client number mailed to a client who can't find it. */
export function FindClientIdSheet({ isOpen, onClose, onSent }: FindClientIdSheetProps) {
  const dispatch = useAppDispatch();
  const isKeyboardOpen = useKeyboardOpen();
  const [isSent, setIsSent] = useState(false);
  const isHeld = useIsHeld();
  const [hasAccount, setHasAccount] = useState(false);
  /** The address that the services refused to mail a number to. */
  const [refusedAddress, setRefusedAddress] = useState<string>();

  const form = useForm({
    initialValues: { email: '' },
    schema: SignupEmailIDSchema,
    onSubmit: ({ email }) => send(email),
  });

  const finish = () => {
    setIsSent(false);
    form.reset();
    onSent();
  };

  const [isSending, send] = useSend((end, email: string) => {
    fireAnalyticEvent('Send_Client_ID');
    dispatch(
      initEmailID({
        EMAIL_ID: email,
        onEmailSuccess(userExists, clientExists, mailSent) {
          if (clientExists && !userExists && mailSent) {
            setIsSent(true);
            return setTimeout(
              () => end(finish, CreateAccountTexts.SENTREGISTEREMAILADDRESS),
              SENT_SHOWS_FOR,
            );
          }
          if (userExists || !clientExists) {
            setHasAccount(userExists);
            setRefusedAddress(email);
          }
          end();
        },
        onEmailError(failure) {
          if (isRefusal(failure)) setRefusedAddress(email);
          end();
        },
      }),
    );
  });

  const leave = () => {
    form.reset();
    onClose();
  };

  const refusal = hasAccount
    ? CreateAccountTexts.USER_ALREADY_EXISTS_ERR_MSG
    : CreateAccountTexts.WHOOPS_ERROR_MSG;

  return (
    <LRVBottomSheet
      visible={isOpen}
      // The first tap beside the sheet only puts the keyboard away.
      backDrop={isKeyboardOpen ? Keyboard.dismiss : leave}
      isShowHomeIndicator
      openDropSheetCallout={CreateAccountTexts.CONT_FIND_YOUR_CLIENT_ID}
      closeBtnAccessibilityLabel="Close button"
      closeBtnAccessibilityHint="Tap to close"
    >
      <View style={styles.content}>
        <Title testID={titleID}>{CreateAccountTexts.CONT_FIND_YOUR_CLIENT_ID}</Title>
        <TextView size={15} color={Theme.colors.text.secondary} testID={titleID}>
          {CreateAccountTexts.PLEASE_ENTER_YOUR_EMAIL_ADDRESS}
        </TextView>
        <TextView size={15} color={Theme.colors.text.secondary} testID={titleID}>
          {`${CreateAccountTexts.ADDITIONALHELPCONTACTNUMBER_1ND} ${CreateAccountTexts.ADDITIONALHELPCONTACTNUMBER_2ND} `}
          <PhoneLink
            number={LoginTexts.HELP_LINE_NUMBER}
            dialsDigits
            accessibilityLabel={`Call ${CreateAccountTexts.SUPPORT_NUMBER}`}
            accessibilityHint={`Tap here to call ${CreateAccountTexts.SUPPORT_NUMBER}`}
          />
        </TextView>
        <LRVTextInput
          label={CreateAccountTexts.EMAIL_ADDRESS}
          {...liveField(form, 'email')}
          editable={!isSending}
          placeholder={CreateAccountTexts.ENTER_YOUR_EMAIL_ADDRESS}
          maxLength={320}
          keyboardType="email-address"
          autoComplete="email"
          returnKeyType="send"
          onSubmitEditing={form.submit}
          oopsErrorMsg={form.values.email === refusedAddress ? refusal : ''}
          testID={tID('addpet/breed/seach')}
        />
        <ButtonRow>
          <LRVButton
            type="retrieveClientIDButton"
            title={CreateAccountTexts.CANCEL}
            height={48}
            disabled={isHeld}
            accessibilityHint="Tap here to cancel"
            testID={titleID}
            onPress={leave}
          />
          {isSent ? (
            <View style={styles.sent}>
              <LRVButton
                type="clientIdSent"
                title={CreateAccountTexts.EMAIL_SENT}
                disabled
                iconSrc={IconAssets.success_Icon}
                iconPosition="right"
                iconSize="small"
                paddingLeft={8}
                testID={titleID}
              />
            </View>
          ) : (
            <ContinueButton
              title={CreateAccountTexts.SEND_CLIENT_ID}
              enabled={form.isValid}
              isWaiting={isSending}
              accessibilityHint={form.isValid ? 'Tap here to send clientID' : 'disabled'}
              testID={titleID}
              onPress={form.submit}
            />
          )}
        </ButtonRow>
      </View>
    </LRVBottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  sent: {
    minHeight: 48,
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: Theme.colors.background.sendClientID,
  },
});
