/*
 * Opens the past appointment page in a navigation stack, gives it prepared replies and checks what
 * is drawn and what was requested. The tests share one store and one signed-in user, set up once
 * before them. A reply has to be set before the step that sends its request, be it opening the
 * page, a retry or a tap on a row.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { goTo } from '@/navigation';
import type { PastAppointment } from '@/store/appointments/types';
import { setAllPetList } from '@/store/home/slice';
import { openStack, press } from '@/testing/openStack';
import { expectPrinted } from '@/testing/printed';
import { withServices } from '@/testing/withServices';
import PastAppointmentDetails from './PastAppointmentDetails';

const { store, signIn, switchTo, requests } = withServices();

// The pet list gets a single pet, so `pip` is found by the page and any other `PatientId` stands
// for a pet that is no longer listed.
beforeAll(async () => {
  await signIn();
  store.dispatch(setAllPetList({ data: [{ PatientGuid: 'pip', Name: 'Pip' }] }));
});

const appointment: PastAppointment = {
  AppointmentId: 'first',
  InvoiceId: 'first',
  PatientId: 'pip',
  PatientName: 'Pip',
  AppointmentDateFormatedString: 'January 5, 2024',
  AppointmentTimeFormatedString: '09:00 AM',
  ParentReason: 'Illness',
};

/**
 * The reply goes first, because opening the page starts the request. The Documents heading is
 * missing while the visit loads and is drawn after success and failure alike, so waiting for it
 * suits either reply.
 */
async function open(changes: Partial<PastAppointment>, reply: object) {
  await switchTo('next', { path: 'GetSummaryDetails', ...reply });
  await act(async () => {
    goTo('PastAppointmentDetails', { historyItem: { ...appointment, ...changes } });
  });
  await screen.findByText('Documents');
}

test('an appointment that could not be loaded tells what the list knew, and nothing of another', async () => {
  await openStack('AppointmentHistory', {
    screens: { PastAppointmentDetails },
    beyond: ['AppointmentHistory'],
  });
  const visit = {
    InvoiceId: 'first',
    DoctorName: 'Dr. Ito',
    VaccineList: [{ Description: 'Flu' }],
  };
  await open({}, { body: visit });
  for (const text of ['Friday, Jan 5, 2024', '9 a.m.', 'In-room', 'Dr. Ito', 'Flu']) {
    expect(screen.getByText(text)).toBeVisible();
  }

  const second = { AppointmentId: 'second', InvoiceId: 'second', ParentReason: 'Injury' };
  expectPrinted('Error fetching pet visit history');
  // The failed visit must not borrow the doctor or the vaccine of the first one. 'None available'
  // must be missing too, since a failed load shows its failure instead of empty sections: unknown
  // is not the same as nothing.
  await open({ ...second, VisitModeID: 2 }, { status: 500 });
  expect(screen.getByText('Injury')).toBeVisible();
  for (const text of ['Dr. Ito', 'Flu', 'In-room', 'Virtual', 'None available']) {
    expect(screen.queryByText(text)).toBeNull();
  }

  await switchTo('next', { path: 'GetSummaryDetails', body: { ...visit, InvoiceId: 'second' } });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('Flu')).toBeVisible();
});

test('a pet that the client no longer has leads to no dashboard, but has its history', async () => {
  await openStack('AppointmentHistory', {
    screens: { PastAppointmentDetails },
    beyond: ['AppointmentHistory'],
  });
  await open({}, { body: { VaccineList: [{ Description: 'Flu' }] } });
  expect(screen.getByText('View pet dashboard')).toBeVisible();

  const gone = { AppointmentId: 'gone', PatientId: 'gone', PatientName: 'Rex' };
  await open(gone, { body: { VaccineList: [{ Description: 'Flu' }] } });
  expect(screen.getByText('Rex')).toBeVisible();
  expect(screen.queryByText('View pet dashboard')).toBeNull();
  // The tap opens the vaccine's history, which sends requests of its own. The pet is not in the
  // store, so the `patientId` checked below can only come from the appointment.
  await switchTo('next', { path: 'GetRecordPetHistory', body: [] });
  fireEvent.press(screen.getByText('Flu'));
  expect(await screen.findByText('Overdue')).toBeVisible();
  const [history] = await requests('GetRecordPetHistoryDetailsByDescription');
  expect(history.query).toMatchObject({ patientId: 'gone', description: 'Flu', type: 'Vaccines' });
});

test('an appointment without an invoice has no papers, and is asked for none', async () => {
  await openStack('AppointmentHistory', {
    screens: { PastAppointmentDetails },
    beyond: ['AppointmentHistory'],
  });
  await act(async () => {
    goTo('PastAppointmentDetails', { historyItem: { ...appointment, InvoiceId: null } });
  });
  // With a null `InvoiceId` the search for a paper ends before any request and opens the sheet
  // that tells of no data.
  await press('Invoice');
  expect(await screen.findByText('No data available')).toBeVisible();
  expect(await requests('GetPaperLiteDocumentsRecordCenter')).toEqual([]);
});
