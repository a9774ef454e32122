/*
 * Tests the medication sheet with a real store and prepared answers: what a DietPass says of its
 * validity, and how its button behaves after a failed and a successful download. `open` sets the
 * pet, prepares the history and waits for the cards, so each test starts on a loaded sheet.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { downloadPDF } from '@/foundation/device/documents';
import { setPetItem } from '@/store/home/slice';
import type { PetItem } from '@/store/home/types';
import type { HistoryTransaction } from '@/store/records/types';
import { press } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import { MedicationHistorySheet } from './MedicationHistorySheet';
import { useDietPass } from './useDietPass';

// Replaces only the download and the opening of a file; the module's other functions stay real.
// `downloadPDF` has no outcome of its own here, so a test sets one before each press.
jest.mock('@/foundation/device/documents', () => ({
  ...jest.requireActual('@/foundation/device/documents'),
  downloadPDF: jest.fn(),
  openDownloadedPdf: jest.fn(async () => true),
}));

const { store, signIn, switchTo } = withServices();

beforeAll(signIn);

/**
 * `useDietPass` is a hook and has to be called while a component renders, hence this wrapper.
 */
const Sheet = () => (
  <MedicationHistorySheet name="Diet" dietPass={useDietPass()} testID="diet" onClose={() => {}} />
);

async function open(...Transactions: HistoryTransaction[]) {
  store.dispatch(setPetItem({ PetItem: { PatientGuid: 'pet', Name: 'Ollie & Pip' } as PetItem }));
  await switchTo('next', {
    path: 'GetRecordPetHistoryDetailsByDescription',
    body: [{ Year: 2027, Transactions }],
  });
  render(
    <Provider store={store}>
      <Sheet />
    </Provider>,
  );
  // The badge of May 4 appears only once the history has arrived and its year is open.
  await screen.findByText('MAY');
}

const pass = (InvoiceLineItemID: string, DPxExpiryDate: string | null) => ({
  TransactionTime: 'May 4, 2027',
  IsDPxeligible: true,
  InvoiceLineItemID,
  DPxExpiryDate,
});

test('a DietPass tells until when it is valid', async () => {
  // One date has passed, one lies far ahead and one is missing. The third pass shows neither line,
  // so each count is 1.
  await open(pass('1', '1/2/2020 3:04:05 PM'), pass('2', '1/2/2120 3:04:05 PM'), pass('3', null));
  expect(screen.getAllByText('Expired')).toHaveLength(1);
  expect(screen.getAllByText(/^Valid until/)).toHaveLength(1);
  expect(screen.getByText('Valid until: Jan 2, 2120')).toBeVisible();
});

test('one DietPass is downloaded once, and again after a failure', async () => {
  await open(pass('1', null), pass('2', null));
  const buttons = () => screen.queryAllByText('Download DietPass (PDF)');

  jest.mocked(downloadPDF).mockRejectedValueOnce(new Error('Gone'));
  await press(buttons()[0]);
  expect(buttons()).toHaveLength(2);

  // Progress belongs to one pass: after the success the first button is gone, while that of the
  // second pass stays.
  jest.mocked(downloadPDF).mockResolvedValueOnce('diet.pdf');
  await press(buttons()[0]);
  expect(buttons()).toHaveLength(1);
  expect(screen.getByText('Success')).toBeVisible();
  const { ClientGuid, Token } = store.getState().PERSIST_REDUCER.USER_INFO!;
  // The "&" drops out of the pet's name but the spaces around it stay, hence two of them in the
  // file name.
  expect(downloadPDF).toHaveBeenLastCalledWith(
    expect.stringMatching(
      new RegExp(
        `PatientApi/DownloadDPxCard/\\?clientid=${ClientGuid}&patientid=pet&invoiceLineItemID=1&accessToken=%7B.{36}%7D$`,
      ),
    ),
    'DietPass-Ollie  Pip',
    expect.objectContaining({ Authorization: `Bearer ${Token}`, ClientID: ClientGuid }),
  );
});
