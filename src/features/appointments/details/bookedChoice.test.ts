import type { UpcomingAppointment } from '@/store/appointments/types';
import type { PetItem } from '@/store/home/types';
import { reasons, visitTypes } from '../../../../services/data/reasons';
import { bookedChoice } from './bookedChoice';

const offered = { REASONS_LIST: reasons, VISIT_TYPES: visitTypes };
const dog: PetItem = { PatientGuid: 'p', Name: 'Max', SpeciesKey: 'Canine', LastVisit: '1/2/2026' };

const choice = (visit: Partial<UpcomingAppointment>, lists = offered) => {
  const { SELECTED_REASON, VISIT_TYPE } = bookedChoice(
    { AppointmentId: '1', ...visit },
    dog,
    lists,
  );
  return [SELECTED_REASON.reasonsForVisit?.map(({ Text }) => Text), VISIT_TYPE.Text];
};

test.each([
  [
    'in the order in which they were chosen',
    { AppointmentReasonId: 20, Reasons: 'Not eating or drinking, Low energy , ,Eye problem' },
    [['Not eating or drinking', 'Low energy', 'Eye problem'], 'Illness'],
  ],
  ['by its number alone', { AppointmentReasonId: 53, Reasons: null }, [['Limping'], 'Injury']],
  [
    'an exam, which the lists need not know',
    { AppointmentReasonId: 201, Reasons: 'Low energy' },
    [['Exam/consultation'], 'Preventive care'],
  ],
  [
    'one that is no longer offered',
    {
      AppointmentReasonId: 120,
      AppointmentTypeId: 1,
      ReasonDescription: 'Dental Surgery',
      Reasons: 'Dental cleaning',
    },
    [['Dental cleaning'], 'Preventive Care'],
  ],
  [
    'names that the lists lack',
    { AppointmentReasonId: 87, Reasons: 'Routine visit for my pet,Vaccination needed' },
    [['Routine visit for my pet', 'Vaccination needed'], 'Preventive Care'],
  ],
])('the reasons of a booked visit: %s', (_, visit, expected) => {
  expect(choice(visit)).toEqual(expected);
});

test('a visit moves with its reason and type also when the lists could not be had', () => {
  const visit = {
    AppointmentReasonId: 53,
    AppointmentTypeId: 4,
    ParentReason: 'Injury',
    ReasonDescription: 'Limping',
  };
  expect(choice(visit, { REASONS_LIST: [], VISIT_TYPES: [] })).toEqual([['Limping'], 'Injury']);
});

test('a visit for a travel certificate still reminds of it, under its own number', () => {
  const visit = {
    AppointmentId: '1',
    AppointmentReasonId: 3,
    Reasons: 'New pet,Travel health cert',
  };
  const { HEALTH_CERTIFICATE_CHECKED, SELECTED_REASON } = bookedChoice(visit, dog, offered);
  expect(HEALTH_CERTIFICATE_CHECKED).toBe(true);
  expect(SELECTED_REASON.reasonsForVisit?.[0]).toMatchObject({
    AppointmentReasonId: 3,
    ApptTypeId: 2,
  });
});

test('the notes lose the line feed of the booking, and only that', () => {
  const visit = { AppointmentId: '1', ClientComments: 'Shy.\n\nBites.\n' };
  expect(bookedChoice(visit, dog, offered).SELECTED_REASON.notes).toBe('Shy.\n\nBites.');
});
