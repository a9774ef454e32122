import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { NavigationHistoryProvider, useNavigationHistory } from '@/navigation/NavigationHistory';
import { store } from '@/store';
import type { PetItem } from '@/store/home/types';
import { setMyPetInfo } from '@/store/records/slice';
import type { CareModule } from '@/store/records/types';
import { CareCards } from './CareCards';

const Stack = createNativeStackNavigator();
const onOpen = jest.fn();
let history: ReturnType<typeof useNavigationHistory>;

const rex: PetItem = { PatientGuid: '1', Name: 'Rex', SpeciesKey: 'Canine', IsActive: true };

function open(facts: Partial<PetItem> = {}) {
  const Page = () => {
    history = useNavigationHistory();
    return (
      <CareCards
        pet={{ ...rex, ...facts }}
        progress="loaded"
        onRetry={jest.fn()}
        onOpen={onOpen}
        onOpenRecords={jest.fn()}
      />
    );
  };
  render(
    <Provider store={store}>
      <NavigationHistoryProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Page" component={Page} />
          </Stack.Navigator>
        </NavigationContainer>
      </NavigationHistoryProvider>
    </Provider>,
  );
}

beforeEach(() => {
  jest.useFakeTimers();
  onOpen.mockClear();
});
afterEach(() => jest.useRealTimers());

test.each<[CareModule, string, boolean]>([
  [{ Status: 'Overdue', StatusColor: 'red', OverDueCount: 3 }, '3 overdue', true],
  [{ Status: 'Overdue', StatusColor: 'orange', OverDueCount: 0 }, 'Overdue', true],
  [{ Status: 'Next due', StatusColor: 'green' }, 'Up to date', true],
  [{ Status: 'Nothing on file', StatusColor: 'gray' }, 'Nothing on file', false],
  [{ Status: 'Nothing on file', StatusColor: 'yellow' }, 'Due soon', false],
])('%j reads "%s"', (Vaccinations, words, opens) => {
  store.dispatch(setMyPetInfo({ PreventiveCareModule: { Vaccinations } }));
  open();
  screen.getByText(words);
  fireEvent.press(screen.getByLabelText('Vaccinations'));
  expect(onOpen.mock.calls).toEqual(opens ? [['Vaccinations']] : []);
});

test('the weight has a page of its own', () => {
  const WeightBodyCondition = { Status: 'Overweight', StatusColor: 'yellow' };
  store.dispatch(setMyPetInfo({ PreventiveCareModule: { WeightBodyCondition } }));
  open();
  screen.getByText('Overweight');
  fireEvent.press(screen.getByLabelText('Weight & body'));
  expect(history.getCurrentScreen()).toBe('WeightTracker');
  expect(onOpen).not.toHaveBeenCalled();
});

test('nothing is due for a pet that has died', () => {
  const exam = { Status: 'Overdue', StatusColor: 'red' };
  store.dispatch(setMyPetInfo({ PreventiveCareModule: { PreventivecareCheckup: exam } }));
  open({ DeceasedPet: true });
  expect(screen.queryByText('Overdue')).toBeNull();
  screen.getByText('View all records');
});
