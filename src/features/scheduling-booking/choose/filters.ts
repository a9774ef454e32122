import { filterSlots, processHospitalData } from '@/foundation/rules/slots';
import type { HospitalRecord } from '@/store/hospitals/types';

interface FilterChoice {
  /** Show hospitals that have no free time? */
  availability: 'Yes' | 'No';
  type: 'All' | 'In-room' | 'Drop-off';
}

export interface Filters {
  /** What the sheet shows. */
  pending: FilterChoice;
  /** What the list follows. */
  applied: FilterChoice;
  /** The filter button tells that filters are applied. */
  isMarked: boolean;
}

const everything: FilterChoice = { availability: 'Yes', type: 'All' };

export const noFilters: Filters = { pending: everything, applied: everything, isMarked: false };

export const applyFilters = ({ pending }: Filters): Filters => ({
  pending,
  applied: pending,
  isMarked: true,
});

/** A new search, or a day from the calendar, shows everything; the sheet remembers the type. */
export const startOver = ({ pending }: Filters): Filters => ({
  ...noFilters,
  pending: { ...pending, availability: 'Yes' },
});

/** The day before or after still shows the applied type. */
export const stepToDay = (filters: Filters): Filters => ({
  ...startOver(filters),
  applied: { ...filters.applied, availability: 'Yes' },
});

/** The hospitals and times that the applied filters leave. */
export function filterHospitals(
  hospitals: HospitalRecord[],
  { availability, type }: FilterChoice,
  date: string,
): HospitalRecord[] {
  const kept = availability === 'Yes' ? hospitals : hospitals.filter(hasVets);
  if (type === 'All') return kept;
  return kept.map((hospital) =>
    type === 'In-room' ? filterSlots(hospital, false, date) : processHospitalData(hospital, date),
  );
}

const hasVets = ({ TimeSlotsForHospital: days, IsNextSlotAvailable }: HospitalRecord) =>
  Boolean(IsNextSlotAvailable || days?.[0]?.doctorSlots.length);
