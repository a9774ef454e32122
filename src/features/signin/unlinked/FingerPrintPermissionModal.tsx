import { ButtonRow } from '@/components/core/ButtonRow';
import { LRVButton } from '@/components/core/LRVButton';
import { NoticeCard } from '@/components/overlays/NoticeCard';
import { tID } from '@/foundation/theme/scaling';
import { FingerPrint } from './FingerPrint';

interface FingerPrintPermissionModalProps {
  status: boolean;
  onClose: () => void;
  /** 1 is "Skip", 2 "Enable". */
  onClickable: (answer: 1 | 2) => void;
}

/** Asks whether a finger or a face shall do instead of the password. */
export const FingerPrintPermissionModal = ({
  status,
  onClose,
  onClickable,
}: FingerPrintPermissionModalProps) => (
  <NoticeCard
    visible={status}
    message="Would you like to enable biometrics to sign in?"
    messageTestID={`${ID}/desc`}
    onRequestClose={onClose}
  >
    <FingerPrint testID="login/biometric-permission/biometric-icn" />
    <ButtonRow>
      <LRVButton
        type="borderOnlyShadowBlue"
        title="Skip"
        height={42}
        accessibilityHint="Tap to keep signing in with your password"
        testID={tID(`${ID}/skipbtn`)}
        onPress={() => onClickable(1)}
      />
      <LRVButton
        type="borderedFilledOrange"
        title="Enable"
        height={48}
        accessibilityHint="Tap to sign in with biometrics from now on"
        testID={tID(`${ID}/enablebtn`)}
        onPress={() => onClickable(2)}
      />
    </ButtonRow>
  </NoticeCard>
);

const ID = 'login/fingerprintpermissionmodal';
