/*
 * Groups visits under their spoken date, then sorts the groups by time.
 */
import type { RecordDay } from '@/components/records/recordDays';
import { cardDate, hospitalTime } from '@/foundation/rules/appointments';
import type { UpcomingAppointment } from '@/store/appointments/types';

/** Upcoming visits by their day at the hospital, the latest day first. */
export function groupByTransactionTime(
  appointments: readonly UpcomingAppointment[],
): RecordDay<UpcomingAppointment>[] {
  // A Map keeps insertion order, so visits of one day stay as they came.
  const days = new Map<string, UpcomingAppointment[]>();
  for (const appointment of appointments) {
    const day = cardDate(appointment).spoken;
    if (!days.has(day)) days.set(day, []);
    days.get(day)!.push(appointment);
  }
  // A day's first visit stands for the whole day; without a time it counts as 0 and sorts last.
  const timeOf = ([appointment]: UpcomingAppointment[]) => Number(hospitalTime(appointment) ?? 0);
  return [...days]
    .sort(([, one], [, other]) => timeOf(other) - timeOf(one))
    .map(([headerDate, subRecordList]) => ({ headerDate, subRecordList }));
}
