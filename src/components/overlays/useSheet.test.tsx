/*
 * Drives useSheet through a page with two sheets and reads from the screen which of them is open.
 * Page hands its hook's result out through `sheets`, the tests call that inside act, and `open`
 * gives the names then shown.
 */
import { act, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { goBack, goTo } from '@/navigation';
import { openStack } from '@/testing/openStack';
import { LRVBottomSheet } from './LRVBottomSheet';
import { useSheet } from './useSheet';

let sheets: ReturnType<typeof useSheet<'Filters' | 'Types'>>;

function Page() {
  const own = useSheet<'Filters' | 'Types'>();
  // Without a dependency list this runs after each render, so the tests call the functions of the
  // latest one.
  useEffect(() => {
    sheets = own;
  });
  return (
    <>
      {(['Filters', 'Types'] as const).map((name) => (
        <LRVBottomSheet
          key={name}
          title={name}
          visible={own.sheet === name}
          backDrop={own.closeSheet}
        >
          <Text>{name}</Text>
        </LRVBottomSheet>
      ))}
    </>
  );
}

const open = () => screen.queryAllByText(/Filters|Types/).map(({ children }) => children[0]);

beforeEach(() => openStack('Home', { screens: { Home: Page }, beyond: ['MySchedule'] }));

test('one sheet follows another, and then whatever else', () => {
  act(() => sheets.openSheet('Filters'));
  act(() => sheets.openSheet('Types'));
  expect(open()).toEqual(['Types']);

  // The expectation sits inside the callback, so it checks that no sheet is shown at the very
  // moment `next` is called.
  const next = jest.fn(() => expect(open()).toEqual([]));
  act(() => {
    sheets.closeSheet();
    sheets.afterSheet(next);
  });
  expect(next).toHaveBeenCalledTimes(1);
});

test('no sheet lies over another screen, nor opens there', async () => {
  act(() => sheets.openSheet('Filters'));
  await act(async () => goTo('MySchedule'));
  expect(open()).toEqual([]);
  // Asked for while MySchedule is in front, the sheet is dropped and not saved up, so going back
  // shows nothing.
  act(() => sheets.openSheet('Types'));
  await act(async () => goBack());
  expect(open()).toEqual([]);

  act(() => sheets.openSheet('Types'));
  expect(open()).toEqual(['Types']);
});
