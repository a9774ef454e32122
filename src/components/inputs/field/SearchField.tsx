import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { IconAssets } from '@/components/assets';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { FieldButton } from './FieldButton';
import { TextInputView } from './TextInputView';

const { background, common, text } = Theme.colors;

interface SearchFieldProps {
  value: string;
  onChange: (text: string) => void;
  onFocus?: () => void;
  autoFocus?: boolean;
  maxLength?: number;
  placeholder?: string;
  /** What a screen reader says for the field. */
  spokenName?: string;
  spokenHint?: string;
  /** Shown in place of `placeholder` while the field has the focus. */
  focusedPlaceholder?: string;
  /** Stands before the text. */
  start?: ReactNode;
  /** Of the button at the end, which empties the field. */
  buttonLabel: string;
  buttonHint?: string;
  testID: string;
}

/** The field of a search, with a ring while it has the focus. */
export function SearchField({
  value,
  onChange,
  onFocus,
  autoFocus,
  maxLength,
  placeholder,
  spokenName = placeholder,
  spokenHint,
  focusedPlaceholder = placeholder,
  start,
  buttonLabel,
  buttonHint,
  testID,
}: SearchFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  const field = useRef<TextInput>(null);

  const clear = () => {
    onChange('');
    field.current?.focus();
  };

  return (
    <View style={[styles.ring, isFocused && styles.focusedRing]}>
      <View style={[styles.box, isFocused && styles.focusedBox]}>
        {start}
        <TextInputView
          ref={field}
          value={value}
          onChangeText={onChange}
          onFocus={() => {
            setIsFocused(true);
            onFocus?.();
          }}
          onBlur={() => setIsFocused(false)}
          placeholder={isFocused ? focusedPlaceholder : placeholder}
          accessibilityLabel={spokenName}
          accessibilityHint={spokenHint}
          maxLength={maxLength}
          autoFocus={autoFocus}
          autoComplete="off"
          autoCorrect={false}
          returnKeyType="search"
          color={text.inputBoxTextGray}
          padding-h={start ? 4 : 15}
          style={styles.field}
          testID={testID}
        />
        <FieldButton
          icon={value ? IconAssets.cancelIcon : IconAssets.search}
          label={buttonLabel}
          hint={buttonHint}
          testID={tID('Filter/clear')}
          iconTestID={tID(`${testID}-search-icn`)}
          onPress={clear}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The box itself lines up with what is above and below it.
  ring: { marginHorizontal: -3, padding: 3, borderRadius: 15 },
  focusedRing: { backgroundColor: common.shadowBlue },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: text.inputBoxBorderGray,
    backgroundColor: background.secondary,
  },
  focusedBox: { borderColor: common.borderBlue },
  // A browser's field is wider than its box lets it be, unless told otherwise.
  field: { flex: 1, minWidth: 0, minHeight: 46, backgroundColor: background.transparent },
});
