/*
 * Shows LRVTextInput in a login form and then alone, with errors, icons, a mask and other looks.
 * In the form useForm holds the values and form.field passes them to the inputs; the single inputs
 * go through Field, which keeps the text in its own state.
 */
import { useRef, useState, type ComponentProps } from 'react';
import { View, type TextInput } from 'react-native';
import { object, string } from 'yup';
import { IconAssets } from '@/components/assets';
import { useForm } from '@/components/forms/useForm';
import { phoneMask } from '@/components/inputs/field/mask';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { ContinueButton } from '@/components/wizard/ContinueButton';

/**
 * The value prop is only the starting text; a later change of it wouldn't reach the state. Text
 * and change handler come after the spread, so a story can't replace them, while the test id and
 * the accessibility label come before it and can be overridden.
 */
const Field = ({ value = '', ...others }: ComponentProps<typeof LRVTextInput>) => {
  const [text, setText] = useState(value);
  return (
    <LRVTextInput
      testID="field"
      accessibilityLbl="Field"
      {...others}
      value={text}
      onChangetext={setText}
    />
  );
};

/**
 * Each check has its own message: a missing address gets the first, a malformed one such as "maya"
 * the second.
 */
const schema = object({
  email: string().required('Enter your email address.').email('Please enter a valid email.'),
  password: string().required('Enter your password.'),
});

export function Form() {
  // The keys email and password must agree between the initial values, the schema and the calls of
  // form.field.
  const form = useForm({ initialValues: { email: '', password: '' }, schema, onSubmit() {} });
  // Lets the return key of the email field move the focus to the password. The ref is null until
  // that input is mounted, hence the optional call. From the password, the return key runs the
  // same submit as the button.
  const password = useRef<TextInput>(null);
  return (
    <View style={{ gap: 12 }}>
      <LRVTextInput
        label="Email address"
        placeholder="Enter your email address"
        keyboardType="email-address"
        autoComplete="email"
        returnKeyType="next"
        {...form.field('email')}
        onSubmitEditing={() => password.current?.focus()}
        testID="email"
      />
      <LRVTextInput
        label="Password"
        placeholder="Enter your password"
        secureTextEntry
        autoComplete="current-password"
        returnKeyType="go"
        inputRef={password}
        {...form.field('password')}
        onSubmitEditing={form.submit}
        testID="password"
      />
      <ContinueButton title="Log in" enabled={form.isValid} onPress={form.submit} />
    </View>
  );
}

/**
 * The error is passed in as text and isn't worked out from "B3lla", so it stays while the name is
 * being corrected.
 */
export const Wrong = () => (
  <Field
    label="Name"
    value="B3lla"
    errorMessagePrefix="Hmm… "
    errorMessage="A name has letters only. Please look at it again, then go on to the next step."
    showErrorImage
    applyInputBorder
  />
);

/**
 * The first field gets its message in full; the second passes "unknown" together with
 * createAccountErrormsg.
 */
export const Whoops = () => (
  <View style={{ gap: 12 }}>
    <Field value="maya@example.com" oopsErrorMsg="That email is taken." oopsErrorMsgBoarder />
    <Field value="maya@example.com" oopsErrorMsg="unknown" createAccountErrormsg />
  </View>
);

export const Ends = () => (
  <View style={{ gap: 12 }}>
    <Field placeholder="Weight" keyboardType="decimal-pad" isSuffix />
    <Field
      value="Sir Barksalot the Third of Halbridge"
      iconSrc={IconAssets.cancelIcon}
      iconStatus
      iconPress={() => undefined}
      accessibilityLblImage="Clear"
    />
  </View>
);

/**
 * The value given is ten bare digits, without any separators.
 */
export const Telephone = () => (
  <Field label="Phone" value="5555550123" keyboardType="phone-pad" mask={phoneMask} />
);

export const Underlined = () => <Field theme="mui" label="City" value="Halbridge" />;

export const TextArea = () => (
  <Field isTextArea inputFieldHeight={120} textAlignVertical="top" placeholder="What’s going on?" />
);
