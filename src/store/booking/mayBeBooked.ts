import type { ChosenVisit } from '../scheduling/state';
import type { RootState } from '../slices';

/** Whether the visit in the wizard may be booked already: the answer is awaited, or was lost. */
export function mayBeBooked({ OPEN_CHANGES, SCHEDULE_REDUCER: booking }: RootState) {
  return OPEN_CHANGES.tries.some(({ request }) => {
    const sent = request.wish as ChosenVisit | undefined;
    // An earlier booking says nothing about this one.
    const isThis = sent?.BOOKING_ID === booking.BOOKING_ID;
    return isThis && sent.ABOUT_PET.MORE.name === booking.ABOUT_PET.MORE.name;
  });
}
