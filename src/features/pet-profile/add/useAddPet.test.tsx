import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import {
  setBreedDetails,
  setPetDetails,
  setSelectedPhoto,
  setSelectedSpecies,
  setTellUsAboutPetMore,
} from '@/store/pet-profile/slice';
import { openStack } from '@/testing/openStack';
import { expectPrinted } from '@/testing/printed';
import { withServices } from '@/testing/withServices';
import { species } from '../../../../services/data/species';
import { useAddPet } from './useAddPet';

const { store, signIn, switchTo, requests } = withServices();

const onAdded = jest.fn();
const PHOTO = btoa('a photo');

function Form() {
  const { isAdding, addPet } = useAddPet(onAdded);
  return <Text onPress={addPet}>{isAdding ? 'Adding' : 'Add'}</Text>;
}

const describePet = (name: string) =>
  store.dispatch(
    setPetDetails({ PET_DETAILS: { name, birthday: '03/07/2021', weight: '07.50', color: 'Red' } }),
  );

const addByTwoTaps = async () => {
  fireEvent.press(screen.getByText('Add'));
  fireEvent.press(screen.getByText(/^Add/));
  await screen.findByText('Add');
};

const asked = async () =>
  (await requests())
    .map(({ path }) => path.split('/').at(-1))
    .filter((name) => name?.match(/PostAddPatient|UploadPetImage|GetMobilePatientDetails/));

const ADD = 'PostAddPatient';
const UPLOAD = 'UploadPetImage';
const RELOAD = 'GetMobilePatientDetailsForMobile';

beforeAll(() => signIn());
beforeEach(async () => {
  onAdded.mockClear();
  await switchTo('requests/clear');
  store.dispatch(setSelectedSpecies({ SELECTED_SPECIES: species[0] }));
  store.dispatch(setTellUsAboutPetMore({ gender: 'Female', isSpayed: 'Yes' }));
  const breed = { name: '', breedName: 'Beagle', breedId: 301, mixedBreed: true };
  store.dispatch(setBreedDetails({ BREED_DETAILS: breed }));
  store.dispatch(setSelectedPhoto({ SELECTED_PHOTO: PHOTO }));
  describePet('Fig');
  await openStack('AddPet', { screens: { AddPet: Form }, beyond: [] });
});

test.each([
  { failing: ADD, first: [ADD], then: [ADD, UPLOAD, RELOAD], name: 'Figaro' },
  { failing: RELOAD, first: [ADD, UPLOAD, RELOAD], then: [RELOAD], name: 'Fig' },
])('after $failing has failed, a press does only what is left', async (each) => {
  if (each.failing === ADD) expectPrinted('Error adding pet');
  await switchTo('next', { path: each.failing, status: 500 });
  await addByTwoTaps();
  expect(await asked()).toEqual(each.first);
  expect(onAdded).not.toHaveBeenCalled();

  describePet('Figaro');
  await addByTwoTaps();
  expect(await asked()).toEqual([...each.first, ...each.then]);
  expect(onAdded).toHaveBeenCalledWith(expect.objectContaining({ photo: PHOTO }));
  // What the services were told, whatever was typed since.
  expect(store.getState().ADDPET_REDUCER.TELL_US_ABOUT_PET.PET_DETAILS.name).toBe(each.name);
});

test('a pet that could not be listed is there for who gives up', async () => {
  await switchTo('next', { path: RELOAD, status: 500 });
  await addByTwoTaps();
  screen.unmount();
  await waitFor(async () => expect(await asked()).toEqual([ADD, UPLOAD, RELOAD, RELOAD]));
});

test('a pet whose answer was lost on its way is found, not added a second time', async () => {
  describePet('Lost');
  const { fetch } = globalThis;
  expectPrinted('Error adding pet');
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
    await fetch(...request);
    throw new TypeError('Network request failed');
  });
  await addByTwoTaps();
  await addByTwoTaps();
  await waitFor(() => expect(onAdded).toHaveBeenCalledTimes(1));
  expect(onAdded.mock.lastCall[0]).toMatchObject({ name: 'Lost', photo: PHOTO });
  expect(await asked()).toEqual([ADD, RELOAD, UPLOAD, RELOAD]);
});

test('a pet whose photo could not be saved is there without it', async () => {
  expectPrinted('Error updating pet image');
  await switchTo('next', { path: UPLOAD, status: 500 });
  await addByTwoTaps();
  await waitFor(() => expect(onAdded).toHaveBeenCalledTimes(1));
  expect(onAdded.mock.lastCall[0]).toMatchObject({ name: 'Fig', photo: '' });
  expect(store.getState().ADDPET_REDUCER.SELECTED_PHOTO).toBe('');
  const [{ body }] = await requests(ADD);
  expect(body).toMatchObject({ speciesId: 3, breedId: 301, sexCode: 'FS', weight: 7.5 });
});
