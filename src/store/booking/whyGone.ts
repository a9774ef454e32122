import { put } from 'typed-redux-saga';
import { calendarRecord, goneText } from '@/foundation/rules/appointments';
import { askForAppointments } from '../appointments/loadAppointments';
import { dropAppointment } from '../scheduling/slice';
import type { ScheduleState } from '../scheduling/state';

/**
 * Says why a visit couldn't be moved: it was cancelled meanwhile, or has passed. Says nothing if the visit is
 * still to come, or if the list of visits can't be loaded.
 */
export function* whyGone(
  { AppointmentId, CalendarAppoinmentData }: ScheduleState,
  clientId: string | undefined,
) {
  // The client waits for these words: the list alone is enough, without the details of each visit.
  const visits = yield* askForAppointments(clientId, { isQuiet: true });
  if (!visits) return undefined;
  const visit = visits.find((each) => each.AppointmentId === AppointmentId);
  if (!visit) yield* put(dropAppointment(AppointmentId));
  const start = (visit ? calendarRecord(visit) : CalendarAppoinmentData)?.startDate;
  const isToCome = visit && !(start && start < Date.now());
  return isToCome ? undefined : goneText(start);
}
