import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { tID } from '@/foundation/theme/scaling';
import { LRVBottomSheet } from './LRVBottomSheet';

test('the sheet asks its owner to close it, whichever way', () => {
  const backDrop = jest.fn();
  const sheet = { backDrop, openDropSheetCallout: 'Calendar', children: <Text>Content</Text> };
  const { rerender } = render(<LRVBottomSheet {...sheet} visible />);
  fireEvent.press(screen.getByTestId(tID('calloutDropsheet')));
  fireEvent.press(screen.getByRole('button', { name: 'Close sheet' }));
  expect(backDrop).toHaveBeenCalledTimes(2);
  expect(screen.getByText('Content')).toBeTruthy();

  rerender(<LRVBottomSheet {...sheet} visible={false} />);
  expect(screen.toJSON()).toBeNull();
});
