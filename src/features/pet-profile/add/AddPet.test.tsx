/*
 * Opens AddPet with openStack and checks two moments: the words of the exit dialog once a request
 * may have got through, and the photo sheet when its library button is pressed twice. The first
 * test puts the open change into the store by hand; the second holds back the answer of the mocked
 * choosePhoto until both presses are done.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NO_ANSWERS } from '@/components/pet-form/petFacts';
import { API_URLS } from '@/foundation/tables/endpoints';
import { tID } from '@/foundation/theme/scaling';
import { goBack, goTo } from '@/navigation';
import { choosePhoto, type PhotoAnswer } from '@/platform/photo';
import { store } from '@/store';
import { changeSent, kindOf } from '@/store/api/openChanges';
import { whichPet } from '@/store/pet-profile/requests';
import { openStack, press } from '@/testing/openStack';
import AddPet from './AddPet';

// The date picker exists on phones only.
jest.mock('@react-native-community/datetimepicker', () => ({ __esModule: true }));
jest.mock('@/platform/photo');

test('who leaves after a lost answer isn’t told that nothing was saved', async () => {
  await openStack('Home', { screens: { AddPet }, beyond: ['Home'] });
  await act(async () => goTo('AddPet'));
  await act(async () =>
    fireEvent.changeText(screen.getByTestId(tID('AddPet/textInput/petName')), 'Fig'),
  );
  await act(async () => goBack());
  screen.getByText(/^Any info entered will not be saved/);
  // The page gives useMayBeDone the same url and whichPet of its own values, so the name here has
  // to be the one typed above.
  const kind = kindOf(API_URLS.ADD_PET, whichPet({ ...NO_ANSWERS, petName: 'Fig' }));
  act(() => void store.dispatch(changeSent({ kind, request: { url: API_URLS.ADD_PET } })));
  screen.getByText(/may already have been added/);
});

test('a double tap on the photos doesn’t cost the one that is chosen', async () => {
  await openStack('AddPet', { screens: { AddPet }, beyond: [] });
  let answer: (given: PhotoAnswer) => void = () => {};
  // While the photos are open, Android answers a second request for them at once.
  jest
    .mocked(choosePhoto)
    .mockResolvedValue({ status: 'cancelled' })
    .mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await press('Add a Photo');
  const library = screen.getByLabelText('Choose from library');
  // Neither press has an answer yet. The first call gets the pending promise, and a further call
  // would get "cancelled" at once.
  await act(async () => {
    fireEvent.press(library);
    fireEvent.press(library);
  });
  await act(async () => answer({ status: 'chosen', base64: 'photo' }));
  screen.getByText('Change photo');
});
