/*
 * Runs beginBooking against the real store and navigation stack, and collects its questions
 * through onAsk instead of showing them. The cases cover what happens to earlier requests without
 * an answer, and who is asked before a begun booking is replaced. The store outlives each test, so
 * those that depend on an empty booking reset it first.
 */
import { act } from '@testing-library/react-native';
import { API_URLS } from '@/foundation/tables/endpoints';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { goTo } from '@/navigation';
import { onAsk, type Question } from '@/platform/alert';
import { store } from '@/store';
import { changeSent } from '@/store/api/openChanges';
import { setIsAuthorized } from '@/store/app/persistSlice';
import { resetSchedule, setSelectedSlot, setUpcomingAppointments } from '@/store/scheduling/slice';
import { EMPTY_SLOT, initialState } from '@/store/scheduling/state';
import { openStack, route } from '@/testing/openStack';
import { beginBooking } from './beginBooking';

const { EXIT_MAY_BE_BOOKED } = CommonTexts;

test('a lost booking that the list shows by now is no longer taken for the next one', () => {
  store.dispatch(setIsAuthorized(true));
  // Guests leave begin early, before the open requests are compared with the list.
  const ask = (kind: string, AppointmentStartTimeIso: string) => {
    const Appointments = [{ AppointmentId: '', PatientId: kind, AppointmentStartTimeIso }];
    const request = { url: API_URLS.MAKE_AN_APPOINTMENT, data: { HospitalId: 1201, Appointments } };
    store.dispatch(changeSent({ kind, request }));
  };
  ask('biscuit', '2031-03-04T09:00:00');
  ask('mochi', '2031-03-04T10:00:00');
  // Agrees with the first request in pet, hospital and start. The second differs in pet and hour,
  // so it has to stay open.
  const visit = {
    AppointmentId: 'APT-1',
    AppointmentTime: '2031-03-04T09:00:00',
    Patient: { PatientId: 'biscuit' },
    Hospital: { HospitalId: 1201 },
  };
  store.dispatch(setUpcomingAppointments({ Appointments: [visit] }));
  beginBooking({ returnTo: 'Home' });
  expect(store.getState().OPEN_CHANGES.tries.map(({ kind }) => kind)).toEqual(['mochi']);
});

test('who has chosen a time is asked before another booking takes its place', async () => {
  const questions: Question[] = [];
  onAsk((question) => questions.push(question));
  store.dispatch(setIsAuthorized(true));
  store.dispatch(resetSchedule());
  await openStack('Home', {
    screens: {},
    beyond: ['Home', 'WhoAreWeScheduling', 'EverythingLooksOk', 'PetDetails'],
  });
  const begin = () => act(async () => beginBooking({ returnTo: 'Home' }));
  await begin();
  await begin();
  // The second call found the wizard open but nothing chosen, so there was nothing to lose and it
  // went straight on.
  expect(questions).toEqual([]);

  await act(async () => goTo('EverythingLooksOk'));
  // An earlier booking whose answer was lost says nothing about this one.
  const request = { url: API_URLS.MAKE_AN_APPOINTMENT, wish: initialState() };
  // Its wish is an empty booking, unlike the one that is open. If it counted as sent for this one,
  // a client would not be asked at all.
  store.dispatch(changeSent({ kind: 'earlier', request }));
  store.dispatch(setSelectedSlot({ ...EMPTY_SLOT, AppointmentStartTimeUnix: 1 }));
  await act(async () => goTo('PetDetails', { petId: 'mochi' }));
  await begin();
  // The question is up, and until it is answered the page stays.
  expect(route()).toBe('PetDetails');
  // Button 0 is No and only cancels; button 1 is Yes and carries the start of the new booking.
  await act(async () => questions[0].buttons?.[1].onPress?.());
  expect(route()).toBe('WhoAreWeScheduling');
  expect(store.getState().SCHEDULE_REDUCER.SELECTED_SLOT).toEqual(EMPTY_SLOT);
});

// The same steps for both, with opposite results: a sent booking still costs a guest what was told
// about the pet, while a client is let through.
test.each([
  ['a guest is asked before', false, [expect.objectContaining({ message: EXIT_MAY_BE_BOOKED })]],
  ['a client isn’t asked before', true, []],
])('%s another booking when the last one may be booked', async (_, isClient, asked) => {
  const questions: Question[] = [];
  onAsk((question) => questions.push(question));
  store.dispatch(setIsAuthorized(isClient));
  store.dispatch(resetSchedule());
  await openStack('Home', { screens: {}, beyond: ['Home', 'HaveWeMet', 'WhoAreWeScheduling'] });
  const begin = () => act(async () => beginBooking({ returnTo: 'Home' }));
  await begin();
  store.dispatch(setSelectedSlot({ ...EMPTY_SLOT, AppointmentStartTimeUnix: 1 }));
  // Read after the slot is set, so that the request's wish is the booking as it now stands and
  // mayBeBooked applies to it.
  const wish = store.getState().SCHEDULE_REDUCER;
  store.dispatch(
    changeSent({ kind: 'this', request: { url: API_URLS.MAKE_AN_APPOINTMENT, wish } }),
  );
  await begin();
  // Compares the whole list, so a second question would fail the guest's case and a single one the
  // client's.
  expect(questions).toEqual(asked);
});
