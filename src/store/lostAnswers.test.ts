import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { waitFor } from '@testing-library/react-native';
import { NO_ANSWERS } from '@/components/pet-form/petFacts';
import { UNSURE } from '@/foundation/tables/messages';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { expectPrinted } from '@/testing/printed';
import { withServices } from '@/testing/withServices';
import { clientIds, newcomer, signIns } from '../../services/data/accounts';
import { petIds } from '../../services/data/pets';
import { species } from '../../services/data/species';
import { createVisits } from '../../services/data/visits';
import {
  initCheckClientIdExists,
  initCreateUserInfo,
  initFetchClientId,
  validateClientInfo,
} from './account-creation/requests';
import { setAppIsUnderMaintenance, setSignOutReason, setToast } from './app/appSlice';
import {
  initCancelAppointment,
  initConfirmAppointment,
  initUpdateVisitManagement,
} from './appointments/requests';
import { initFetchPetList } from './home/requests';
import { setPetItem } from './home/slice';
import { initSetPreferredHospital } from './hospitals/requests';
import { initAddPet, initUpdatePetImage } from './pet-profile/requests';
import {
  initChangePassword,
  initDeleteAccount,
  initFetchProfile,
  initUpdateHiddenPets,
  initUpdateOptInPreference,
  updateClientInfo,
} from './profile/requests';
import { initGetMSRDocumentsDetails } from './records/requests';
import { initVVMeetingLinkByID } from './virtual-visit/requests';

const { store, signIn, switchTo, requests, answer, until } = withServices();

interface Change {
  name: string;
  /** The endpoint whose answer gets lost. */
  path: string;
  send: Parameters<typeof answer>[0];
}

/** Each visit has a change of its own. */
const [confirmed, fetched, cancelled] = ['APT-3001', 'APT-3002', 'APT-3004'];
const unreported = createVisits().find(
  ({ patientId, report }) => patientId === petIds.biscuit && !report,
)!;

const addMochi: Change['send'] = (on) =>
  initAddPet({
    pet: {
      ...NO_ANSWERS,
      // The client's cat has the same name.
      petName: 'Mochi',
      species: species[0],
      breedId: 301,
      petWeight: '12',
      petBirthday: '03/04/2025',
      photo: '',
    },
    onSuccess: on('success'),
    onFailed: on('failed'),
  });

const changes: Change[] = [
  { name: 'a pet is added', path: 'PostAddPatient', send: addMochi },
  {
    name: 'a pet is archived',
    path: 'UpdateHiddenPets',
    send: (on) =>
      initUpdateHiddenPets({
        petId: petIds.mochi,
        userName: 'maya',
        showOrHide: 'Hide',
        onSuccess: on('success'),
        onError: on('failed'),
      }),
  },
  {
    name: 'a visit is confirmed',
    path: 'ConfirmAppointment',
    send: (on) =>
      initConfirmAppointment({
        appointmentID: confirmed,
        hospitalID: 1201,
        appointmentPatientID: petIds.biscuit,
        appointmentStartTime: '2031-03-04T09:30:00',
        onSuccess: on('success'),
        onFailed: on('failed'),
      }),
  },
  {
    name: 'a visit is cancelled',
    path: 'CancelApppointment',
    send: (on) =>
      initCancelAppointment({
        appointmentID: cancelled,
        hospitalID: 1201,
        onSuccess: on('success'),
        onFailed: on('failed'),
      }),
  },
  {
    name: 'a pet is fetched after its visit',
    path: 'UpdateVisitManagementStatus',
    send: (on) =>
      initUpdateVisitManagement({
        appointmentId: fetched,
        onSuccess: on('success'),
        onUploadFailure: on('failed'),
      }),
  },
  {
    name: 'a report is ordered',
    path: 'RequestMSRDocument',
    send: (on) =>
      initGetMSRDocumentsDetails({
        HospitalNumber: '1201',
        HospitalId: 1201,
        Reports: [{ EncounterID: unreported.encounterId, documentTypeID: 1, CultureID: 1 }],
        onSuccess: on('success'),
        onFail: on('failed'),
      }),
  },
  {
    name: 'a hospital is preferred',
    path: 'SetPreferredLocation',
    send: (on) =>
      initSetPreferredHospital({
        hospitalId: 1204,
        onSuccess: on('success'),
        onFailed: on('failed'),
      }),
  },
  {
    name: 'a shipping address is changed',
    path: 'UpdateClient',
    send: (on) =>
      updateClientInfo({
        ClientID: clientIds.maya,
        Address: '1 Elm Street',
        City: 'Davis',
        State: 'CA',
        ZipCode: '95616',
        isAddressUpdate: true,
        onAPISuccess: on('success'),
        onAPIFail: on('failed'),
      }),
  },
  {
    name: 'a consent is given',
    path: 'UpdateContactPreferences',
    send: (on) =>
      initUpdateOptInPreference({
        ClientID: clientIds.maya,
        AccountNumber: '',
        ConsentSmsToAutomated: true,
        switched: 'ConsentSmsToAutomated',
        onApiSuccess: on('success'),
        onApiError: on('failed'),
      }),
  },
  {
    name: 'a password is changed',
    path: 'ChangePassword',
    send: (on) =>
      initChangePassword({
        OldPassword: signIns.maya.password,
        NewPassword: 'N3w#Paws&1',
        ConfirmPassword: 'N3w#Paws&1',
        UserName: 'extranet\\maya',
        isUserExists: true,
        onChangePasswordSuccess: on('success'),
        onChangePasswordError: on('failed'),
      }),
  },
  {
    name: 'an account is made',
    path: 'CreateUser',
    send: (on) =>
      initCreateUserInfo({
        USER_INFO: {
          userName: `extranet\\${newcomer.email}`,
          password: 'N3w#Paws&1',
          clientGUID: clientIds.ella,
          accountNumber: newcomer.clientNumber,
          emailOptIn: false,
        },
        onSuccess: on('success'),
        onError: on('failed'),
      }),
  },
  {
    name: 'an account is deleted',
    path: 'DeleteUserLoginAccount',
    send: (on) =>
      initDeleteAccount({
        UserName: 'extranet\\maya',
        ClientID: clientIds.maya,
        onDeleteAccountSuccess: on('success'),
        onDeleteAccountError: on('failed'),
      }),
  },
];

