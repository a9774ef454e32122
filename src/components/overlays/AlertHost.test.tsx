/*
 * Drives the queue through `ask`, with one question from before the host is mounted and one that
 * arrives while the first is showing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { tID } from '@/foundation/theme/scaling';
import { ask } from '@/platform/alert';
import { AlertHost } from './AlertHost';

test('questions are shown one after the other, and each button answers its own', () => {
  const answers: string[] = [];
  const button = (text: string, style?: 'cancel') => ({
    text,
    style,
    onPress: () => answers.push(text),
  });

  // Asked before anything listens, so it has to be kept until the host subscribes.
  ask({ title: 'Emergency?', buttons: [button('Not now', 'cancel'), button('Call')] });
  render(<AlertHost />);
  act(() => ask({ title: 'Saved', buttons: [button('Fine')] }));
  expect(screen.queryByText('Saved')).toBeNull();

  fireEvent.press(screen.getByTestId(tID('androidalert/Call')));
  expect(screen.getByText('Saved')).toBeTruthy();
  // `Fine` is the only button and so the closing one, whose test id ends in `okay` whatever its
  // label.
  fireEvent.press(screen.getByTestId(tID('androidalert/okay')));
  expect(screen.toJSON()).toBeNull();
  expect(answers).toEqual(['Call', 'Fine']);
});
