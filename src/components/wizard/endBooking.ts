import { isBookingOpen } from '@/navigation';
import { store } from '@/store';
import { clearScheduleData } from '@/store/scheduling/slice';

/** Empties what a booking has left behind. One that is open, below the page in front or in another tab, goes on. */
export function endBooking() {
  if (!isBookingOpen()) store.dispatch(clearScheduleData());
}
