import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  setBreedDetails,
  setPetDetails,
  setSelectedSpecies,
  setTellUsAboutPetMore,
} from '@/store/pet-profile/slice';
import { openStack, press, route } from '@/testing/openStack';
import { expectPrinted } from '@/testing/printed';
import { withServices } from '@/testing/withServices';
import { species } from '../../../../services/data/species';
import PetGender from './PetGender';
import WhatBreed from './WhatBreed';
import YourPetsScreen from './YourPetsScreen';

const { store, signIn, switchTo, requests } = withServices();

beforeAll(() => signIn());
beforeEach(() => {
  store.dispatch(setSelectedSpecies({ SELECTED_SPECIES: species[0] }));
  const PET_DETAILS = { name: 'Fig', birthday: '03/07/2021', weight: '42', color: 'Red' };
  store.dispatch(setPetDetails({ PET_DETAILS }));
});

test('the breed is picked, taken back and picked again', async () => {
  const screens = { PetGender, ScheduleWhatBreed: WhatBreed };
  await openStack('PetGender', { screens, beyond: ['ScheduleUpdatePetImage'] });
  await press('Select Female');
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  await press('Select Yes');
  await press('Next');

  // In the tab of appointments the steps have names of their own.
  await waitFor(() => expect(route()).toBe('ScheduleWhatBreed'));
  const next = () => screen.getByRole('button', { name: 'Next' });
  await press('Select Mixed breed');
  expect(next()).toBeDisabled();
  await press('Select Bread');
  await press(await screen.findByRole('button', { name: 'Select Beagle' }));
  expect(next()).toBeEnabled();
  await press('Cancel');
  expect(next()).toBeDisabled();
  await press('Select Bread');
  fireEvent.changeText(screen.getByPlaceholderText('Enter breed'), 'Bea');
  await press('Select Beagle');
  await press('Next');
  await waitFor(() => expect(route()).toBe('ScheduleUpdatePetImage'));
  const { BREED_DETAILS, MORE } = store.getState().ADDPET_REDUCER.TELL_US_ABOUT_PET;
  expect(BREED_DETAILS).toMatchObject({ breedName: 'Beagle', mixedBreed: false });
  expect(MORE).toEqual({ gender: 'Female', isSpayed: 'Yes' });
});

test('the pet is added once, also after a failure', async () => {
  store.dispatch(setTellUsAboutPetMore({ gender: 'Female', isSpayed: 'Yes' }));
  const breed = { name: '', breedName: 'Beagle', breedId: 301, mixedBreed: true };
  store.dispatch(setBreedDetails({ BREED_DETAILS: breed }));
  await openStack('YourPets', {
    screens: { YourPets: YourPetsScreen },
    beyond: ['AddBreeds', 'Home'],
  });
  expect(screen.getByText('Beagle, Mixed ')).toBeTruthy();

  expectPrinted('Error adding pet');
  await switchTo('next', { path: 'PostAddPatient', status: 500 });
  await press('Done');
  await screen.findByRole('button', { name: 'Done', busy: false });
  await press('Done');
  await waitFor(() => expect(route()).toBe('Home'));
  const sent = await requests('PostAddPatient');
  expect(sent.map(({ status }) => status)).toEqual([500, 200]);
  expect(store.getState().ADDPET_REDUCER.TELL_US_ABOUT_PET.PET_DETAILS.name).toBe('');
});
