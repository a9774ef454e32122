/*
 * Opens the visit page from a list, presses its documents and checks which file is fetched, under
 * which name and how often. Service replies are scripted one request ahead with switchTo, so each
 * has to be set before the press or the navigation that uses it. The store is shared by all tests,
 * while the download mock is reset in those that count or inspect its calls.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { HeaderAction } from '@/components/contracts';
import { downloadPDF } from '@/foundation/device/documents';
import { goTo, navigationRef } from '@/navigation';
import { setPetItem } from '@/store/home/slice';
import type { PetItem } from '@/store/home/types';
import { openStack, press } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import VisitDetails from './VisitDetails';

// Downloading and opening are replaced, but addresses and headers are still made by the real
// helpers, which the record center test depends on.
jest.mock('@/foundation/device/documents', () => ({
  ...jest.requireActual('@/foundation/device/documents'),
  downloadPDF: jest.fn(),
  openDownloadedPdf: jest.fn(async () => true),
}));

const { store, signIn, switchTo, until } = withServices();
/**
 * The space and the ampersand show that the pet's name goes into the file name unaltered.
 */
const pet: PetItem = { PatientGuid: 'pet', Name: 'Ollie & Pip' };
const address = 'https://x.example/paper.pdf';

beforeAll(signIn);

/** Opens a visit as the lists do. */
async function open(isInvoice: boolean, reply: object) {
  // The pet has to be in the store before the page opens, since the visit's own reply contains no
  // name for the file.
  store.dispatch(setPetItem({ PetItem: pet }));
  await switchTo('next', { path: 'GetSummaryDetails', ...reply });
  await openStack('PetInvoices', { screens: { VisitDetails }, beyond: ['PetInvoices'] });
  await act(async () => goTo('VisitDetails', { petId: 'pet', invoiceId: 'inv', isInvoice }));
  // Waits for any of the three outcomes, a failure, the documents or the invoice button, so a test
  // starts on a settled page.
  await waitFor(() =>
    expect(screen.queryByText(/Try again|Documents|Download invoice/)).toBeTruthy(),
  );
}

const visit = { body: { InvoiceId: 'inv', EncounterId: 'enc' } };

/**
 * Returns once the store lists no running download, so that the calls can be compared without a
 * further wait.
 */
const download = async (name: string | RegExp) => {
  await press(name);
  await act(() => until(({ DOWNLOADS_REDUCER }) => DOWNLOADS_REDUCER.length === 0));
};

// A paper is downloaded when its own flag is set and its address isn't empty. The second case has
// an invoice address with the flag off, the fourth a flag with an empty address and the last no
// papers at all; these expect no call and the notice that no data is available.
test.each([
  ['Invoice', [{ HasFinancial: true, FinancialUrl: address }], 'Invoice'],
  ['Invoice', [{ HasFinancial: false, FinancialUrl: address, HasMedical: true }], undefined],
  [/^Exam/, [{ HasMedical: true, MedicalUrl: address }], 'examandoutpatient'],
  [/^Exam/, [{ HasMedical: true, MedicalUrl: '' }], undefined],
  [/^Exam/, [], undefined],
])('the paper %s, filed as %j, is saved as %s', async (title, body, file) => {
  // Clears the calls of the case before, which would otherwise be counted in the exact comparison
  // below.
  jest.mocked(downloadPDF).mockReset().mockResolvedValue('paper.pdf');
  await open(false, visit);
  await switchTo('next', { path: 'GetPaperLiteDocuments', body });
  await download(title);
  expect(jest.mocked(downloadPDF).mock.calls).toEqual(
    file ? [[address, `Ollie & Pip_${file}`, undefined]] : [],
  );
  expect(Boolean(screen.queryByText('No data available'))).toBe(!file);
});

// Here the address is built from visit, pet and user, and headers go along; for the papers above
// the third argument is undefined. The pattern expects the access token in encoded braces with 36
// characters between them.
test('the summary of a visit comes from the record center', async () => {
  jest.mocked(downloadPDF).mockReset().mockResolvedValue('paper.pdf');
  await open(false, visit);
  await download('Visit summary');
  const { ClientGuid, Token } = store.getState().PERSIST_REDUCER.USER_INFO!;
  expect(downloadPDF).toHaveBeenCalledWith(
    expect.stringMatching(
      new RegExp(
        `PatientApi/DownloadRecordCenterPdfFile/\\?invoiceid=inv&patientid=pet&clientId=${ClientGuid}&listType=visitsummary&accessToken=%7B.{36}%7D$`,
      ),
    ),
    'Ollie & Pip_visitsummary',
    expect.objectContaining({ Authorization: `Bearer ${Token}` }),
  );
});

test('the header and the page fetch an invoice once, and only the pressed one is busy', async () => {
  // Keeps the download pending until the test calls it. The executor of a promise runs at once, so
  // the variable is set as soon as the mock's return value has been made.
  let arrive!: (path: string) => void;
  jest
    .mocked(downloadPDF)
    .mockReset()
    .mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  await open(true, visit);
  const body = [{ HasFinancial: true, FinancialUrl: address }];
  // Answers two requests, since the header and the page may each look up the papers before the
  // download is shared.
  await switchTo('next', { path: 'GetPaperLiteDocuments', body, times: 2 });
  // Read from the route anew at each call, because the page replaces the action when its label
  // changes.
  const header = () =>
    (navigationRef.getCurrentRoute()?.params as { action: HeaderAction }).action.right;

  act(() => void (header()?.goTo as () => void)());
  await waitFor(() => expect(header()?.label).toBe('Invoice download in progress'));
  // Pressed while the header's download is still pending; the page's button must keep its label,
  // as it wasn't the one that started the work.
  fireEvent.press(screen.getByText('Download invoice'));
  await waitFor(() => expect(downloadPDF).toHaveBeenCalled());
  expect(screen.getByText('Download invoice')).toBeVisible();

  await act(async () => arrive('invoice.pdf'));
  await waitFor(() => expect(header()?.label).toBe('Download'));
  expect(screen.getByText('Download invoice')).toBeVisible();
  // Counted after the file has arrived and the header has returned to its resting label, so a late
  // second download would have had time to show.
  expect(downloadPDF).toHaveBeenCalledTimes(1);
});

// The good reply is set after the failure is on screen and before the retry, so the button can
// only appear through a second request.
test('a visit that could not be loaded is asked for again', async () => {
  await open(true, { status: 500 });
  await switchTo('next', { path: 'GetSummaryDetails', ...visit });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('Download invoice')).toBeVisible();
});
