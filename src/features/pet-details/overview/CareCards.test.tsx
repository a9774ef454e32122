import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { careLooks } from '@/foundation/theme/careLooks';
import { store } from '@/store';
import type { PetItem } from '@/store/home/types';
import { setMyPetInfo } from '@/store/records/slice';
import type { CareModule, PreventiveCareModule } from '@/store/records/types';
import { openStack, route } from '@/testing/openStack';
import { CareCards } from './CareCards';

const rex: PetItem = { PatientGuid: '1', Name: 'Rex', SpeciesKey: 'Canine', IsActive: true };
const onOpen = jest.fn();

function open(PreventiveCareModule: PreventiveCareModule, facts: Partial<PetItem> = {}) {
  onOpen.mockClear();
  store.dispatch(setMyPetInfo({ PreventiveCareModule }));
  const Page = () => (
    <CareCards
      pet={{ ...rex, ...facts }}
      progress="loaded"
      onRetry={jest.fn()}
      onOpen={onOpen}
      onOpenRecords={jest.fn()}
    />
  );
  return openStack('PetDetailsScreen', {
    screens: { PetDetailsScreen: Page },
    beyond: ['WeightTracker'],
  });
}

test.each<[CareModule, string, boolean]>([
  [{ Status: 'Overdue', StatusColor: 'red', OverDueCount: 3 }, '3 overdue', true],
  [{ Status: 'Overdue', StatusColor: 'orange', OverDueCount: 0 }, 'Overdue', true],
  [{ Status: 'Next due', StatusColor: 'green' }, 'Up to date', true],
  [{ Status: 'Nothing on file', StatusColor: 'gray' }, 'Nothing on file', false],
  [{ Status: 'Nothing on file', StatusColor: 'yellow' }, 'Due soon', false],
])('%j reads "%s"', async (Vaccinations, words, opens) => {
  await open({ Vaccinations });
  screen.getByText(words);
  fireEvent.press(screen.getByLabelText('Vaccinations'));
  expect(onOpen.mock.calls).toEqual(opens ? [['Vaccinations']] : []);
});

test.each(['Overweight', 'Underweight'])('%s warns, and has a page of its own', async (Status) => {
  await open({ WeightBodyCondition: { Status, StatusColor: 'yellow' } });
  expect(screen.getByText(Status)).toHaveStyle({ color: careLooks.soon.words });
  fireEvent.press(screen.getByLabelText('Weight & body'));
  await waitFor(() => expect(route()).toBe('WeightTracker'));
  expect(onOpen).not.toHaveBeenCalled();
});

test('nothing is due for a pet that has died', async () => {
  const exam = { Status: 'Overdue', StatusColor: 'red' };
  await open({ PreventivecareCheckup: exam }, { DeceasedPet: true });
  expect(screen.queryByText('Overdue')).toBeNull();
  screen.getByText('View all records');
});
