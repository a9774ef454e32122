import { closePages, isBookingOpen } from '@/navigation';
import { STEPS } from '@/navigation/routes';
import { store } from '@/store';
import { hasChoices } from '@/store/booking/hasChoices';
import { clearScheduleData } from '@/store/scheduling/slice';

/** Empties what a booking has left behind. A booking that is open below or in another tab goes on. */
export function endBooking() {
  if (!isBookingOpen()) store.dispatch(clearScheduleData());
}

/** Whoever turns away before anything was chosen has given the booking up. */
export function endEmptyBooking() {
  if (!hasChoices(store.getState())) dropBooking();
}

/** A visit that was cancelled can't be moved any more. */
export function endMove(appointmentId: string) {
  const { isReschedule, AppointmentId } = store.getState().SCHEDULE_REDUCER;
  if (isReschedule && AppointmentId === appointmentId) dropBooking();
}

function dropBooking() {
  closePages(...STEPS.booking);
  endBooking();
}
