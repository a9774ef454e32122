import { closePages, isBookingOpen } from '@/navigation';
import { STEPS } from '@/navigation/routes';
import { store } from '@/store';
import { clearScheduleData } from '@/store/scheduling/slice';

/** Empties what a booking has left behind. One that is open, below the page in front or in another tab, goes on. */
export function endBooking() {
  if (!isBookingOpen()) store.dispatch(clearScheduleData());
}

/** A visit that was cancelled can't be moved any more. */
export function endMove(appointmentId: string) {
  const { isReschedule, AppointmentId } = store.getState().SCHEDULE_REDUCER;
  if (!isReschedule || AppointmentId !== appointmentId) return;
  closePages(...STEPS.booking);
  endBooking();
}
