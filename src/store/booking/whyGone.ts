import { select, setContext } from 'typed-redux-saga';
import { calendarRecord, goneText } from '@/foundation/rules/appointments';
import { loadAppointments } from '../appointments/loadAppointments';
import { schedule, type ScheduleState } from '../scheduling/state';

/**
 * Looks anew for a visit that couldn't be moved, and says why it can't be any more: it was cancelled
 * meanwhile, or has passed. Nothing while the visit is still to come, or the list can't be had.
 */
export function* whyGone(
  { AppointmentId, CalendarAppoinmentData }: ScheduleState,
  clientId: string | undefined,
) {
  yield* setContext({ asking: { isQuiet: true } });
  if (!(yield* loadAppointments(clientId))) return undefined;
  const { APPOINTMENTS } = yield* select(schedule);
  const visit = APPOINTMENTS?.find((each) => each.AppointmentId === AppointmentId);
  const start = (visit ? calendarRecord(visit) : CalendarAppoinmentData)?.startDate;
  const isToCome = visit && !(start && start < Date.now());
  return isToCome ? undefined : goneText(start);
}
