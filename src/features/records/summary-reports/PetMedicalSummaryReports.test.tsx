/*
 * Opens the reports page in a navigation stack, on the store and services that withServices
 * provides, and checks what a row says, what is downloaded and what is ordered. The store is
 * shared by the tests, so open replaces the visits each time. A test that must act while a request
 * is on its way calls hold before submitting and lets the answer go later. What was sent is read
 * back with requests, and downloads are counted on the mocked downloadPDF.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { downloadPDF, openDownloadedPdf } from '@/foundation/device/documents';
import { tID } from '@/foundation/theme/scaling';
import { goBack, goTo } from '@/navigation';
import { setPetItem } from '@/store/home/slice';
import { initGetMSRDocumentsDetails } from '@/store/records/requests';
import { setPetRecordCenterDetails } from '@/store/records/slice';
import type { VisitDetail } from '@/store/records/types';
import { openStack, press } from '@/testing/openStack';
import { withServices } from '@/testing/withServices';
import PetMedicalSummaryReports from './PetMedicalSummaryReports';

// The rest of the module stays real, so the address that the download test compares is built by
// getDownloadUrl itself.
jest.mock('@/foundation/device/documents', () => ({
  ...jest.requireActual('@/foundation/device/documents'),
  downloadPDF: jest.fn(),
  openDownloadedPdf: jest.fn(),
}));

/**
 * The sheet sets this id only while showLoading is true, so its absence tells that no order is on
 * its way.
 */
const WAITING = tID('MyPets/MedicalSummary/loader');

const { store, signIn, switchTo, requests } = withServices();

/** Keeps back a service's answers until the test says so. */
function hold(path: string) {
  // Taken before the spy is set: a call of globalThis.fetch inside the mock would lead back into
  // the mock without end.
  const { fetch } = globalThis;
  let answer: () => void = () => undefined;
  // A promise runs its function at once, so answer is already the real resolve when hold returns.
  const word = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const spy = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    // The request goes out right away and only its reply waits. Replies from other addresses pass
    // without delay.
    const reply = await fetch(address, options);
    if (String(address).includes(path)) await word;
    return reply;
  });
  return () => {
    // Later calls use the former fetch again, while those that wait already are let go by answer.
    spy.mockRestore();
    answer();
  };
}

beforeAll(async () => {
  await signIn();
  store.dispatch(setPetItem({ PetItem: { PatientGuid: 'rex', Name: 'Rex' } }));
});
// The calls of downloadPDF are cleared as well, since the tests count them.
beforeEach(() => {
  jest.mocked(downloadPDF).mockReset().mockResolvedValue('medical.pdf');
  jest.mocked(openDownloadedPdf).mockResolvedValue(true);
});

async function open(...visits: VisitDetail[]) {
  // The visit's own fields come last and win over the defaults. Its id doubles as the hospital's
  // name, which makes rows easy to find: the label of a pending one begins “May 4, 2027may,
  // Pending”.
  const VisitDetails = visits.map((visit) => ({
    TransactionTime: 'May 4, 2027',
    HospitalName: visit.EncouterId,
    ClientFriendlyAppointmentReason: '',
    ...visit,
  }));
  store.dispatch(setPetRecordCenterDetails({ VisitDetails, ModifiedBoarderGrommers: [] }));
  await openStack('PetMedicalSummaryReports', {
    screens: { PetMedicalSummaryReports },
    beyond: ['Home'],
  });
}

// Each row holds a status, the end of the spoken label and the texts that are seen. Status 0 is
// spoken as “Requested” but shows none of the four texts, and 4 shows both the failure and the
// offer to ask again.
test.each([
  [0, 'Requested', []],
  [1, 'Pending', ['Pending']],
  [2, 'Available for download', ['Available for download']],
  [3, 'Request report', ['Request report']],
  [4, 'Request report', ['Failed', 'Request report']],
  [10, 'Request report', ['Request report']],
  [7, '', []],
])('a visit of status %i says “%s”', async (Status, spoken, shown) => {
  await open({ EncouterId: 'may', Status, RequestReportID: 42 });
  // The filter keeps this order and toEqual compares it, so the lists in the table must follow it:
  // “Failed” before “Request report”.
  const faces = ['Pending', 'Available for download', 'Failed', 'Request report'];
  expect(faces.filter((text) => screen.queryByText(text))).toEqual(shown);

  await press(`May 4, 2027may, ${spoken}`);
  // Of these statuses only 2 starts a download, and the sheet opens just for those that say
  // “Request report”.
  expect(jest.mocked(downloadPDF).mock.calls).toHaveLength(Status === 2 ? 1 : 0);
  expect(Boolean(screen.queryByText('Submit request'))).toBe(spoken === 'Request report');
});

