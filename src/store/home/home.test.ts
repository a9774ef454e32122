/*
 * Runs the home requests against services that the tests can switch or hold back, and checks both
 * the callbacks that were called and what the store then holds. All tests share one store and one
 * sign-in, so the pets loaded by the first test and the pet opened by a later one are still there
 * for those that follow. The order of the tests therefore matters.
 */
import { getConfig } from '@/foundation/config';
import { expectPrinted } from '@/testing/printed';
import { withServices } from '@/testing/withServices';
import { petIds } from '../../../services/data/pets';
import { initUpdateHiddenPets } from '../profile/requests';
import { initGetMyPetDetails } from '../records/requests';
import {
  initFetchPetList,
  initGetHospitalInfo,
  initGetRecentPetVisit,
  initGetRecommendedAppointments,
  initResetPetDetails,
} from './requests';

const { store, signIn, answer, until, holdBack, switchTo } = withServices();

/**
 * Reads the store afresh at each call, so it must be called again after a request to see the new
 * state.
 */
const home = () => store.getState().HOME_REDUCER;
const user = () => store.getState().PERSIST_REDUCER.USER_INFO ?? {};

const loadPets = () =>
  answer((on) =>
    initFetchPetList({
      clientId: user().ClientGuid,
      userId: user().UserMembershipId,
      onSuccess: on('success'),
      onFailed: on('failure'),
    }),
  );

/**
 * The limit decides where the visits land: 1 fills `RecentPetVisit`, another number fills
 * `RecentPetVisitList`.
 */
const loadVisits = (patientId: string, limit: number) =>
  answer((on) =>
    initGetRecentPetVisit({
      clientId: user().ClientGuid,
      patientId,
      userName: user().UserName,
      limit,
      onSuccess: on('success'),
      onFailed: on('failure'),
    }),
  );

/**
 * Looks the pet up in `AllPetList`, so the pets must have been loaded before. Otherwise
 * `petDetails` is undefined, no pet counts as open, and `callForOpenPet` ends each run that asks
 * for this one.
 */
function open(patientId: string) {
  const petDetails = home().AllPetList.find(({ PatientGuid }) => PatientGuid === patientId);
  store.dispatch(initResetPetDetails({ petVal: patientId, petDetails }));
}

beforeAll(() => signIn());

test('a pet list is kept in two orders, and a failure leaves it', async () => {
  expect(await loadPets()).toEqual(['success']);
  const names = (list: { Name: string }[]) => list.map(({ Name }) => Name);
  expect(names(home().PetList)).toEqual(['Biscuit', 'Kiwi', 'Mochi', 'Oliver']);
  // Juniper stands only in this list, which keeps the pets that `PetList` leaves out.
  expect(names(home().AllPetList)).toEqual(['Biscuit', 'Juniper', 'Kiwi', 'Mochi', 'Oliver']);
  expect(home()).toMatchObject({ isVWP: true, isMeridorClient: true, petListLoading: false });

  // `toPetItem` puts the web root before a relative image address. The root expected here is the
  // production address of the services without its "api/".
  const root = (await getConfig())?.api?.API_BASE_URLS?.prod?.replace('api/', '');
  expect(home().PetList[0]).toMatchObject({
    ProfileImageUrl: `${root}images/pets/biscuit.png`,
    SpeciesKey: 'Canine',
    Description: 'Biscuit',
    IsActive: true,
  });

  // An object in place of an array counts as a failure. The worker then returns before it writes a
  // list, so the four pets stay.
  await switchTo('next', { path: 'GetMobilePatientDetails', body: { Message: 'No list' } });
  expect(await loadPets()).toEqual(['failure']);
  expect(home().PetList).toHaveLength(4);
  expect(home().petListLoading).toBe(false);
});

