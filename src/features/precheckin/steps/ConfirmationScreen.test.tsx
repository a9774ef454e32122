/*
 * Checks the confirmation's text, its call button and its question about notifications. The
 * platform modules are mocked, so `open` decides what the permission check answers before it
 * navigates to the page with a sample appointment. The second test also plays the client's return
 * to the app, by calling the listener that the page registered.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { tID } from '@/foundation/theme/scaling';
import { goTo } from '@/navigation';
import { onReturnToApp } from '@/platform/appState';
import { openLink } from '@/platform/links';
import { checkPermission, type PermissionState } from '@/platform/permissions';
import { openAppSettings } from '@/platform/systemSettings';
import { openStack } from '@/testing/openStack';
import ConfirmationScreen from './ConfirmationScreen';

jest.mock('@/platform/appState');
jest.mock('@/platform/links');
jest.mock('@/platform/permissions');
jest.mock('@/platform/systemSettings');

async function open(permission: PermissionState, appointmentTime?: string) {
  jest.mocked(checkPermission).mockResolvedValue(permission);
  // An automatic mock would return undefined; this gives back a function, as a subscription does
  // for its cleanup.
  jest.mocked(onReturnToApp).mockReturnValue(() => undefined);
  await openStack('MySchedule', { screens: { ConfirmationScreen }, beyond: ['MySchedule'] });
  const pet = { name: 'Biscuit', patientID: 'biscuit' };
  const key = { appointmentID: '1', appointmentTime, hospitalPhoneNumber: '(916) 555-0100', pet };
  await act(async () => goTo('ConfirmationScreen', { key }));
}

// With or without a Z, the hour is told as written. Midnight stays on Mar 5 as "12 a.m.", and
// minutes appear only when they aren't zero.
test.each([
  ['2024-03-05T14:00:00', 'Tuesday, Mar 5, 2024, at 2 p.m.'],
  ['2024-03-05T00:00:00Z', 'Tuesday, Mar 5, 2024, at 12 a.m.'],
  ['2024-03-05T09:30:00.000Z', 'Tuesday, Mar 5, 2024, at 9:30 a.m.'],
])('tells when the visit at %s is, by the hospital’s clock', async (time, told) => {
  await open('granted', time);
  expect(screen.getByTestId(tID('pre-check/complete/title'))).toHaveTextContent(
    `Thank you! Biscuit is ready for their appointment on ${told} See you both soon!`,
  );
  fireEvent.press(screen.getByLabelText('make call'));
  expect(openLink).toHaveBeenLastCalledWith('tel:916-555-0100');
});

test('asks for notifications each time the client comes back without them', async () => {
  // Must come before `open`, so that the page's delay is set on the fake clock.
  jest.useFakeTimers();
  const question = () => screen.queryByText('Want updates on your appointment?');
  // Has to cover the page's delay of 500 ms. The async form also lets pending promises settle.
  const wait = () => act(async () => jest.advanceTimersByTimeAsync(500));

  await open('denied');
  expect(question()).toBeNull();
  await wait();
  fireEvent.press(screen.getByText('Open settings'));
  expect(openAppSettings).toHaveBeenCalled();
  expect(question()).toBeNull();

  // The first argument of the latest registration is the listener.
  const [comeBack] = jest.mocked(onReturnToApp).mock.lastCall!;
  comeBack();
  await wait();
  fireEvent.press(screen.getByText('Not now'));
  expect(question()).toBeNull();

  // Once the permission is granted, the same return brings no question.
  jest.mocked(checkPermission).mockResolvedValue('granted');
  comeBack();
  await wait();
  expect(question()).toBeNull();
  jest.useRealTimers();
});
