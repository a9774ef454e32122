import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { goTo } from '@/navigation';
import { requestLocation } from '@/platform/location';
import { openStack, press, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import HelpWithClientID from './HelpWithClientID';
import { InvalidLorvanePopup } from './InvalidLorvanePopup';
import LocationServiceEnable from './LocationServiceEnable';
import ReceiveNotification from './ReceiveNotification';

jest.mock('@/platform/location', () => ({
  isLocationOn: async () => true,
  requestLocation: jest.fn().mockRejectedValue(new Error('No answer')),
}));

const { store } = withServices();

const open = () =>
  openStack('Login', {
    screens: { HelpWithClientID, LocationServiceEnable, ReceiveNotification },
    beyond: ['Login', 'Breeds'],
  });

test('both permissions are asked for, then the new user is signed in, or told why not', async () => {
  await open();
  await act(async () => goTo('ReceiveNotification'));
  await press('Yes!');
  expect(route()).toBe('LocationServiceEnable');
  await press('Yes!');
  expect(requestLocation).toHaveBeenCalled();
  await screen.findByText('Whoops!');
  await press('Okay');
  expect(screen.queryByText('Whoops!')).toBeNull();
  expect(route()).toBe('LocationServiceEnable');
});

test('who has no client number books a first visit', async () => {
  await open();
  await act(async () => goTo('HelpWithClientID'));
  await press('Make an appointment');
  expect(route()).toBe('Breeds');
  await waitFor(() => expect(store.getState().SCHEDULE_REDUCER.SPECIES).toHaveLength(2));
});

test('a popup has only the buttons that do something', () => {
  const onClick = jest.fn();
  const popup = { title: 'Whoops!', popupMessageText: 'Unknown', onClick };
  const { rerender } = render(<InvalidLorvanePopup {...popup} buttonText="" />);
  expect(screen.queryAllByRole('button')).toEqual([]);
  rerender(<InvalidLorvanePopup {...popup} buttonText="Help" onClose={() => {}} />);
  expect(screen.getAllByRole('button')).toHaveLength(2);
  fireEvent.press(screen.getByText('Help'));
  expect(onClick).toHaveBeenCalled();
});
