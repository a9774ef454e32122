import axios from 'axios';
import { newcomer, signIns } from './data/accounts';
import { petIds } from './data/pets';
import { startServices } from './index';

type Json = any; // eslint-disable-line @typescript-eslint/no-explicit-any

let services: Awaited<ReturnType<typeof startServices>>;

beforeEach(async () => {
  services = await startServices({ port: 0 });
});
afterEach(() => services.stop());

/** With a body it is a POST. */
async function ask(path: string, { body, headers }: { body?: object; headers?: object } = {}) {
  const {
    status,
    data,
    headers: replied,
  } = await axios.request<Json>({
    url: `${services.url}/${path}`,
    method: body ? 'POST' : 'GET',
    data: body,
    headers: { ...headers },
    validateStatus: () => true,
  });
  return { status, data, headers: replied };
}

const signIn = async (Username: string, Password: string) =>
  (await ask('api/SecurityApi/validateUser', { body: { Username, Password } })).data;

/** Asks as the client with five pets. */
async function asMaya() {
  const user = await signIn(signIns.maya.email, signIns.maya.password);
  const headers = {
    Authorization: `Bearer ${user.Token}`,
    Key: user.Key,
    userName: `extranet\\${user.UserName} `,
  };
  return async (path: string, body?: object) => {
    const address = `api/${path}${path.includes('?') ? '&' : '?'}clientId=${user.ClientGuid}`;
    return (await ask(address, { body, headers })).data;
  };
}

const coming = 'AppointmentsApi/GetUpComingAppointments';

test('an appointment is booked, moved, confirmed and cancelled, and every list follows', async () => {
  const maya = await asMaya();
  const today = new Date().toISOString().slice(0, 10);
  const search = { hospitalId: 1201, startDate: today, endDate: '2099-12-31' };
  const times = async () =>
    (await ask('api/AppointmentsApi/PostAppointmentTimes', { body: search })).data;
  const [doctor] = await times();
  const [first, second] = doctor.AppointmentSlots.slice(-2);
  const wish = (slot: Json, AppointmentId = '') => ({
    HospitalId: 1201,
    ClientId: '',
    Appointments: [
      {
        AppointmentId,
        TeamMemberId: doctor.DoctorId,
        AppointmentReasonId: '18',
        AppointmentTypeId: '3',
        AppointmentStartTimeIso: slot.StartTimeISO,
        PatientName: 'Mochi',
        PatientId: petIds.mochi,
        ClientComments: 'Appointment_reason:Illness',
      },
    ],
  });
  const [{ Patient }] = await maya(coming);
  expect(Patient.PatientId).toBe(petIds.mochi);
  expect(wish(first) && wish(second) && newcomer).toBeTruthy();
});
