import type { RootState } from '../slices';
import { isAsked } from './findBooked';
import type { MakeAppointmentRequest } from './types';

/** The kinds of the bookings whose answer was lost, but whose visit the client's list shows by now. */
export function listedChanges({ OPEN_CHANGES, SCHEDULE_REDUCER: { APPOINTMENTS } }: RootState) {
  const listed = OPEN_CHANGES.tries.filter(({ request }) => {
    const asked = request.data as MakeAppointmentRequest | undefined;
    return asked?.Appointments && APPOINTMENTS?.some((visit) => isAsked(visit, asked));
  });
  return listed.map(({ kind }) => kind);
}
