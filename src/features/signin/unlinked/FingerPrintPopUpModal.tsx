import { NoticeCard } from '@/components/overlays/NoticeCard';
import { TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { FingerPrint } from './FingerPrint';

interface FingerPrintPopUpModalProps {
  status: boolean;
  onClose: () => void;
  /** Signs in with what the phone keeps. */
  onClickable: () => void;
}

/** Offers to sign in with a finger. */
export const FingerPrintPopUpModal = ({
  status,
  onClose,
  onClickable,
}: FingerPrintPopUpModalProps) => (
  <NoticeCard
    visible={status}
    message="Sign in with your fingerprint."
    messageTestID={`${ID}/desc`}
    onRequestClose={onClose}
    closeButton={{
      hint: 'Tap here to close the Popup',
      testID: `${ID}/closebtn`,
      iconTestID: 'login/biometric-popup/close',
      onPress: onClose,
    }}
  >
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel="Login Biometric"
      accessibilityHint="Tap to Login with Biometric"
      testID={tID(`${ID}/touchbtn`)}
      onPress={onClickable}
    >
      <FingerPrint testID="login/with-biometric/biometric-icn" />
    </TouchableView>
    <TextView
      size={12}
      align="center"
      color={Theme.colors.text.secondary}
      testID={tID(`${ID}/text`)}
    >
      (Touch the fingerprint sensor)
    </TextView>
  </NoticeCard>
);

const ID = 'login/fingerprintpopup';
