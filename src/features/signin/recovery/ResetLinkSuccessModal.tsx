import { NoticeCard } from '@/components/containers/NoticeCard';
import { LRVButton } from '@/components/core/LRVButton';
import { TextView } from '@/foundation/primitives';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { openMailInbox } from '@/platform/mailInbox';

interface ResetLinkSuccessModalProps {
  visible: boolean;
  onClose: () => void;
}

/** The link to a new password is on its way. */
export function ResetLinkSuccessModal({ visible, onClose }: ResetLinkSuccessModalProps) {
  const openMail = () => {
    onClose();
    openMailInbox();
  };

  return (
    <NoticeCard
      visible={visible}
      title={CreateAccountTexts.EMAIL_SENT}
      titleTestID="login/needhelp/emailsuccessmodal/header"
      onRequestClose={onClose}
      closeButton={{
        hint: 'Tap here to close the Popup',
        testID: 'login/needhelp/emailsuccessmodal/close',
        iconTestID: 'login/resent-link-success-popup/close-icn',
        onPress: onClose,
      }}
    >
      <TextView
        size={15}
        align="center"
        color={Theme.colors.text.secondary}
        testID={tID('login/needhelp/emailsuccessmodal/desc')}
      >
        An email has been sent with instructions to reset your password.
      </TextView>
      <LRVButton
        type="bordered"
        title={CreateAccountTexts.OPENEMAIL}
        testID={tID('login/needhelp/emailsuccessmodal/openemail')}
        onPress={openMail}
      />
    </NoticeCard>
  );
}
