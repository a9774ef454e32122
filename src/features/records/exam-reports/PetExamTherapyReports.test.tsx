import { act, fireEvent, screen } from '@testing-library/react-native';
import { downloadPDF, openDownloadedPdf } from '@/foundation/device/documents';
import { setPetRecordCenterDetails } from '@/store/records/slice';
import { openStack } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import PetExamTherapyReports from './PetExamTherapyReports';

jest.mock('@/foundation/device/documents');

const { store, signIn, switchTo, until } = withServices();
const address = 'https://x.example/report.pdf';

beforeAll(async () => {
  jest.mocked(openDownloadedPdf).mockResolvedValue(true);
  await signIn();
  const VisitDetails = [{ EncouterId: 'may', TransactionTime: 'May 4, 2027' }];
  store.dispatch(setPetRecordCenterDetails({ VisitDetails, ModifiedBoarderGrommers: [] }));
});

test.each([
  ['a report', { body: [{ HasMedical: true, MedicalUrl: address }] }, [address, 'OTR'], false],
  ['a report without address', { body: [{ HasMedical: true, MedicalUrl: '' }] }, undefined, true],
  ['no report', { body: [{ HasMedical: false, MedicalUrl: address }] }, undefined, true],
  ['no documents', { body: [] }, undefined, false],
  ['a failure', { status: 500 }, undefined, false],
])('a visit answers with %s', async (_, reply, downloaded, isNoData) => {
  jest.mocked(downloadPDF).mockClear();
  await openStack('PetExamTherapyReports', {
    screens: { PetExamTherapyReports },
    beyond: [],
  });
  await switchTo('next', { path: 'GetPaperLiteDocuments', ...reply });
  fireEvent.press(screen.getByLabelText('download'));
  await act(() => until(({ DOWNLOADS_REDUCER }) => DOWNLOADS_REDUCER.length === 0));
  expect(jest.mocked(downloadPDF).mock.calls).toEqual(
    downloaded ? [[...downloaded, undefined]] : [],
  );
  expect(Boolean(screen.queryByText('No data available'))).toBe(isNoData);
});
