/*
 * Draws a label with a running character count above a masked input for a new password. Label and
 * input get the same ref, so the label can reach the input it belongs to. The value comes from the
 * caller and is not validated here; passwordRules merely tells the system what a suggested
 * password must look like.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldLabel } from '@/components/inputs/field/FieldLabel';
import { useFieldRef } from '@/components/inputs/field/useFieldRef';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { passwordRules } from './passwordSchema';

/**
 * Has to agree with the 64 in the rules pattern and in passwordRules, both in passwordSchema.ts.
 */
const MAX_LENGTH = 64;

/**
 * Props that are not taken out by name are spread onto the input first, so the masking, length
 * limit and keyboard set after them win over a caller's.
 */
interface NewPasswordFieldProps extends ComponentProps<typeof LRVTextInput> {
  label: string;
  testID: string;
}

/**
 * A hidden field that counts its characters: `{...form.field('password', withoutForbidden)}`.
 */
export function NewPasswordField({
  label,
  placeholder = label,
  value = '',
  inputRef,
  testID,
  ...others
}: NewPasswordFieldProps) {
  const field = useFieldRef(inputRef);
  return (
    <View>
      <FieldLabel field={field} style={styles.label} testID={tID(`${testID}-btn`)}>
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
      </FieldLabel>
      <LRVTextInput
        {...others}
        inputRef={field}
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
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 6 },
});
