/*
 * Tests the care sheet through the real store and a navigation stack, with analytics mocked. A
 * small page plays the parent and holds the open area, since the sheet closes only when its parent
 * clears it. Each test puts a pet and its care into the store, opens the page, then compares the
 * texts on screen with the expected ones. The store is shared by the tests, so what one leaves
 * behind is there for the next.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { tID } from '@/foundation/theme/scaling';
import { store } from '@/store';
import { setLastHospitalInfo, setPetItem } from '@/store/home/slice';
import type { PetItem } from '@/store/home/types';
import type { HospitalRecord } from '@/store/hospitals/types';
import { setMyPetInfo } from '@/store/records/slice';
import type { PreventiveCareModule } from '@/store/records/types';
import { openStack, press } from '@/testing/openStack';
import { expectPrinted } from '@/testing/printed';
import type { SheetArea } from './careKinds';
import { CareSheet } from './CareSheet';

jest.mock('@/foundation/analytics');

const { dispatch } = store;
const onBook = jest.fn();

/** The page with the card that was tapped. */
function Page({ area }: { area: SheetArea }) {
  // Cleared by onClose, which lets the tests observe that the sheet really goes away.
  const [open, setOpen] = useState<SheetArea | undefined>(area);
  return (
    <CareSheet
      area={open}
      onClose={() => setOpen(undefined)}
      onBook={onBook}
      onConfirm={jest.fn()}
      onOpenVisit={jest.fn()}
    />
  );
}

/**
 * The store is filled before the page opens, so the sheet has its care at the first render. Only
 * the given area is set. The species is a cat unless a test says otherwise.
 */
const open = (area: SheetArea, care: PreventiveCareModule[SheetArea], SpeciesKey = 'Feline') => {
  dispatch(setPetItem({ PetItem: { Name: 'Mochi', SpeciesKey } as PetItem }));
  dispatch(setMyPetInfo({ PreventiveCareModule: { [area]: care } }));
  const PetDetailsScreen = () => <Page area={area} />;
  return openStack('PetDetailsScreen', { screens: { PetDetailsScreen }, beyond: [] });
};

/**
 * Returns the texts that are on screen, in the order asked for and not in screen order. Comparing
 * the whole result also proves that the other texts are absent.
 */
const seen = (...texts: string[]) => texts.filter((text) => screen.queryByText(text));

test.each<[SheetArea, number | undefined]>([
  ['ComprehensiveExams', 2],
  ['PreventivecareCheckup', undefined],
  ['Vaccinations', 1],
  ['ParasiteControl', 87],
])('a visit for %s is booked with reason %s', async (area, reason) => {
  await open(area, { Status: 'Due soon', StatusColor: 'yellow' });
  fireEvent.press(screen.getByText('Make an appointment'));
  // Checks the last call only, as onBook is shared by the rows and keeps its earlier calls. For
  // PreventivecareCheckup the reason is left undefined.
  expect(onBook).toHaveBeenLastCalledWith(reason);
  // Booking closes the sheet as well, so its button must be gone.
  expect(seen('Make an appointment')).toEqual([]);
});

test.each<[SheetArea, string[]]>([
  ['PreventivecareCheckup', ['See VWP packages']],
  ['ComprehensiveExams', []],
])('who is up to date with %s is not sent to a visit', async (area, offers) => {
  await open(area, { Status: 'Next due', StatusColor: 'green' });
  expect(seen('Make an appointment', 'See VWP packages')).toEqual(offers);
});

// Even an overdue checkup gives a bird no booking button, only the way to a location.
test('the owner of a bird calls a hospital', async () => {
  await open('PreventivecareCheckup', { Status: 'Overdue', StatusColor: 'red' }, 'Avian');
  expect(seen('Make an appointment', 'Find a location')).toEqual(['Find a location']);
});

const hospital = { HospitalName: 'Midtown', PhoneNumber: '9165551201' } as HospitalRecord;

test.each([
  [hospital, ['2 Overdue', 'Last visited', '916-555-1201', 'Find another location']],
  [null, ['2 Overdue', 'Find a location']],
])('teeth are looked after by telephone', async (lastVisited, texts) => {
  // Set for both rows: without the explicit null, the second would still find the hospital of the
  // first.
  dispatch(setLastHospitalInfo(lastVisited));
  await open('Dental', { Status: 'Overdue', StatusColor: 'red', OverDueCount: 2 });
  expect(
    seen(
      '2 Overdue',
      'Last visited',
      '916-555-1201',
      'Make an appointment',
      'Find another location',
      'Find a location',
    ),
  ).toEqual(texts);
});

// The number is how many analytics events the tap fires. CareSheet reports none for an item with
// the status 'Missing', which is how the never given vaccine ends up with 0.
test.each([
  ['Rabies', 1],
  ['Influenza', 0],
])('a vaccine leads to its history, %s', async (name, events) => {
  await open('Vaccinations', {
    DueDates: [{ Name: 'Rabies', Status: 'Next due', StatusColor: 'green' }],
    GroupedList: { NeverGiven: [{ Name: 'Influenza' }] },
  });
  // Events from opening the page are forgotten here, so that only the tap is counted.
  jest.mocked(fireAnalyticEvent).mockClear();
  // This test has no services: the request for the history fails.
  if (events) expectPrinted('Error fetching pet history by description');
  const card = screen.getByTestId(tID(`vaccinations/${name}`));
  await press(card);
  expect(fireAnalyticEvent).toHaveBeenCalledTimes(events);
  // Only the vaccine's own name may remain: the list with its title closes before the history
  // opens.
  expect(seen('Vaccinations', 'Rabies', 'Influenza')).toEqual([name]);
});

test('a vaccine that the pet must not get is neither due nor booked', async () => {
  const lepto = { Name: 'Lepto', Status: 'Overdue', StatusColor: 'red', DueDate: 'May 4, 2026' };
  // The item is overdue and has a due date on purpose: IsDoNotGive has to override both, in the
  // list and again in the history.
  await open('Vaccinations', { DueDates: [{ ...lepto, IsDoNotGive: true }] });
  const wrong = ['Overdue', 'May 4, 2026', 'Make an appointment'];
  expect(seen('Do not give', ...wrong)).toEqual(['Do not give']);
  expectPrinted('Error fetching pet history by description');
  await press(screen.getByTestId(tID('vaccinations/Lepto')));
  expect(seen('Lepto', 'Do not give', ...wrong)).toEqual(['Lepto', 'Do not give']);
});
