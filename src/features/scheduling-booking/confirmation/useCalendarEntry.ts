import { useRef } from 'react';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { addToCalendar, handleCalendarEvents } from '@/foundation/device/calendar';
import type { CalendarAppointment } from '@/store/scheduling/types';

/** Keeps the device's calendar in step with a visit, which may have been moved from another time. */
export function useCalendarEntry(
  visit: CalendarAppointment,
  movedFrom: CalendarAppointment | null,
) {
  /** The entry still stands where the visit was before. */
  const oldEntry = useRef(movedFrom);
  const moving = useRef<Promise<unknown>>(undefined);

  const move = () => {
    const prevAppoinment = oldEntry.current;
    oldEntry.current = null;
    if (!prevAppoinment) return;
    moving.current = handleCalendarEvents({
      action: 'reschedule',
      prevAppoinment,
      currentAppoinment: visit,
    });
  };

  return {
    async add(isClient: boolean) {
      // The moved entry is the one: a visit has no second.
      move();
      await moving.current;
      await addToCalendar(visit, () =>
        fireAnalyticEvent(isClient ? 'client_appt_addcalendar' : 'guest_appt_addcalendar'),
      );
    },
    move,
    remove() {
      const currentAppoinment = oldEntry.current ?? visit;
      oldEntry.current = null;
      handleCalendarEvents({ action: 'cancel', currentAppoinment });
    },
  };
}
