/*
 * Runs each row's facts through `reasonLabel` and compares the resulting name.
 */
import type { UpcomingAppointment } from '@/store/appointments/types';
import { reasonLabel } from './reasonLabel';

// ID 201 means a consultation only together with `IsMeridorHospital`, and 87 only without
// 'Preventive Care' as parent; otherwise the reason's text decides.
test.each<[string, Partial<UpcomingAppointment>]>([
  ['Exam/consultation', { AppointmentReasonId: 87, Reasons: 'Coughing' }],
  ['Coughing', { AppointmentReasonId: 201, Reasons: 'Coughing' }],
  ['Exam/consultation', { AppointmentReasonId: 201, IsMeridorHospital: true, Reasons: 'Coughing' }],
  ['Coughing', { AppointmentReasonId: 87, ParentReason: 'Preventive Care', Reasons: 'Coughing' }],
  ['Exam/consultation', { Reasons: 'routine visit' }],
])('"%s" for %j', (label, facts) => {
  expect(reasonLabel({ AppointmentId: '1', ...facts })).toBe(label);
});
