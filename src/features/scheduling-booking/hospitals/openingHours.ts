import { readServerDate, type ServerDate } from '@/foundation/rules/dates';
import { getFormattedHours } from '@/foundation/rules/slots';
import type { HospitalRecord, Weekday } from '@/store/hospitals/types';

/** "8 a.m. — 5:30 p.m.", or nothing on a day on which the hospital is closed. */
export function openingHours(hospital: HospitalRecord, day: Weekday): string | undefined {
  const opens = hospital[`${day}OpenHour`];
  const closes = hospital[`${day}CloseHour`];
  if ((opens ?? '') === (closes ?? '')) return undefined;
  return [opens, closes].map(clock).filter(Boolean).join(' — ');
}

function clock(hour?: ServerDate | null) {
  const instant = readServerDate(hour);
  return instant && getFormattedHours(Number(instant));
}
