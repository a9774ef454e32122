import { API_URLS } from '@/foundation/tables/endpoints';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { expectPrinted } from '@/testing/printed';
import { withServices } from '@/testing/withServices';
import { signIns } from '../../../services/data/accounts';
import { petIds } from '../../../services/data/pets';
import { changeSent, kindOf } from '../api/openChanges';
import { setToast } from '../app/appSlice';
import { resetPersist, setProfile, setProfileUpdated } from '../app/persistSlice';
import { initFetchPetList } from '../home/requests';
import {
  initChangePassword,
  initDeleteAccount,
  initFetchProfile,
  initGetOptInPreference,
  initUpdateHiddenPets,
  initUpdateLocalHiddenPets,
  initUpdateOptInPreference,
  initValidateAddress,
  updateClientInfo,
} from './requests';
import type { ContactPreferences } from './types';

const { store, signIn, answer, until, requests, switchTo } = withServices();

const persisted = () => store.getState().PERSIST_REDUCER;
const home = () => store.getState().HOME_REDUCER;
const clientId = () => persisted().USER_INFO?.ClientGuid ?? '';

async function loadProfile() {
  store.dispatch(setProfileUpdated(false));
  store.dispatch(initFetchProfile({ clientId: clientId() }));
  return until(({ PERSIST_REDUCER: { PROFILE_UPDATED, USER_PROFILE } }) =>
    PROFILE_UPDATED ? USER_PROFILE : null,
  );
}

type Update = Parameters<typeof updateClientInfo>[0];
const update = (changes: Partial<Update>) =>
  answer((on) =>
    updateClientInfo({
      ClientID: clientId(),
      onAPISuccess: on('success'),
      onAPIFail: on('failure'),
      ...changes,
    }),
  );

beforeEach(async () => {
  store.dispatch(resetPersist());
  await switchTo('reset');
  await signIn();
});

test('a profile comes with the preferred number and the hospital', async () => {
  expect(await loadProfile()).toMatchObject({
    FirstName: 'Maya',
    PreferredPhoneNumber: '9165550144',
  });
  const hospital = await until(({ PERSIST_REDUCER }) => PERSIST_REDUCER.OWNING_HOSPITAL);
  expect(hospital.HospitalId).toBe(1201);
});

test('an update changes phone numbers or address, and leaves the rest as it is on file', async () => {
  const before = await loadProfile();
  const phones = {
    HomePhoneNumber: '9165550111',
    WorkPhoneNumber: '',
    CellPhoneNumber: '9165550112',
    PreferredPhone: { PreferredPhoneCode: 1, Description: 'Home' },
  };
  expect(await update({ ...phones, Email: '', City: 'Nowhere' })).toEqual(['success', true]);
  // The next change would send the old numbers again if this one could not be read back.
  expect(persisted().USER_PROFILE).toMatchObject({ ...phones, PreferredPhoneNumber: '9165550111' });
  const called = await loadProfile();
  expect(called).toEqual({ ...before, ...phones, PreferredPhoneNumber: '9165550111' });
  const [{ headers, body }] = await requests('UpdateClient');
  expect(headers).toMatchObject({ clientid: clientId() });
  expect(body).toMatchObject({ UserName: 'maya', Email: signIns.maya.email });

  const address = { Address: '1 Elm Street', AddressLine2: '', City: 'Davis', ZipCode: '95616' };
  await update({ ...address, State: 'CA', HomePhoneNumber: '1', isAddressUpdate: true });
  expect(await loadProfile()).toEqual({ ...called, ...address });

  await switchTo('next', { path: 'UpdateClient', status: 400 });
  expect(await update(phones)).toMatchObject(['failure', { status: 400 }]);
});

test('a change that follows a slow one brings nothing old back', async () => {
  await loadProfile();
  await switchTo('delay', { path: 'UpdateClient', milliseconds: 300 });
  const contact = { Email: 'maya@new.example', CellPhoneNumber: '9165550112' };
  const address = { Address: '1 Elm Street', City: 'Davis', State: 'CA', ZipCode: '95616' };
  await Promise.all([update(contact), update({ ...address, isAddressUpdate: true })]);
  expect(await loadProfile()).toMatchObject({ ...contact, ...address });

  // Neither does a form that was filled in before the answer bring anything old back.
  const { Email, CellPhoneNumber } = persisted().USER_PROFILE!;
  const changed = { Email: 'maya@newer.example', HomePhoneNumber: '9165550114' };
  await Promise.all([
    update({ CellPhoneNumber, ...changed }),
    update({ Email, CellPhoneNumber: '9165550115', HomePhoneNumber: '916-555-0142' }),
  ]);
  expect(await loadProfile()).toMatchObject({ ...changed, CellPhoneNumber: '9165550115' });

  // Neither does a change that follows one whose answer was lost.
  await switchTo('delay', { path: 'UpdateClient', milliseconds: 0 });
  await switchTo('lose', { path: 'UpdateClient' });
  await switchTo('next', { path: 'GetClient', body: persisted().USER_PROFILE });
  await switchTo('next', { path: 'GetClient', status: 500, times: 3 });
  const moved = { Address: '2 Oak Street', City: 'Reno', State: 'NV', ZipCode: '89501' };
  const lost = await update({ ...moved, isAddressUpdate: true });
  expect(lost).toEqual(['failure', { status: null }]);
  expect(await update({ CellPhoneNumber: '9165550113' })).toEqual(['success', true]);
  expect(await loadProfile()).toMatchObject({ CellPhoneNumber: '9165550113', ...moved });
});

