import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { announce } from '@/platform/accessibility';
import { phoneMask } from './field/mask';
import { LRVTextInput } from './LRVTextInput';

jest.mock('@/platform/accessibility');

const field = () => screen.getByTestId('field');

test('a password stays hidden until its eye is pressed', () => {
  render(<LRVTextInput secureTextEntry value="secret" testID="field" />);
  expect(field().props.secureTextEntry).toBe(true);
  fireEvent.press(screen.getByLabelText('Show Password'));
  expect(field().props.secureTextEntry).toBe(false);
  expect(screen.getByLabelText('Hide Password')).toBeTruthy();
});

test('a masked field reports and shows the masked text', () => {
  const onChange = jest.fn();
  render(
    <LRVTextInput mask={phoneMask} value="5555550123" onChangetext={onChange} testID="field" />,
  );
  expect(field().props.value).toBe('555-555-0123');
  fireEvent.changeText(field(), '555555');
  expect(onChange).toHaveBeenCalledWith('555-555');
});

test('a masked text that is changed in its middle stays as typed until the field is left', () => {
  let phone = '916-555-0101';
  const draw = () => (
    <LRVTextInput
      mask={phoneMask}
      value={phone}
      onChangetext={(text) => (phone = text)}
      testID="field"
    />
  );
  render(draw());
  const type = (text: string) => {
    fireEvent(field(), 'change', { nativeEvent: { text } });
    fireEvent.changeText(field(), text);
    screen.rerender(draw());
    return field().props.value;
  };
  expect(type('916555-0101')).toBe('916555-0101');
  expect(type('9169555-0101')).toBe('9169555-0101');
  expect(type('91698555-0101')).toBe('91698555-0101');
  expect(phone).toBe('916-985-5501');
  fireEvent(field(), 'endEditing');
  expect(field().props.value).toBe('916-985-5501');
  expect(type('916-985-550')).toBe('916-985-550');
  expect(type('916-985-5507')).toBe('916-985-5507');
});

test('a number may be typed in Arabic, Persian or Hindi digits', () => {
  const onChange = jest.fn();
  render(<LRVTextInput keyboardType="number-pad" onChangetext={onChange} testID="field" />);
  fireEvent.changeText(field(), '٠٩۰۹०९5');
  expect(onChange).toHaveBeenCalledWith('0909095');
});

test.each([{ keyboardType: 'email-address' as const }, { autoComplete: 'email' as const }])(
  'an e-mail address loses the blank that keyboards put behind it: %o',
  (kind) => {
    const onChange = jest.fn();
    render(<LRVTextInput {...kind} onChangetext={onChange} testID="field" />);
    fireEvent.changeText(field(), 'maya@example.com ');
    expect(onChange).toHaveBeenCalledWith('maya@example.com');
    expect(field()).toHaveProp('autoCorrect', false);
  },
);

test('what is wrong is said once, as it is written; a blank message says nothing', async () => {
  render(<LRVTextInput errorMessage=" " testID="field" />);
  expect(field().props['aria-invalid']).toBe(true);

  // What is gone at once isn't said.
  screen.rerender(<LRVTextInput errorMessage="Required." />);
  screen.rerender(<LRVTextInput errorMessage="Too short." errorMessagePrefix="Hmm… " />);
  screen.rerender(<LRVTextInput errorMessage="Too short." errorMessagePrefix="Hmm… " value="a" />);
  await waitFor(() => expect(announce).toHaveBeenCalled());
  expect(jest.mocked(announce).mock.calls).toEqual([['Hmm… Too short.']]);
});

test('the message about an unknown email leads to a new account', () => {
  const onPress = jest.fn();
  render(<LRVTextInput oopsErrorMsg="unknown" createAccountErrormsg oopsErrorHandler={onPress} />);
  fireEvent.press(screen.getByText('create your MyLorvane account'));
  expect(onPress).toHaveBeenCalled();
});
