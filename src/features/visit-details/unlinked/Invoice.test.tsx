/*
 * Mounts the Invoice screen on a real store and scripted service replies, then checks what it
 * shows and what it hands over for sharing. The store lives as long as the module, so the visit
 * loaded by the first test is still there when the second one opens another pet. That order gives
 * the second test its meaning: an old invoice exists that must not appear.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchPDF, SharePDF } from '@/foundation/device/documents';
import { initResetPetDetails } from '@/store/home/requests';
import { openStack, press } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import Invoice from './Invoice';

// The remaining exports stay real, so the address and headers checked below are built by the real
// helpers, while fetching and sharing are recorded and not carried out.
jest.mock('@/foundation/device/documents', () => ({
  ...jest.requireActual('@/foundation/device/documents'),
  fetchPDF: jest.fn(async () => 'invoice.pdf'),
  SharePDF: jest.fn(),
}));

const { store, signIn, switchTo } = withServices();

beforeAll(signIn);

const openPet = (id: string) =>
  store.dispatch(
    initResetPetDetails({ petVal: id, petDetails: { PatientGuid: id, Name: 'Biscuit' } }),
  );

const open = () => openStack('Invoice', { screens: { Invoice }, beyond: [] });

/**
 * One total carries a dollar sign and the other doesn't, and the exam has no YourFee, so both
 * forms of a sum and an empty cell are covered.
 */
const visit = {
  InvoiceId: 'inv',
  VisitDate: '03/03/2024',
  VisitTime: '10:30 AM',
  PatientLastName: 'Thompson',
  Location: {
    HospitalName: 'Lorvane Midtown',
    StreetAddress1: '12 Elm Street',
    City: 'Portland',
    State: 'OR',
    Zip: '97201',
    PhoneNumber: '5035550123',
  },
  InvoiceLineItems: [
    { Description: 'Exam--dog', RegularFee: 45, TaxAmount: 1 },
    { Description: 'Sales Tax', RegularFee: 3.5, YourFee: 0, TaxAmount: 0 },
  ],
  InvoiceTotalRegularFeeAmount: '$48.50',
  InvoiceTotalYourFeeAmount: '0.00',
};

test('the latest visit reads like a printed invoice, and is shared once at a time', async () => {
  openPet('pet');
  await switchTo('next', { path: 'GetAllVisits', body: [visit] });
  await open();
  await screen.findByText('Share PDF');
  // The text around date and time has an array as its children; keeping strings drops that wrapper
  // but not the two texts inside it.
  const texts = screen.getAllByText(/./).map((each) => each.props.children);
  expect(texts.filter((text) => typeof text === 'string')).toEqual([
    ...['March 3, 2024', '10:30 a.m.', 'Invoice for Thompson', 'Lorvane Midtown', 'Share PDF'],
    ...['Lorvane Midtown', '12 Elm Street, Portland, OR 97201\n503-555-0123'],
    ...['Description', 'Regular fee', 'Your fee'],
    ...['Exam--dog', '$45.00'],
    ...['Sales Tax', '$3.50', '$0.00'],
    ...['Total', '$48.50', '$0.00'],
  ]);

  // Both presses happen before the first fetch can finish, yet a single fetchPDF call is expected.
  fireEvent.press(screen.getByText('Share PDF'));
  fireEvent.press(screen.getByText('Share PDF'));
  await waitFor(() => expect(SharePDF).toHaveBeenCalled());
  const { ClientGuid, Token, Key } = store.getState().PERSIST_REDUCER.USER_INFO!;
  expect(jest.mocked(fetchPDF).mock.calls).toEqual([
    [
      expect.stringMatching(
        new RegExp(
          `/api/PatientApi/DownloadInvoicePdfFile/\\?invoiceid=inv&patientid=pet&clientId=${ClientGuid}&listType=Invoice$`,
        ),
      ),
      'Thompson_invoice',
      { Authorization: `Bearer ${Token}`, Key },
    ],
  ]);
});

test('another pet never shows the invoice of the one before', async () => {
  openPet('other');
  await switchTo('next', { path: 'GetAllVisits', status: 500 });
  await open();
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText('Invoice for Thompson')).toBeNull();

  // An empty list is a successful answer, so the retry has to end in the empty notice and not in
  // the failure again.
  await switchTo('next', { path: 'GetAllVisits', body: [] });
  await press(retry);
  expect(await screen.findByText('Nothing on file')).toBeVisible();
});
