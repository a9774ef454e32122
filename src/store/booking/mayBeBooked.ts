import { API_URLS } from '@/foundation/tables/endpoints';
import { kindOf, triesOf } from '../api/openChanges';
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

/**
 * What a guest has asked for in an earlier booking for the same pet, maybe before the app was closed. Nobody
 * can look whether that is booked.
 */
export function earlierVisit(state: RootState) {
  const { PERSIST_REDUCER, SCHEDULE_REDUCER: booking } = state;
  if (PERSIST_REDUCER.IS_AUTHORIZED) return undefined;
  const kind = kindOf(API_URLS.MAKE_AN_APPOINTMENT, booking.ABOUT_PET.MORE.name);
  const sent = triesOf(state, kind).map(({ wish }) => wish as ChosenVisit);
  return sent.findLast(({ BOOKING_ID }) => BOOKING_ID !== booking.BOOKING_ID);
}
