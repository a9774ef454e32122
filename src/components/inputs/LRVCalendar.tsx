import { memo, useMemo } from 'react';
import { useAppDispatch, useAppSelector } from '@/store';
import type { HospitalRecord } from '@/store/hospitals/types';
import { setSelectedAppointmentDate } from '@/store/scheduling/slice';
import { MonthCalendar } from './MonthCalendar';

interface LRVCalendarProps {
  /** Called half a second after a tap on an available day, once the day is stored. */
  onPressDay: () => void;
}

/**
 * The months of the next 60 days. Days on which a hospital nearby has a free time can be chosen; while
 * times are on their way, the other days may still get some.
 */
export const LRVCalendar = memo(function LRVCalendar({ onPressDay }: LRVCalendarProps) {
  const dispatch = useAppDispatch();
  const hospitals = useAppSelector((state) => state.SCHEDULE_REDUCER.NEAREST_HOSPITALS);
  const withTimes = useMemo(() => daysWithTimes(hospitals), [hospitals]);
  const isLoading = hospitals.some(({ isSlotLoading }) => isSlotLoading);
  const chosen = useAppSelector((state) => state.SCHEDULE_REDUCER.SELECTED_APPOINTMENT_DATE);

  const choose = (date: string) => {
    dispatch(setSelectedAppointmentDate(date));
    // The user sees which day was taken before the sheet closes.
    setTimeout(onPressDay, 500);
  };

  return (
    <MonthCalendar
      chosen={chosen}
      onChoose={choose}
      isFree={(date) => withTimes.has(date)}
      isLoading={isLoading}
      testID="test"
    />
  );
});

const daysWithTimes = (hospitals: HospitalRecord[]) =>
  new Set(
    hospitals
      .flatMap((hospital) => hospital.TimeSlotsForHospital ?? [])
      .filter((day) => day.slots?.length)
      .map((day) => day.date),
  );
