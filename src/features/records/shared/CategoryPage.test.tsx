/*
 * Checks two things about the category pages with the real store and screens: that a page left too
 * early loads its records on return, and that a new year does not disturb which years are open.
 * The first test goes through held-back answers, the second puts visits straight into the store.
 */
import { act, screen } from '@testing-library/react-native';
import { goBack, goTo } from '@/navigation';
import { initFetchPetList } from '@/store/home/requests';
import { setPetRecordCenterDetails } from '@/store/records/slice';
import { openStack, press } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import { petIds } from '../../../../services/data/pets';
import PetBoarderHealthInfo from '../boarding/PetBoarderHealthInfo';
import PetInvoices from '../lists/PetInvoices';
import PetLabRecords from '../lists/PetLabRecords';

const { store, signIn, answer, holdBack } = withServices();

test.each([
  ['PetLabRecords', 'Download all'],
  ['PetBoarderHealthInfo', 'Vaccination history'],
] as const)('%s, left before its records came, asks for them again', async (name, shown) => {
  // Signing in comes first, because the pet list is asked for with the IDs of the signed-in user.
  await signIn();
  const { ClientGuid, UserMembershipId } = store.getState().PERSIST_REDUCER.USER_INFO ?? {};
  await answer((on) =>
    initFetchPetList({ clientId: ClientGuid, userId: UserMembershipId, onSuccess: on('success') }),
  );
  await openStack('Home', {
    screens: { PetBoarderHealthInfo, PetLabRecords },
    beyond: ['Home', 'PetDetails'],
  });
  // Holds the answers so that the first pet's records are still under way when the second pet is
  // opened. They are let go before going back, so the page has to ask again.
  const letGo = holdBack('/api/');
  await act(async () => goTo(name, { petId: petIds.biscuit }));
  await act(async () => goTo('PetDetails', { petId: petIds.mochi }));
  await letGo();

  await act(async () => goBack());
  expect(await screen.findByText(shown)).toBeVisible();
});

test('the first visit of a new year leaves the other years as open as they are', async () => {
  const showVisits = (...days: string[]) =>
    act(async () => {
      // The day serves as the invoice ID too, which keeps the visits distinct.
      const VisitDetails = days.map((day) => ({ TransactionTime: day, InvoiceId: day }));
      store.dispatch(setPetRecordCenterDetails({ VisitDetails, ModifiedBoarderGrommers: [] }));
    });
  await showVisits('March 4, 2026', 'March 4, 2025', 'March 4, 2024');
  await openStack('PetInvoices', { screens: { PetInvoices }, beyond: [] });
  // The first year, 2026, starts open and the others closed, so this leaves 2026 and 2024 open.
  await press('Collapsed 2024');
  await showVisits('January 2, 2027', 'March 4, 2026', 'March 4, 2025', 'March 4, 2024');
  const years = screen.getAllByLabelText(/^(Expanded|Collapsed) /);
  // 2027 is open as the new first year; 2026 and 2024 stay open and 2025 stays closed, because the
  // years are keyed by year and not by position.
  expect(years.map(({ props }) => props.accessibilityLabel)).toEqual([
    'Expanded 2027',
    'Expanded 2026',
    'Collapsed 2025',
    'Expanded 2024',
  ]);
});
