import { NO_ANSWERS } from '@/components/pet-form/petFacts';
import { expectPrinted } from '@/testing/printed';
import { withServices } from '@/testing/withServices';
import { initAddPet, initSetBreeds, initSetSpecies, initUpdatePetImage } from './requests';

const { store, signIn, answer, until, switchTo, requests } = withServices();

const PIXEL =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

beforeAll(() => signIn());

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
  const add = (gender: string) =>
    answer((on) =>
      initAddPet({
        pet: describe(gender),
        onSuccess: on('success'),
        onFailed: on('failure'),
      }),
    );
  const [[, pet], again] = await Promise.all([add('Female'), add('Male')]);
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
});
