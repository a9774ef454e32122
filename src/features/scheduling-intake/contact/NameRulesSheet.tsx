/*
 * Lists the rules for names as bullets in a bottom sheet. It has no state: the parent decides
 * through visible whether it is open, and the sheet's backDrop and the button both call the same
 * onClose, so closing has one path.
 */
import { StyleSheet, View } from 'react-native';
import { LRVButton } from '@/components/core/LRVButton';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { Theme } from '@/foundation/theme/Theme';

/**
 * Each text is also the React key of its row, so no two may be equal. They appear in this order.
 */
const rules = [
  CommonTexts.NAME_MUST_INCLUDE_LETTERS,
  CommonTexts.MOST_SPECIAL_CHARACTERS,
  CommonTexts.PERIODS_AND_DASHES_CANNOT_BE,
];

/** Tells what a name may hold. */
export const NameRulesSheet = (sheet: { visible: boolean; onClose: () => void }) => (
  <LRVBottomSheet
    visible={sheet.visible}
    title="Name tips"
    backDrop={sheet.onClose}
    isShowHomeIndicator
  >
    <View style={styles.rules}>
      {rules.map((rule) => (
        <TextView key={rule} size={15} color={Theme.colors.text.secondary}>
          {CommonTexts.BULLET_PONT}
          {rule}
        </TextView>
      ))}
    </View>
    <LRVButton
      type="borderedFilledOrange"
      title={CommonTexts.GOT_IT}
      height={48}
      accessibilityHint="Tap to close the sheet"
      testID="Profile/ChangePassword/cancel-btn"
      onPress={sheet.onClose}
    />
  </LRVBottomSheet>
);

const styles = StyleSheet.create({ rules: { gap: 10, marginTop: 16, marginBottom: 24 } });