test('what the hospital has changed since the start stays, or nothing is sent', async () => {
  const old = await loadProfile();
  await update({ CellPhoneNumber: '9165550199' });
  store.dispatch(setProfile(old));
  const address = { Address: '1 Elm Street', City: 'Davis', State: 'CA', ZipCode: '95616' };
  await switchTo('next', { path: 'GetClient', status: 500 });
  store.dispatch(setToast({ show: false, message: '' }));
  expect(await update({ ...address, isAddressUpdate: true })).toEqual(['failure', {}]);
  expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(true);
  expect(await requests('UpdateClient')).toHaveLength(1);

  await update({ ...address, isAddressUpdate: true });
  store.dispatch(setProfile(old));
  await update({ CellPhoneNumber: old.CellPhoneNumber, HomePhoneNumber: '9165550111' });
  expect(await loadProfile()).toMatchObject({
    ...address,
    CellPhoneNumber: '9165550199',
    HomePhoneNumber: '9165550111',
  });
});

test('an e-mail address that loses only a dot is another one', async () => {
  await loadProfile();
  for (const Email of ['maya.jones@example.com', 'mayajones@example.com']) {
    expect(await update({ Email })).toEqual(['success', true]);
    expect(await loadProfile()).toMatchObject({ Email });
  }
});

test('an archived pet moves at once, here and at the services', async () => {
  const loadPets = () =>
    answer((on) =>
      initFetchPetList({
        clientId: clientId(),
        userId: persisted().USER_INFO?.UserMembershipId,
        onSuccess: on('success'),
        onFailed: on('failure'),
      }),
    );
  const archive = () =>
    answer((on) =>
      initUpdateHiddenPets({
        petId: petIds.mochi,
        userName: 'maya',
        showOrHide: 'Hide',
        onSuccess: on('success'),
        onError: on('failure'),
      }),
    );
  await loadPets();
  const { AllPetList, PetList } = home();
  const mochi = { petId: petIds.mochi, petList: AllPetList };
  store.dispatch(initUpdateLocalHiddenPets({ ...mochi, showOrHide: true }));
  const hidden = home();
  expect(hidden.PetList.map(({ Name }) => Name)).toEqual(['Biscuit', 'Kiwi', 'Oliver']);
  expect(hidden.AllPetList).toHaveLength(AllPetList.length);
  store.dispatch(initUpdateLocalHiddenPets({ ...mochi, showOrHide: false }));
  expect(home().PetList).toEqual(PetList.map((pet) => expect.objectContaining({ Name: pet.Name })));

  expect(await archive()).toEqual(['success']);
  expect((await requests('UpdateHiddenPets'))[0].query.usrName).toBe('extranet\\maya');
  await loadPets();
  expect(home().PetList.map(({ Name }) => Name)).toEqual(hidden.PetList.map(({ Name }) => Name));
  await switchTo('next', { path: 'UpdateHiddenPets', status: 400 });
  expect(await archive()).toEqual(['failure']);
});

test('consents are read and stored as a whole', async () => {
  const read = () =>
    answer((on) =>
      initGetOptInPreference({
        ClientId: clientId(),
        onApiSuccess: on('success'),
        onApiError: on('failure'),
      }),
    );
  const [, consents] = await read();
  const names = Object.keys(consents as object) as (keyof ContactPreferences)[];
  for (const switched of names) {
    const wishes = Object.fromEntries(names.map((name) => [name, name === switched]));
    const more = { ClientName: 'Maya', UpdatedOn: null };
    await answer((on) =>
      initUpdateOptInPreference({
        ...wishes,
        ...more,
        ClientID: clientId(),
        AccountNumber: '',
        switched,
        onApiSuccess: on('success'),
        onApiError: on('failure'),
      }),
    );
    expect(await read()).toEqual(['success', wishes]);
    const { body } = (await requests('UpdateContactPreferences')).at(-1)!;
    expect(body).toEqual({ ...wishes, ClientID: clientId(), AccountNumber: '' });
  }
});