beforeAll(async () => {
  await signIn();
  store.dispatch(initFetchProfile({ clientId: clientIds.maya }));
  await until(({ PERSIST_REDUCER }) => PERSIST_REDUCER.USER_PROFILE);
  store.dispatch(setPetItem({ PetItem: { PatientGuid: petIds.biscuit, Name: 'Biscuit' } }));
});
beforeEach(async () => {
  await switchTo('reset');
  await switchTo('requests/clear');
  await switchTo('visit', { appointmentId: fetched, status: 2 });
  store.dispatch(setToast({ show: false, message: '' }));
});

describe.each([
  ['the answer gets lost', {}],
  ['a gateway gives up', { status: 504 }],
])('though %s', (_, line) => {
  it.each(changes)('$name once', async ({ path, send }) => {
    await switchTo('lose', { path, ...line });
    expect((await answer(send))[0]).toBe('success');
    expect(await requests(path)).toHaveLength(1);
    expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(false);
  });
});

it.each(changes)(
  '$name once, though the services break down afterwards',
  async ({ path, send }) => {
    await switchTo('lose', { path, status: 500 });
    expect((await answer(send))[0]).toBe('success');
  },
);

it('is told as refused, whatever it is, when the answer is a plain no', async () => {
  expectPrinted('Error adding pet');
  for (const { path } of changes) await switchTo('next', { path, body: false });
  const ends = [];
  for (const { name, send } of changes) ends.push([name, (await answer(send))[0]]);
  expect(ends).toEqual(changes.map(({ name }) => [name, 'failed']));
});

it.each([{ body: false }, { status: 400 }])(
  'finds a password that an earlier try has changed, though the next one is refused: %j',
  async (refusal) => {
    const changePassword = changes.find(({ path }) => path === 'ChangePassword')!.send;
    await switchTo('lose', { path: 'ChangePassword', status: 500 });
    await switchTo('next', { path: 'CheckClientIdExists', status: 500, times: 2 });
    expect(await answer(changePassword)).toEqual(['failed', { status: null }]);
    await switchTo('next', { path: 'ChangePassword', ...refusal });
    expect((await answer(changePassword))[0]).toBe('success');
  },
);

/** How two tries of each change end on a broken line, and how often the request went out. */
async function tryTwice(group: Change[], isFirstLate: boolean) {
  for (const { path } of group) await switchTo('lose', { path, arrives: false });
  const first = await Promise.all(group.map(({ send }) => answer(send)));
  if (isFirstLate) await switchTo('arrive');
  const second = await Promise.all(group.map(({ send }) => answer(send)));
  const sent = await requests();
  return group.map(({ name, path }, index) => ({
    name,
    first: first[index][0],
    second: second[index][0],
    sent: sent.filter((each) => each.path.includes(path)).length,
  }));
}

it.each([
  ['once, though the first try was done late', true, 1],
  ['again, when the first try never arrived', false, 2],
])('with the next try each goes out %s', async (_, isFirstLate, sent) => {
  expectPrinted('Error adding pet');
  // Apart, because deleting the account ends all other requests.
  const ends = [
    ...(await tryTwice(changes.slice(0, -1), isFirstLate)),
    ...(await tryTwice(changes.slice(-1), isFirstLate)),
  ];
  expect(ends).toEqual(
    changes.map(({ name }) => ({ name, first: 'failed', second: 'success', sent })),
  );
});

