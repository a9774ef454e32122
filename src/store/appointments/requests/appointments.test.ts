import { waitFor } from '@testing-library/react-native';
import { checkAppointmentValidity } from '@/foundation/rules/appointments';
import { withServices } from '@/testing/withServices';
import { setToast } from '../../app/appSlice';
import {
  setAppointment,
  setNewAppointmentDetails,
  setUpcomingAppointments,
} from '../../scheduling/slice';
import { schedule } from '../../scheduling/state';
import {
  initCancelAppointment,
  initConfirmAppointment,
  initGetAppointmentHistory,
  initGetAppointmentTimeByAppointmentID,
  initGetVisitManagementStatus,
  initGuestVerification,
  initProcessSendOTP,
  initSetAppointments,
  initUpdateVisitManagement,
} from '.';

const { store, signIn, holdBack, switchTo, answer, until, requests } = withServices();

const held = () => schedule(store.getState());
const find = (id: string) => held().APPOINTMENTS?.find((each) => each.AppointmentId === id);
const user = () => store.getState().PERSIST_REDUCER.USER_INFO!;
const load = () =>
  answer((on) =>
    initSetAppointments({
      clientId: user().ClientGuid,
      onSuccess: on('success'),
      onFailure: on('failed'),
    }),
  );

beforeAll(() => signIn());
beforeEach(() => switchTo('reset'));

it('has the details in place when it tells success', async () => {
  expect(await load()).toEqual(['success']);
  expect(find('APT-3001')).toMatchObject({
    ClientComments: 'He is nervous on the scale.\n',
    Reasons: 'Comprehensive exam',
    IsExoticPet: false,
    IsMeridorHospital: true,
  });
  expect(find('APT-3003')).toMatchObject({ ClientComments: null, IsExoticPet: true });
});

it('keeps the details that are known, and takes each that comes', async () => {
  await load();
  const known = find('APT-3001');
  await switchTo('next', { path: 'GetAppointmentByID', status: 500, times: 9 });
  expect(await load()).toEqual(['success']);
  expect(find('APT-3001')).toEqual(known);
  // Another hour, another reason: the details of a visit that was moved are no longer known.
  const moved = { ...known!, AppointmentTimeUtc: '/Date(0)/' as const };
  store.dispatch(setUpcomingAppointments({ Appointments: [moved] }));
  await load();
  expect(find('APT-3001')?.Reasons).toBeUndefined();

  store.dispatch(setNewAppointmentDetails({ appointments: [] }));
  await switchTo('reset');
  await switchTo('next', { path: 'appointmentId=APT-3001', status: 500 });
  await load();
  expect(find('APT-3001')?.Reasons).toBeUndefined();
  expect(find('APT-3003')?.IsExoticPet).toBe(true);
});

it('stores details together, and a late one holds back no other', async () => {
  store.dispatch(setNewAppointmentDetails({ appointments: [] }));
  const letGo = holdBack('appointmentId=APT-3001');
  const lists = new Set([held().APPOINTMENTS]);
  const stop = store.subscribe(() => lists.add(held().APPOINTMENTS));
  const loaded = load();
  await until(() => find('APT-3003')?.Reasons);
  expect(find('APT-3001')?.Reasons).toBeUndefined();
  await letGo();
  expect(await loaded).toEqual(['success']);
  stop();
  expect(find('APT-3001')?.Reasons).toBe('Comprehensive exam');
  // The empty list, the new one, and fewer changes of it than it has visits.
  expect(lists.size).toBeLessThan(6);
});

it('keeps what is known when the list is refused', async () => {
  await load();
  const known = held().APPOINTMENTS;
  await switchTo('next', { path: 'GetUpComingAppointments', body: 'Hello' });
  expect(await load()).toEqual(['failed']);
  expect(held().APPOINTMENTS).toEqual(known);
});

