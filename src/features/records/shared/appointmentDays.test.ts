/*
 * Checks the grouping of visits by day and the order of both levels.
 */
import type { UpcomingAppointment } from '@/store/appointments/types';
import { groupByTransactionTime } from './appointmentDays';

test('visits stand by the hospital’s day, the latest first; those of one day as they came', () => {
  // The 01:30 visit precedes the 00:15 one, which shows that a day's visits are not sorted by
  // time.
  const visits = ['2024-03-06T01:30:00Z', '2024-04-28T09:00:00Z', '2024-03-06T00:15:00Z'].map(
    (AppointmentTime) => ({ AppointmentTime }) as UpcomingAppointment,
  );
  expect(groupByTransactionTime(visits)).toEqual([
    { headerDate: 'April 28, 2024', subRecordList: [visits[1]] },
    { headerDate: 'March 6, 2024', subRecordList: [visits[0], visits[2]] },
  ]);
});
