import type { UpcomingAppointment } from '@/store/appointments/types';
import type { GuestBooking, MakeAppointmentRequest } from '@/store/booking/types';
import type { VisitReason } from '@/store/scheduling/types';
import {
  calendarRecord,
  canConfirm,
  cardDate,
  checkAppointmentValidity,
  getDoctorDisplayName,
  getDoctorName,
  joinState,
  mayStillConfirm,
  slotCalendarRecord,
} from './appointments';
import {
  duplicateKey,
  getUpdatedDuplicateAppointmentList,
  loggedInUserDuplicateAppointment,
  validateDuplicateAppointment,
} from './duplicates';
import { getAppointmentReasons, sortedData, sortReasonsAlphabetically } from './reasons';

const minute = 60_000;
const hour = 60 * minute;
const now = Date.UTC(2027, 2, 10, 17);

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

const inTime = (span: number) => ({ AppointmentTimeUtc: `/Date(${now + span})/` as const });

test.each([
  ['an hour too early to confirm', 7 * 24 * hour + hour, false, undefined],
  ['in six days', 6 * 24 * hour, true, 'soon'],
  ['in 16 minutes', 16 * minute, true, 'soon'],
  ['in 15 minutes', 15 * minute, true, 'now'],
  ['15 minutes ago', -15 * minute, true, 'now'],
  ['16 minutes ago', -16 * minute, true, 'over'],
])('a virtual visit %s', (_, span, isConfirmable, join) => {
  const visit = {
    ...inTime(span),
    IsMeridorHospital: true,
    AppointmentStatusCode: 4,
    VisitModeID: 2,
  };
  expect(canConfirm(visit)).toBe(isConfirmable);
  expect(joinState(visit)).toBe(join);
  const visitInRoom = { ...visit, VisitModeID: 1 };
  expect(joinState(visitInRoom)).toBeUndefined();
  // A visit that is about to start has nothing left to confirm either.
  expect(mayStillConfirm(visitInRoom)).toBe(join === 'soon');
  expect(canConfirm({ ...visit, AppointmentStatusCode: 2 })).toBe(false);
});

test('a time that is missing or unreadable is not valid', () => {
  expect(checkAppointmentValidity(null)).toBe(false);
  expect(checkAppointmentValidity('soon')).toBe(false);
  expect(canConfirm({ IsMeridorHospital: true, AppointmentStatusCode: 4 })).toBe(false);
});

test('a card shows the clock of the hospital', () => {
  jest.setSystemTime(new Date('2027-03-10T12:00:00'));
  for (const AppointmentTime of ['2027-04-05T01:30:00', '2027-04-05T01:30:00Z']) {
    expect(cardDate({ AppointmentTime })).toEqual({
      day: '5',
      month: 'APR',
      year: '2027',
      spoken: 'April 5, 2027',
      short: 'Apr 5',
      time: '1:30 a.m.',
    });
  }
  const texts = {
    AppointmentDateFormatedString: 'Wednesday, March 10, 2027',
    AppointmentTimeFormatedString: '9:00 AM',
  };
  expect(cardDate(texts)).toMatchObject({ short: 'Today', time: '9 a.m.' });
  const tomorrow = { AppointmentDateFormatedString: 'Thursday, March 11, 2027' };
  expect(cardDate(tomorrow).short).toBe('Mar 11');
  expect(cardDate({})).toMatchObject({ day: '', short: '', time: '' });
});

test('calendar entries hold the true instant', () => {
  const visit = {
    ...inTime(hour),
    PatientName: 'Max',
    AppointmentTimeFormatedString: '10:00 AM',
    Hospital: { HospitalId: 1, HospitalName: 'Elm Street' },
  };
  const record = {
    startDate: now + hour,
    endDate: now + 1.5 * hour,
    petName: 'Max',
    AppointmentDisplayTime: '10:00 AM',
    HospitalName: 'Elm Street',
  };
  expect(calendarRecord(visit)).toEqual(record);
  expect(calendarRecord({ PatientName: 'Max' })).toBeUndefined();
  const slot = {
    AppointmentStartTimeUnix: new Date(2027, 2, 10, 13).getTime(),
    AppointmentEndTimeUnix: new Date(2027, 2, 10, 13, 30).getTime(),
    AppointmentDisplayTime: '10:00 AM',
    HospitalTimezoneOffset: ' -05:00 ',
  };
  expect(slotCalendarRecord(slot, 'Max', 'Elm Street')).toEqual(record);
});

test.each([
  ['DR', 'Ann', 'Berg', false, 'Dr. Ann Berg'],
  ['DR', 'Ann', '', false, ''],
  ['CD', '', null, false, 'Next available vet'],
  ['nR', 'Ann', 'Berg', false, 'Ann Berg, veterinary technician'],
  ['', '', '', true, 'Next available vet'],
  ['', '', '', false, ''],
])('%s %s %s is called "%s"', (type, first, last, isNextVet, label) =>
  expect(getDoctorName(type, first, last, isNextVet)).toBe(label),
);

