import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import type { HeaderButton } from '@/components/contracts';
import { goBack, leaveWizard } from '@/navigation';
import { store } from '@/store';
import { setIsLoadingMakeAnAppointment } from '@/store/app/appSlice';
import { LRVHeader } from './LRVHeader';

jest.mock('@/navigation', () => ({ goBack: jest.fn(), leaveWizard: jest.fn() }));
beforeEach(jest.clearAllMocks);

const show = (right: HeaderButton) =>
  render(
    <Provider store={store}>
      <LRVHeader
        {...({
          options: {},
          route: { name: 'Home', params: { action: { right: { icon: 1, ...right } } } },
        } as unknown as ComponentProps<typeof LRVHeader>)}
      />
    </Provider>,
  );
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test.each<[HeaderButton['goTo'], unknown[] | undefined]>([
  ['MySchedule', ['MySchedule', undefined]],
  [() => 'HospitalDetails', ['HospitalDetails', undefined]],
  [
    () => ({ screenName: 'Home', params: { referer: 'loggedInUser' } }),
    ['Home', { referer: 'loggedInUser' }],
  ],
  [() => 'ignore', undefined],
  [() => undefined, undefined],
])('a button opens what it names or what its function returns (%#)', (goTo, opened) => {
  show({ goTo, label: 'Close' });
  press('Close');
  expect(jest.mocked(leaveWizard).mock.calls[0]).toEqual(opened);
});

test('"back" goes back, unless a booking is on its way', () => {
  show({ goTo: 'back', label: 'Back' });
  act(() => void store.dispatch(setIsLoadingMakeAnAppointment(true)));
  press('Back');
  expect(goBack).not.toHaveBeenCalled();
  act(() => void store.dispatch(setIsLoadingMakeAnAppointment(false)));
  press('Back');
  expect(goBack).toHaveBeenCalled();
});

test('a button that asks first acts once the user has agreed', () => {
  show({ goTo: 'Home', label: 'Close', exitModal: true });
  press('Close');
  expect(leaveWizard).not.toHaveBeenCalled();
  press('Yes');
  expect(leaveWizard).toHaveBeenCalledWith('Home', undefined);
  expect(screen.queryByRole('button', { name: 'Yes' })).toBeNull();
});
