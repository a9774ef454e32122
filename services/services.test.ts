import { newcomer, signIns } from './data/accounts';
import { petIds } from './data/pets';
import { startServices } from './index';

type Json = any;

let services: Awaited<ReturnType<typeof startServices>>;

beforeEach(async () => {
  services = await startServices({ port: 0 });
});
afterEach(() => services.stop());

/** Sends a GET, or with a body a POST. */
async function ask(path: string, { body, headers }: { body?: object; headers?: object } = {}) {
  const reply = await fetch(`${services.url}/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: { 'Content-Type': 'application/json', ...headers },
    body: body && JSON.stringify(body),
  });
  const text = await reply.text();
  const isJson = reply.headers.get('Content-Type')?.includes('json');
  return {
    status: reply.status,
    headers: reply.headers,
    data: (isJson ? JSON.parse(text) : text) as Json,
  };
}

const signIn = async (Username: string, Password: string) =>
  (await ask('api/SecurityApi/validateUser', { body: { Username, Password } })).data;

async function asMaya() {
  const user = await signIn(signIns.maya.email, signIns.maya.password);
  const headers = {
    Authorization: `Bearer ${user.Token}`,
    Key: user.Key,
    userName: `extranet\\${user.UserName} `,
  };
  return {
    user,
    /** The reply's data. */
    ask: async (path: string, body?: object) => (await ask(`api/${path}`, { body, headers })).data,
  };
}

test('a booking, its move, confirmation and end show in every list', async () => {
  const { ask: asked, user } = await asMaya();
  const startDate = new Date().toISOString().slice(0, 10);
  const lastSlots = async () => {
    const search = { hospitalId: 1204, startDate, endDate: '2099-01-01' };
    const [doctor] = await asked('AppointmentsApi/PostAppointmentTimes', search);
    return doctor.AppointmentSlots.slice(-2).map((slot: Json) => ({
      AppointmentStartTimeIso: slot.StartTimeISO,
      TeamMemberId: doctor.DoctorId,
    }));
  };
  const wish = (slot: Json, AppointmentId = '') => ({
    HospitalId: 1204,
    ClientId: user.ClientGuid,
    Appointments: [
      {
        ...slot,
        AppointmentId,
        AppointmentReasonId: '18',
        AppointmentTypeId: '3',
        PatientName: 'Mochi',
        PatientId: petIds.mochi,
      },
    ],
  });
  const found = async (id: string) =>
    (await asked('appointmentsApi/GetUpComingAppointments')).find(
      (each: Json) => each.AppointmentId === id,
    );

  const [earlier, later] = await lastSlots();
  const { NewAppointments } = await asked('AppointmentsApi/NewApppointment', wish(later));
  const id = NewAppointments[0].AppointmentId;
  expect(await found(id)).toMatchObject({
    AppointmentTime: later.AppointmentStartTimeIso,
    ParentReason: 'Illness',
    AppointmentStatusCode: 1,
  });
  expect(await lastSlots()).not.toContainEqual(later);
  expect(await asked('AppointmentsApi/NewApppointment', wish(later))).not.toHaveProperty(
    'NewAppointments',
  );

  await asked('AppointmentsApi/ModifyApppointment', wish(earlier, id));
  await asked('AppointmentsApi/ConfirmAppointment', { AppointmentID: id });
  expect(await found(id)).toMatchObject({
    AppointmentTime: earlier.AppointmentStartTimeIso,
    AppointmentStatusCode: 2,
  });
  expect(await lastSlots()).toContainEqual(later);

  // Without a sign-in, as a guest does it.
  const cancel = () =>
    ask(`api/AppointmentsApi/CancelApppointment?appointmentID=${id}`, { body: {} });
  expect((await cancel()).data.ErrorCode).toBe(200);
  expect((await cancel()).data.ErrorCode).not.toBe(200);
  expect(await found(id)).toBeUndefined();
});

test.each([
  ['a wrong password', 'maya', 'nope', {}],
  ['a locked account', 'locked', signIns.locked.password, { IsUserLockedOut: true }],
  [
    'an account of the earlier portal',
    'migrated',
    signIns.migrated.password,
    { LoggedinFirstTime: true },
  ],
] as const)(
  '%s is refused, until a new password is set by mail',
  async (_, who, password, flags) => {
    const { email } = signIns[who];
    const refused = await signIn(email, password);
    expect(refused).toEqual({
      ValidUser: false,
      IsUserLockedOut: false,
      LoggedinFirstTime: false,
      ...flags,
    });

    await ask(`api/SecurityApi/SendResetPasswordMail?toAddress=${email}`);
    const [{ text }] = (await ask('testing/outbox')).data;
    const token = text.split('token=')[1];
    expect(
      (await ask(`api/SecurityApi/ResetPassword?token=${token}&password=New%26Paws22`)).data,
    ).toBe(true);
    expect(await signIn(`extranet\\${signIns[who].userName}`, 'New&Paws22')).toHaveProperty(
      'Token',
    );
  },
);

test('a browser may read every reply, failures too', async () => {
  const failures = async () => [
    await ask('api/ClientApi/GetClient'),
    await ask('api/no/such/thing'),
    await ask('down/api/HospitalApi/GetHospitalinfo'),
    await ask('api/BreedsApi/GetAllBreeds'),
  ];
  await ask('testing/next', { body: { path: 'getallbreeds', status: 500 } });
  const replies = await failures();
  expect(replies.map(({ status }) => status)).toEqual([401, 404, 503, 500]);
  for (const { headers } of replies) {
    expect(headers.get('access-control-allow-origin')).toBe('*');
    expect(headers.get('access-control-allow-headers')).toContain('Authorization');
  }
  expect(replies[2].data).toContain('The dog ate our website');
  expect((await failures())[3].status).toBe(200);
});

test('paths are found in any case and with spare slashes', async () => {
  const paths = ['api/BREEDSapi/getallspecies/?a=b', 'api//BreedsApi/GetAllSpecies'];
  for (const path of paths) expect((await ask(path)).status).toBe(200);
});

test('an expired sign-in is told even where guests may ask', async () => {
  const { ask: asked } = await asMaya();
  const path = 'HospitalApi/GetHospitalinfo';
  expect(await asked(path)).toMatchObject({ PreferredHospital: { HospitalId: 1201 } });
  await ask('testing/expire', { body: {} });
  expect(await asked(path)).toHaveProperty('Message');
  expect((await ask(`api/${path}`)).status).toBe(200);
});

test('a client without an account gets one', async () => {
  const accessToken = encodeURIComponent('{3d9e0a71-58b2-4e6f-91c4-2f7a6b0d8e53}');
  const { clientNumber, petName, phoneNumber, zipCode } = newcomer;
  const get = async (path: string) => (await ask(`api/${path}&accessToken=${accessToken}`)).data;

  expect(await get(`SecurityApi/CheckClientIdExists?clientId=${clientNumber}`)).toBe(false);
  const clientGUID = await get(`SecurityApi/GetClientForValidate?accountNumber=${clientNumber}`);
  const names = await get(
    `PatientApi/GetRandomPetNamesForClient?petCount=9&clientId=${clientGUID}`,
  );
  expect(names).toHaveLength(9);
  expect(names).toContain(petName);
  const facts = `clientId=${clientGUID}&petName=${petName}&phoneNumber=${phoneNumber}`;
  expect(await get(`PatientApi/ValidateclientDetails?${facts}&zipCode=00000`)).toBe(false);
  expect(await get(`PatientApi/ValidateclientDetails?${facts}&zipCode=${zipCode}`)).toBe(true);

  const body = {
    userName: 'extranet\\pepper@example.com',
    password: 'Happy!Paws2',
    clientGUID,
    accessToken: decodeURIComponent(accessToken),
  };
  const create = async () => (await ask('api/SecurityApi/CreateUser', { body })).data.IsUserCreated;
  expect([await create(), await create()]).toEqual([true, false]);
  expect(await signIn('pepper@example.com', body.password)).toMatchObject({
    ClientGuid: clientGUID,
  });
});

test('pets can be added, photographed and archived', async () => {
  const { ask: asked } = await asMaya();
  const added = await asked('patientApi/PostAddPatient', {
    name: 'Zoë',
    speciesId: 3,
    breedId: 301,
    sexCode: 'FS',
    birthday: '02/29/2024',
    weight: 21,
  });
  const PatientId = added.PatientID;
  const Base64Image = `data:image/png;base64,${Buffer.from('a picture').toString('base64')}`;
  const { ImageUrl } = await asked('patientapi/UploadPetImage', { Base64Image, PatientId });
  await asked(`patientapi/UpdateHiddenPets?petId=${PatientId}&showOrHide=Hide`);

  const pets = await asked('MobileApi/GetMobilePatientDetailsForMobile');
  const pet = pets.find(({ PatientGuid }: Json) => PatientGuid === PatientId);
  expect(pet).toMatchObject({
    Name: 'Zoë',
    PetInformation: { Breed: 'Beagle', Gender: 'Spayed Female', HidePet: true, LastVisit: '' },
  });
  expect(ImageUrl).toBe(`${services.url}/${pet.ProfileImageUrl}`);
  expect(await (await fetch(ImageUrl)).text()).toBe('a picture');
});

test('a long history has all its records, also those of one day', async () => {
  const { ask: asked, user } = await asMaya();
  await ask('testing/records', { body: { patientId: petIds.kiwi, count: 5000 } });
  const who = `clientId=${user.ClientGuid}&patientId=${petIds.kiwi}`;
  const center = await asked(`MyMedicalHistoryApi/GetPetRecordCenterDetails?${who}`);
  expect(center.VisitDetails).toHaveLength(5001);
  expect(Object.values(center.Vaccines).flat()).toHaveLength(5000);
});

test('the answers of a check-in come back with their questions', async () => {
  const { user } = await asMaya();
  const headers = {
    Authorization: `Bearer ${user.id_token}`,
    'Ocp-Apim-Subscription-Key': 'local-svx',
  };
  const summary = async () =>
    (await ask('svx/SummaryPreCheckinInfo?appointmentID=apt-3001', { headers })).data.result
      ?.questions;
  expect(await summary()).toBeUndefined();

  const questions = [
    { questionID: 1, answers: [{ optionID: 5, customText: 'Snores' }] },
    { questionID: 3, answers: { optionID: 1, customText: 'Be kind' } },
    { questionID: 4, answers: { contactInfo: { category: 'OtherContact', name: 'Sam' } } },
    { questionID: 5, answers: { vaccinations: [{ vaccinationName: 'Bordetella' }] } },
  ];
  const body = { appointmentID: 'APT-3001', questions };
  await ask('svx/SavePreCheckinInfo', { body, headers });

  const answers = (await summary()).map((question: Json) => question.data.datatype.answers);
  expect(answers[1].filter((option: Json) => option.isSelected)).toEqual([
    expect.objectContaining({ answer: 'Something else', clientTypedText: 'Snores' }),
  ]);
  expect(answers[3]).toEqual([{ clientTypedText: 'Be kind' }]);
  expect(answers[4]).toEqual([{ category: 'OtherContact', name: 'Sam' }]);
  expect(answers[5]).toEqual([
    { category: 'Vaccination', vaccinationName: 'Bordetella', sortOrder: 0 },
  ]);
});
