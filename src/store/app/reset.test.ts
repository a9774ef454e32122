import { forgetTraces } from '@/foundation/device/forgetTraces';
import { getContactKey, setContactKey } from '@/platform/pushMarketing';
import { credentialsEntry } from '@/platform/secureStore';
import { store } from '@/store';
import { setPushNotifications } from '../notifications/slice';
import { setUploadedUrl } from '../pet-profile/slice';
import { setVaccinationsInfo } from '../records/slice';
import { setSelectedAppointmentID } from '../virtual-visit/roomSlice';
import { resetApp, setIsResponseHookInstalled, setIsSplashLoaded, setToast } from './appSlice';
import { endSession } from './endSession';
import {
  resetPersist,
  setBiometricAuth,
  setEnv,
  setIncorrectAccountCreateAttempts,
  setIsAuthorized,
  setLoggedInInfo,
  setOnboardinDone,
  setOptionalUpgradeSkipedVersion,
  setProfile,
  setRememberMe,
  setVisitTypePopupLoaded,
} from './persistSlice';

jest.mock('@/foundation/device/forgetTraces', () => ({ forgetTraces: jest.fn(async () => {}) }));

test('signing out forgets the user and keeps what was chosen on the device', () => {
  store.dispatch(setEnv('uat'));
  store.dispatch(setBiometricAuth(true));
  store.dispatch(setOnboardinDone(true));
  store.dispatch(setIncorrectAccountCreateAttempts({ numberOfAttempts: 3 }));
  expect(lock()).toEqual({ INCORRECT_ATTEMPTS: 3, ACCOUNTS_LOCKED_ON_TIME: null });
  store.dispatch(setIncorrectAccountCreateAttempts({ numberOfAttempts: 4 }));
  expect(Number(lock().ACCOUNTS_LOCKED_ON_TIME)).toBeCloseTo(Date.now(), -4);

  store.dispatch(setLoggedInInfo({ USER_INFO: { Token: 'secret' } }));
  store.dispatch(setProfile({ ClientID: 'maya' }));
  store.dispatch(setIsAuthorized(true));
  store.dispatch(setOptionalUpgradeSkipedVersion(['5.3.1']));
  store.dispatch(setVisitTypePopupLoaded(false));
  const locked = lock();
  store.dispatch(resetPersist());
  expect(store.getState().PERSIST_REDUCER).toMatchObject({
    ENV: 'uat',
    BIOMETRIC_AUTH: true,
    onBoardinDone: true,
    LOCKED_ACCOUNT_DETAILS: locked,
    USER_INFO: null,
    USER_PROFILE: null,
    IS_AUTHORIZED: false,
    OPTIONAL_UPGRADE_SKIPED_VERSIONS: [],
    VISIT_TYPE_POPUP: true,
  });
});

test('signing out leaves nothing of the client', async () => {
  const { PERSIST_REDUCER, APP_REDUCER, ...fresh } = store.getState();
  store.dispatch(setPushNotifications([{ raw: {}, parsed: { alert: 'Biscuit is due' } }]));
  store.dispatch(setVaccinationsInfo({ VACCINATION_DETAILS: ['Rabies'] }));
  store.dispatch(setUploadedUrl({ UPLOADED_PHOTO_URL: 'biscuit.png' }));
  store.dispatch(setSelectedAppointmentID({ appointmentID: 'APT-3001' }));
  setContactKey('LRV7Q2X');
  endSession();
  // Each booking has an id of its own, the next one, too.
  const SCHEDULE_REDUCER = { ...fresh.SCHEDULE_REDUCER, BOOKING_ID: expect.any(String) };
  expect(store.getState()).toMatchObject({ ...fresh, SCHEDULE_REDUCER });
  expect(await getContactKey()).toBeNull();
  expect(forgetTraces).toHaveBeenCalled();
});

test.each([
  ['who is remembered', true],
  ['nobody', false],
])('the phone keeps the sign-in of %s', async (_, isRemembered) => {
  const kept = { username: 'maya', password: 'secret' };
  await credentialsEntry.write(kept);
  store.dispatch(setBiometricAuth(false));
  store.dispatch(setRememberMe(isRemembered));
  endSession();
  expect(await credentialsEntry.read()).toEqual(isRemembered ? kept : null);
});

test('a change of environment keeps the run going', () => {
  store.dispatch(setIsSplashLoaded(true));
  store.dispatch(setIsResponseHookInstalled(true));
  store.dispatch(setToast({ show: true, message: 'Old news' }));
  store.dispatch(resetApp());
  expect(store.getState().APP_REDUCER).toMatchObject({
    IS_SPLASH_LOADED: true,
    IS_RESPONSE_HOOK_INSTALLED: true,
    SHOW_TOAST: false,
    TOAST_MESSAGE: '',
  });
});

const lock = () => store.getState().PERSIST_REDUCER.LOCKED_ACCOUNT_DETAILS;
