/*
 * Shows a notice card that says the sign-in did not work and offers the help line's number as a
 * phone link. It keeps no state: status opens it, and the parent has to lower status in answer to
 * the callbacks. The Okay button reports through onClickable, while the close button and the
 * card's own close request both end in onClose.
 */
import { PhoneLink } from '@/components/core/PhoneLink';
import { NoticeCard } from '@/components/overlays/NoticeCard';
import { TextView } from '@/foundation/primitives';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface FailedResponseModalProps {
  /** Open while true. */
  status: boolean;
  onClose: () => void;
  /** "Okay". */
  onClickable: (button: number) => void;
}

/** A new user could not be signed in. */
export const FailedResponseModal = ({ status, onClose, onClickable }: FailedResponseModalProps) => (
  <NoticeCard
    visible={status}
    title={LoginTexts.WHOOPS}
    titleTestID="login/failedresponsemodal/header"
    button={{
      title: LoginTexts.OKAY,
      testID: 'login/failedresponsemodal/okaybtn',
      // The card has a single action button, so the number passed is the constant 1.
      onPress: () => onClickable(1),
    }}
    onRequestClose={onClose}
    closeButton={{
      hint: 'Tap here to close the Popup',
      testID: 'login/failedresponsemodal/closebtn',
      iconTestID: 'login/whoops/close',
      onPress: onClose,
    }}
  >
    <TextView
      size={15}
      align="center"
      color={Theme.colors.text.secondary}
      testID={tID('login/failedresponsemodal/desc')}
    >
      {"That's not right. Check your info and try again. Need help? Call our support hotline at "}
      <PhoneLink
        number={LoginTexts.HELP_LINE_NUMBER}
        dialsDigits
        testID={tID('login/failedresponsemodal/mobilenumber')}
      />
    </TextView>
  </NoticeCard>
);
