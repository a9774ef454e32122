import { View } from 'react-native';
import { LRVButton } from '@/components/core/LRVButton';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { TextView } from '@/foundation/primitives';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface FingerPrintErrorModalProps {
  status: boolean;
  onClose: () => void;
}

/** Finger or face alone don't say who wants to sign in. */
export const FingerPrintErrorModal = ({ status, onClose }: FingerPrintErrorModalProps) => (
  <LRVBottomSheet
    visible={status}
    title={LoginTexts.BIOMETRICS_NEED_USERNAME}
    backDrop={onClose}
    isShowHomeIndicator
    closeBtnAccessibilityLabel="close"
    closeBtnAccessibilityHint="Tap to close dropsheet"
  >
    <View style={{ gap: 24 }}>
      <TextView
        size={15}
        color={Theme.colors.text.secondary}
        testID={tID('login/fingerprinterrormodal/desc')}
      >
        {LoginTexts.BIOMETRICS_NEED_USERNAME}
      </TextView>
      <LRVButton
        type="borderedFilledOrange"
        title="Got it"
        height={48}
        accessibilityHint="Tap to close dropsheet"
        testID={tID('login/fingerprinterrormodal/gotItbutton')}
        onPress={onClose}
      />
    </View>
  </LRVBottomSheet>
);
