/*
 * Checks with a single record that a year starts closed, opens on a press, and reports the record
 * from both the card and the caret.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LRVRecordAccordian } from './LRVRecordAccordian';

test('opens a year, and hands back the record whose card or caret was pressed', () => {
  const onRecordItemPress = jest.fn();
  const onArrowButtonClick = jest.fn();
  const record = { TransactionTime: 'Aug 3, 2022', Description: 'Rabies' };
  render(
    <LRVRecordAccordian
      recordItem={{ year: '2022', Transactions: [record] }}
      renderItem={({ Description }) => <Text>{Description}</Text>}
      isTouchableView
      {...{ onRecordItemPress, onArrowButtonClick }}
    />,
  );
  expect(screen.queryByText('Rabies')).toBeNull();
  fireEvent.press(screen.getByLabelText('Collapsed 2022'));
  expect(screen.getByLabelText('August 3, 2022')).toHaveTextContent('AUG32022');
  fireEvent.press(screen.getByText('Rabies'));
  fireEvent.press(screen.getByLabelText('Caret icon'));
  // One call each, with the record as sole argument: the press on the caret must not count as one
  // on the card, too.
  expect(onRecordItemPress.mock.calls).toEqual([[record]]);
  expect(onArrowButtonClick.mock.calls).toEqual([[record]]);
});