test('a report comes with the user’s own token, and only once it has a number', async () => {
  await open(
    { EncouterId: 'may', Status: 2, RequestReportID: 42 },
    { EncouterId: 'june', Status: 2, RequestReportID: null },
  );
  // June is ready by its status but has no RequestReportID, so the press must leave both rows as
  // they were.
  await press(/june, Available/);
  expect(screen.getAllByText('Available for download')).toHaveLength(2);

  await press(/may, Available/);
  const token = store.getState().PERSIST_REDUCER.USER_INFO?.access_token;
  expect(downloadPDF).toHaveBeenCalledWith(
    expect.stringMatching(
      new RegExp(
        `MSRApi/DownloadMSRPdfFile/\\?documentTypeID=1&requestReportID=42&accessToken=${token}$`,
      ),
    ),
    'Rex_medical',
    undefined,
  );
  // Still two rows, and getByText fails on more than one match, so exactly one of them has
  // changed.
  expect(screen.getAllByText(/^(Available for download|Downloaded)$/)).toHaveLength(2);
  expect(screen.getByText('Downloaded')).toBeTruthy();
});

test('a report is ordered once, and its sheet stays until the answer; the language stays chosen', async () => {
  const hospital = { HospitalNumber: '0042', HospitalID: 42 };
  await open(
    { EncouterId: 'may', Status: 3, ...hospital },
    { EncouterId: 'june', Status: 3, ...hospital },
  );
  const path = 'RequestMSRDocument';
  await switchTo('next', { path, body: true, times: 2 });

  await press(/may, Request/);
  await press('Language.Spanish (es)');
  // Holding the answer leaves time for a second press and for closing. The confirmation that is
  // found afterwards shows that the sheet stayed open, and the final list of two bodies shows that
  // the second press sent nothing.
  const answer = hold(path);
  await press('Submit request');
  await press('Submit request');
  await press('Close sheet');
  answer();
  await screen.findByText('Request received!');
  await press('Close sheet');
  await press(/june, Request/);
  await press('Submit request');
  await screen.findByText('Request received!');
  // June's body has CultureID 2 although Spanish was pressed only for May, so the choice has
  // outlasted the closed sheet.
  expect((await requests(path)).map(({ body }) => body)).toEqual(
    ['may', 'june'].map((EncounterID) => ({
      OwnerHospitalNumber: '0042',
      HospitalId: 42,
      Reports: [{ EncounterID, documentTypeID: 1, CultureID: 2 }],
    })),
  );
});

test('who has changed the language since reads in which one the report comes', async () => {
  await open({ EncouterId: 'may', Status: 3 });
  const path = 'RequestMSRDocument';
  await switchTo('next', { path, body: true });
  const answer = hold(path);
  // The first try, from a page that was left.
  const Reports = [{ EncounterID: 'may', documentTypeID: 1, CultureID: 2 } as const];
  const hospital = { HospitalNumber: undefined, HospitalId: undefined };
  const onEnd = () => undefined;
  store.dispatch(
    initGetMSRDocumentsDetails({ ...hospital, Reports, onSuccess: onEnd, onFail: onEnd }),
  );
  // The page orders in language 1, its first value, while the order before it asked for 2. The
  // sheet gets 2 back and names that language.
  await press(/may, Request/);
  await press('Submit request');
  answer();
  expect(await screen.findByText(/comes in Spanish/)).toBeTruthy();
});

test('a refused request can be sent again', async () => {
  await open({ EncouterId: 'may', Status: 4 });
  await switchTo('next', { path: 'RequestMSRDocument', status: 400 });
  await press(/may, Request/);
  await press('Submit request');
  // A refusal ends the waiting without a received report, so the form is back with its button.
  await waitFor(() => expect(screen.queryByTestId(WAITING)).toBeNull());
  expect(screen.getByText('Submit request')).toBeTruthy();
});

test('a late answer says nothing about the visit that is asked for since', async () => {
  await open({ EncouterId: 'may', Status: 3 }, { EncouterId: 'june', Status: 3 });
  const path = 'RequestMSRDocument';
  await switchTo('next', { path, body: true });
  const answer = hold(path);
  await press(/may, Request/);
  await press('Submit request');
  // A message leads elsewhere, which closes the sheet.
  await act(async () => goTo('Home'));
  await act(async () => goBack());
  await press(/june, Request/);
  // The loader belongs to May's order: all visits share one sheet and one waiting state.
  expect(screen.getByTestId(WAITING)).toBeTruthy();
  answer();
  // The answer carries May while the sheet shows June, so the form stays and no confirmation
  // appears.
  await waitFor(() => expect(screen.queryByTestId(WAITING)).toBeNull());
  expect(screen.getByText('Submit request')).toBeTruthy();
});
