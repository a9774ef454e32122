import { act, fireEvent, screen } from '@testing-library/react-native';
import type { HeaderAction } from '@/components/contracts';
import { navigationRef } from '@/navigation';
import { store } from '@/store';
import {
  setHospitalInfo,
  setIsRecordScreenLoading,
  setPetItem,
  setPetList,
} from '@/store/home/slice';
import type { PetItem } from '@/store/home/types';
import { orderHighlights } from '@/store/records/preventiveCare';
import { setMyPetInfo, setSortedArray } from '@/store/records/slice';
import type { PreventiveCareModule } from '@/store/records/types';
import { openStack } from '@/testing/openStack';
import ViewHighlights from './ViewHighlights';

function open(pet: Partial<PetItem>, care: PreventiveCareModule = {}, others: PetItem[] = []) {
  const PetItem: PetItem = { PatientGuid: 'rex', Name: 'Rex', SpeciesKey: 'Canine', ...pet };
  store.dispatch(setPetItem({ PetItem }));
  store.dispatch(setPetList({ data: [PetItem, ...others] }));
  store.dispatch(setMyPetInfo({ PreventiveCareModule: care }));
  store.dispatch(setSortedArray(orderHighlights(care)));
  return openStack('ViewHighlights', { screens: { ViewHighlights }, beyond: [] });
}

const member: PetItem = { PatientGuid: 'mo', Name: 'Mo', IsVWP: true };

test.each<[string, Partial<PetItem>, PetItem[], string[]]>([
  ['a dog with a plan', { IsVWP: true }, [], ['book', 'care', 'plan', 'Care Talk']],
  ['a dog without one', { IsCareTalkAvailable: true }, [], ['book', 'care', 'CareTalkNow']],
  ['a dog beside one with a plan', { IsCareTalkAvailable: true }, [member], ['book', 'care']],
  ['a dog that has died', { DeceasedPet: true, IsCareTalkAvailable: true }, [], ['condolences']],
  ['a bird with a plan', { SpeciesKey: 'Avian', IsVWP: true }, [], ['call', 'plan']],
])('%s', async (_, pet, others, expected) => {
  await open(pet, {}, others);
  const parts = {
    book: 'Make an appointment',
    care: 'Dashboard',
    condolences: 'Our condolences',
    call: /^Not all locations can handle exotics/,
    plan: 'Payment details',
    'Care Talk': /^Care Talk/,
    CareTalkNow: /^CareTalkNow/,
  };
  const found = Object.entries(parts).filter(([, text]) => screen.queryByText(text));
  expect(found.map(([name]) => name)).toEqual(expected);
});

test.each([
  ['nothing while the phone’s place is unknown', 0, false],
  ['how far it is', 1.2, true],
])('the hospital of a pet that has died says %s', async (_, miles, isShown) => {
  const hospital = { HospitalId: 1, HospitalName: 'Midtown', FormattedDistance: String(miles) };
  store.dispatch(setHospitalInfo({ ...hospital, DistanceFromDeviceLocation: miles }));
  await open({ DeceasedPet: true });
  expect(!!screen.queryByText(`${miles} mi`)).toBe(isShown);
});

test.each([
  ['shows its age', { Birthday: '01/01/2001' }, / years old$/],
  ['shows none without a birthday', {}, /^$/],
  ['counts no further after its death', { Birthday: '01/01/2001', DeceasedPet: true }, /^$/],
])('the cover of a pet %s', async (_, pet, age) => {
  await open(pet);
  const { action } = navigationRef.getCurrentRoute()?.params as { action: HeaderAction };
  expect([action.name, action.age ?? '']).toEqual(['Rex', expect.stringMatching(age)]);
});

test('what is overdue comes first, the weight last; teeth are looked after with one plan', async () => {
  await open(
    { IsVWP: true, PlanName: 'Goldpaw' },
    {
      ComprehensiveExams: { ModuleId: 1, StatusColor: 'green' },
      PreventivecareCheckup: { ModuleId: 1, StatusColor: 'red' },
      Dental: { ModuleId: 4, StatusColor: 'yellow', DueDate: 'May 4, 2027' },
      Vaccinations: { ModuleId: 3, StatusColor: 'orange' },
      WeightBodyCondition: { ModuleId: 5, StatusColor: 'red', Status: 'Overweight' },
    },
  );
  const cards = screen.getAllByLabelText(/^Toggle (?!Image)/);
  expect(cards.map(({ props }) => props.accessibilityLabel)).toEqual([
    'Toggle Vaccinations',
    'Toggle Dental exam',
    'Toggle Comprehensive exam',
    'Toggle Weight tracker',
    'Toggle Pet profile',
  ]);
  fireEvent.press(cards[1]);
  expect(screen.getByText('Next exam due May 4, 2027')).toBeVisible();
  expect(screen.queryByText('Manage plan')).toBeNull();
  fireEvent.press(cards[2]);
  expect(screen.getByText('Manage plan')).toBeVisible();
});

test('a vaccine that the pet must not get stands first, one that it never got last', async () => {
  const due = { ReceivedDate: 'May 4, 2026', DueDate: 'May 4, 2027', IsDoNotGive: false };
  await open(
    {},
    {
      Vaccinations: {
        ModuleId: 3,
        StatusColor: 'gray',
        DueDates: [
          { Name: 'Rabies', StatusColor: 'orange', ...due },
          { Name: 'lepto', IsDoNotGive: true },
          { Name: 'Unsure' },
          { Name: 'Bordetella', IsDoNotGive: true },
        ],
        GroupedList: { NeverGiven: [{ Name: 'Lyme' }] },
      },
    },
  );
  fireEvent.press(screen.getByLabelText('Toggle Vaccinations'));
  const texts = screen.getAllByText(
    /^(Bordetella|lepto|Rabies|Unsure|Lyme|Overdue|Never|N\/A|May .*)$/,
  );
  expect(texts.map(({ props }) => props.children)).toEqual([
    ...['Bordetella', 'N/A', 'lepto', 'N/A'],
    ...['Rabies', 'Overdue', 'May 4, 2026', 'May 4, 2027'],
    ...['Lyme', 'Never', 'N/A'],
  ]);
});

test('care shows while the records are still on their way', async () => {
  store.dispatch(setIsRecordScreenLoading(true));
  await open({}, { Vaccinations: { ModuleId: 3, StatusColor: 'orange' } });
  screen.getByLabelText('Toggle Vaccinations');
  screen.getByLabelText('Loading');
  act(() => void store.dispatch(setIsRecordScreenLoading(false)));
  expect(screen.queryByLabelText('Loading')).toBeNull();
});
