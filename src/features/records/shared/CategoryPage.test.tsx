import { act, screen } from '@testing-library/react-native';
import { goBack, goTo } from '@/navigation';
import { initFetchPetList } from '@/store/home/requests';
import { openStack } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import { petIds } from '../../../../services/data/pets';
import PetBoarderHealthInfo from '../boarding/PetBoarderHealthInfo';
import PetLabRecords from '../lists/PetLabRecords';

const { store, signIn, answer, switchTo } = withServices();

test.each([
  ['PetLabRecords', 'Download all'],
  ['PetBoarderHealthInfo', 'Vaccination history'],
] as const)('%s, left before its records came, asks for them again', async (name, shown) => {
  await signIn();
  const { ClientGuid, UserMembershipId } = store.getState().PERSIST_REDUCER.USER_INFO ?? {};
  await answer((on) =>
    initFetchPetList({ clientId: ClientGuid, userId: UserMembershipId, onSuccess: on('success') }),
  );
  await openStack('Home', {
    screens: { PetBoarderHealthInfo, PetLabRecords },
    beyond: ['Home', 'PetDetails'],
  });
  await switchTo('delay', { path: '/api/', milliseconds: 100 });
  await act(async () => goTo(name, { petId: petIds.biscuit }));
  await act(async () => goTo('PetDetails', { petId: petIds.mochi }));
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  await switchTo('delay', { path: '/api/', milliseconds: 0 });

  await act(async () => goBack());
  expect(await screen.findByText(shown)).toBeVisible();
});
