/*
 * Checks what a row decides by itself: which icon it ends with, and whether a press still reaches
 * the caller.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { IconAssets } from '@/components/assets';
import { LRVUserProfileItem } from './LRVUserProfileItem';

// A route and a missing link keep the arrow. An address counts with or without a scheme, and in
// capitals too.
test.each([
  ['Home', IconAssets.ForwardIcon],
  [undefined, IconAssets.ForwardIcon],
  ['https://lorvane.example/terms?a=1', IconAssets.open_Url],
  ['LORVANE.example', IconAssets.open_Url],
])('a row to %s says whether it leaves the app', (link, icon) => {
  render(<LRVUserProfileItem title="Terms" link={link} />);
  expect(screen.getByTestId('/right_icon').props.source).toBe(icon);
});

test('only the row that was downloaded shows it, and takes no more presses', () => {
  const onClick = jest.fn();
  // Both rows get the same download state, and only the one whose title equals
  // `selectDownloadData` may react to it.
  const download = { selectDownloadData: 'Summary', successDownload: true, onClick };
  render(
    <>
      <LRVUserProfileItem title="Summary" link="https://a.example/1" testID="one" {...download} />
      <LRVUserProfileItem title="Invoice" link="https://a.example/2" testID="two" {...download} />
    </>,
  );
  expect(screen.getByTestId('one/right_icon').props.source).toBe(IconAssets.success_Icon);
  fireEvent.press(screen.getByText('Summary'));
  fireEvent.press(screen.getByText('Invoice'));
  // The finished row swallowed its press, so the single call carries the other row's link.
  expect(onClick.mock.calls).toEqual([['https://a.example/2']]);
});
