import { act, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { sectionsOf } from '@/components/menu/usePetPages';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { navigationRef, useOpenPetPage, type RouteName } from '@/navigation';
import { useNavigationHistory } from '@/navigation/NavigationHistory';
import { showPages, stackOf } from '@/navigation/stacks';
import { store } from '@/store';
import { setAllPetList, setPetList } from '@/store/home/slice';
import type { PetItem } from '@/store/home/types';
import { setFiltersData } from '@/store/records/slice';
import type { RecordFilters } from '@/store/records/types';
import { openStack, press, route } from '@/testing/openStack';
import { choosePet } from './choosePet';
import { LRVPetProfileHeader } from './LRVPetProfileHeader';

const pet = (Name: string, facts: Partial<PetItem> = {}): PetItem => ({
  PatientGuid: Name,
  Name,
  ...facts,
});
const [biscuit, mochi, juniper] = [pet('Biscuit'), pet('Mochi'), pet('Juniper', { HidePet: true })];

let history: ReturnType<typeof useNavigationHistory>;
let openPetPage: ReturnType<typeof useOpenPetPage>;

function Page() {
  const operations = { history: useNavigationHistory(), open: useOpenPetPage() };
  useEffect(() => {
    history = operations.history;
    openPetPage = operations.open;
  });
  return <LRVPetProfileHeader selectedRecordId={RecordCategoryId.Medications} />;
}

const stack = () => navigationRef.getRootState()?.routes[0].state;
const pages = () => stack()?.routes.map(({ name }) => name);

beforeEach(async () => {
  store.dispatch(setPetList({ data: [biscuit, mochi] }));
  store.dispatch(setAllPetList({ data: [biscuit, juniper, mochi] }));
  choosePet('Biscuit');
  await openStack('PetMedicationHistory', {
    screens: { PetMedicationHistory: Page, PetDetailsScreen: Page, PetLabRecords: Page },
    beyond: ['Home', 'YourProfile', 'YourPetsSettings'],
    tab: 'PetStack',
  });
});

test('turns to another pet, archived or not, and leaves its overview alone in the stack', async () => {
  act(() => history.setHistoryScreen('PetMedicationHistory'));
  await press('Pet Selector');
  await press('Archived Card');
  await press('Juniper');

  const { HOME_REDUCER } = store.getState();
  expect(HOME_REDUCER).toMatchObject({ PetItem: juniper, showArchived: true });
  expect(pages()).toEqual(['PetDetailsScreen']);
  expect(screen.queryByText('Select a pet')).toBeNull();
});

test('shows all records again when the same pet is chosen', async () => {
  const facet = { selected: [{ id: 1, label: 'Carprofen', info: 1 }] };
  const filters = { [RecordCategoryId.Medications]: [facet] } as unknown as RecordFilters;
  store.dispatch(setFiltersData(filters));
  await press('Pet Selector');
  await press(/petlistview\/pet0$/);
  const { FILTERS } = store.getState().MY_PET_REDUCER;
  expect(FILTERS[RecordCategoryId.Medications]).toEqual([{ selected: [] }]);
});

test.each<[string, string, RouteName[], RouteName]>([
  ['a page below', 'Home', ['PetDetailsScreen', 'PetLabRecords'], 'PetDetailsScreen'],
  ['the home page', 'AppointmentDetails', ['PetDetailsScreen'], 'Home'],
  ['the settings', 'My_pets', ['PetDetailsScreen'], 'YourPetsSettings'],
  ['the plans', 'My_Payment', ['PetLabRecords'], 'YourPetsSettings'],
  ['the records tab', 'Resource', ['PetDetailsScreen'], 'ChatStack'],
])('goes back to %s', async (_, origin, opened, target) => {
  act(() => history.setPreScreen(origin));
  for (const name of opened) await act(async () => openPetPage(name));
  await press('Back');
  expect(route()).toBe(target);
  expect(history.getHistoryLength()).toBe(opened.length - 1);
});

test('goes home from the only page that is left', async () => {
  await act(async () => openPetPage('PetDetailsScreen'));
  await act(async () => openPetPage('PetLabRecords'));
  act(() => showPages(stackOf()!, [{ name: 'PetLabRecords' }]));
  await press('Back');
  expect([pages(), history.getHistoryLength()]).toEqual([['Home'], 0]);
});

test('opens a page from the menu, but not the one that is open', async () => {
  const choose = async (page: string) => {
    await press('Hamburger Menu');
    await press(page);
  };
  await choose('Lab records');
  const opened = stack()?.routes;
  expect(opened).toMatchObject([
    { name: 'PetLabRecords', params: { referer: RecordCategoryId.LabRecords } },
  ]);
  await choose('Lab records');
  expect(stack()?.routes).toEqual(opened);
});

test.each([
  ['Canine', true, 13],
  ['Canine', false, 12],
  ['Feline', true, 12],
  ['Avian', false, 11],
])('%s, plan: %s: %i pages', (Species, IsVWP, count) => {
  const sections = sectionsOf(pet('Kiwi', { IsVWP, PetInformation: { Species } }));
  expect(sections.flatMap(({ data }) => data)).toHaveLength(count);
});
