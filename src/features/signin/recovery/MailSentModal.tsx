import { LRVButton } from '@/components/core/LRVButton';
import { TextView } from '@/foundation/primitives';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { openMailInbox } from '@/platform/mailInbox';
import { NoticeCard } from '@/components/containers/NoticeCard';

interface MailSentModalProps {
  visible: boolean;
  onClose: () => void;
}

/** The link to a new password is on its way. Stays open behind the mail app. */
export const MailSentModal = ({ visible, onClose }: MailSentModalProps) => (
  <NoticeCard
    visible={visible}
    title={LoginTexts.SENT}
    titleTestID="login/migrateduser/mailsent/header"
    closeButton={{
      hint: 'Click to close the Popup',
      testID: 'login/migrateduser/close',
      iconTestID: 'login/mail-sent-popup/close',
      onPress: onClose,
    }}
  >
    <TextView
      size={15}
      align="center"
      color={Theme.colors.text.secondary}
      testID={tID('login/migrateduser/mailsent/desc')}
    >
      {LoginTexts.LOOK_FOR_EMAIL_RESET_LINK}
    </TextView>
    <LRVButton
      type="bordered"
      title={CreateAccountTexts.OPENEMAIL}
      testID={tID('login/migrateduser/mailsent/openemail')}
      onPress={openMailInbox}
    />
  </NoticeCard>
);
