import { fireEvent, render, screen } from '@testing-library/react-native';
import { tID } from '@/foundation/theme/scaling';
import { OtpInputView } from './OtpInputView';

test.each([
  ['the same digit, typed after the old one', '11', '134567'],
  ['another, typed before it', '21', '234567'],
  ['a part of a code, pasted after it', '1987', '987567'],
  ['a whole code, pasted after it', '1123451', '123451'],
  ['a whole code, pasted before it', '9876541', '987654'],
  ['a whole code in its place', '123451', '123451'],
])('what is written in a filled cell takes the old digit’s place: %s', (_, text, code) => {
  const handleTextChange = jest.fn();
  render(<OtpInputView handleTextChange={handleTextChange} />);
  const cell = () => screen.getByTestId(tID('otp/cell-0'));
  fireEvent.changeText(cell(), '134567');
  fireEvent(cell(), 'focus');
  fireEvent.changeText(cell(), text);
  expect(handleTextChange).toHaveBeenLastCalledWith(code);
});

test('digits that are faster than the focus fill the next cells, whatever the keyboard writes', () => {
  const handleTextChange = jest.fn();
  render(<OtpInputView handleTextChange={handleTextChange} />);
  const cell = screen.getByTestId(tID('otp/cell-0'));
  fireEvent.changeText(cell, '٤');
  fireEvent.changeText(cell, '٤٢');
  expect(handleTextChange).toHaveBeenLastCalledWith('42');
});