it('does not take back what was done since the list was asked for', async () => {
  await load();
  await switchTo('next', { path: 'GetUpComingAppointments', body: held().APPOINTMENTS });
  const letGo = holdBack('GetUpComingAppointments');
  const reloaded = load();
  expect(await confirm()).toEqual(['success']);
  await letGo();
  expect(await reloaded).toEqual(['success']);
  expect(find('APT-3001')?.AppointmentStatusCode).toBe(2);
});

it('takes a visit that an earlier try has cancelled for cancelled, not for moved', async () => {
  await load();
  const shown = find('APT-3004');
  await answer((on) => cancel('APT-3004', on));
  const end = await answer((on) =>
    initCancelAppointment({
      appointmentID: 'APT-3004',
      hospitalID: 1201,
      shown,
      onChanged: on('changed'),
      onSuccess: on('success'),
      onFailed: on('failed'),
    }),
  );
  expect(end).toEqual(['success']);
});

it('asks for the details of known visits only where a page waits for them', async () => {
  await load();
  await switchTo('requests/clear');
  const clientId = user().ClientGuid;
  await answer((on) => initSetAppointments({ clientId, isQuiet: true, onSuccess: on('success') }));
  expect(await requests('GetAppointmentByID')).toEqual([]);
  await load();
  expect(await requests('GetAppointmentByID')).not.toEqual([]);
});

const confirm = () =>
  answer((on) =>
    initConfirmAppointment({
      appointmentID: 'APT-3001',
      hospitalID: 1201,
      appointmentPatientID: 'p',
      appointmentStartTime: '2031-03-04T09:30:00',
      onSuccess: on('success'),
      onFailed: on('failed'),
    }),
  );

it('confirms one appointment in the list as it is by then', async () => {
  await load();
  const letGo = holdBack('ConfirmAppointment');
  const confirmed = confirm();
  await answer((on) => cancel('APT-3004', on));
  await letGo();
  expect(await confirmed).toEqual(['success']);
  expect(find('APT-3004')).toBeUndefined();
  expect(find('APT-3001')).toMatchObject({ AppointmentStatusCode: 2, IsExoticPet: false });
  expect(held().Appointment.AppointmentId).toBe('APT-3001');

  store.dispatch(setAppointment({ AppointmentId: 'APT-3003' }));
  await confirm();
  expect(held().Appointment.AppointmentId).toBe('APT-3003');
  const [{ body }] = await requests('ConfirmAppointment');
  expect(body).toMatchObject({ AppointmentID: 'APT-3001', AppointmentPatientID: 'p' });
});

const cancel = (appointmentID: string, on: (name: string) => () => void) =>
  initCancelAppointment({
    appointmentID,
    hospitalID: 1201,
    onSuccess: on('success'),
    onFailed: on('failed'),
  });

it('does not call a refused cancellation a success', async () => {
  await load();
  await switchTo('next', { path: 'CancelApppointment', body: { ErrorCode: 500 } });
  expect((await answer((on) => cancel('APT-3001', on)))[0]).toBe('failed');
  await switchTo('next', { path: 'CancelApppointment', status: 500 });
  expect((await answer((on) => cancel('APT-3001', on)))[0]).toBe('failed');
  expect(find('APT-3001')).toBeDefined();
});

it('finds out that an appointment was cancelled on another phone', async () => {
  await load();
  await answer((on) => cancel('APT-3004', on));
  store.dispatch(setNewAppointmentDetails({ appointments: [{ AppointmentId: 'APT-3004' }] }));
  expect(await answer((on) => cancel('APT-3004', on))).toEqual(['success']);
  expect(find('APT-3004')).toBeUndefined();
});

it('calls a cancellation a success though the list cannot be read afterwards', async () => {
  await load();
  const asked = (await requests('GetUpComing')).length;
  store.dispatch(setToast({ show: false, message: '' }));
  await switchTo('next', { path: 'GetUpComingAppointments', status: 500 });
  expect(await answer((on) => cancel('APT-3001', on))).toEqual(['success']);
  expect(find('APT-3001')).toBeUndefined();
  // Nor is anything said to have gone wrong.
  await waitFor(async () => expect(await requests('GetUpComing')).toHaveLength(asked + 1));
  expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(false);
});

