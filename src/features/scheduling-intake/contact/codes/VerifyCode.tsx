/*
 * Takes a six-character code, has it checked and shows how that went. The typed code and the
 * outcome of the check come from useCodeCheck; the component itself remembers only whether a code
 * went out again. Sending is the parent's task: it passes isSending and isNotSent down and is
 * called through onResend. A right code swaps the Verify button for a disabled one that shows
 * success, and a second later onOTPVerified runs. A wrong one brings an error and a link to call
 * for help.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { channels, type Channel } from '@/components/codes/channels';
import { OtpInputView } from '@/components/codes/OtpInputView';
import { useCodeCheck } from '@/components/codes/useCodeCheck';
import { CODE_NOT_SENT } from '@/components/codes/useCodeRequest';
import { Held } from '@/components/core/Held';
import { LRVButton } from '@/components/core/LRVButton';
import { Title } from '@/components/core/Title';
import { useAnnouncement } from '@/components/core/useAnnouncement';
import { FieldError } from '@/components/inputs/field/FieldError';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { LinkRow } from '@/components/wizard/LinkRow';
import { openDialPad } from '@/foundation/device/contact';
import { TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { InsteadLink } from './InsteadLink';

interface VerifyCodeProps {
  channel: Channel;
  /** A telephone number or an e-mail address. */
  destination: string;
  /** A code is on its way. */
  isSending: boolean;
  /** The last code did not go out. */
  isNotSent: boolean;
  onInstead: () => void;
  /**
   * Hands the parent a callback for the moment when the new code has gone out. Until it is called,
   * the screen does not say that a code was sent again.
   */
  onResend: (onSent: () => void) => void;
  /** Follows when the guest has seen that the code was right. */
  onOTPVerified: () => void;
}

/**
 * Given to the status text and to the label above the cells alike, so a query for it finds two
 * elements.
 */
const statusID = tID('schedule/steps/guest/verification-email/msg-status-txt');

/** Takes the code that a guest got, and has it checked. */
export function VerifyCode({
  channel,
  destination,
  isSending,
  isNotSent,
  onInstead,
  onResend,
  onOTPVerified,
}: VerifyCodeProps) {
  // The check is told as well when the last code did not go out: the tests expect that a code
  // typed in that state is not called incorrect.
  const { field, code, check, isChecking, verify, clear } = useCodeCheck(isNotSent);
  // Turns true only after a resend has gone out, not for the first code. It picks the text
  // sentAgain over sentTo and brings up the link to call.
  const [isResent, setIsResent] = useState(false);
  const { sentTo, sentAgain, verified } = channels[channel];
  useAnnouncement(isResent && sentAgain);
  useAnnouncement(check === 'passed' && verified);

  // Leaves the success button on screen for 1000 ms before the parent moves on. The effect depends
  // on check alone, since onOTPVerified may be a new function on each render and would start the
  // timer afresh each time. The clean-up stops the timer when check changes or the sheet goes
  // away, so a guest who leaves within that second is not moved on by it.
  useEffect(() => {
    if (check !== 'passed') return;
    const timer = setTimeout(onOTPVerified, 1000);
    return () => clearTimeout(timer);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [check]);

  // Goes back to false before the new request, so that a resend that fails does not leave the
  // claim of an earlier one standing, and a second success is again a change from false to true
  // that can be announced.
  const sendAgain = () => {
    setIsResent(false);
    clear();
    onResend(() => setIsResent(true));
  };

  // True during the second before onOTPVerified runs, when resending is off as well. The Verify
  // button needs check to be undefined: five characters keep it off, six turn it on, and a code
  // that was just refused cannot be sent again as it stands.
  const isPassed = check === 'passed';
  // A code may arrive before the services' answer, which brings what the code is checked with.
  const isReady = code.length === 6 && check === undefined && !isSending;

  // A failed send replaces the status text altogether. Otherwise the phone number follows sentTo
  // on the same line and is left out after a resend, while a mail address gets a line of its own
  // in both cases.
  return (
    <>
      <Title testID={tID('schedule/steps/guest/verification-email/enter-code-lbl')}>
        {CommonTexts.ENTER_VERIFY_CODE}
      </Title>
      {isNotSent ? (
        <TextView size={14} color={Theme.colors.text.darkTxtRed} testID={statusID}>
          {CODE_NOT_SENT}
        </TextView>
      ) : (
        <TextView size={14} color={Theme.colors.text.secondary} testID={statusID}>
          {isResent ? sentAgain : sentTo}
          {channel === 'phone' && !isResent && destination}
          {channel === 'email' && `\n${destination}`}
        </TextView>
      )}
      <View style={styles.code}>
        <TextView
          size={15}
          font={Theme.fonts.PoppinsSemiBold}
          color={Theme.colors.text.secondary}
          testID={statusID}
        >
          {CommonTexts.VERIFICATION_CODE}
        </TextView>
        <OtpInputView {...field} />
        {check === 'failed' && (
          <FieldError>
            {CreateAccountTexts.WHOOPS}
            {CommonTexts.THAT_CODE_WAS_INCORRECT}
          </FieldError>
        )}
      </View>
      {isPassed ? (
        <LRVButton
          type="disabledWithShadowGreenFilled"
          title={verified}
          height={48}
          disabled
          iconSrc={IconAssets.success_Icon}
          iconPosition="right"
          paddingLeft={12}
          accessibilityLabel={CommonTexts.VERIFY}
          accessibilityHint={verified}
          testID="login/button"
        />
      ) : (
        <ContinueButton
          title={CommonTexts.VERIFY}
          enabled={isReady}
          isWaiting={isChecking}
          accessibilityHint={isReady ? 'enabled' : 'disabled'}
          testID="login/button"
          onPress={verify}
        />
      )}
      <LRVButton
        type="borderOnlyShadowOrange"
        title={CommonTexts.RESENT_CODE}
        height={41}
        // No other code is sent while this one is checked.
        disabled={isChecking || isPassed}
        isWaiting={isSending}
        accessibilityLabel={CommonTexts.RESENT_CODE}
        accessibilityHint="Tap to resend the code again"
        testID="Profile/ChangePassword/cancel-btn"
        onPress={sendAgain}
      />
      <Held>
        <InsteadLink channel={channel} onPress={onInstead} />
        {(isResent || check === 'failed') && (
          <LinkRow
            text={CommonTexts.STILL_HAVING_TROUBLE_CALL_TO_SCHEDULE}
            arrow={IconAssets.blueDialer}
            arrowTestID={tID('/contain-icon')}
            accessibilityHint="Tap to call"
            onPress={() => openDialPad(CommonTexts.SUPPORT_NUMBER)}
            testID={tID('/Other-species')}
          />
        )}
      </Held>
    </>
  );
}

const styles = StyleSheet.create({ code: { gap: 8 } });
