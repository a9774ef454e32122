import { getDefaultCalendarAsync } from 'expo-calendar/legacy';

/** iOS marks no calendar as primary, but knows where new events go. */
export async function findPrimaryCalendar() {
  const calendar = await getDefaultCalendarAsync();
  return calendar.allowsModifications ? calendar : undefined;
}