it('tells when an appointment begins, whatever the case of its id', async () => {
  const ask = (appointmentId: string) =>
    answer((on) =>
      initGetAppointmentTimeByAppointmentID({
        appointmentId,
        onSuccess: on('success'),
        onFailed: on('failed'),
      }),
    );
  expect(await ask('APT-3002')).toEqual(['success', expect.stringMatching(/^\d{4}-.*Z$/)]);
  expect(await ask('APT-9999')).toEqual(['success', undefined]);

  // Without its zone it is UTC all the same.
  const appointmentTimeUTC = new Date().toISOString().replace('Z', '');
  const body = { result: [{ appointmentID: 'apt-1', appointmentTimeUTC }] };
  await switchTo('next', { path: 'Appointment/GetAppointmentByID', body });
  const [, time] = await ask('APT-1');
  expect(checkAppointmentValidity(time as string)).toBe(true);
});

it('loads past appointments, and leaves out what is empty', async () => {
  const { ClientGuid: clientId, UserMembershipId: userMembershipId } = user();
  const loadHistory = () =>
    answer((on) =>
      initGetAppointmentHistory({ clientId, userMembershipId, onSuccess: on('success') }),
    );
  await loadHistory();
  const [year] = held().APPOINTMENT_HISTORY;
  expect(year.Appointments.length).toBeGreaterThan(0);

  const Appointments = [null, ...year.Appointments];
  const body = [null, { Year: 2020, Appointments: null }, { ...year, Appointments }];
  await switchTo('next', { path: 'GetAppointmentHistory', body });
  await loadHistory();
  expect(held().APPOINTMENT_HISTORY).toEqual([year]);
});

it('follows the pet through its visit', async () => {
  const appointmentId = 'APT-3001';
  const fetchPet = () =>
    answer((on) =>
      initUpdateVisitManagement({
        appointmentId,
        onSuccess: on('success'),
        onUploadFailure: on('failed'),
      }),
    );
  expect(await fetchPet()).toEqual(['failed', { status: 200 }]);
  await switchTo('visit', { appointmentId, status: 2 });
  expect(await fetchPet()).toEqual(['success', { result: true }]);
  await answer((on) => initGetVisitManagementStatus({ appointmentId, onSuccess: on('success') }));
  expect(held().getManagementVisit?.visualManagementStatusCode).toBe(4);
  expect(store.getState().HOME_REDUCER.getManagementVisitHome).toEqual(held().getManagementVisit);

  await switchTo('next', { path: 'GetVisitManagementStatus', body: { result: null } });
  expect(
    await answer((on) => initGetVisitManagementStatus({ appointmentId, onSuccess: on('success') })),
  ).toEqual(['success', null]);
  expect(store.getState().HOME_REDUCER.getManagementVisitHome).toBeNull();
});

it('sends a guest a code and takes only the right one', async () => {
  const send = (Email: string) =>
    answer((on) =>
      initProcessSendOTP({
        SendType: 1,
        Email,
        PhoneNumber: '',
        ClientFirstName: 'Ana',
        ClientLastName: 'Lee',
        onSuccess: on('success'),
        onFail: on('failed'),
      }),
    );
  expect(await send('')).toEqual(['failed']);
  const [, SecurityCode] = (await send('ana@example.com')) as [string, string];
  const verify = (AuthCode: string) =>
    answer((on) =>
      initGuestVerification({
        SecurityCode,
        AuthCode,
        onSuccess: on('success'),
        onFailed: on('failed'),
      }),
    );
  expect(await verify('000000')).toEqual(['failed', expect.objectContaining({ status: 400 })]);
  expect((await verify('123456'))[0]).toBe('success');
});
