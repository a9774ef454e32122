/*
 * Checks the three ways a booking is emptied, each with a real stack, because the outcome depends
 * on which pages are open. endBooking clears the store only when no booking page is left; endMove
 * and endEmptyBooking first test their own condition, then close the booking's pages and clear.
 */
import { act } from '@testing-library/react-native';
import { goBack, goTo } from '@/navigation';
import { store } from '@/store';
import { resetSchedule, setSelectedSlot, startBooking } from '@/store/scheduling/slice';
import { EMPTY_SLOT } from '@/store/scheduling/state';
import { openStack, route } from '@/testing/openStack';
import { endBooking, endEmptyBooking, endMove } from './endBooking';

test('a page that opens above a booking leaves it alone, and empties it once it is gone', async () => {
  const booked = () => store.getState().SCHEDULE_REDUCER.VISIT_HOSPITAL;
  store.dispatch(resetSchedule());
  store.dispatch(startBooking({ VISIT_HOSPITAL: { HospitalId: 1201 } }));
  await openStack('Home', { screens: {}, beyond: ['Home', 'EverythingLooksOk', 'PetDetails'] });
  await act(async () => goTo('EverythingLooksOk'));
  await act(async () => goTo('PetDetails', { petId: 'mochi' }));
  // PetDetails is in front, but EverythingLooksOk is still open below it, so this call must change
  // nothing.
  endBooking();
  expect(booked()).not.toBeNull();

  // The first step back closes PetDetails, the second the booking's page; only then may the store
  // be emptied.
  await act(async () => goBack());
  await act(async () => goBack());
  endBooking();
  expect(booked()).toBeNull();
});

test('a visit that is cancelled on another page is no longer being moved', async () => {
  store.dispatch(startBooking({ AppointmentId: '42', isReschedule: true }));
  await openStack('Home', { screens: {}, beyond: ['Home', 'ChoseLocations'] });
  await act(async () => goTo('ChoseLocations'));
  // Another visit than the one being moved, 42, so neither page nor store is touched.
  await act(async () => endMove('7'));
  expect(route()).toBe('ChoseLocations');
  // The ids match: the pages close first, since endBooking would do nothing while one of them was
  // open.
  await act(async () => endMove('42'));
  expect(route()).toBe('Home');
  expect(store.getState().SCHEDULE_REDUCER.isReschedule).toBe(false);
});

test('a booking is given up with the way home only while nothing was chosen for it', async () => {
  store.dispatch(startBooking({}));
  await openStack('Home', { screens: {}, beyond: ['Home', 'WhoAreWeScheduling'] });
  await act(async () => goTo('WhoAreWeScheduling'));
  store.dispatch(setSelectedSlot({ ...EMPTY_SLOT, AppointmentStartTimeUnix: 1 }));
  await act(async () => endEmptyBooking());
  expect(route()).toBe('WhoAreWeScheduling');
  // Putting the empty slot back takes away the only choice, so the same call now closes the
  // wizard.
  store.dispatch(setSelectedSlot(EMPTY_SLOT));
  await act(async () => endEmptyBooking());
  expect(route()).toBe('Home');
});
