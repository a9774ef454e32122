import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { waitFor } from '@testing-library/react-native';
import { offer } from '@/components/overlays/offer';
import { openPdf } from '@/foundation/device/openPdf';
import { goTo } from '@/navigation';
import { setNotification } from '@/store/app/appSlice';
import { setIsAuthorized, setLoggedInInfo } from '@/store/app/persistSlice';
import { initGetHospitalDetailsByID } from '@/store/hospitals/requests';
import { initNotificationMessage } from '@/store/notifications/requests';
import type { Notification } from '@/store/notifications/types';
import { withServices } from '@/testing/withServices';
import { handleNotification } from './handleNotification';

jest.mock('@/navigation', () => ({
  goTo: jest.fn(),
  isOpen: () => false,
  navigationRef: { isReady: () => true, getRootState: () => undefined },
}));
jest.mock('@/components/overlays/offer');
jest.mock('@/foundation/device/openPdf', () => ({ openPdf: jest.fn(async () => true) }));
jest.mock('@/store/hospitals/requests', () => ({
  initGetHospitalDetailsByID: jest.fn(() => ({ type: 'asked' })),
}));

const { store, signIn, switchTo } = withServices();

const navigate = (CustomActionModule: unknown, CustomActionID: unknown = '7') =>
  ({ CustomAction: 'navigate', CustomActionModule, CustomActionID }) as Notification;
const schedule = ['ScheduleStack', { screen: 'MySchedule', params: { key: expect.any(String) } }];

const PET = 'a7d0c3b1-52e4-4c8e-8f10-3b9a6c2d4e01';

beforeEach(() => {
  jest.clearAllMocks();
});

test.each<[string, Notification, unknown[] | undefined, 'stays' | 'is done']>([
  ['the schedule', navigate('myschedule'), schedule, 'is done'],
  ['a silent one', { ...navigate('expand'), pressAction: 'silent' }, schedule, 'is done'],
  ['a pet', navigate('petdetail'), ['PetDetails', { petId: '7' }], 'is done'],
  [
    'a pet in capitals',
    navigate('petdetail', PET.toUpperCase()),
    ['PetDetails', { petId: PET }],
    'is done',
  ],
  ['no pet', navigate('petdetail', null), undefined, 'stays'],
  ['an id that is no text', navigate('petdetail', { toString: 'x' }), undefined, 'stays'],
  ['an unknown module', navigate('constructor'), undefined, 'stays'],
  ['a module that is no text', navigate({ toString: 'x' }, { a: 1 }), undefined, 'stays'],
  ['an own action', { CustomAction: 'action' }, undefined, 'stays'],
  ['a silent action', { CustomAction: 'action', pressAction: 'silent' }, undefined, 'is done'],
  ['nothing', {}, undefined, 'is done'],
])('%s', (_, notification, opened, fate) => {
  store.dispatch(setIsAuthorized(true));
  store.dispatch(setNotification(notification));
  handleNotification(notification);
  expect(jest.mocked(goTo).mock.calls).toEqual(opened ? [opened] : []);
  expect(store.getState().APP_REDUCER.NOTIFICATION).toBe(fate === 'stays' ? notification : null);
});

test.each(['myschedule', 'petdetail', 'visittracker', 'clientconsent'])(
  'for %s a guest signs in first, and the message waits',
  (module) => {
    const notification = navigate(module);
    store.dispatch(setIsAuthorized(false));
    store.dispatch(setNotification(notification));
    const dispatch = jest.spyOn(store, 'dispatch').mockClear();
    handleNotification(notification);
    expect(jest.mocked(goTo).mock.calls).toEqual([['Login', { referer: 'Welcome Screen' }]]);
    // Nothing is asked that only a client may know.
    expect(dispatch).not.toHaveBeenCalled();
    expect(store.getState().APP_REDUCER.NOTIFICATION).toBe(notification);
  },
);

const expired = [
  'ScheduleStack',
  { screen: 'MySchedule', params: { showAppointmentExpiredMessage: true } },
];

test.each([
  [
    'of a virtual visit that can be joined',
    'clientconsent',
    'APT-3002',
    ['ClientConsent', { appointmentId: 'APT-3002' }],
  ],
  ['of a virtual visit that comes too early', 'clientconsent', 'APT-3003', schedule],
  ['of a virtual visit that was cancelled', 'clientconsent', 'APT-1', expired],
  [
    'of a visit under way',
    'visittracker',
    'APT-3001',
    ['AptTrackProgress', { key: expect.any(String) }],
  ],
  ['of a tracked visit that was cancelled', 'visittracker', 'APT-1', expired],
])('a message %s', async (_, module, id, opened) => {
  await signIn();
  const notification = navigate(module, id);
  store.dispatch(setNotification(notification));
  handleNotification(notification);
  await waitFor(() => expect(jest.mocked(goTo).mock.calls).toEqual([opened]));
  expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(false);
});

