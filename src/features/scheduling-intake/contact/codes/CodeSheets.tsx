import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Channel } from '@/components/codes/channels';
import { useCodeRequest } from '@/components/codes/useCodeRequest';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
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

type SheetName = keyof typeof sheets;

interface CodeSheetsProps {
  first: SheetName;
  /** The guest closed a sheet: nothing is proved. */
  onDismiss: () => void;
  onOTPVerified: () => void;
}

/** Has a guest's stored contact proved by a code: a sheet to send it, then one to type it. */
export function CodeSheets({ first, onDismiss, onOTPVerified }: CodeSheetsProps) {
  const { phone, email } = useAppSelector((state) => state.SCHEDULE_REDUCER.CONTACT_INFO);
  const { sendCode, hasFailed } = useCodeRequest();
  const [name, setName] = useState<SheetName>(first);
  const [isOpen, setIsOpen] = useState(true);

  // A phone cannot open a sheet while another one is closing.
  useEffect(() => {
    if (isOpen) return;
    const timer = setTimeout(() => setIsOpen(true), 1000);
    return () => clearTimeout(timer);
  }, [isOpen]);

  const change = (next: SheetName) => {
    setName(next);
    setIsOpen(false);
  };

  const { channel, instead } = sheets[name];
  const shared = {
    channel,
    destination: channel === 'phone' ? phone : email,
    onInstead: () => change(instead),
  };

  return (
    <LRVBottomSheet visible={isOpen} backDrop={onDismiss} isShowHomeIndicator>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {name === 'SendMobileOtp' || name === 'SendEmailOtp' ? (
          <SendCode
            {...shared}
            onSend={() => {
              sendCode({ channel, Email: channel === 'phone' ? '' : email });
              change(channel === 'phone' ? 'VerifyMobileOtp' : 'VerifyEmailOtp');
            }}
          />
        ) : (
          <VerifyCode
            {...shared}
            isNotSent={hasFailed}
            onResend={(onAnswer) => sendCode({ channel, Email: email, onAnswer })}
            onOTPVerified={onOTPVerified}
          />
        )}
      </ScrollView>
    </LRVBottomSheet>
  );
}

const styles = StyleSheet.create({ content: { gap: 14, paddingTop: 10 } });
