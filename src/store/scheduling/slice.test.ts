import { clearScheduleData, scheduleSlice } from './slice';
import { initialState, type ScheduleState } from './state';

const filled: ScheduleState = {
  ...initialState(),
  APPOINTMENTS: [{ AppointmentId: 'a' }],
  APPOINTMENT_HISTORY: [{ Year: 2026, Appointments: [] }],
  NEAREST_HOSPITALS: [{ HospitalId: 1 }],
  SELECTED_HOSPITAL: { HospitalId: 1 },
  CURRENT_LOCATION: { Latitude: 1, Longitude: 2 },
  SELECTED_APPOINTMENT_DATE: '2020-01-01',
  HEALTH_CERTIFICATE_CHECKED: true,
  PrecheckinPatientID: 'biscuit',
  PrecheckinQuestion: [{ questionID: 0, question: 'Agreed?' }],
};

it.each([
  [
    'the hospital, when it returns there',
    'HospitalDetails',
    ['SELECTED_HOSPITAL', 'CURRENT_LOCATION'],
  ],
  ['the found hospitals and the history', 'Home', ['NEAREST_HOSPITALS', 'APPOINTMENT_HISTORY']],
] as const)('a new wizard keeps %s', (_, SCREEN_ON_CLOSE, kept) => {
  const { reducer } = scheduleSlice;
  const { APPOINTMENTS, PrecheckinPatientID, PrecheckinQuestion } = filled;
  const expected: Record<string, unknown> = {
    ...initialState(),
    BOOKING_ID: expect.any(String),
    APPOINTMENTS,
    PrecheckinPatientID,
    PrecheckinQuestion,
  };
  for (const field of kept) expected[field] = filled[field];
  expect(reducer({ ...filled, SCREEN_ON_CLOSE }, clearScheduleData())).toEqual(expected);
});
