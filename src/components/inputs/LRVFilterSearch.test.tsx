/*
 * Checks the search field with its options, and how a long label is broken into lines. The
 * component is drawn with fixed data, so the options stay listed whatever is typed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { getAlignedLable } from './alignedLabel';
import { LRVFilterSearch } from './LRVFilterSearch';

test('finds what was typed as plain text, and tells of each press', () => {
  const onSelect = jest.fn();
  const onTextChange = jest.fn();
  const options = ['Carprofen (Rimadyl)', 'Heartworm'].map((label, id) => ({
    id,
    label,
    info: id,
  }));
  render(
    <LRVFilterSearch
      data={options}
      selected={[{ id: 1 }]}
      {...{ onSelect, onTextChange }}
      testID="filter"
    />,
  );
  // The bracket must be taken as a plain character, and "rim" must find "Rim"; the bold piece
  // keeps the label's own case.
  fireEvent.changeText(screen.getByTestId('filter'), '(rim');
  expect(screen.getByText('(Rim')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Heartworm Selected. Double-tap to deselect.'));
  fireEvent.press(screen.getByLabelText('Cancel icon'));
  expect(screen.queryByText('(Rim')).toBeNull();
  expect(onSelect.mock.calls).toEqual([[options[1]]]);
  expect(onTextChange.mock.calls).toEqual([['(rim'], ['']]);
});

// Lines hold up to 28 characters: 13 + 1 + 14 fits exactly, so only "c" moves down. A word of 30
// stays whole, and a fourth line is dropped.
test.each([
  ['exactly 28', 'aaaaaaaaaaaaa bbbbbbbbbbbbbb c', 'aaaaaaaaaaaaa bbbbbbbbbbbbbb\nc'],
  ['a long word', `${'a'.repeat(30)} b`, `${'a'.repeat(30)}\nb`],
  ['two blanks', 'a  b', 'a  b'],
  [
    'a fourth line',
    Array(4).fill('a'.repeat(20)).join(' '),
    Array(3).fill('a'.repeat(20)).join('\n'),
  ],
  ['nothing', undefined, ''],
])('breaks a label: %s', (_, label, lines) => {
  expect(getAlignedLable(label)).toBe(lines);
});