it.each([
  ...changes.filter(({ path }) => ['PostAddPatient', 'UpdateClient'].includes(path)),
  {
    name: 'a visit is confirmed',
    send: (on: Parameters<Change['send']>[0]) =>
      initConfirmAppointment({
        appointmentID: confirmed,
        appointmentPatientID: undefined,
        appointmentStartTime: undefined,
        hospitalID: undefined,
        shown: { AppointmentId: confirmed },
        onChanged: on('changed'),
        onSuccess: on('success'),
        onFailed: on('failed'),
      }),
  },
])(
  'whoever is signed out by what is asked before $name reads that nothing was saved',
  async ({ send }) => {
    for (const end of ['expire', 'maintenance']) {
      await signIn();
      store.dispatch(setSignOutReason(''));
      await switchTo(end, { on: true });
      store.dispatch(send(() => () => undefined));
      const reason = await until(({ APP_REDUCER }) => APP_REDUCER.SIGN_OUT_REASON);
      expect(reason).toContain(LoginTexts.LAST_CHANGE.NOT_MADE);
    }
    await switchTo('maintenance', { on: false });
    store.dispatch(setAppIsUnderMaintenance(false));
    await signIn();
  },
);

it('tells what nobody knows of a photo when the line is back, however late', async () => {
  const listening = new Promise<(state: NetInfoState) => void>((resolve) => {
    jest.mocked(NetInfo.addEventListener).mockImplementationOnce((listener) => {
      resolve(listener);
      return () => undefined;
    });
  });
  const [online, offline] = [true, false].map((isConnected) => ({ isConnected }) as NetInfoState);
  // Before the photo is sent the line is looked at twice.
  for (const state of [online, online, offline]) {
    jest.mocked(NetInfo.fetch).mockResolvedValueOnce(state);
  }
  expectPrinted('Error updating pet image');
  await switchTo('lose', { path: 'UploadPetImage' });
  const end = answer((on) =>
    initUpdatePetImage({
      BASE64IMAGE: 'data:image/png;base64,',
      Image_Name: 'mochi.png',
      PATIENT_ID: petIds.mochi,
      PATIENT_NAME: 'Mochi',
      USER_ID: '',
      onUploadSuccess: on('success'),
      onUploadFailed: on('failed'),
    }),
  );
  const tell = await listening;
  expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(false);
  tell(online);
  expect(await end).toEqual(['failed']);
  expect(store.getState().APP_REDUCER.TOAST_MESSAGE).toBe(UNSURE.PHOTO);
});

it('looks for a pet that nobody could tell of before it adds it again', async () => {
  const { ClientGuid: clientId, UserMembershipId: userId } =
    store.getState().PERSIST_REDUCER.USER_INFO!;
  store.dispatch(initFetchPetList({ clientId, userId }));
  await until(({ HOME_REDUCER }) => HOME_REDUCER.AllPetList.length);
  expectPrinted('Error adding pet');
  await switchTo('lose', { path: 'PostAddPatient' });
  await switchTo('next', { path: 'GetMobilePatientDetails', status: 500, times: 4 });
  expect(await answer(addMochi)).toEqual(['failed', { status: null }]);
  expect(store.getState().APP_REDUCER.TOAST_MESSAGE).toBe(UNSURE.PET);

  const [, pet] = await answer(addMochi);
  expect(pet).not.toMatchObject({ PatientID: petIds.mochi });
  expect(await requests('PostAddPatient')).toHaveLength(1);
});

it.each<[string, Change['send']]>([
  [
    'a client number',
    (on) =>
      initCheckClientIdExists({
        CLIEND_ID: newcomer.clientNumber,
        onSuccess: on('success'),
        onError: on('failed'),
      }),
  ],
  ['a client’s id', (on) => initFetchClientId({ onSuccess: on('success'), onError: on('failed') })],
  [
    'an identity',
    (on) =>
      validateClientInfo({
        CLIENT_INFO: { petName: 'Rex', phoneNumber: '916-555-0177', zipCode: '95618' },
        onSuccess: on('success'),
        onError: on('failed'),
      }),
  ],
  [
    'the way into a visit',
    (on) =>
      initVVMeetingLinkByID({
        appointmentId: 'APT-3002',
        onSuccess: on('success'),
        onFailed: on('failed'),
      }),
  ],
])('tells an outage to whoever waits for %s, also right after a page has', async (_, send) => {
  const fetching = jest.spyOn(globalThis, 'fetch');
  let lose = () => {};
  fetching.mockReturnValueOnce(new Promise((__, reject) => (lose = reject)));
  const end = answer(send);
  await waitFor(() => expect(fetching).toHaveBeenCalled());
  fetching.mockRejectedValueOnce(new TypeError('Network request failed'));
  store.dispatch(initFetchProfile({ clientId: clientIds.maya }));
  await until(({ APP_REDUCER }) => APP_REDUCER.SHOW_TOAST);
  store.dispatch(setToast({ show: false, message: '' }));
  lose();
  expect((await end)[0]).toBe('failed');
  expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(true);
});
