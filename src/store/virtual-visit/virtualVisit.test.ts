import { setAppConfig, getConfig } from '@/foundation/config';
import { withServices } from '@/testing/withServices';
import { initGetTwilioRoomDetails, initMeetingDetailByID, initVVMeetingLinkByID } from './requests';
import { setSelectedAppointmentID } from './roomSlice';

const { store, signIn, answer, until, requests, switchTo } = withServices();

const meeting = () => store.getState().CLIENT_CONSENT_REDUCER.MeetingDetails;
const tokens = () => store.getState().VISIT_ROOM_REDUCER.VisitRoomDetailsTokenList;

const select = (appointmentID: string) =>
  store.dispatch(setSelectedAppointmentID({ appointmentID }));

const consent = (appointmentId: string) =>
  answer((on) =>
    initMeetingDetailByID({
      appointmentId,
      state: 'CA',
      IntialVal: 'MT',
      onSuccess: on('success'),
      onFailed: on('failure'),
    }),
  );

beforeAll(() => signIn());
beforeEach(() => select('APT-3002'));

test('a signed consent leads to the meeting, and the meeting to a token for its room', async () => {
  expect(await consent('APT-3002')).toEqual(['success']);
  expect(meeting()).toMatchObject({
    MeetingID: 'room-APT-3002',
    ConsentInitials: 'MT',
    State: 'CA',
    PetName: 'Mochi',
    Associate: { Type: 'DR' },
  });

  // The consent to another visit was opened: its room is another one.
  select('APT-3003');
  const ask = (onFailed: () => void, corrected?: { State?: string; AppointmentID?: string }) =>
    initGetTwilioRoomDetails({ ...meeting(), ...corrected, onFailed });
  store.dispatch(ask(jest.fn()));
  store.dispatch(ask(jest.fn()));
  await until(() => tokens().length);
  expect(tokens()[0].TwilioToken).toMatch(/^standin\./);

  await switchTo('next', { path: 'GetClientAppointmentDetails', status: 500, times: 2 });
  for (const other of [{ State: 'TX' }, { AppointmentID: 'APT-3003' }]) {
    expect(await answer((on) => ask(on('failure'), other))).toEqual(['failure']);
  }
  expect(tokens().map(({ AppointmentID }) => AppointmentID)).toEqual(['APT-3002']);
  // The page says so in passing: no error sheet lies over it.
  expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(false);
});

test('a consent whose answer comes late takes nobody out of another visit', async () => {
  await consent('APT-3002');
  expect(await consent('APT-3003')).toEqual(['success']);
  expect(meeting().PetName).toBe('Mochi');
});

test('what fails on the way leaves the meeting as it was', async () => {
  const before = meeting();
  expect(await consent('APT-3001')).toEqual(['failure']);
  await switchTo('next', { path: 'identity/token', status: 401 });
  expect(await consent('APT-3002')).toEqual(['failure']);
  expect(store.getState().PERSIST_REDUCER.USER_INFO).not.toBeNull();

  const { microsoft, ...config } = (await getConfig()) ?? {};
  await setAppConfig({ ...config, versionCode: (config.versionCode ?? 0) + 1 }, () => {});
  await switchTo('requests/clear');
  expect(await consent('APT-3002')).toEqual(['failure']);
  expect(await requests()).toEqual([]);
  expect(meeting()).toBe(before);
  expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(false);
});

test.each([
  ['cancelled', []],
  ['moved to another hospital', [{ AppointmentId: 'APT-3002', Hospital: { HospitalId: 7 } }]],
])('a visit that was %s elsewhere isn’t joined, not even by its own link', async (_, visits) => {
  await switchTo('next', { path: 'GetUpComingAppointments', body: visits });
  const shown = {
    AppointmentId: 'APT-3002',
    IsMeridorHospital: true,
    ClientLink: 'https://x.example',
  };
  const end = await answer((on) =>
    initVVMeetingLinkByID({
      appointmentId: 'APT-3002',
      shown,
      onChanged: on('changed'),
      onSuccess: on('success'),
      onFailed: on('failure'),
    }),
  );
  expect(end[0]).toBe('changed');
});

test('the join link opens in a browser', async () => {
  const link = (appointmentId: string) =>
    answer((on) =>
      initVVMeetingLinkByID({
        appointmentId,
        onSuccess: on('success'),
        onFailed: on('failure'),
      }),
    );
  expect(await link('APT-3002')).toEqual(['success', expect.stringMatching(/^http/)]);
  expect(await link(undefined as never)).toEqual(['failure']);
});
