import { StyleSheet } from 'react-native';
import { CopyText } from '@/components/core/CopyText';
import { LRVButton } from '@/components/core/LRVButton';
import { titleLook } from '@/components/core/Title';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import type { VisitKind } from '@/foundation/rules/appointments';
import { AppointmentsConstants } from '@/foundation/tables/texts/AppointmentsConstants';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { Theme } from '@/foundation/theme/Theme';

const { IN_ROOM, DROP_OFF, VIRTUAL } = AppointmentsConstants.VISIT;
const tips = { 'In-room': IN_ROOM, 'Drop-off': DROP_OFF, Virtual: VIRTUAL };

interface VisitKindTipProps {
  visible: boolean;
  kind: VisitKind;
  onClose: () => void;
  /** Of the button. */
  testID: string;
}

/** Explains what a drop-off, an in-room or a virtual visit is. */
export const VisitKindTip = ({ visible, kind, onClose, testID }: VisitKindTipProps) => (
  <LRVBottomSheet visible={visible} title={tips[kind].TITLE} backDrop={onClose} isShowHomeIndicator>
    <CopyText {...titleLook}>{tips[kind].TITLE}</CopyText>
    <CopyText size={15} color={Theme.colors.text.secondary} style={styles.text}>
      {tips[kind].MESSAGE}
    </CopyText>
    <LRVButton
      type="borderedFilledOrange"
      title={CommonTexts.GOT_IT}
      height={48}
      accessibilityHint="Tap to close the sheet"
      testID={testID}
      onPress={onClose}
    />
  </LRVBottomSheet>
);

const styles = StyleSheet.create({ text: { marginTop: 10, marginBottom: 24 } });