test('a list that was asked for before a pet was archived does not bring it back', async () => {
  await loadPets();
  // Fixes the next list as it is now, with Mochi still shown. It is held back until the pet has
  // been hidden, so it is out of date when it arrives.
  await switchTo('next', { path: 'GetMobilePatientDetails', body: home().AllPetList });
  const letGo = holdBack('GetMobilePatientDetails');
  const loaded = loadPets();
  await answer((on) =>
    initUpdateHiddenPets({
      petId: petIds.mochi,
      userName: user().UserName ?? '',
      showOrHide: 'Hide',
      onSuccess: on('success'),
      onError: on('failure'),
    }),
  );
  await letGo();
  expect(await loaded).toEqual(['success']);
  expect(home().PetList.map(({ Name }) => Name)).not.toContain('Mochi');
  await switchTo('reset');
});

test('the preferred hospital is marked', async () => {
  store.dispatch(initGetHospitalInfo({ lat: 38.58, long: -121.49 }));
  const preferred = await until(({ HOME_REDUCER }) => HOME_REDUCER.PreferredHospital);
  const last = await until(({ HOME_REDUCER }) => HOME_REDUCER.LastVistedHospital);
  expect(preferred.IsPreferred).toBe(true);
  // Both may be the same hospital, so the flag is compared with the ids and not with a fixed
  // value.
  expect(last.IsPreferred).toBe(last.HospitalId === preferred.HospitalId);
});

test('the latest visit stands apart from the list of visits', async () => {
  open(petIds.biscuit);
  expect(await loadVisits(petIds.biscuit, 10)).toEqual(['success']);
  // Ten visits were asked for, so only the list is filled; the field for the single latest visit
  // stays empty.
  expect(home().RecentPetVisit).toEqual([]);
  expect(home().RecentPetVisitList[0]).toMatchObject({
    VisitDate: expect.stringMatching(/^[A-Z][a-z]+ \d+(st|nd|rd|th), \d{4}$/),
    VisitTime: '11:30 a.m.',
  });
  await loadVisits(petIds.biscuit, 1);
  expect(home().RecentPetVisit).toHaveLength(1);
});

test('opening another pet takes the records of the last one away, and drops what still comes', async () => {
  open(petIds.biscuit);
  const load = (patientId: string, onSuccess: () => void) =>
    initGetMyPetDetails({ clientId: user().ClientGuid, patientId, onSuccess });
  await answer((on) => load(petIds.biscuit, on('success')));
  await loadVisits(petIds.biscuit, 10);

  // Holds back what is asked for Biscuit, so that the replies come only after Mochi has been
  // opened.
  const letGo = holdBack(petIds.biscuit);
  const lateSuccess = jest.fn();
  store.dispatch(load(petIds.biscuit, lateSuccess));
  open(petIds.mochi);
  // A page that was left may ask even now.
  store.dispatch(load(petIds.biscuit, lateSuccess));
  // Opening Mochi empties the visits and the details at once, before anything has been loaded for
  // Mochi.
  expect(home()).toMatchObject({ PetItem: { Name: 'Mochi' }, RecentPetVisitList: [] });
  expect(store.getState().MY_PET_REDUCER.MYPETS_DETAILS).toBeNull();

  // Mochi's details are in the store before Biscuit's replies are let go. A late reply that got
  // through would replace them, and the name below would be wrong.
  await answer((on) => load(petIds.mochi, on('success')));
  await letGo();
  expect(store.getState().MY_PET_REDUCER.MYPETS_DETAILS?.Name).toBe('Mochi');
  expect(lateSuccess).not.toHaveBeenCalled();
});

test('suggested appointments are kept when the service fails', async () => {
  const load = () =>
    answer((on) =>
      initGetRecommendedAppointments({
        clientId: user().ClientGuid,
        userId: user().UserMembershipId,
        onSuccess: on('success'),
        onFailed: on('failure'),
      }),
    );
  expect(await load()).toEqual(['success']);
  const { recommendedAppointments } = home();
  expect(recommendedAppointments.length).toBeGreaterThan(0);
  // The worker logs the failure, so the expected line is announced before the request that fails.
  expectPrinted('Error fetching recommended appointments');
  await switchTo('next', { path: 'GetRecommendedAppointments', status: 500 });
  expect(await load()).toEqual(['failure']);
  // `toBe` compares identity: the worker must not write the list at all after a failure, not even
  // with equal contents.
  expect(home().recommendedAppointments).toBe(recommendedAppointments);
});
