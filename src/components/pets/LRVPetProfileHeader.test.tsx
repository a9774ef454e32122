import { StackActions } from '@react-navigation/native';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { pagesOf } from '@/components/menu/SideMenuModel';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { goTo } from '@/navigation';
import { NavigationHistoryProvider, useNavigationHistory } from '@/navigation/NavigationHistory';
import { store } from '@/store';
import { setAllPetList, setPetItem, setPetList } from '@/store/home/slice';
import type { PetItem } from '@/store/home/types';
import { setFiltersData } from '@/store/records/slice';
import type { RecordFilters } from '@/store/records/types';
import { LRVPetProfileHeader } from './LRVPetProfileHeader';

const mockNavigation = {
  canGoBack: jest.fn(() => true),
  goBack: jest.fn(),
  dispatch: jest.fn(),
  getState: () => undefined,
};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useFocusEffect: () => undefined,
}));
jest.mock('@/navigation', () => ({ goTo: jest.fn() }));

const pet = (Name: string, facts: Partial<PetItem> = {}): PetItem => ({
  PatientGuid: Name,
  Name,
  ...facts,
});
const [biscuit, mochi, juniper] = [pet('Biscuit'), pet('Mochi'), pet('Juniper', { HidePet: true })];

const Page = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <NavigationHistoryProvider>
      <LRVPetProfileHeader selectedRecordId={RecordCategoryId.Medications} />
      {children}
    </NavigationHistoryProvider>
  </Provider>
);

let history: ReturnType<typeof useNavigationHistory>;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store.dispatch(setPetItem({ PetItem: biscuit }));
  store.dispatch(setPetList({ data: [biscuit, mochi] }));
  store.dispatch(setAllPetList({ data: [biscuit, juniper, mochi] }));
  history = renderHook(useNavigationHistory, { wrapper: Page }).result.current;
});
afterEach(() => jest.useRealTimers());

test('turns to another pet, archived or not, and leaves its overview alone in the stack', () => {
  act(() => history.setHistoryScreen('PetMedicationHistory'));

  fireEvent.press(screen.getByLabelText('Pet Selector'));
  fireEvent.press(screen.getByLabelText('Archived Card'));
  fireEvent.press(screen.getByText('Juniper'));
  act(() => jest.runAllTimers());

  const { HOME_REDUCER } = store.getState();
  expect(HOME_REDUCER).toMatchObject({ PetItem: juniper, showArchived: true });
  expect(mockNavigation.dispatch.mock.lastCall[0].payload.routes).toMatchObject([
    { name: 'PetDetailsScreen' },
  ]);
  expect(screen.queryByText('Select a pet')).toBeNull();
});

test('shows all records again when the same pet is chosen', () => {
  const facet = { selected: [{ id: 1, label: 'Carprofen', info: 1 }] };
  const filters = { [RecordCategoryId.Medications]: [facet] } as unknown as RecordFilters;
  store.dispatch(setFiltersData(filters));
  fireEvent.press(screen.getByLabelText('Pet Selector'));
  fireEvent.press(screen.getByTestId(/petlistview\/pet0$/));
  const { FILTERS } = store.getState().MY_PET_REDUCER;
  expect(FILTERS[RecordCategoryId.Medications]).toEqual([{ selected: [] }]);
});

test.each([
  ['a page below', 'Home', ['PetDetailsScreen', 'WeightTracker'], true, 'one page'],
  ['the home page', 'AppointmentDetails', ['PetDetailsScreen'], true, 'Home'],
  ['a rebuilt stack', 'Home', ['PetDetailsScreen', 'WeightTracker'], false, 'Home'],
  ['the settings', 'My_pets', ['PetDetailsScreen'], true, 'YourPetsSettings'],
  ['the plans', 'My_Payment', ['PaymentDetails'], true, 'YourPetsSettings'],
  ['the records tab', 'Resource', ['PetDetailsScreen'], false, 'Resource'],
])('goes back to %s', (_, origin, pages, canGoBack, target) => {
  mockNavigation.canGoBack.mockReturnValue(canGoBack);
  act(() => {
    history.setPreScreen(origin);
    pages.forEach((name) => history.navigateTo(name, mockNavigation as never));
    jest.runAllTimers();
  });
  mockNavigation.dispatch.mockClear();
  fireEvent.press(screen.getByLabelText('Back'));

  if (target === 'one page') return expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
  expect(history.getHistoryLength()).toBe(0);
  if (target === 'Resource') return expect(goTo).toHaveBeenCalledWith('Resource');
  expect(mockNavigation.dispatch).toHaveBeenCalledWith(StackActions.popTo(target));
});

test('opens a page from the menu, but not the one that is open', () => {
  const choose = (page: string) => {
    fireEvent.press(screen.getByLabelText('Hamburger Menu'));
    fireEvent.press(screen.getByLabelText(page));
    act(() => jest.runAllTimers());
  };
  choose('Lab records');
  choose('Lab records');
  expect(mockNavigation.dispatch).toHaveBeenCalledTimes(1);
  expect(mockNavigation.dispatch.mock.lastCall[0].payload.routes).toMatchObject([
    { name: 'PetLabRecords', params: { referer: RecordCategoryId.LabRecords } },
  ]);
});

test.each([
  ['Canine', true, 13],
  ['Canine', false, 12],
  ['Feline', true, 12],
  ['Avian', false, 11],
])('%s, plan: %s: %i pages', (Species, IsVWP, count) => {
  const pages = pagesOf(pet('Kiwi', { IsVWP, PetInformation: { Species } }));
  expect(pages.flatMap(({ data }) => data)).toHaveLength(count);
});