test('an address comes back as the post office writes it, or without a suggestion', async () => {
  const validate = (AddressLine1: string) =>
    answer((on) =>
      initValidateAddress({
        AddressLine1,
        AddressLine2: '',
        County: '',
        City: 'Davis',
        State: 'CA',
        ZipCode: '95616',
        onAddressValidationSuccess: on('success'),
        onAddressValidationError: on('failure'),
      }),
    );
  const corrected = () => store.getState().PROFILE_REDUCER.CORRECTED_ADDRESS;
  await validate('17 Harbor St');
  expect(corrected()).toMatchObject({ AddressLine1: '17 Harbor Street' });
  expect(await validate('Harbor')).toEqual([
    'success',
    expect.objectContaining({ IsValidAddress: false, CorrectedAddress: null }),
  ]);
  expect(corrected()).toBeNull();
  expectPrinted('An answer without a verdict');
  for (const body of [null, {}, 'Busy']) {
    await switchTo('next', { path: 'GetSuggestedAddressDetails', body });
    expect((await validate('17 Harbor St'))[0]).toBe('failure');
  }
});

const UserName = 'extranet\\maya';
const change = (OldPassword: string, NewPassword = 'N3w#Paws&1') =>
  answer((on) =>
    initChangePassword({
      OldPassword,
      NewPassword,
      ConfirmPassword: NewPassword,
      UserName,
      isUserExists: true,
      onChangePasswordSuccess: on('success'),
      onChangePasswordError: on('failure'),
    }),
  );

test.each([
  ['at once', 200, ['N3w#Paws&1']],
  [
    'once the old one is refused, where the services couldn’t tell of it before',
    500,
    [signIns.maya.password, 'N3w#Paws&1'],
  ],
])('a password that came through unheard gives way to another one %s', async (_, status, sent) => {
  await loadProfile();
  const OldPassword = signIns.maya.password;
  await change(OldPassword);
  const request = {
    url: API_URLS.CHANGE_PASSWORD,
    data: { OldPassword, NewPassword: 'N3w#Paws&1' },
  };
  store.dispatch(changeSent({ kind: kindOf(request.url), request }));
  await switchTo('requests/clear');
  if (status === 500) await switchTo('next', { path: 'validateUser', status });
  expect(await change(OldPassword, 'Better!Paws2')).toEqual(['success']);
  const bodies = (await requests('ChangePassword')).map(({ body }) => body);
  expect(bodies).toEqual(sent.map((each) => expect.objectContaining({ OldPassword: each })));
  await signIn({ ...signIns.maya, password: 'Better!Paws2' });
  expect(persisted().USER_INFO?.UserName).toBe('maya');
  // The account gets its own password back.
  await loadProfile();
  expect(await change('Better!Paws2', OldPassword)).toEqual(['success']);
});

const { password } = signIns.maya;

test.each([
  ['the new one isn’t tried while the old one is right', password, Array(5).fill(password)],
  ['none is tried twice', 'wrong', ['wrong', 'N3w#Paws&1']],
])('wrong passwords lock the account: when a change got lost, %s', async (_, typed, tried) => {
  await loadProfile();
  await switchTo('requests/clear');
  await switchTo('lose', { path: 'ChangePassword', arrives: false });
  expect(await change(typed)).toEqual(['failure', { status: null }]);
  await switchTo('next', { path: 'ChangePassword', status: 500 });
  expect(await change(typed)).toMatchObject(['failure', { status: 500 }]);
  const signInTries = (await requests('validateUser')).map(({ body }) => body);
  expect(signInTries).toEqual(tried.map((Password) => expect.objectContaining({ Password })));
});

test('a password changes only for who knows the old one; a deleted account is gone', async () => {
  store.dispatch(setToast({ show: false, message: '' }));
  expect(await change('wrong')).toEqual(['failure', { status: 200 }]);
  await switchTo('next', { path: 'ChangePassword', status: 400 });
  expect(await change('wrong')).toMatchObject(['failure', { status: 400 }]);
  // The page has words of its own for a refusal.
  expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(false);
  expect(await change(signIns.maya.password)).toEqual(['success']);

  const remove: Parameters<typeof answer>[0] = (on) =>
    initDeleteAccount({
      UserName,
      ClientID: clientId(),
      onDeleteAccountSuccess: on('success'),
      onDeleteAccountError: on('failure'),
    });
  await switchTo('next', { path: 'DeleteUserLoginAccount', status: 400 });
  expect(await answer(remove)).toEqual(['failure', expect.objectContaining({ status: 400 })]);
  expect(await answer(remove)).toEqual(['success']);

  // Who tries once more must not read that the account wasn't deleted.
  store.dispatch(remove(() => jest.fn()));
  const reason = await until(({ APP_REDUCER }) => APP_REDUCER.SIGN_OUT_REASON);
  expect(reason).toContain(LoginTexts.LAST_CHANGE.UNSURE);
});
