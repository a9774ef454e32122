import { act, fireEvent, screen } from '@testing-library/react-native';
import { API_URLS } from '@/foundation/tables/endpoints';
import { tID } from '@/foundation/theme/scaling';
import { goBack, goTo } from '@/navigation';
import { store } from '@/store';
import { changeSent, kindOf } from '@/store/api/openChanges';
import { openStack } from '@/testing/openStack';
import AddPet from './AddPet';

// Only a phone has it.
jest.mock('@react-native-community/datetimepicker', () => ({ __esModule: true }));

test('who leaves after a lost answer isn’t told that nothing was saved', async () => {
  await openStack('Home', { screens: { AddPet }, beyond: ['Home'] });
  await act(async () => goTo('AddPet'));
  await act(async () =>
    fireEvent.changeText(screen.getByTestId(tID('AddPet/textInput/petName')), 'Fig'),
  );
  await act(async () => goBack());
  screen.getByText(/^Any info entered will not be saved/);
  const kind = kindOf(API_URLS.ADD_PET, 'Fig');
  act(() => void store.dispatch(changeSent({ kind, request: { url: API_URLS.ADD_PET } })));
  screen.getByText(/may already have been added/);
});
