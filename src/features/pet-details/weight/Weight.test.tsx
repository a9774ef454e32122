/*
 * Opens the weight page with data put straight into the store and checks which of its parts show,
 * in what order the weights stand, and what happens when the chart doesn't arrive. `open` prepares
 * the store and the page, and `seen` lists the parts that are on it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { store } from '@/store';
import type { PetItem } from '@/store/home/types';
import { setMyPetInfo } from '@/store/records/slice';
import type { PreventiveCareModule } from '@/store/records/types';
import { openStack } from '@/testing/openStack';
import { Weight } from './Weight';

// Gives the chart an address at once, without asking a service. No picture is loaded in a test, so
// the chart keeps waiting.
jest.mock('@/foundation/device/documents', () => ({
  getWeightChartUrl: async () => 'https://x.example/chart.png',
  documentHeaders: () => undefined,
}));

const reading = (RecordedDate: string, pounds: number) => ({ RecordedDate, Weight: pounds });

/**
 * The store is filled before the page opens. Weight then finds the pet's care there and has no
 * need to load it.
 */
async function open(WeightBodyCondition: PreventiveCareModule['WeightBodyCondition']) {
  store.dispatch(setMyPetInfo({ PreventiveCareModule: { WeightBodyCondition } }));
  const pet = { PatientGuid: 'mochi', Name: 'Mochi', SpeciesKey: 'Feline' } as PetItem;
  await openStack('WeightTracker', {
    screens: { WeightTracker: () => <Weight pet={pet} /> },
    beyond: [],
  });
}

/**
 * In a fixed order, so that the tests can name what they expect by slices: `slice(1)` is all but
 * the empty note, `slice(2)` also lacks the score, and `slice(0, 1)` is the empty note alone.
 */
const parts = ['Nothing on file', 'Body condition score', 'Weight chart', 'Make an appointment'];
const seen = () => parts.filter((text) => screen.queryByText(text));

// The readings go in with the oldest first and must come out reversed. 2023 has no reading and so
// gets no heading, and opening 2024 shows March before January.
test('the newest weight stands on top, all others by year', async () => {
  await open({
    Status: 'Overweight',
    Score: 8,
    DataPoints: [reading('12/31/2022', 9), reading('01/01/2024', 10), reading('03/05/2024', 11.5)],
  });
  expect(seen()).toEqual(parts.slice(1));
  expect(screen.getByLabelText('Weight as of Mar 5, 2024, 11.5, lbs')).toBeTruthy();
  const years = screen.getAllByLabelText(/^Collapsed/);
  expect(years.map(({ props }) => props.accessibilityLabel)).toEqual([
    'Collapsed 2024',
    'Collapsed 2022',
  ]);
  fireEvent.press(years[0]);
  expect(
    screen.getAllByLabelText(/lbs as on$/).map(({ props }) => props.accessibilityHint),
  ).toEqual(['Mar 5, 2024', 'Jan 1, 2024']);
});

// The second case has a score of 5, yet its status alone decides that the page shows nothing else.
test.each([
  ['was never scored', { Status: 'Healthy', Score: 0 }, parts.slice(2)],
  ['has nothing on file', { Status: 'Nothing on file', Score: 5 }, parts.slice(0, 1)],
  ['is of no kind that is weighed', undefined, parts.slice(0, 1)],
])('a pet that %s', async (_, weight, expected) => {
  await open(weight);
  expect(seen()).toEqual(expected);
});

// The fake clock has to run before the page opens, or the chart's timer would be a real one and
// the 20 seconds wouldn't move it.
test('a chart that never comes can be asked for again', async () => {
  jest.useFakeTimers();
  await open({ Status: 'Healthy', DataPoints: [reading('03/05/2024', 11.5)] });
  expect(screen.queryByText('Try again')).toBeNull();
  act(() => jest.advanceTimersByTime(20_000));
  expect(screen.getByText('Try again')).toBeVisible();
  jest.useRealTimers();
});
