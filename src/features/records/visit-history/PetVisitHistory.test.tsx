/*
 * Checks what the visit history offers for a pet with no past visits, depending on what the store
 * knows of its upcoming ones.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { store } from '@/store';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { setPetItem } from '@/store/home/slice';
import { setPetRecordCenterDetails } from '@/store/records/slice';
import { setNewAppointmentDetails } from '@/store/scheduling/slice';
import { openStack } from '@/testing/openStack';
import PetVisitHistory from './PetVisitHistory';

/**
 * The apostrophe is the curly one, and the text has to match the screen exactly.
 */
const FAILED = 'We couldn’t load your appointments.';

/**
 * The cast lets the visit carry only a few fields. Its PatientId equals the PatientGuid of the pet
 * set below.
 */
const firstVisit = {
  AppointmentId: 'a1',
  Patient: { PatientId: 'rex' },
  ParentReason: 'Illness',
} as UpcomingAppointment;

test.each([
  ['a first visit is coming up', [firstVisit], ['Coming up']],
  ['none is', [], ['Need an appointment?']],
  ['nobody can tell what is', null, [FAILED]],
])('a pet that was never seen, and %s', async (_, appointments, expected) => {
  store.dispatch(
    setPetItem({ PetItem: { PatientGuid: 'rex', Name: 'Rex', SpeciesKey: 'Canine' } }),
  );
  store.dispatch(setPetRecordCenterDetails({ VisitDetails: [], ModifiedBoarderGrommers: [] }));
  store.dispatch(setNewAppointmentDetails({ appointments }));
  await openStack('PetVisitHistory', { screens: { PetVisitHistory }, beyond: [] });
  screen.getByText('Nothing on file');
  // Lists those of the three texts that are on the screen, so the comparison also proves that the
  // other two are absent.
  const seen = () =>
    ['Coming up', 'Need an appointment?', FAILED].filter((text) => screen.queryByText(text));
  await waitFor(() => expect(seen()).toEqual(expected));
});
