/*
 * Renders the header with the real store but mocked navigation, presses its buttons by their
 * labels and reads from the mocks where the press would have led.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import type { HeaderButton } from '@/components/contracts';
import { goBack, leaveTo } from '@/navigation';
import { store } from '@/store';
import { setHeld } from '@/store/app/appSlice';
import { press } from '@/testing/openStack';
import { LRVHeader } from './LRVHeader';

jest.mock('@/navigation', () => ({ goBack: jest.fn(), leaveTo: jest.fn() }));
// The mocks are shared by all tests here; without this, `mock.calls[0]` could be a call from an
// earlier one.
beforeEach(jest.clearAllMocks);

/**
 * Only the right side is filled, so the left stays an empty box. An icon is always added, because
 * the header draws no button without one.
 */
const show = (right: HeaderButton) =>
  render(
    <Provider store={store}>
      <LRVHeader
        {...({
          options: {},
          route: { key: 'key', name: 'Home', params: { action: { right: { icon: 1, ...right } } } },
        } as unknown as ComponentProps<typeof LRVHeader>)}
      />
    </Provider>,
  );

// The second entry of a row holds the arguments `leaveTo` should get; undefined means that it is
// not called at all.
test.each<[HeaderButton['goTo'], unknown[] | undefined]>([
  ['MySchedule', ['MySchedule', undefined]],
  [() => 'HospitalDetails', ['HospitalDetails', undefined]],
  [
    () => ({ screenName: 'Home', params: { referer: 'loggedInUser' } }),
    ['Home', { referer: 'loggedInUser' }],
  ],
  [() => 'ignore', undefined],
  [() => undefined, undefined],
])('a button opens what it names or what its function returns (%#)', async (goTo, opened) => {
  show({ goTo, label: 'Close' });
  await press('Close');
  expect(jest.mocked(leaveTo).mock.calls[0]).toEqual(opened);
});

test('"back" goes back, unless the page has just begun to wait for an answer', async () => {
  show({ goTo: 'back', label: 'Back' });
  // `act` lets the header render the new state before the press.
  act(() => void store.dispatch(setHeld('all')));
  await press('Back');
  expect(goBack).not.toHaveBeenCalled();
  // The store is not reset in these tests, so "page" still holds in the next one, where presses
  // get through as they do here.
  act(() => void store.dispatch(setHeld('page')));
  await press('Back');
  expect(goBack).toHaveBeenCalled();
});

test('a button that asks first acts once the user has agreed', async () => {
  show({ goTo: 'Home', label: 'Close', exitModal: true });
  await press('Close');
  // The first press only opens the question; the place is kept until "Yes".
  expect(leaveTo).not.toHaveBeenCalled();
  await press('Yes');
  expect(leaveTo).toHaveBeenCalledWith('Home', undefined);
  expect(screen.queryByRole('button', { name: 'Yes' })).toBeNull();
});
