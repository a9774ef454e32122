/*
 * Presses download on the one visit of a pet and checks, for five answers of the service, whether
 * a file is fetched, the "no data" sheet appears or a failure is told. The device's document
 * functions and the toast are mocked, while the store and the answers come from the test services.
 * Sign-in, pet and visit are set up once and shared by the cases.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { showToast } from '@/components/overlays/showToast';
import { downloadPDF, openDownloadedPdf } from '@/foundation/device/documents';
import { setPetItem } from '@/store/home/slice';
import { setPetRecordCenterDetails } from '@/store/records/slice';
import { openStack } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import PetExamTherapyReports from './PetExamTherapyReports';

jest.mock('@/components/overlays/showToast');
jest.mock('@/foundation/device/documents');

const { store, signIn, switchTo, until } = withServices();
const address = 'https://x.example/report.pdf';

beforeAll(async () => {
  jest.mocked(downloadPDF).mockResolvedValue('otr.pdf');
  jest.mocked(openDownloadedPdf).mockResolvedValue(true);
  await signIn();
  store.dispatch(setPetItem({ PetItem: { PatientGuid: 'rex', Name: 'Rex' } }));
  const VisitDetails = [{ EncouterId: 'may', TransactionTime: 'May 4, 2027' }];
  store.dispatch(setPetRecordCenterDetails({ VisitDetails, ModifiedBoarderGrommers: [] }));
});

const noData = 'No data available';
const failed = 'Report download failed!';

// The last column is the message expected. Where it is undefined, the download itself is expected
// instead.
test.each([
  ['a report', { body: [{ HasMedical: true, MedicalUrl: address }] }, undefined],
  ['a report without address', { body: [{ HasMedical: true, MedicalUrl: '' }] }, noData],
  ['no report', { body: [{ HasMedical: false, MedicalUrl: address }] }, noData],
  ['no documents', { body: [] }, noData],
  ['a failure', { status: 500 }, failed],
])('a visit answers with %s', async (_, reply, told) => {
  // Forgets the calls of the case before but keeps the resolved values set in beforeAll, so these
  // need no second setup.
  jest.clearAllMocks();
  await openStack('PetExamTherapyReports', {
    screens: { PetExamTherapyReports },
    beyond: [],
  });
  await switchTo('next', { path: 'GetPaperLiteDocuments', ...reply });
  fireEvent.press(screen.getByLabelText('download'));
  // The press only starts the work; the checks below have to wait until the list of downloads is
  // empty again.
  await act(() => until(({ DOWNLOADS_REDUCER }) => DOWNLOADS_REDUCER.length === 0));
  // The name joins the pet's "Rex" with the page's "OTR". Any message means that nothing may have
  // been fetched.
  expect(jest.mocked(downloadPDF).mock.calls).toEqual(
    told ? [] : [[address, 'Rex_OTR', undefined]],
  );
  expect(Boolean(screen.queryByText(noData))).toBe(told === noData);
  const toasts = jest.mocked(showToast).mock.calls.map(([text]) => text);
  // Compares in both directions, so a failure toast in a "no data" case fails the test as well.
  expect(toasts.includes(failed)).toBe(told === failed);
  expect(store.getState().APP_REDUCER.SHOW_TOAST).toBe(false);
});
