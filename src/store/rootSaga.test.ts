import { waitFor } from '@testing-library/react-native';
import { expectPrinted } from '@/testing/printed';
import { withServices } from '@/testing/withServices';
import { signIns } from '../../services/data/accounts';
import { petIds } from '../../services/data/pets';
import { setToast } from './app/appSlice';
import { endSession } from './app/endSession';
import {
  initGetAppointmentHistory,
  initGetVisitManagementStatus,
  initSetAppointments,
} from './appointments/requests';
import {
  initFetchPetList,
  initGetHospitalInfo,
  initGetRecommendedAppointments,
} from './home/requests';
import { initSetSpecies } from './pet-profile/requests';
import { initDeleteAccount, initFetchProfile } from './profile/requests';
import { initGetMyPetDetails } from './records/requests';
import { setReschedule } from './scheduling/slice';

const { store, signIn, switchTo, answer, until } = withServices();

const LATE = 150;
const later = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

const user = () => store.getState().PERSIST_REDUCER.USER_INFO ?? {};
const schedule = () => store.getState().SCHEDULE_REDUCER;
const loadPets = (onSuccess: () => void, onFailed?: () => void) =>
  initFetchPetList({
    clientId: user().ClientGuid,
    userId: user().UserMembershipId,
    onSuccess,
    onFailed,
  });

beforeEach(async () => {
  endSession();
  await switchTo('reset');
  await signIn();
});

test('late answers find nobody when the next client has signed in', async () => {
  const { ClientGuid: clientId, UserMembershipId } = user();
  const told = jest.fn();
  const ends = { onSuccess: told, onFailed: told, onFailure: told };
  await switchTo('delay', { path: '/', milliseconds: LATE });
  [
    initFetchPetList({ clientId, userId: UserMembershipId, ...ends }),
    initFetchProfile({ clientId }),
    initSetAppointments({ clientId, ...ends }),
    initGetAppointmentHistory({ clientId, userMembershipId: UserMembershipId, ...ends }),
    initGetRecommendedAppointments({ clientId, userId: UserMembershipId, ...ends }),
    initGetHospitalInfo({ lat: 38.58, long: -121.49 }),
    initGetVisitManagementStatus({ appointmentId: 'APT-3001', ...ends }),
    initGetMyPetDetails({ clientId, patientId: petIds.biscuit, ...ends }),
  ].forEach(store.dispatch);
  await later(20);
  endSession();
  const { PERSIST_REDUCER, APP_REDUCER, ...empty } = store.getState();
  await switchTo('delay', { path: '/', milliseconds: 0 });
  await signIn(signIns.noah);

  await later(2 * LATE);
  expect(store.getState()).toMatchObject({ ...empty, PERSIST_REDUCER: { USER_PROFILE: null } });
  expect(told).not.toHaveBeenCalled();
});

test('a sign-out ends questions, and cuts off no change', async () => {
  const { ClientGuid: clientId = '', UserName = '' } = user();
  const fetching = jest.spyOn(globalThis, 'fetch');
  const lineOf = (path: string) =>
    fetching.mock.calls.find(([address]) => String(address).includes(path))?.[1]?.signal;
  await switchTo('delay', { path: 'api/', milliseconds: LATE });
  store.dispatch(initFetchProfile({ clientId }));
  const ends = { onDeleteAccountSuccess: jest.fn(), onDeleteAccountError: jest.fn() };
  store.dispatch(initDeleteAccount({ UserName, ClientID: clientId, ...ends }));
  await waitFor(() => expect(lineOf('GetClient?') && lineOf('DeleteUser')).toBeTruthy());
  endSession();
  expect(lineOf('GetClient?')?.aborted).toBe(true);
  expect(lineOf('DeleteUser')?.aborted).toBe(false);
  fetching.mockRestore();
  await switchTo('delay', { path: 'api/', milliseconds: 0 });
});

