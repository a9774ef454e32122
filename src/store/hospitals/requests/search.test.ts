/*
 * Drives the hospital searches through the real store against test services, and reads the outcome
 * from the schedule state. A booking search stores its list first and fills in the times hospital
 * by hospital, so the tests wait twice: for the list, then for the mark that no hospital is
 * loading. Reordering known days sends no request and is checked right after the dispatch.
 */
import { waitFor } from '@testing-library/react-native';
import { formatDate, addDays } from '@/foundation/rules/dates';
import { withServices } from '@/testing/withServices';
import { setToast } from '../../app/appSlice';
import {
  leaveHospitals,
  resetSchedule,
  setCurrentLocation,
  setVisitPlace,
  setSelectedAppointmentDate,
  setVisitHospital,
  updateHospitals,
} from '../../scheduling/slice';
import { schedule } from '../../scheduling/state';
import {
  initFetchHospitals,
  initFetchViewMoreHospitals,
  initSetAppoitmentTimesForHospital,
} from '.';

const { store, holdBack, switchTo, answer, until, requests } = withServices();

const sacramento = { Latitude: 38.58, Longitude: -121.49 };
const reno = { Latitude: 39.53, Longitude: -119.81 };
const forBooking = { screenName: 'WhenandWhere', filter: true } as const;
const forFinding = { screenName: 'FindNearByLocation', filter: false } as const;

const held = () => schedule(store.getState());
const ids = () => held().NEAREST_HOSPITALS.map(({ HospitalId }) => HospitalId);
/**
 * fetchSlots sets this mark to false as it begins and to true once no listed hospital is loading.
 */
const allAnswered = () => until((state) => schedule(state).IS_FETCHED_SIXTY_DAYS);

// The finder searches around the current location and a booking around the visit's place, so both
// need one.
beforeEach(async () => {
  await switchTo('reset');
  store.dispatch(resetSchedule());
  store.dispatch(setCurrentLocation(sacramento));
  store.dispatch(setVisitPlace(sacramento));
});

it('lists six hospitals, then six more, each with the selected day first', async () => {
  const day = formatDate(addDays(new Date(), 3), 'isoDay');
  store.dispatch(setSelectedAppointmentDate(day));
  store.dispatch(initFetchHospitals(forBooking));
  await until((state) => schedule(state).NEAREST_HOSPITALS.length === 6);
  expect(held().NEAREST_HOSPITALS.every(({ isSlotLoading }) => isSlotLoading)).toBe(true);
  store.dispatch(initFetchViewMoreHospitals({ ...forBooking, page: 2 }));
  await until((state) => schedule(state).NEAREST_HOSPITALS.length === 12);
  await allAnswered();

  expect(new Set(ids()).size).toBe(12);
  for (const hospital of held().NEAREST_HOSPITALS) {
    expect(hospital.isSlotLoading).toBe(false);
    const dates = hospital.TimeSlotsForHospital!.map(({ date }) => date);
    // Today and the 60 days after it make 61.
    expect(dates).toHaveLength(61);
    // With day 3 selected the order is 3, 0, 1, 2, 4 and so on: one day moves to the front, the
    // others stay sorted.
    expect(dates).toEqual([day, ...dates.slice(1).sort()]);
  }
});

it('keeps the other hospitals when the times of one are refused, which can be asked again', async () => {
  // Two of the six requests for times go wrong, one by its status and one by a reply that isn't a
  // list, which leaves 6 - 2 = 4 hospitals with times.
  await switchTo('next', { path: 'PostAppointmentTimes', status: 500 });
  await switchTo('next', { path: 'PostAppointmentTimes', body: { Message: 'No list' } });
  store.dispatch(initFetchHospitals(forBooking));
  await until((state) => schedule(state).NEAREST_HOSPITALS.length);
  await allAnswered();
  const answered = held().NEAREST_HOSPITALS.filter((each) => each.TimeSlotsForHospital);
  expect(answered).toHaveLength(4);
  expect(held().NEAREST_HOSPITALS.some(({ isSlotLoading }) => isSlotLoading)).toBe(false);

  // Only the two hospitals without times are asked for again.
  store.dispatch(initFetchHospitals({ fetchSlotsAlone: true }));
  await until((state) =>
    schedule(state).NEAREST_HOSPITALS.every((each) => each.TimeSlotsForHospital),
  );
});

it('puts another day first everywhere, without asking again', async () => {
  store.dispatch(initFetchHospitals(forBooking));
  await until((state) => schedule(state).NEAREST_HOSPITALS.length);
  await allAnswered();
  // Day 10 comes first, then day 4, so the second round also shows that day 10 goes back to its
  // place among the others.
  for (const days of [10, 4]) {
    const day = formatDate(addDays(new Date(), days), 'isoDay');
    store.dispatch(setSelectedAppointmentDate(day));
    store.dispatch(initFetchHospitals({ fetchSlotsAlone: true }));
    for (const { TimeSlotsForHospital, NextAvailableDate } of held().NEAREST_HOSPITALS) {
      const dates = TimeSlotsForHospital!.map(({ date }) => date);
      expect(dates).toEqual([day, ...dates.slice(1).sort()]);
      // Days written as year, month, day compare as text in the order of time.
      expect(NextAvailableDate! >= day).toBe(true);
    }
  }
});

it('searches for a booking around its own place, wherever the finder looks meanwhile', async () => {
  const placeOf = async (search: typeof forBooking | typeof forFinding) => {
    await answer((on) => initFetchHospitals({ ...search, onSuccess: on('success') }));
    return (await requests('GetAllHospitalsForMobile')).at(-1)!.query.latitude;
  };
  // Only the finder's place moves to Reno; the visit's place stays in Sacramento.
  store.dispatch(setCurrentLocation(reno));
  expect(await placeOf(forBooking)).toBe(`${sacramento.Latitude}`);
  expect(await placeOf(forFinding)).toBe(`${reno.Latitude}`);
});

