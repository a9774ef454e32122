import { getCalendarsAsync } from 'expo-calendar/legacy';

export async function findPrimaryCalendar() {
  const calendars = await getCalendarsAsync('event');
  return calendars.find(({ isPrimary, allowsModifications }) => isPrimary && allowsModifications);
}
