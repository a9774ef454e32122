/*
 * Runs the header inside a navigation stack with the app's store, and checks where the user ends
 * up as well as which pet and filters the store holds. Before each test the pet lists and the
 * current pet are set again and a stack is opened on Home. The tests then open a pet page and work
 * the header by its labels, as a user would.
 */
import { act, screen } from '@testing-library/react-native';
import { sectionsOf } from '@/components/menu/usePetPages';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { goTo, navigationRef } from '@/navigation';
import { store } from '@/store';
import { setAllPetList, setPetList } from '@/store/home/slice';
import type { PetItem } from '@/store/home/types';
import { setFiltersData } from '@/store/records/slice';
import type { RecordFilters } from '@/store/records/types';
import { openStack, press, route } from '@/testing/openStack';
import { choosePet } from './choosePet';
import { LRVPetProfileHeader } from './LRVPetProfileHeader';
import { openPet } from './openPet';

/**
 * The name doubles as the guid, so `choosePet('Biscuit')` and `petId: 'Biscuit'` mean the pet that
 * is shown as Biscuit.
 */
const pet = (Name: string, facts: Partial<PetItem> = {}): PetItem => ({
  PatientGuid: Name,
  Name,
  ...facts,
});
const [biscuit, mochi, juniper] = [pet('Biscuit'), pet('Mochi'), pet('Juniper', { HidePet: true })];

/**
 * One component serves three routes, so the header is at hand on whichever pet page a test
 * reaches.
 */
const Page = () => <LRVPetProfileHeader selectedRecordId={RecordCategoryId.Medications} />;

/**
 * The pet pages live in a navigator nested in the root's first route. It is read afresh at each
 * call and can be looked at even when another tab is in front.
 */
const stack = () => navigationRef.getRootState()?.routes[0].state;
const pages = () => stack()?.routes.map(({ name }) => name);
const choose = async (page: string) => {
  await press('Hamburger Menu');
  await press(page);
};

beforeEach(async () => {
  store.dispatch(setPetList({ data: [biscuit, mochi] }));
  store.dispatch(setAllPetList({ data: [biscuit, juniper, mochi] }));
  choosePet('Biscuit');
  await openStack('Home', {
    screens: {
      Home: () => null,
      PetMedicationHistory: Page,
      PetDetailsScreen: Page,
      PetLabRecords: Page,
    },
    beyond: [],
    tab: 'PetStack',
  });
});

test('turns to another pet, archived or not, and leaves its overview alone in the stack', async () => {
  await act(async () => goTo('PetMedicationHistory', { petId: 'Biscuit' }));
  await press('Pet Selector');
  await press('Archived Card');
  await press('Juniper');

  const { HOME_REDUCER } = store.getState();
  // Juniper has `HidePet` set, so choosing it must also turn `showArchived` on.
  expect(HOME_REDUCER).toMatchObject({ PetItem: juniper, showArchived: true });
  // The medication page from which the choice was made is gone: the overview lies directly on
  // Home.
  expect(pages()).toEqual(['Home', 'PetDetailsScreen']);
  expect(screen.queryByText('Select a pet')).toBeNull();
});

test('shows all records again when the same pet is chosen', async () => {
  await act(async () => goTo('PetMedicationHistory', { petId: 'Biscuit' }));
  const facet = { selected: [{ id: 1, label: 'Carprofen', info: 1 }] };
  const filters = { [RecordCategoryId.Medications]: [facet] } as unknown as RecordFilters;
  store.dispatch(setFiltersData(filters));
  await press('Pet Selector');
  // The first tile is Biscuit, the pet that is already open, so nothing but the filter has a
  // reason to change.
  await press(/petlistview\/pet0$/);
  const { FILTERS } = store.getState().MY_PET_REDUCER;
  // The facet itself stays in the list; only its selection is emptied.
  expect(FILTERS[RecordCategoryId.Medications]).toEqual([{ selected: [] }]);
});

test('goes back from page to page to where the first one was opened', async () => {
  await act(async () => goTo('PetDetailsScreen', { petId: 'Biscuit' }));
  await choose('Lab records');
  await choose('Overview');
  // The overview was opened first and chosen again after the lab records. It appears once, on top,
  // not a second time above its old place.
  expect(pages()).toEqual(['Home', 'PetLabRecords', 'PetDetailsScreen']);
  // The one that is open stays as it is.
  const opened = stack()?.routes;
  await choose('Overview');
  // The comparison covers whole routes, keys and parameters included, so replacing the open page
  // with a fresh copy would fail here too.
  expect(stack()?.routes).toEqual(opened);

  await press('Back');
  expect(route()).toBe('PetLabRecords');
  await press('Back');
  expect(route()).toBe('Home');
});

test.each([
  ['the records', 'Resource', 'ChatStack'],
  ['the first page', undefined, 'Home'],
] as const)('goes back to %s from a pet that was opened there', async (_, origin, target) => {
  // The second argument names where the pet was opened from: 'Resource' has to lead back to
  // `ChatStack`, and leaving it out leads to Home.
  await act(async () => openPet('Biscuit', origin));
  await choose('Lab records');
  await choose('Overview');
  expect(pages()).toEqual(['Home', 'PetLabRecords', 'PetDetailsScreen']);
  await press('Back');
  await press('Back');
  expect(route()).toBe(target);
  // Even when the user lands in another tab, both pet pages have left this stack.
  expect(pages()).toEqual(['Home']);
});

test.each([
  ['Canine', true, 13],
  ['Canine', false, 12],
  ['Feline', true, 12],
  ['Avian', false, 11],
])('%s, plan: %s: %i pages', (Species, IsVWP, count) => {
  const sections = sectionsOf(pet('Kiwi', { IsVWP, PetInformation: { Species } }));
  // Counts the pages across all sections. For a canine the plan makes the difference between 12
  // and 13.
  expect(sections.flatMap(({ data }) => data)).toHaveLength(count);
});