test.each([
  [{}, 'Lorvane Veterinarian'],
  [{ DoctorFirstName: 'Ann', DoctorLastName: 'Berg', SchedulerRole: 'Doctor' }, 'Dr. Ann Berg'],
  [{ DoctorFirstName: 'Ann', DoctorLastName: 'Berg', SchedulerRole: 'groomer' }, ''],
])('the doctor of a scheduled visit: case %#', (visit, label) =>
  expect(getDoctorDisplayName(visit)).toBe(label),
);

describe('reasons', () => {
  const texts = (list: { Text: string }[]) => list.map(({ Text }) => Text);
  const reasons = (...names: string[]) =>
    Object.freeze(names.map((Text) => ({ Text, ApptTypeId: 3 }))) as VisitReason[];

  test('are sorted, with the "Other" ones last', () => {
    const list = reasons('Other', 'Abscess', 'other injury', 'Bite');
    expect(texts(sortReasonsAlphabetically(list, 'Text'))).toEqual([
      'Abscess',
      'Bite',
      'other injury',
      'Other',
    ]);
    expect(sortReasonsAlphabetically(null, 'Text')).toEqual([]);
  });

  test.each([
    [
      ['A', 'Other traumatic injury', 'B', 'Vaccination needed'],
      'A, B, Vaccination needed, Other traumatic injury',
    ],
    [['Vaccination needed', 'A', 'B', 'C'], 'A, B, Vaccination needed, C'],
  ])('are offered in the order of the type: case %#', (names, expected) => {
    expect(texts(sortedData(reasons(...names), 3)).join(', ')).toBe(expected);
    expect(sortedData(reasons(...names), 1)).toEqual([]);
  });

  test.each([
    [{ ReasonDescription: 'ear infection' }, 'Ear infection'],
    [{ Reasons: 'ILLNESS', ParentReason: 'Illness', ReasonDescription: 'cough' }, 'Cough'],
    [{ Reasons: 'Cough,Fever', ParentReason: 'Illness' }, 'Cough, Fever'],
  ])('are read out: case %#', (visit, text) => expect(getAppointmentReasons(visit)).toBe(text));
});

describe('a second booking for the same', () => {
  const request = (ClientFirstName: string) => ({ ClientFirstName }) as MakeAppointmentRequest;
  const key = duplicateKey('Mr Max', 'New Patient');

  test('by a guest is found for a day', () => {
    const [first] = getUpdatedDuplicateAppointmentList(key, request('Ann'), []);
    expect(first.appointmentType).toBe('mr_max_new_patient');
    jest.advanceTimersByTime(24 * hour - minute);
    expect(validateDuplicateAppointment(key, [first])).toBe(true);
    const second = getUpdatedDuplicateAppointmentList(key, request('Ben'), [first]);
    expect(second.map((entry: GuestBooking) => entry.appointmentData)).toEqual([request('Ben')]);
    jest.advanceTimersByTime(minute);
    expect(validateDuplicateAppointment(key, [first])).toBe(false);
    expect(
      getUpdatedDuplicateAppointmentList('other', request('Ann'), [first, ...second]),
    ).toHaveLength(2);
  });

  const visit = (ParentReason: string, more: Partial<UpcomingAppointment> = {}) => ({
    AppointmentId: ParentReason,
    PatientName: 'Max',
    ParentReason,
    AppointmentType: 'type',
    AppointmentReasonId: 9,
    ...more,
  });
  const constants = {
    COMP_EXAM: [
      { AppointmentReasonId: 2, Text: 'Comprehensive exam', ApptTypeId: 1 },
      { AppointmentReasonId: 1, Text: 'Vaccination', ApptTypeId: 1 },
    ],
    ROUTINE_VISIT: { AppointmentReasonId: 87, Text: 'Routine visit', ApptTypeId: 1 },
  };
  const preventive = visit('preventive care', { VisitModeID: 2 });

  test.each([
    [['Vaccination', 'Comprehensive exam'], [preventive], ['Preventive Care', 1, 2]],
    [
      ['Routine visit', 'Comprehensive exam'],
      [visit('Preventive Care')],
      ['Preventive Care', 'type', 9],
    ],
    [
      ['Illness', 'Injury'],
      [visit('Illness'), visit('Injury')],
      ['Injury', 'type', 9],
    ],
    [['Illness'], [visit('Illness', { VisitModeID: 2 })], ['new patient', '2', '3']],
    [['Illness'], [visit('Illness', { PatientName: 'max' })], ['new patient', '2', '3']],
    [['Vaccination needed'], [visit('New Patient')], ['New Patient', 'type', 9]],
    [['Illness'], null, ['new patient', '2', '3']],
  ])('by a client, for %j', (chosen, visits, expected) => {
    const found = loggedInUserDuplicateAppointment(chosen, visits, 'Max', constants);
    expect([found.type, found.mApptTypeId, found.mApptReasonId]).toEqual(expected);
    expect(found.appt === null).toBe(expected[0] === 'new patient');
  });
});
