import { chkNxtAvailDte, isDoctorSlotsAvailable, sortDoctorsSlots } from '@/foundation/rules/slots';
import type { DaySlots, HospitalRecord } from './types';

/** What a hospital's card shows of its days when one of them is selected. */
export function slotFields(days: DaySlots[], selectedDate: string) {
  const found = days.find(({ date }) => date === selectedDate);
  // The first day counts as the selected one, even when it was not asked for.
  const selected = found ? sortDoctorsSlots(found) : { date: selectedDate, doctorSlots: [] };
  const others = days.filter((day) => day !== found);
  others.sort((a, b) => (a.date < b.date ? -1 : 1));

  const isFree = isDoctorSlotsAvailable(0, [selected]) === 0;
  const NextAvailableDate = chkNxtAvailDte(
    selectedDate,
    isFree ? 0 : 1,
    { SELECTED_APPOINTMENT_DATE: selectedDate },
    others,
  );
  return {
    TimeSlotsForHospital: [selected, ...others],
    SortedSlots: isFree ? [selected] : [],
    NextAvailableDate,
    IsNextSlotAvailable: NextAvailableDate !== selectedDate,
    FetchTwoMonthData: true,
    isSlotLoading: false,
  } satisfies Partial<HospitalRecord>;
}
