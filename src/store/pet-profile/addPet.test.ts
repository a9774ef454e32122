import { NO_ANSWERS, type NewPet } from '@/components/pet-form/petFacts';
import { API_URLS } from '@/foundation/tables/endpoints';
import { UNSURE } from '@/foundation/tables/messages';
import { expectPrinted } from '@/testing/printed';
import { withServices } from '@/testing/withServices';
import { species } from '../../../services/data/species';
import { Api } from '../api';
import { initAddPet, initSetBreeds, initSetSpecies, initUpdatePetImage } from './requests';

const { store, signIn, answer, until, switchTo, requests } = withServices();

const PIXEL =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

beforeAll(() => signIn());

const aPet = { ...NO_ANSWERS, species: species[0], breedId: 301, petWeight: '12', photo: '' };
const add = (pet: NewPet) =>
  answer((on) => initAddPet({ pet, onSuccess: on('success'), onFailed: on('failure') }));

test('a new pet is added once, as it was first described, and gets a photo', async () => {
  store.dispatch(initSetSpecies());
  store.dispatch(initSetBreeds());
  const [dog] = await until(({ ADDPET_REDUCER: { SPECIES } }) => SPECIES.length > 0 && SPECIES);
  const breeds = await until(({ ADDPET_REDUCER: { BREEDS } }) => BREEDS.length > 0 && BREEDS);
  expect(dog.Description).toBe('Dog');

  const breedId = breeds.find(({ SpeciesId }) => SpeciesId === dog.Identity)?.id ?? 0;
  const describe = (gender: string) => ({
    ...NO_ANSWERS,
    petName: 'Fig',
    gender,
    isSpayed: 'No',
    petColor: 'Brown',
    petBirthday: '03/04/2025',
    petWeight: '12.5',
    species: dog,
    breedId,
    photo: '',
  });
  const [[, pet], again] = await Promise.all([add(describe('Female')), add(describe('Male'))]);
  expect(again).toEqual(['success', pet, describe('Female')]);
  const [{ body }, ...others] = await requests('/PostAddPatient');
  expect(others).toEqual([]);
  expect(body).toEqual({
    name: 'Fig',
    speciesId: dog.Identity,
    breedId,
    mixedBreed: false,
    sexCode: 'F',
    color: 'Brown',
    birthday: '03/04/2025',
    weight: 12.5,
    clientId: store.getState().PERSIST_REDUCER.USER_INFO?.ClientGuid,
    homeHospitalId: null,
    liveCall: true,
  });

  const { PatientID } = pet as { PatientID: string };
  const upload = () =>
    answer((on) =>
      initUpdatePetImage({
        BASE64IMAGE: `data:image/png;base64,${PIXEL}`,
        Image_Name: PatientID,
        PATIENT_ID: PatientID,
        PATIENT_NAME: 'Fig',
        USER_ID: 1042,
        onUploadSuccess: on('success'),
        onUploadFailed: on('failure'),
      }),
    );
  expect(await upload()).toEqual(['success', PatientID]);
  const { UPLOADED_PHOTO_URL } = store.getState().ADDPET_REDUCER;
  expect(UPLOADED_PHOTO_URL).toMatch(/^http/);
  const [photo] = await requests('/UploadPetImage');
  expect(photo.body).toMatchObject({ PatientId: PatientID, UserId: '1042' });
  expectPrinted('Error updating pet image');
  await switchTo('next', { path: 'UploadPetImage', status: 500 });
  expect(await upload()).toEqual(['failure']);
  expect(store.getState().ADDPET_REDUCER.UPLOADED_PHOTO_URL).toBe(UPLOADED_PHOTO_URL);
  expect(store.getState().APP_REDUCER.TOAST_MESSAGE).toBe(UNSURE.PHOTO);
});

test('two pets may have one name, though the answer to the first one was lost', async () => {
  await switchTo('requests/clear');
  expectPrinted('Error adding pet');
  await switchTo('lose', { path: 'PostAddPatient' });
  await switchTo('next', { path: 'GetMobilePatientDetails', status: 500, times: 4 });
  const [old, young] = ['01/02/2015', '03/04/2025'].map((petBirthday) => ({
    ...aPet,
    petName: 'Rex',
    petBirthday,
  }));
  expect(await add(old)).toEqual(['failure', { status: null }]);
  expect(await add(young)).toEqual(['success', expect.anything(), young]);
  expect(await add(old)).toEqual(['success', expect.anything(), old]);
  expect(await requests('PostAddPatient')).toHaveLength(2);
});

test('the second of two like pets is added, though the list doesn’t hold the first one yet', async () => {
  await switchTo('requests/clear');
  const twin = { ...aPet, petName: 'Twin' };
  expect((await add(twin))[0]).toBe('success');
  expect((await add(twin))[0]).toBe('success');
  expect(await requests('PostAddPatient')).toHaveLength(2);
});

test('a pet that another phone has added meanwhile is taken for the new one', async () => {
  const { ClientGuid: clientId } = store.getState().PERSIST_REDUCER.USER_INFO!;
  const pet = { ...aPet, petName: 'Waldo', petBirthday: '03/04/2025' };
  const data = {
    name: pet.petName,
    birthday: pet.petBirthday,
    speciesId: 3,
    breedId: 301,
    clientId,
  };
  const reply = await Api({ url: API_URLS.ADD_PET, data });
  await switchTo('requests/clear');
  const there = (reply as { data: { PatientID: string } }).data;
  expect(await add(pet)).toEqual(['success', there, pet]);
  expect(await requests('PostAddPatient')).toEqual([]);

  // An archived pet is another one, also where the client's pets couldn't be loaded.
  const params = { usrName: 'extranet\\maya', petId: there.PatientID, showOrHide: 'Hide' };
  await Api({ url: API_URLS.UPDATE_HIDDEN_PETS, params });
  expect((await add(pet))[0]).toBe('success');
  expect(await requests('PostAddPatient')).toHaveLength(1);
});
