import { NoticeCard } from '@/components/overlays/NoticeCard';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { openMailInbox } from '@/platform/mailInbox';

interface ResetLinkSuccessModalProps {
  visible: boolean;
  onClose: () => void;
}

/** The link to a new password is on its way. */
export const ResetLinkSuccessModal = ({ visible, onClose }: ResetLinkSuccessModalProps) => (
  <NoticeCard
    visible={visible}
    title={CreateAccountTexts.EMAIL_SENT}
    titleTestID="login/needhelp/emailsuccessmodal/header"
    message="An email has been sent with instructions to reset your password."
    messageTestID="login/needhelp/emailsuccessmodal/desc"
    button={{
      title: CreateAccountTexts.OPENEMAIL,
      testID: 'login/needhelp/emailsuccessmodal/openemail',
      onPress: () => {
        onClose();
        openMailInbox();
      },
    }}
    onRequestClose={onClose}
    closeButton={{
      hint: 'Tap here to close the Popup',
      testID: 'login/needhelp/emailsuccessmodal/close',
      iconTestID: 'login/resent-link-success-popup/close',
      onPress: onClose,
    }}
  />
);