// The list takes one request, its times one for each of the six hospitals.
it.each([
  ['hospitals', 'GetAllHospitalsForMobile', 1],
  ['free times', 'PostAppointmentTimes', 6],
])('lets go of the line when nobody waits for %s any more', async (_, path, count) => {
  // Hidden beforehand, so that a toast seen at the end can only come from the abandoned requests.
  store.dispatch(setToast({ show: false, message: '' }));
  const fetch = jest.spyOn(globalThis, 'fetch');
  const questions = () => fetch.mock.calls.filter(([address]) => String(address).includes(path));
  // Long enough that the requests are still open when the user leaves.
  await switchTo('delay', { path, milliseconds: 10_000 });
  store.dispatch(initFetchHospitals(forBooking));
  await waitFor(() => expect(questions()).toHaveLength(count));
  store.dispatch(leaveHospitals());
  // Aborted requests reject, which allSettled bears; the turn after it lets the sagas finish
  // before the state is read.
  await Promise.allSettled(fetch.mock.results.map(({ value }) => value));
  await new Promise(setImmediate);
  expect(questions().every(([, request]) => request?.signal?.aborted)).toBe(true);
  expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(false);
  expect(held().isLoading).toBe(false);
  fetch.mockRestore();
  await switchTo('delay', { path, milliseconds: 0 });
});

it('forgets an older search that answers late', async () => {
  // Holds back the reply to the Sacramento search alone, so that the later one for Reno overtakes
  // it.
  const letGo = holdBack(`latitude=${sacramento.Latitude}`);
  const older = jest.fn();
  store.dispatch(initFetchHospitals({ ...forFinding, onSuccess: older }));
  store.dispatch(setCurrentLocation(reno));
  expect(
    await answer((on) => initFetchHospitals({ ...forFinding, onSuccess: on('success') })),
  ).toEqual(['success']);
  const found = ids();
  await letGo();
  expect(ids()).toEqual(found);
  expect(older).not.toHaveBeenCalled();
});

// A list that is null counts as an empty one, hence a success; a refusal or a reply of another
// shape is a failure.
it.each([
  ['refused', { status: 500 }, 'failed'],
  ['of another shape', { body: 'Hello' }, 'failed'],
  ['empty', { body: { hospitalData: [] } }, 'success'],
  ['without a list', { body: { hospitalData: null } }, 'success'],
])('ends a search whose reply is %s', async (_, reply, end) => {
  await switchTo('next', { path: 'GetAllHospitalsForMobile', ...reply });
  const search = (on: (name: string) => () => void) =>
    initFetchHospitals({ ...forFinding, onSuccess: on('success'), onFailed: on('failed') });
  // The whole array is compared, so just one of the two callbacks may have run.
  expect(await answer(search)).toEqual([end]);
  expect(held()).toMatchObject({ isLoading: false, NEAREST_HOSPITALS: [] });
  // The spoiled reply was for one request, and the same search works again afterwards.
  expect(await answer(search)).toEqual(['success']);
});

it('asks anew for times that are too old to book from', async () => {
  store.dispatch(initFetchHospitals(forBooking));
  await until((state) => schedule(state).NEAREST_HOSPITALS.length);
  await allAnswered();
  const [{ HospitalId }, second] = held().NEAREST_HOSPITALS;
  // 6.1 minutes back, which is past the age that areSlotsOld accepts.
  const SlotsLoadedAt = formatDate(new Date(Date.now() - 6.1 * 60_000), 'timestamp');
  store.dispatch(updateHospitals([{ HospitalId, SlotsLoadedAt }]));
  store.dispatch(initFetchHospitals({ fetchSlotsAlone: true }));
  // The outdated times are taken away before the new ones arrive, which leaves 6 - 1 = 5 hospitals
  // with times.
  expect(held().NEAREST_HOSPITALS.filter((each) => each.TimeSlotsForHospital)).toHaveLength(5);
  await allAnswered();
  expect(held().NEAREST_HOSPITALS[0].SlotsLoadedAt).not.toBe(SlotsLoadedAt);
  // Equal down to SlotsLoadedAt, so the second hospital wasn't asked again.
  expect(held().NEAREST_HOSPITALS[1]).toEqual(second);
});

const natomas = 1203;
const brooklyn = 1220;

// The near hospital is among the six found and only moves to the front. The far one isn't, so it
// is added to them: 1 + 6 = 7.
it.each([
  ['that is near', natomas, 6],
  ['that is far', brooklyn, 7],
])('puts a hospital %s first when the booking began there', async (_, HospitalId, count) => {
  store.dispatch(setVisitHospital({ HospitalId }));
  store.dispatch(initFetchHospitals(forBooking));
  await until((state) => schedule(state).NEAREST_HOSPITALS.length);
  await allAnswered();
  expect(ids()[0]).toBe(HospitalId);
  expect(new Set(ids()).size).toBe(count);
  expect(held().NEAREST_HOSPITALS[0].TimeSlotsForHospital).toHaveLength(61);

  // Without a place to search around, the hospital stands alone.
  store.dispatch(initSetAppoitmentTimesForHospital());
  // The dispatch has already put the mark back to false, so this waits for the new answer and not
  // for the one before.
  await allAnswered();
  expect(ids()).toEqual([HospitalId]);
  expect(held().NEAREST_HOSPITALS[0].TimeSlotsForHospital).toHaveLength(61);
});
