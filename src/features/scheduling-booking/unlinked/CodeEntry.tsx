import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LottieAnimations } from '@/components/assets/LottieAnimations';
import type { Channel } from '@/components/codes/channels';
import { OtpInputView } from '@/components/codes/OtpInputView';
import { useCodeCheck } from '@/components/codes/useCodeCheck';
import { useCodeRequest } from '@/components/codes/useCodeRequest';
import { LottiePlayer } from '@/components/core/LottiePlayer';
import { Title } from '@/components/core/Title';
import { ModalPage } from '@/components/unlinked/ModalPage';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { LinkRow } from '@/components/wizard/LinkRow';
import { openDialPad } from '@/foundation/device/contact';
import { ImageView, TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goBack, type RouteParams } from '@/navigation';
import { startTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import { setHideErrorMsg } from '@/store/signin/slice';
import { useBooking } from '../review/useBooking';

/** Takes the code that proves a guest's contact, and books the visit as soon as it is right. */
export function CodeEntry({ channel }: { channel: Channel }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NativeStackNavigationProp<RouteParams>>();
  const email = useAppSelector((state) => state.SCHEDULE_REDUCER.CONTACT_INFO.email);
  const { isSending, sendCode, hasFailed: isNotSent } = useCodeRequest();
  const { field, code, check, isChecking, verify, clear } = useCodeCheck(isNotSent);
  const [isResent, setIsResent] = useState(false);
  const { book } = useBooking({
    bookedTag: 'guest_appt_appointmentconfirmed',
    onFailed: goBack,
  });
  const way = ways[channel];
  const titleID = tID(`${way.id}/enter-code-lbl`);
  const statusID = tID(`${way.id}/msg-status-txt`);

  const [trace] = useState(() => startTrace(way.trace));
  useEffect(() => trace.stop(), [trace]);

  const hasFailed = check === 'failed';
  // After a wrong code the number to call stays, also while the next code is typed.
  const [neededHelp, setNeededHelp] = useState(false);
  if (hasFailed && !neededHelp) setNeededHelp(true);

  const isPassed = check === 'passed';
  useEffect(() => {
    if (isPassed) return book();
    // What goes wrong with the code is told here, not by the app's error sheet.
    dispatch(setHideErrorMsg(true));
    return () => void dispatch(setHideErrorMsg(false));
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isPassed]);

  const sendAgain = () =>
    sendCode({
      channel,
      Email: email,
      onSent() {
        setIsResent(true);
        clear();
      },
    });

  if (isChecking || isPassed) {
    return (
      <ModalPage>
        <LottiePlayer
          source={LottieAnimations[isPassed ? 'unlock_animation' : 'lock_spinning']}
          loop
          style={styles.lock}
        />
        <Title align="center" testID={titleID}>
          {CommonTexts.VERIFYING}
        </Title>
        <Line testID={statusID}>{CommonTexts.VERIFY_PROCESS}</Line>
      </ModalPage>
    );
  }

  return (
    <ModalPage>
      <ImageView
        source={IconAssets.ic_locked_icon}
        resizeMode="contain"
        accessibilityLabel="Lock Icon"
        accessibilityHint="Image of lock icon"
        testID={tID(`${way.id}/lock-icn`)}
        style={styles.lock}
      />
      <Title align="center" testID={titleID}>
        {CommonTexts.ENTER_VERIFY_CODE}
      </Title>
      {hasFailed ? (
        <Line color={Theme.colors.text.darkTxtRed} testID={tID(`${way.id}/error-txt`)}>
          {CommonTexts.VERIFY_ERROR}
        </Line>
      ) : (
        <Line testID={statusID}>{isResent ? way.sentAgain : way.sent}</Line>
      )}
      <View style={styles.code}>
        <OtpInputView {...field} autoFocus={channel === 'email'} />
      </View>
      <View style={styles.code}>
        <ContinueButton
          title={CommonTexts.VERIFY}
          enabled={code.length === 6 && !isSending}
          accessibilityHint="Tap to check the code"
          testID={tID(`${way.id}/verify-btn`)}
          onPress={verify}
        />
      </View>
      <Line testID={tID(`${way.id}/not-get-txt`)}>{way.question}</Line>
      <View>
        <LinkRow
          role="button"
          icon={IconAssets.ic_SMS_icon}
          iconTestID={tID(`${way.id}/sms-icn`)}
          text={CommonTexts.SEND_AGAIN}
          accessibilityLabel="Send again text"
          accessibilityHint="Text of send again"
          testID={tID(`${way.id}/send-again-txt`)}
          onPress={sendAgain}
        />
        <LinkRow
          role="button"
          icon={IconAssets.ic_Email_icon}
          iconTestID={tID(`${way.id}/email-icn`)}
          text={way.instead}
          testID={tID(way.insteadID)}
          onPress={() => navigation.replace(way.twin)}
        />
        {(isResent || neededHelp) && (
          <LinkRow
            role="button"
            icon={IconAssets.ic_phone_icon}
            iconTestID={tID(`${way.id}/call-icn`)}
            text={`Call us at ${CommonTexts.SUPPORT_NUMBER} >`}
            accessibilityHint="Tap to call"
            testID={tID(`${way.id}/email-get-txt`)}
            onPress={() => openDialPad(CommonTexts.SUPPORT_NUMBER)}
          />
        )}
      </View>
    </ModalPage>
  );
}

interface LineProps {
  children: string;
  color?: string;
  testID: string;
}

const Line = ({ color = Theme.colors.text.secondary, ...others }: LineProps) => (
  <TextView size={15} align="center" color={color} accessibilityLiveRegion="polite" {...others} />
);

const ways = {
  phone: {
    id: 'schedule/steps/guest/verification',
    trace: 'MakeAppointmentGuest.Verification',
    sent: CommonTexts.TEXTED_TO_YOU,
    sentAgain: CommonTexts.TEXTED_YOU_AGAIN,
    question: CommonTexts.DIDNT_GET_CODE,
    instead: CommonTexts.USE_EMAIL,
    insteadID: 'schedule/steps/guest/verification/email-get-txt',
    twin: 'GuestValidationEmail',
  },
  email: {
    id: 'schedule/steps/guest/verification-email',
    trace: 'MakeAppointmentGuest.VerificationEmail',
    sent: CommonTexts.EMAILED_TO_YOU,
    sentAgain: CommonTexts.EMAILED_YOU_AGAIN,
    question: CommonTexts.DIDNT_GET_EMAIL,
    instead: CommonTexts.USE_MOBILE,
    insteadID: 'schedule/steps/guest/verification-email-email/email-get-txt',
    twin: 'GuestValidation',
  },
} as const;

const styles = StyleSheet.create({
  lock: { width: 100, height: 100, flexGrow: 0 },
  code: { width: '100%', maxWidth: 380 },
});
