/*
 * Lists tips as lines of text above a button. The button calls the same `onClose` as PetSheet's
 * own way of closing, so a caller can't tell the two apart and needs only one handler.
 */
import { StyleSheet, View } from 'react-native';
import { LRVButton } from '@/components/core/LRVButton';
import { TextView } from '@/foundation/primitives';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { Theme } from '@/foundation/theme/Theme';
import { PetSheet, type PetSheetState } from './PetSheet';

interface PetNameTipsProps extends PetSheetState {
  /**
   * Each text is also its React key, so no two tips may be the same. They are shown in the order
   * given.
   */
  tips: string[];
  /** Of the button. */
  testID: string;
}

/** Tells which names the services take. */
export const PetNameTips = ({ tips, testID, ...sheet }: PetNameTipsProps) => (
  <PetSheet title={AddPetTexts.PETNAMETIPS} {...sheet}>
    {tips.map((tip) => (
      <TextView
        key={tip}
        size={15}
        line-h={28}
        color={Theme.colors.text.secondary}
        style={styles.tip}
      >
        {tip}
      </TextView>
    ))}
    <View style={styles.button}>
      <LRVButton
        type="borderedFilledOrange"
        title="Got it!"
        height={48}
        accessibilityLabel="Got it"
        accessibilityHint="Tap to close the sheet"
        testID={testID}
        onPress={sheet.onClose}
      />
    </View>
  </PetSheet>
);

const styles = StyleSheet.create({ tip: { marginBottom: 12 }, button: { marginTop: 12 } });
