import { PhoneLink } from '@/components/core/PhoneLink';
import { Title } from '@/components/core/Title';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { TextView } from '@/foundation/primitives';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface LockedAccountSheetProps {
  visible: boolean;
  onClose: () => void;
}

/** Tells how to get back into an account that was locked after too many attempts. */
export const LockedAccountSheet = ({ visible, onClose }: LockedAccountSheetProps) => (
  <LRVBottomSheet
    visible={visible}
    title={LoginTexts.WHOOPS}
    backDrop={onClose}
    isShowHomeIndicator
    closeBtnAccessibilityLabel="Tap to Close"
  >
    <Title>{LoginTexts.WHOOPS}</Title>
    <TextView size={15} color={Theme.colors.text.secondary} style={{ marginTop: 10 }}>
      {LoginTexts.LOCKED_ACCOUNT}
      <PhoneLink number={LoginTexts.HELP_LINE_NUMBER} testID={tID('meridor-alert/modal/close')} />
    </TextView>
  </LRVBottomSheet>
);
