import { StyleSheet } from 'react-native';
import { LRVButton } from '@/components/core/LRVButton';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { Theme } from '@/foundation/theme/Theme';

interface VisitKindTipProps {
  visible: boolean;
  isDropOff?: boolean;
  onClose: () => void;
}

/** Explains what a drop-off or an in-room visit is. */
export const VisitKindTip = ({ visible, isDropOff, onClose }: VisitKindTipProps) => (
  <LRVBottomSheet visible={visible} backDrop={onClose} isShowHomeIndicator>
    <TextView
      size={24}
      font={Theme.fonts.GTWalsheimBold}
      color={Theme.colors.text.orange}
      accessibilityRole="header"
    >
      {isDropOff ? CommonTexts.DROP_OFF_DROPSHEET_HEADER : CommonTexts.IN_ROOM_DROPSHEET_HEADER}
    </TextView>
    <TextView size={15} color={Theme.colors.text.secondary} style={styles.text}>
      {isDropOff ? CommonTexts.DROP_OFF_DROPSHEET_CONTENT : CommonTexts.IN_ROOM_DROPSHEET_CONTENT}
    </TextView>
    <LRVButton
      type="borderedFilledOrange"
      title={CommonTexts.GOT_IT}
      height={48}
      accessibilityHint="Tap to close the sheet"
      testID="gotit-btn"
      onPress={onClose}
    />
  </LRVBottomSheet>
);

const styles = StyleSheet.create({ text: { marginTop: 10, marginBottom: 24 } });
