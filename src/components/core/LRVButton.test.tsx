/*
 * Renders the button and looks it up by role, spoken name and test id, to check its presses and
 * what its spinners replace.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { LRVButton } from './LRVButton';

test('a button says what it does, and does it unless disabled', () => {
  const onPress = jest.fn();
  // The empty label counts as none, so the spoken name falls back to the title.
  const { rerender } = render(<LRVButton title="Next" accessibilityLabel="" onPress={onPress} />);
  const button = screen.getByRole('button', { name: 'Next' });
  expect(button.props.accessibilityHint).toBe('Tap here to go Next');
  fireEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(1);

  // The same mock is passed again, so a count that stays at 1 shows that the second press did
  // nothing.
  rerender(<LRVButton title="Next" onPress={onPress} disabled />);
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('spinners take the place of the title and of the right icon', () => {
  const button = { title: 'Send', testID: 'send', iconSrc: 1, iconPosition: 'right' } as const;
  const { rerender } = render(<LRVButton {...button} showLoader />);
  expect(screen.queryByText('Send')).toBeNull();
  // "-icn" stands here twice: the button ends the id with it and `LRVIcons` adds its own.
  expect(screen.getByTestId('send/right-icon-icn-icn')).toBeTruthy();

  rerender(<LRVButton {...button} loadingLabRecordDownLoad />);
  expect(screen.getByTestId('send/Send-txt')).toBeTruthy();
  expect(screen.queryByTestId('send/right-icon-icn-icn')).toBeNull();
  // Exactly one: the spinner is in the icon's box and the title has none.
  expect(screen.getAllByTestId('send/loader')).toHaveLength(1);
});
