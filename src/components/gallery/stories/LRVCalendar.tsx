import { useEffect } from 'react';
import { LRVCalendar } from '@/components/inputs/LRVCalendar';
import { useAppDispatch } from '@/store';
import { setNearestHospitals } from '@/store/scheduling/slice';
import { sampleDay, sampleHospital } from '../sampleHospitals';

const days = Array.from({ length: 61 }, (_, day) => sampleDay(day, day % 7 < 5 ? 4 : 0));

/** As long as no hospital has told its times, no day can be chosen. */
export function WithHospitals() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const NEAREST_HOSPITALS = [sampleHospital({ TimeSlotsForHospital: days })];
    dispatch(setNearestHospitals({ NEAREST_HOSPITALS }));
  }, [dispatch]);
  return <LRVCalendar onPressDay={() => undefined} />;
}
