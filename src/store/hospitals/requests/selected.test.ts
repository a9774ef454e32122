/*
 * Follows one hospital from its selection by id to its times on a chosen day, then the change of
 * the preferred hospital. The steps of each test build on one store: times need a selected
 * hospital, and the day's view needs the loaded times.
 */
import { addDays, formatDate } from '@/foundation/rules/dates';
import { withServices } from '@/testing/withServices';
import { setSelectedAppointmentDate } from '../../scheduling/slice';
import { schedule } from '../../scheduling/state';
import {
  initGetHospitalDetailsByID,
  initNextAvailabilityAppointments,
  initSetAppoitmentTimes,
  initSetPreferredHospital,
} from '.';

const { store, signIn, answer, until } = withServices();

const held = () => schedule(store.getState());
const select = (hospitalId: string) =>
  answer((on) =>
    initGetHospitalDetailsByID({
      hospitalId,
      // onSuccess is handed the hospital, which the wrapper drops.
      onSuccess: () => on('success')(),
      onFailed: on('failed'),
    }),
  );

it('selects a hospital by its id and shows its times day by day', async () => {
  expect(await select('1201')).toEqual(['success']);
  expect(await select('9')).toEqual(['failed']);
  // The unknown id 9 failed without replacing the hospital selected before.
  expect(held().SELECTED_HOSPITAL?.HospitalId).toBe(1201);

  store.dispatch(initSetAppoitmentTimes({}));
  await until((state) => schedule(state).IS_FETCHED_SIXTY_DAYS);
  expect(held().SLOTS.data).toHaveLength(61);

  const day = formatDate(addDays(new Date(), 10), 'isoDay');
  store.dispatch(setSelectedAppointmentDate(day));
  store.dispatch(initNextAvailabilityAppointments());
  // Read at once, since the held days are enough and no request is sent.
  expect(held().NEXT_AVAILABILITY_DATE > day).toBe(true);
  // The day may have no free times; an empty list passes too.
  expect(held().SLOTS_AVAILABILITY_SELECTED_DATE.data.every(({ date }) => date === day)).toBe(true);
});

it('makes a hospital the preferred one of a client, not of a guest', async () => {
  const prefer = () =>
    answer((on) =>
      initSetPreferredHospital({
        hospitalId: 1205,
        onSuccess: () => on('success')(),
        onFailed: on('failed'),
      }),
    );
  // The guest's turn comes first, as the sign-in lasts for the rest of the test.
  expect(await prefer()).toEqual(['failed']);
  await signIn();
  expect(await prefer()).toEqual(['success']);
  // Success is told before the home data is fetched again, so the store needs a wait of its own.
  await until((state) => state.HOME_REDUCER.PreferredHospital?.HospitalId === 1205);
});
