/*
 * Runs the timeline page against the test services and checks what a user sees with visits, after
 * a failed load and with none on file. Signing in and loading the pets happens once for all tests.
 * Each test then chooses a pet, sets the reply for GetAllVisits and opens the page through `open`.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { choosePet } from '@/components/pets/choosePet';
import { tID } from '@/foundation/theme/scaling';
import { navigationRef } from '@/navigation';
import { initFetchPetList } from '@/store/home/requests';
import { openStack, route } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import { petIds } from '../../../../services/data/pets';
import ViewTimeLine from './ViewTimeLine';

const { store, signIn, answer, switchTo } = withServices();

// The sign-in must come first: the pet list is asked for with the ids that it leaves in USER_INFO.
beforeAll(async () => {
  await signIn();
  const { ClientGuid, UserMembershipId } = store.getState().PERSIST_REDUCER.USER_INFO ?? {};
  await answer((on) =>
    initFetchPetList({ clientId: ClientGuid, userId: UserMembershipId, onSuccess: on('success') }),
  );
});

/**
 * The pet and the reply must be in place before the page opens, because the page reads the one and
 * asks for the other as soon as it shows. `beyond` names the pages that a test may go on to.
 */
async function open(petId: string, reply: object) {
  choosePet(petId);
  await switchTo('next', { path: 'GetAllVisits', ...reply });
  await openStack('ViewTimeLine', {
    screens: { ViewTimeLine },
    beyond: ['VisitDetails', 'WhyAreYouComingIn'],
  });
}

/**
 * Gives undefined when the text isn't on the page, so a count that must not show can be compared
 * like any other value.
 */
const text = (name: string, index: number) =>
  screen.queryByTestId(tID(`ViewTimeLine/screen/${name}/${index}`))?.props.children;

test('a visit tells when it was and what the pet got, and opens with its own record', async () => {
  await open(petIds.biscuit, {
    body: [
      { InvoiceId: 'x', VisitDate: '12/01/2026', VisitDateIso: '2026-12-01T12:05:00' },
      {
        InvoiceId: 'INV-70401',
        VisitDate: '03/05/2024',
        VisitDateIso: '2024-03-05T16:00:00',
        MedicationInvoiceList: [{}, {}, {}],
        VaccineList: [{}],
        LabList: [{}],
      },
    ],
  });
  // Waits for the loaded visits; the lookups after it don't wait.
  await screen.findByText('December 1, 2026');
  const names = ['time-txt', 'date-txt'];
  const counts = ['med-txt', 'vacine-txt', 'labs-txt'].map((name) => `petTimeLineCard/${name}`);
  // The first visit came without lists, so its three counts are undefined. Its time keeps the
  // minutes, while the full hour of the second is just '4 p.m.'.
  expect([0, 1].map((index) => [...names, ...counts].map((name) => text(name, index)))).toEqual([
    ['12:05 p.m.', 'December 1, 2026', undefined, undefined, undefined],
    ['4 p.m.', 'March 5, 2024', '3 Med', '1 Vaccine', '1 Labs'],
  ]);

  fireEvent.press(screen.getByLabelText('March 5th, 2024'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'VisitDetails',
    params: { petId: petIds.biscuit, invoiceId: 'INV-70401' },
  });
});

// After the 500 the page must offer a retry instead of saying that nothing is on file. The reply
// was set for one request only, so the second try brings the pet's visits.
test('visits that could not be loaded are not none', async () => {
  await open(petIds.mochi, { status: 500 });
  fireEvent.press(await screen.findByText('Try again'));
  expect(await screen.findByText('Limping')).toBeVisible();
});

test.each([
  ['an archived dog', petIds.juniper, true],
  ['a bird', petIds.kiwi, false],
])('%s without visits: it can be booked for: %s', async (_, petId, isBookable) => {
  await open(petId, { body: [] });
  expect(await screen.findByText(/^Nothing on file/)).toBeVisible();
  const book = screen.queryByText('Make an appointment');
  expect(book !== null).toBe(isBookable);
  // Ends the case of the bird, which has no button to press.
  if (!book) return;
  fireEvent.press(book);
  await waitFor(() => expect(route()).toBe('WhyAreYouComingIn'));
  // Booking must start with this very pet and know the page to go back to.
  const { PetItem, SCREEN_ON_CLOSE } = store.getState().SCHEDULE_REDUCER;
  expect([PetItem?.PatientGuid, SCREEN_ON_CLOSE]).toEqual([petId, 'PetDetails']);
});
