/*
 * Checks which actions a card offers for a visit's status, kind and time to its start, and that
 * card and buttons answer presses separately. Each case renders one appointment through `open` and
 * compares the action labels found.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { AppointmentCard } from './AppointmentCard';

const minute = 60_000;
const day = 24 * 60 * minute;

/**
 * `startsIn` is counted in milliseconds from now and sets only the UTC time, so cases like "in
 * eight days" hold on any date. The local time is fixed, which keeps the printed date the same.
 * `more` is spread last and can replace any default.
 */
const open = (startsIn: number, more: Partial<UpcomingAppointment>) => {
  const callbacks = {
    onPress: jest.fn(),
    onConfirmAppointment: jest.fn(),
    onPressJoinBtn: jest.fn(),
  };
  const appointment: UpcomingAppointment = {
    AppointmentId: '1',
    PatientName: 'Biscuit',
    AppointmentTime: '2028-02-29T13:30:00',
    AppointmentTimeUtc: `/Date(${Date.now() + startsIn})/`,
    IsMeridorHospital: true,
    ...more,
  };
  render(<AppointmentCard appointment={appointment} {...callbacks} />);
  return callbacks;
};

/**
 * Gives the labels found in the order of this list, not of the screen, so expected values must
 * follow it.
 */
const actions = () =>
  ['Confirm', 'Confirmed', 'Join soon', 'Join now'].filter((text) => screen.queryByText(text));

const virtual = { VisitModeID: 2 };

// Pairs of rows show the limits: status 1 may be confirmed two days ahead but not eight, and ten
// minutes before a virtual visit "Join now" is all that is left.
test.each([
  ['open, in two days', 2 * day, { AppointmentStatusCode: 1 }, ['Confirm']],
  ['open, in eight days', 8 * day, { AppointmentStatusCode: 1, ...virtual }, []],
  ['fixed', 2 * day, { AppointmentStatusCode: 5 }, []],
  ['confirmed', 2 * day, { AppointmentStatusCode: 2 }, ['Confirmed']],
  ['virtual, open', 2 * day, { AppointmentStatusCode: 4, ...virtual }, ['Confirm', 'Join soon']],
  [
    'virtual, open, about to start',
    10 * minute,
    { AppointmentStatusCode: 4, ...virtual },
    ['Join now'],
  ],
])('a visit that is %s', (_, startsIn, more, expected) => {
  open(startsIn, more);
  expect(actions()).toEqual(expected);
});

test('the card opens the visit, its buttons do their own work', () => {
  const { onPress, onConfirmAppointment } = open(day, { AppointmentStatusCode: 1 });
  expect(screen.getByText('Feb 29 | 1:30 p.m.')).toBeTruthy();
  // The visit has no reason, and none is read out.
  expect(screen.getByLabelText(/^Biscuit, Feb 29,1:30 p\.m\., In-room/)).toBeTruthy();
  fireEvent.press(screen.getByText('Confirm'));
  expect(onConfirmAppointment).toHaveBeenCalledTimes(1);
  // Confirming must not open the details as well.
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Biscuit'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
