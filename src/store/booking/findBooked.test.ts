import type { UpcomingAppointment } from '../appointments/types';
import { isAsked } from './findBooked';
import type { MakeAppointmentRequest } from './types';

const asked = {
  HospitalId: 1201,
  Appointments: [{ PatientId: 'max', AppointmentStartTimeIso: '2031-03-04T09:30:00' }],
} as MakeAppointmentRequest;

// The services mark the hospital's clock as UTC now and then.
test.each([
  ['2031-03-04T09:30:00', true],
  ['2031-03-04T09:30:00Z', true],
  ['2031-03-04T17:30:00Z', false],
])('a visit listed at %s is the one asked for: %s', (AppointmentTime, isFound) => {
  const visit = {
    AppointmentTime,
    Patient: { PatientId: 'max' },
    Hospital: { HospitalId: 1201 },
  } as UpcomingAppointment;
  expect(isAsked(visit, asked)).toBe(isFound);
});
