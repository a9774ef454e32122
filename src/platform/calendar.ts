// The newer entry of this package does not run in Expo Go.
import {
  createEventAsync,
  deleteEventAsync,
  getCalendarPermissionsAsync,
  getCalendarsAsync,
  getEventsAsync,
  requestCalendarPermissionsAsync,
} from 'expo-calendar/legacy';
import { findPrimaryCalendar } from './primaryCalendar';

export interface CalendarEvent {
  id: string;
  title: string;
}

export interface NewCalendarEvent {
  calendarId: string;
  title: string;
  /** Both as UTC texts, such as "2027-03-04T17:00:00.000Z". */
  startDate: string;
  endDate: string;
}

/** Event calendars only; the reminders have their own permission. */
const EVENTS = 'event';

export const hasCalendarAccess = async () => (await getCalendarPermissionsAsync()).granted;

export const requestCalendarAccess = async () => (await requestCalendarPermissionsAsync()).granted;

/** The id of the user's main calendar, or null when the app may not write into it. */
export async function findWritableCalendar(): Promise<string | null> {
  return (await findPrimaryCalendar())?.id ?? null;
}

/** The events of all calendars between two instants. */
export async function listEvents(from: Date, to: Date): Promise<CalendarEvent[]> {
  const calendars = await getCalendarsAsync(EVENTS);
  return getEventsAsync(
    calendars.map(({ id }) => id),
    from,
    to,
  );
}

export async function saveEvent({ calendarId, ...event }: NewCalendarEvent): Promise<void> {
  await createEventAsync(calendarId, event);
}

export const removeEvent = (id: string) => deleteEventAsync(id);
