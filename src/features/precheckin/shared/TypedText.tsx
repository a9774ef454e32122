/*
 * Shows a text area with a counter below it. The text itself stays with the parent: what is typed
 * goes through KEYBOARD_REGEX before `onChange`, and the field and the counter both show the
 * `value` that comes back.
 */
import { StyleSheet, View } from 'react-native';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { TextView } from '@/foundation/primitives';
import { PrecheckinTexts } from '@/foundation/tables/texts/PrecheckinTexts';
import { getKeyBoardType } from '@/foundation/theme/platformLayout';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/**
 * Used for the field's limit and for the counter, so the two agree. An emoji often counts as two,
 * since `length` counts UTF-16 units.
 */
const MAX_LENGTH = 255;

interface TypedTextProps {
  value: string;
  /**
   * Gets the text after the replacement. The parent has to hand it back as `value`, or the counter
   * stays behind.
   */
  onChange: (text: string) => void;
  placeholder?: string;
  /** The question that the text answers. */
  label?: string;
  height: number;
  /**
   * The bare id; `tID` is applied here.
   */
  testID: string;
}

/** A client's own words, without what the hospitals' system can't hold. */
export const TypedText = ({
  value,
  onChange,
  placeholder,
  label,
  height,
  testID,
}: TypedTextProps) => (
  <View>
    <LRVTextInput
      value={value}
      onChangetext={(typed) => onChange(typed.replace(PrecheckinTexts.KEYBOARD_REGEX, ''))}
      placeholder={placeholder}
      accessibilityLbl={label}
      isTextArea
      applyInputBorder
      inputFieldHeight={height}
      maxLength={MAX_LENGTH}
      keyboardType={getKeyBoardType()}
      returnKeyType="done"
      textAlignVertical="top"
      font-size={15}
      testID={tID(testID)}
    />
    <TextView size={11} align="right" color={Theme.colors.text.txtGray} style={styles.count}>
      {`${value.length}/${MAX_LENGTH}`}
    </TextView>
  </View>
);

const styles = StyleSheet.create({ count: { marginTop: 4 } });
