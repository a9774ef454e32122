import type { CalendarEvent, NewCalendarEvent } from './calendar';

/** A browser has no calendar: this one lasts as long as the page. */
export const events: (CalendarEvent & NewCalendarEvent)[] = [];

let lastId = 0;

export const hasCalendarAccess = async () => true;

export const requestCalendarAccess = async () => true;

export const findWritableCalendar = async () => 'main';

export async function listEvents(from: Date, to: Date): Promise<CalendarEvent[]> {
  return events.filter(
    ({ startDate, endDate }) => new Date(startDate) < to && new Date(endDate) > from,
  );
}

export async function saveEvent(event: NewCalendarEvent): Promise<void> {
  events.push({ id: String(++lastId), ...event });
}

export async function removeEvent(id: string): Promise<void> {
  const index = events.findIndex((event) => event.id === id);
  if (index >= 0) events.splice(index, 1);
}
