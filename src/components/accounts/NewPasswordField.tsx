import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { passwordRules } from './passwordSchema';

const MAX_LENGTH = 64;

interface NewPasswordFieldProps extends ComponentProps<typeof LRVTextInput> {
  label: string;
  testID: string;
}

/**
 * A hidden field that counts its characters: `{...form.field('password', withoutForbidden)}`.
 */
export const NewPasswordField = ({
  label,
  placeholder = label,
  value = '',
  testID,
  ...field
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
      {...field}
      value={value}
      placeholder={placeholder}
      maxLength={MAX_LENGTH}
      secureTextEntry
      keyboardType="ascii-capable"
      autoComplete="new-password"
      passwordRules={passwordRules}
      testID={tID(testID)}
    />
  </View>
);

const styles = StyleSheet.create({
  label: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 6 },
});
