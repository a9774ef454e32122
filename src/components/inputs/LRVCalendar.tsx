import type { FC } from 'react';

interface LRVCalendarProps {
  /** Called half a second after a tap on an available day, once the day is stored. */
  onPressDay: () => void;
}

/** A month with the days that can be booked. */
export const LRVCalendar: FC<LRVCalendarProps> = () => null;