test('a refusal for the last client leaves the next one signed in', async () => {
  await switchTo('delay', { path: 'GetClient?', milliseconds: LATE });
  await switchTo('next', { path: 'GetClient?', status: 401 });
  store.dispatch(initFetchProfile({ clientId: user().ClientGuid }));
  await later(20);
  endSession();
  await signIn(signIns.noah);
  store.dispatch(setReschedule(true));
  await later(2 * LATE);
  expect(user().UserName).toBe(signIns.noah.userName);
  expect(schedule().isReschedule).toBe(true);
});

test('what a guest has asked for still comes after signing in', async () => {
  endSession();
  await switchTo('delay', { path: 'GetSpecies', milliseconds: LATE });
  store.dispatch(initSetSpecies());
  await signIn();
  await until(({ ADDPET_REDUCER }) => ADDPET_REDUCER.SPECIES.length);
});

describe('what a worker throws', () => {
  test('is a failure that the caller and the user hear of', async () => {
    store.dispatch(setToast({ show: false, message: '' }));
    expectPrinted('HOME_REDUCER/initGetPetList failed');
    await switchTo('next', { path: 'GetMobilePatientDetails', body: [{ Name: 7 }] });
    expect(await answer((on) => loadPets(on('success'), on('failure')))).toEqual([
      'failure',
      expect.objectContaining({ status: null }),
    ]);
    expect(store.getState().HOME_REDUCER.petListLoading).toBe(false);
    expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(true);
  });

  test('opens no error sheet where no page waits', async () => {
    expectPrinted('HOME_REDUCER/initGetPetList failed');
    await switchTo('next', { path: 'GetMobilePatientDetails', body: [{ Name: 7 }] });
    store.dispatch(setToast({ show: false, message: '' }));
    const { payload, ...action } = loadPets(jest.fn());
    const end = await answer((on) => ({
      ...action,
      payload: { ...payload, isQuiet: true, onFailed: on('failure') },
    }));
    expect(end[0]).toBe('failure');
    expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(false);
  });

  test('is printed where no callback has a name for it', async () => {
    expectPrinted('HOME_REDUCER/initGetPetList failed');
    expectPrinted('Nobody hears of the failure, only of onSuccess');
    await switchTo('next', { path: 'GetMobilePatientDetails', body: [{ Name: 7 }] });
    store.dispatch(setToast({ show: false, message: '' }));
    store.dispatch(loadPets(jest.fn()));
    await until(({ APP_REDUCER }) => APP_REDUCER.SHOW_TOAST);
  });

  test('is none when a callback threw it after a success', async () => {
    expectPrinted('A callback of HOME_REDUCER/initGetPetList failed');
    const onFailed = jest.fn();
    await new Promise<void>((resolve) => {
      const onSuccess = () => {
        resolve();
        throw new Error('The screen is gone');
      };
      store.dispatch(loadPets(onSuccess, onFailed));
    });
    expect(await answer((on) => loadPets(on('success'), on('failure')))).toEqual(['success']);
    expect(onFailed).not.toHaveBeenCalled();
  });
});

test('a callback may ask again at once, or sign out', async () => {
  const { ClientGuid: clientId, UserMembershipId: userId } = user();
  expectPrinted('Error fetching recommended appointments');
  await switchTo('next', { path: 'GetRecommendedAppointments', status: 500 });
  const secondTry = answer((on) => {
    const load = (onFailed: () => void) =>
      initGetRecommendedAppointments({ clientId, userId, onSuccess: on('success'), onFailed });
    return load(() => store.dispatch(load(on('failure'))));
  });
  expect(await secondTry).toEqual(['success']);

  await switchTo('next', { path: 'GetRecommendedAppointments', status: 500 });
  await answer((on) =>
    initGetRecommendedAppointments({
      clientId,
      userId,
      onFailed() {
        endSession();
        on('signed out')();
      },
    }),
  );
  await signIn();
  expect(await answer((on) => loadPets(on('success'), on('failure')))).toEqual(['success']);
});
