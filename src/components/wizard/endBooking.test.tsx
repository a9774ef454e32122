import { act } from '@testing-library/react-native';
import { goBack, goTo } from '@/navigation';
import { store } from '@/store';
import { resetSchedule, startBooking } from '@/store/scheduling/slice';
import { openStack, route } from '@/testing/openStack';
import { endBooking, endMove } from './endBooking';

test('a page that opens above a booking leaves it alone, and empties it once it is gone', async () => {
  const booked = () => store.getState().SCHEDULE_REDUCER.VISIT_HOSPITAL;
  store.dispatch(resetSchedule());
  store.dispatch(startBooking({ VISIT_HOSPITAL: { HospitalId: 1201 } }));
  await openStack('Home', { screens: {}, beyond: ['Home', 'EverythingLooksOk', 'PetDetails'] });
  await act(async () => goTo('EverythingLooksOk'));
  await act(async () => goTo('PetDetails', { petId: 'mochi' }));
  endBooking();
  expect(booked()).not.toBeNull();

  await act(async () => goBack());
  await act(async () => goBack());
  endBooking();
  expect(booked()).toBeNull();
});

test('a visit that is cancelled on another page is no longer being moved', async () => {
  store.dispatch(startBooking({ AppointmentId: '42', isReschedule: true }));
  await openStack('Home', { screens: {}, beyond: ['Home', 'ChoseLocations'] });
  await act(async () => goTo('ChoseLocations'));
  await act(async () => endMove('7'));
  expect(route()).toBe('ChoseLocations');
  await act(async () => endMove('42'));
  expect(route()).toBe('Home');
  expect(store.getState().SCHEDULE_REDUCER.isReschedule).toBe(false);
});
