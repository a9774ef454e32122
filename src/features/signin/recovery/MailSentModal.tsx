import { NoticeCard } from '@/components/overlays/NoticeCard';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { openMailInbox } from '@/platform/mailInbox';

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
    message={LoginTexts.LOOK_FOR_EMAIL_RESET_LINK}
    messageTestID="login/migrateduser/mailsent/desc"
    button={{
      title: CreateAccountTexts.OPENEMAIL,
      testID: 'login/migrateduser/mailsent/openemail',
      onPress: openMailInbox,
    }}
    closeButton={{
      hint: 'Click to close the Popup',
      testID: 'login/migrateduser/close',
      iconTestID: 'login/mail-sent-popup/close',
      onPress: onClose,
    }}
  />
);
