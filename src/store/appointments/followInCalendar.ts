import { handleCalendarEvents } from '@/foundation/device/calendar';
import { calendarRecord } from '@/foundation/rules/appointments';
import { API_URLS } from '@/foundation/tables/endpoints';
import { kindOf, type OpenChange } from '../api/openChanges';
import type { UpcomingAppointment } from './types';

/**
 * Moves the entries in the phone's calendar with their visits: the hospital may have moved one, or the
 * client in a try whose answer was lost.
 */
export function followInCalendar(
  held: UpcomingAppointment[],
  listed: UpcomingAppointment[],
  open: OpenChange[],
) {
  for (const before of held) {
    const id = before.AppointmentId;
    const entry = calendarRecord(before);
    const visit = listed.find(({ AppointmentId }) => AppointmentId === id);
    const current = visit && calendarRecord(visit);
    if (!entry) continue;
    if (current && current.startDate !== entry.startDate) {
      handleCalendarEvents({
        action: 'reschedule',
        prevAppoinment: entry,
        currentAppoinment: current,
      });
    }
    const mayBeCancelled = open.some(
      ({ kind }) => kind === kindOf(API_URLS.CANCEL_APPOINTMENT, id),
    );
    if (!visit && mayBeCancelled) {
      handleCalendarEvents({ action: 'cancel', currentAppoinment: entry });
    }
  }
}
