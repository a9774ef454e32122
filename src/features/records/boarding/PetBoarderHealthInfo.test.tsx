/*
 * Tests the boarding page against a real store and test services: a failed load, the order and
 * wording of the lists, and when a visit to the vet is offered. The tests share one signed-in
 * client and one chosen pet. Most records are put straight into the store after the page is open,
 * so that odd values can be tried without a service that returns them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { choosePet } from '@/components/pets/choosePet';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { initFetchPetList } from '@/store/home/requests';
import { setBoardersRecord, setMyPetInfo } from '@/store/records/slice';
import type { BoarderRecord } from '@/store/records/types';
import { setUpcomingAppointments } from '@/store/scheduling/slice';
import { openStack, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import { petIds } from '../../../../services/data/pets';
import PetBoarderHealthInfo from './PetBoarderHealthInfo';

const { store, signIn, answer, switchTo } = withServices();

// The order counts: signing in fills USER_INFO, whose IDs the request for the pet list needs, and
// the list is awaited before a pet is chosen.
beforeAll(async () => {
  await signIn();
  const { ClientGuid, UserMembershipId } = store.getState().PERSIST_REDUCER.USER_INFO ?? {};
  await answer((on) =>
    initFetchPetList({ clientId: ClientGuid, userId: UserMembershipId, onSuccess: on('success') }),
  );
  choosePet(petIds.biscuit);
});

/**
 * beyond names a screen that the stack must know as a target but that is not under test.
 */
const open = () =>
  openStack('PetBoarderHealthInfo', {
    screens: { PetBoarderHealthInfo },
    beyond: ['WhyAreYouComingIn'],
  });

/**
 * act lets React finish rendering the new record, so the checks can follow directly. void keeps
 * the result of the dispatch from being returned to act.
 */
const show = (record: BoarderRecord) => act(() => void store.dispatch(setBoardersRecord(record)));

test('a record that could not be loaded is not an empty one', async () => {
  // Set before the page opens, so that its load meets the 500. The retry then has to succeed, as
  // the vaccination history shows.
  await switchTo('next', { path: 'GetRecordsForBoarders', status: 500 });
  await open();
  fireEvent.press(await screen.findByText('Try again'));
  expect(await screen.findByText('Vaccination history')).toBeVisible();

  // TreatmentList is left out on purpose: a missing list has to count as empty too.
  show({ VaccineList: [], TestList: [] });
  expect(screen.getByText('Nothing on file')).toBeVisible();
  expect(screen.queryByText('Share report')).toBeNull();
});

// The records are given out of order, and their dates come in several forms. Expected are first
// the vaccines not to be given, then the given ones from the oldest on, 2021 before 2022, and last
// the one never given. '01/05/2021' is read month first and becomes 'Jan 5, 2021'.
test('each list has its order and its words', async () => {
  await open();
  show({
    VaccineList: [
      { Description: 'Lyme', DateGiven: 'Never', DateDue: 'N/A' },
      { Description: 'Rabies', DateGiven: 'Mar 03, 2022', DateDue: 'March 3, 2025' },
      { Description: 'Distemper', DateGiven: '01/05/2021', DateDue: 'No data' },
      { Description: null, IsDoNotGive: true },
      { Description: 'Leptospirosis - Do not give', IsDoNotGive: true },
    ],
    TreatmentList: [
      { Description: 'heartworm', Medication: 'Chewable', DateGiven: 'No data' },
      { Description: 'Ticks: Do not give', IsDoNotGive: true, Medication: 'Collar' },
    ],
  });
  // The pattern needs at least one character, so the empty name of the nameless vaccine is not in
  // the list, and its row shows up as a lone 'Do not give'.
  const texts = screen.getAllByText(/./).map((each) => String(each.props.children));
  // Cut at the first section title, as the buttons above it are not part of this test.
  expect(texts.slice(texts.indexOf('Vaccination history'))).toEqual([
    'Vaccination history',
    // A vaccine without a name breaks nothing.
    'Do not give',
    ...['Leptospirosis', 'Do not give'],
    ...['Distemper', 'Last date given:', 'Jan 5, 2021', 'Due date:', 'N/A'],
    ...['Rabies', 'Last date given:', 'Mar 3, 2022', 'Due date:', 'Mar 3, 2025'],
    ...['Lyme', 'Last date given:', 'Never', 'Due date:', 'N/A'],
    'Parasite control',
    ...['Ticks: Do not give', 'Do not give'],
    ...['heartworm', 'Chewable', 'Last date given:', 'Never', 'Due date:', 'N/A'],
  ]);
});

/**
 * The cast lets a visit carry just the fields that matter here.
 */
const visit = (PatientId: string, ParentReason: string) =>
  ({ AppointmentId: '1', Patient: { PatientId }, ParentReason }) as UpcomingAppointment;

// The first case checks that capitals don't matter, the second that yellow is not enough. In the
// third a visit for preventive care is booked already. In the last, Biscuit has only surgery
// booked and the preventive visit is Mochi's, so the offer stays.
test.each([
  ['RED', [], true],
  ['yellow', [], false],
  ['red', [visit(petIds.biscuit, 'Preventive Care, exam')], false],
  ['red', [visit(petIds.biscuit, 'Surgery'), visit(petIds.mochi, 'Preventive Care')], true],
])(
  'vaccines in %s with the visits %j: the vet is offered: %s',
  async (color, visits, isOffered) => {
    store.dispatch(
      setMyPetInfo({ PreventiveCareModule: { Vaccinations: { StatusColor: color } } }),
    );
    store.dispatch(setUpcomingAppointments({ Appointments: visits }));
    await open();
    // The page needs a record with at least one entry; without it, the offer would be missing for
    // another reason than the one tested.
    show({ VaccineList: [{ Description: 'Rabies' }] });
    const offer = screen.queryByText('Make an appointment');
    expect(offer !== null).toBe(isOffered);
    // Cases without an offer end here, as there is nothing to press.
    if (!offer) return;
    fireEvent.press(offer);
    await waitFor(() => expect(route()).toBe('WhyAreYouComingIn'));
    // The wizard has to start with the pet whose record was open.
    expect(store.getState().SCHEDULE_REDUCER.PetItem?.PatientGuid).toBe(petIds.biscuit);
  },
);
