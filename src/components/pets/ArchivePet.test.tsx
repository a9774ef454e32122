/*
 * Runs the archive button and its sheet inside an opened stack, with a signed-in user and a loaded
 * list of pets. The store is shared by the tests, so each one starts by choosing Mochi again,
 * turning the archived view off and opening the sheet. From there the tests refuse, delay or
 * repeat the request and read the outcome from the store, the screen, the route and the recorded
 * requests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showToast } from '@/components/overlays/showToast';
import { goTo } from '@/navigation';
import { setHeld } from '@/store/app/appSlice';
import { initFetchPetList } from '@/store/home/requests';
import { setAllPetList, setShowArchived } from '@/store/home/slice';
import { initUpdateHiddenPets } from '@/store/profile/requests';
import { comeBack } from '@/testing/comeBack';
import { openStack, press, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import { petIds } from '../../../services/data/pets';
import { ArchivePet } from './ArchivePet';
import { choosePet } from './choosePet';
import { useFreshPets } from './useFreshPets';

// The toast becomes a mock, so that a test can ask which message was shown.
jest.mock('@/components/overlays/showToast');

/**
 * One set of services and one store serve the whole run.
 */
const { store, signIn, answer, until, holdBack, switchTo, requests } = withServices();

/**
 * Reads the store anew at each call, so the same expression can be checked before and after an
 * answer.
 */
const names = (list: 'PetList' | 'AllPetList') =>
  store.getState().HOME_REDUCER[list].map(({ Name }) => Name);

/**
 * The button does not load pets itself. The hook runs beside it, for the test that comes back to
 * the page.
 */
function Page() {
  useFreshPets();
  return <ArchivePet />;
}

// Signing in has to come first: the request for the pets takes both ids from the stored user.
beforeAll(async () => {
  await signIn();
  const { ClientGuid, UserMembershipId } = store.getState().PERSIST_REDUCER.USER_INFO ?? {};
  await answer((on) =>
    initFetchPetList({
      clientId: ClientGuid,
      userId: UserMembershipId,
      onSuccess: on('success'),
      onFailed: on('failure'),
    }),
  );
});

// A test that needs the sheet closed has to press "Cancel" first.
beforeEach(async () => {
  choosePet(petIds.mochi);
  store.dispatch(setShowArchived(false));
  await openStack('MyPetUpdatePetImage', {
    screens: { MyPetUpdatePetImage: Page },
    beyond: ['ReviewPet'],
  });
  fireEvent.press(screen.getByText('Archive this pet'));
});

test('a refused change puts the pet back into the list as it is by then', async () => {
  await switchTo('next', { path: 'UpdateHiddenPets', status: 500 });
  fireEvent.press(screen.getByText('Archive my pet'));
  // The pet has already left the list here, before the refusal is dealt with.
  expect(names('PetList')).not.toContain('Mochi');

  // Oliver goes from the list while the change is under way. Putting back a copy of the list taken
  // at the press would bring him back too.
  const isKnown = ({ Name }: { Name: string }) => Name !== 'Oliver';
  store.dispatch(setAllPetList({ data: store.getState().HOME_REDUCER.AllPetList.filter(isKnown) }));
  await act(() => until(() => names('PetList').includes('Mochi')));
  expect(names('AllPetList')).not.toContain('Oliver');
  await screen.findByText('Archive my pet');
});

test('no sheet opens that could not be closed: while the page sends something else', async () => {
  fireEvent.press(screen.getByText('Cancel'));
  // With the page held, a press on the link must open nothing. Once the hold is gone, the same
  // press works again.
  act(() => void store.dispatch(setHeld('page')));
  fireEvent.press(screen.getByText('Archive this pet'));
  expect(screen.queryByText('Archive my pet')).toBeNull();
  act(() => void store.dispatch(setHeld(null)));
  fireEvent.press(screen.getByText('Archive this pet'));
  expect(screen.getByText('Archive my pet')).toBeTruthy();
});

test('two taps archive a pet once', async () => {
  // Forgets earlier requests, so that the count at the end is this test's own.
  await switchTo('requests/clear');
  const button = screen.getByText('Archive my pet');
  // Both presses share one `act`, so nothing is drawn anew between them. The second one can't rely
  // on a button that was disabled by a render.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await waitFor(() => expect(route()).toBe('ReviewPet'));
  expect(await requests('UpdateHiddenPets')).toHaveLength(1);
  expect(names('PetList')).not.toContain('Mochi');
});

test('who has gone elsewhere is told there, and the pet’s pages show it where it is', async () => {
  // The answer waits until `letGo` is called, which leaves time to go to another page first.
  const letGo = holdBack('UpdateHiddenPets');
  await press('Archive my pet');
  await act(async () => goTo('ReviewPet', { petId: petIds.mochi, isPetDetails: true }));
  await letGo();
  await waitFor(() => expect(showToast).toHaveBeenCalledWith('Mochi has been archived.'));
  // Mochi is still the open pet, so the flag has to follow the change.
  expect(store.getState().HOME_REDUCER.showArchived).toBe(true);
});

test('a pet that another phone has brought back can be archived again', async () => {
  await press('Cancel');
  await act(async () => void store.dispatch(setShowArchived(true)));
  // Sends "Show" past the page, as another phone would. The flag in this store still says
  // archived.
  await answer((on) =>
    initUpdateHiddenPets({
      petId: petIds.mochi,
      userName: store.getState().PERSIST_REDUCER.USER_INFO?.UserName ?? '',
      showOrHide: 'Show',
      onSuccess: on('success'),
      onError: on('failure'),
    }),
  );
  // Throws if the old link is not there, which proves that the page has not noticed the change
  // before it is come back to.
  screen.getByText('Unarchive this pet');
  await comeBack();
  await screen.findByText('Archive this pet');
});