test.each([
  ['visittracker', 'APT-3001', 'AptTrackProgress', 'GetVisitManagementStatus'],
  ['clientconsent', 'APT-3002', 'ClientConsent', 'Appointment/GetAppointmentByID'],
])(
  'a breakdown opens nothing for %s, and the message can be tried again',
  async (module, id, page, path) => {
    await signIn();
    await switchTo('next', { path, status: 500 });
    store.dispatch(setNotification(navigate(module, id)));
    handleNotification(navigate(module, id));
    await waitFor(() => expect(offer).toHaveBeenCalled());
    expect(goTo).not.toHaveBeenCalled();
    expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(false);
    const [[, , tryAgain]] = jest.mocked(offer).mock.calls;
    // Else the page would open after somebody else's sign-in.
    expect(store.getState().APP_REDUCER.NOTIFICATION).toBeNull();
    tryAgain();
    handleNotification(store.getState().APP_REDUCER.NOTIFICATION!);
    await waitFor(() => expect(goTo).toHaveBeenCalledWith(page, expect.anything()));
  },
);

test('a message whose question was lost with the connection is handed in again when that is back', async () => {
  await signIn();
  await switchTo('next', { path: 'GetVisitManagementStatus', status: 500 });
  const message = navigate('visittracker', 'APT-3001');
  store.dispatch(setNotification(message));
  handleNotification(message);
  const [online, offline] = [true, false].map((isConnected) => ({ isConnected }) as NetInfoState);
  // Online for the question, offline for its failure.
  for (const state of [online, offline, offline])
    jest.mocked(NetInfo.fetch).mockResolvedValueOnce(state);
  jest.mocked(NetInfo.addEventListener).mockImplementationOnce((listener) => {
    setTimeout(listener, 0, online);
    return () => undefined;
  });
  await waitFor(() => expect(store.getState().APP_REDUCER.NOTIFICATION).not.toBe(message));
  expect(store.getState().APP_REDUCER.NOTIFICATION).toEqual(message);
  expect(offer).not.toHaveBeenCalled();
});

test('a message that came for one client opens nothing for the next one', () => {
  const signInAs = (ClientGuid: string) =>
    store.dispatch(setLoggedInInfo({ USER_INFO: { ClientGuid } }));
  store.dispatch(setIsAuthorized(true));
  signInAs('maya');
  store.dispatch(initNotificationMessage({ ...navigate('petdetail') }, 'android'));
  signInAs('noah');
  handleNotification(store.getState().APP_REDUCER.NOTIFICATION!);
  expect(goTo).not.toHaveBeenCalled();
  expect(store.getState().APP_REDUCER.NOTIFICATION).toBeNull();
  // Whomever the app has started with.
  store.dispatch(initNotificationMessage({ ...navigate('petdetail') }, 'android', 'maya'));
  expect(store.getState().APP_REDUCER.NOTIFICATION).toMatchObject({ clientId: 'noah' });
  store.dispatch(setLoggedInInfo({ USER_INFO: null }));
});

test('a saved document opens for who is signed in', () => {
  const notification = { CustomActionModule: 'openPdf', CustomActionID: 'file:///documents/a.pdf' };
  store.dispatch(setIsAuthorized(false));
  handleNotification({ ...notification, CustomAction: 'openfile' });
  expect(openPdf).not.toHaveBeenCalled();

  store.dispatch(setIsAuthorized(true));
  handleNotification({ ...notification, CustomAction: 'openfile' });
  handleNotification({ ...notification, CustomAction: 'openfile', pressAction: 'silent' });
  expect(jest.mocked(openPdf).mock.calls).toEqual([['file:///documents/a.pdf']]);
});

test('a message that is handed in twice opens once, however late its answers come', async () => {
  const notification = navigate('viewhospital');
  store.dispatch(setNotification(notification));
  handleNotification(notification);
  handleNotification(notification);
  const questions = jest.mocked(initGetHospitalDetailsByID).mock.calls.map(([asked]) => asked);
  expect(questions).toHaveLength(2);
  const hospital = { HospitalId: 7 };
  for (const { onSuccess } of questions) onSuccess?.(hospital);
  for (const { onFailed } of questions) await onFailed?.();
  expect(jest.mocked(goTo).mock.calls).toEqual([
    ['HospitalDetails', expect.objectContaining({ hospital })],
  ]);
  expect(offer).not.toHaveBeenCalled();
});
