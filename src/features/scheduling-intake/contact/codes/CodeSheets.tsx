/*
 * Leads a guest through proving a contact with a code. The parent owns the name of the sheet on
 * show; this component looks up the channel under that name, reads the destination from the store
 * and asks for the next sheet through onChange. The code request is held here and not in a sheet,
 * so that its sending and failed states outlast the change from the send sheet to the verify
 * sheet.
 */
import { StyleSheet, View } from 'react-native';
import type { Channel } from '@/components/codes/channels';
import { useCodeRequest } from '@/components/codes/useCodeRequest';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { useAppSelector } from '@/store';
import { SendCode } from './SendCode';
import { VerifyCode } from './VerifyCode';

/** The sheets by name, and where "Try … instead" leads from each. */
const sheets = {
  SendMobileOtp: { channel: 'phone', instead: 'SendEmailOtp' },
  SendEmailOtp: { channel: 'email', instead: 'SendMobileOtp' },
  VerifyMobileOtp: { channel: 'phone', instead: 'SendEmailOtp' },
  VerifyEmailOtp: { channel: 'email', instead: 'SendMobileOtp' },
} as const satisfies Record<string, { channel: Channel; instead: string }>;

export type CodeSheetName = keyof typeof sheets;

interface CodeSheetsProps {
  name: CodeSheetName;
  onChange: (next: CodeSheetName) => void;
  /** The guest closed a sheet: nothing is proved. */
  onDismiss: () => void;
  onOTPVerified: () => void;
}

/** Has a guest's stored contact proved by a code: a sheet to send it, then one to type it. */
export function CodeSheets({ name, onChange, onDismiss, onOTPVerified }: CodeSheetsProps) {
  const { phone, email } = useAppSelector((state) => state.SCHEDULE_REDUCER.CONTACT_INFO);
  const { isSending, sendCode, hasFailed } = useCodeRequest();
  const { channel, instead } = sheets[name];
  // These two names show SendCode and all others VerifyCode, so a new send sheet in the table has
  // to be added here too.
  const isToSend = name === 'SendMobileOtp' || name === 'SendEmailOtp';
  const shared = {
    channel,
    destination: channel === 'phone' ? phone : email,
    // Leads to the other channel's send sheet even from a verify sheet, as a code has to be asked
    // for there first.
    onInstead: () => onChange(instead),
  };

  // The key makes React mount a new sheet for each name, so digits typed for one channel are not
  // carried over to another.
  return (
    <LRVBottomSheet
      key={name}
      visible
      title={isToSend ? CommonTexts.LETS_GET_VERIFIED : CommonTexts.ENTER_VERIFY_CODE}
      backDrop={onDismiss}
      isShowHomeIndicator
    >
      <View style={styles.content}>
        {isToSend ? (
          <SendCode
            {...shared}
            onSend={() => {
              // Does not wait for the answer: the verify sheet comes up at once and shows through
              // isSending and hasFailed how the request is going.
              sendCode({ channel, Email: channel === 'phone' ? '' : email });
              onChange(channel === 'phone' ? 'VerifyMobileOtp' : 'VerifyEmailOtp');
            }}
          />
        ) : (
          <VerifyCode
            {...shared}
            isSending={isSending}
            isNotSent={hasFailed}
            onResend={(onSent) => sendCode({ channel, Email: email, onSent })}
            onOTPVerified={onOTPVerified}
          />
        )}
      </View>
    </LRVBottomSheet>
  );
}

const styles = StyleSheet.create({ content: { gap: 14, paddingTop: 10 } });
