/*
 * Runs useAddPet in a tiny form against the services from withServices, and checks what onAdded is
 * given when an add, an upload, a reload or an answer goes wrong. A test first tells the services
 * through switchTo what to do with a path, then taps. The store is shared by all tests, while the
 * pages are opened anew before each.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { showToast } from '@/components/overlays/showToast';
import { NO_ANSWERS } from '@/components/pet-form/petFacts';
import { goBack, goTo } from '@/navigation';
import { initFetchPetList } from '@/store/home/requests';
import { setAllPetList } from '@/store/home/slice';
import { openStack, press, route } from '@/testing/openStack';
import { expectPrinted } from '@/testing/printed';
import { withServices } from '@/testing/withServices';
import { petIds } from '../../../../services/data/pets';
import { species } from '../../../../services/data/species';
import ReviewPet from '../profile/ReviewPet';
import { useAddPet } from './useAddPet';

jest.mock('@/components/overlays/showToast');

const { store, signIn, until, switchTo, requests } = withServices();

const onAdded = jest.fn();
const PHOTO = btoa('a photo');
const fig = {
  ...NO_ANSWERS,
  petName: 'Fig',
  gender: 'Female',
  isSpayed: 'Yes',
  petWeight: '07.50',
  petColor: 'Red',
  petBirthday: '03/07/2021',
  species: species[0],
  breedId: 301,
  isMixedBreed: true,
  photo: PHOTO,
};

/**
 * What the next tap adds. A test corrects the pet by assigning another one between two tries.
 */
let typed = fig;

function Form() {
  const [isAdding, addPet] = useAddPet(onAdded);
  return <Text onPress={() => addPet(typed)}>{isAdding ? 'Adding' : 'Add'}</Text>;
}

/**
 * The second tap finds "Add" as well as "Adding", so it lands whether or not the first has been
 * rendered. Waiting for "Add" means waiting until the try has ended, well or badly.
 */
const addByTwoTaps = async () => {
  fireEvent.press(screen.getByText('Add'));
  fireEvent.press(screen.getByText(/^Add/));
  await screen.findByText('Add');
};

const ADD = 'PostAddPatient';
const UPLOAD = 'UploadPetImage';
const RELOAD = 'GetMobilePatientDetailsForMobile';

beforeAll(async () => {
  await signIn();
  const { ClientGuid: clientId, UserMembershipId: userId } =
    store.getState().PERSIST_REDUCER.USER_INFO!;
  store.dispatch(initFetchPetList({ clientId, userId }));
  await until(({ HOME_REDUCER }) => HOME_REDUCER.AllPetList.length);
});
beforeEach(async () => {
  onAdded.mockClear();
  await openStack('AddPet', {
    screens: { AddPet: Form, ReviewPet },
    beyond: ['Home', 'WhoAreWeScheduling', 'WhyAreYouComingIn'],
  });
});

test('a pet is added once, as it was described, also when the first try was refused', async () => {
  expectPrinted('Error adding pet');
  await switchTo('next', { path: ADD, status: 500 });
  await addByTwoTaps();
  expect(onAdded).not.toHaveBeenCalled();

  // The new list fails to load this time, and onAdded is still expected.
  await switchTo('next', { path: RELOAD, status: 500 });
  await addByTwoTaps();
  await waitFor(() => expect(onAdded).toHaveBeenCalledTimes(1));
  expect(onAdded).toHaveBeenCalledWith(fig, expect.any(String));
  // The first request is the refused one and is passed over. Four taps in two tries may leave just
  // one more.
  const [, { body }, ...others] = await requests(ADD);
  expect(others).toEqual([]);
  // "Female" with "Yes" for spayed is sent as "FS", and the typed "07.50" as the number 7.5.
  expect(body).toMatchObject({ speciesId: 3, breedId: 301, sexCode: 'FS', weight: 7.5 });
});

test('a pet whose photo could not be saved is there without it', async () => {
  expectPrinted('Error updating pet image');
  await switchTo('next', { path: UPLOAD, status: 500 });
  await addByTwoTaps();
  await waitFor(() => expect(onAdded).toHaveBeenCalledTimes(1));
  expect(onAdded).toHaveBeenCalledWith({ ...fig, photo: '' }, expect.any(String));
});

test('a pet whose answer was lost isn’t added anew when its name is corrected', async () => {
  expectPrinted('Error adding pet');
  await switchTo('requests/clear');
  await switchTo('lose', { path: ADD });
  await switchTo('next', { path: RELOAD, status: 500, times: 4 });
  // Without a photo the upload is left out, and only the adding is tested.
  typed = { ...fig, petName: 'Figg', photo: '' };
  await addByTwoTaps();
  expect(onAdded).not.toHaveBeenCalled();
  // The pet as first sent, "Figg", is what onAdded must be given, not the corrected "Fig": that is
  // the one the services have.
  const sent = typed;
  typed = { ...fig, photo: '' };
  await addByTwoTaps();
  await waitFor(() => expect(onAdded).toHaveBeenCalledWith(sent, expect.any(String)));
  expect(await requests(ADD)).toHaveLength(1);
  // Put back because the later tests tap the same form.
  typed = fig;
});

test('who was led elsewhere by a message learns there, and on return, that the pet has been added', async () => {
  await switchTo('next', { path: UPLOAD, body: {} });
  fireEvent.press(screen.getByText('Add'));
  await act(async () => goTo('Home'));
  await waitFor(() => expect(showToast).toHaveBeenCalledWith('Fig has been added!'));
  // Away from the form the message tells the news, and onAdded is held back until the client
  // returns.
  expect(onAdded).not.toHaveBeenCalled();
  await act(async () => goBack());
  await waitFor(() => expect(onAdded).toHaveBeenCalledTimes(1));
});

test('a new pet’s appointment is for it, though the list of pets doesn’t have it yet', async () => {
  // With an empty list the pet can be known only from what ReviewPet was opened with.
  store.dispatch(setAllPetList({ data: [] }));
  await act(async () => goTo('ReviewPet', { pet: fig, patientID: petIds.biscuit }));
  await press('Make an appointment');
  expect(route()).toBe('WhyAreYouComingIn');
});
