import type { Ref } from 'react';
import { StyleSheet, View, type TextInput, type TextInputProps } from 'react-native';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { passwordRules, withoutForbidden } from './passwordSchema';

const MAX_LENGTH = 64;

interface NewPasswordFieldProps extends Pick<
  TextInputProps,
  'onFocus' | 'onSubmitEditing' | 'returnKeyType'
> {
  label: string;
  value: string;
  /** Gets the text without what no password may hold. */
  onChange: (text: string) => void;
  error?: string;
  isValid: boolean;
  testID: string;
  inputRef?: Ref<TextInput>;
}

/** A hidden field that counts its characters. */
export const NewPasswordField = ({
  label,
  value,
  onChange,
  error,
  testID,
  ...input
}: NewPasswordFieldProps) => (
  <View>
    <View style={styles.label}>
      <TextView
        size={15}
        font={Theme.fonts.PoppinsSemiBold}
        color={Theme.colors.text.secondary}
        testID={tID('Login/ResetPassword/title')}
      >
        {label}
      </TextView>
      <TextView size={13} testID={tID('Login/ResetPassword/title')}>
        {`${value.length}/${MAX_LENGTH}`}
      </TextView>
    </View>
    <LRVTextInput
      {...input}
      value={value}
      onChangetext={(text) => onChange(withoutForbidden(text))}
      placeholder={label}
      maxLength={MAX_LENGTH}
      secureTextEntry
      keyboardType="ascii-capable"
      autoComplete="new-password"
      passwordRules={passwordRules}
      applyInputBorder
      errorMessage={error}
      testID={tID(testID)}
    />
  </View>
);

const styles = StyleSheet.create({
  label: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 6 },
});
