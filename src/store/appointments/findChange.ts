import { select } from 'typed-redux-saga';
import type { ApiArguments } from '../api';
import type { RootState } from '../slices';
import { askForAppointments, isSameVisit, keepAppointments } from './loadAppointments';
import type { UpcomingAppointment } from './types';

/** What a request takes that is only sent while its visit is as the client sees it. */
export interface AsShown {
  /** The visit as its page shows it; none for guests, who have no list of visits. */
  shown?: UpcomingAppointment;
  /** The visit was moved or cancelled elsewhere, and nothing was sent. Gets the visit as it is now, if it still is. */
  onChanged?: (now?: UpcomingAppointment) => void;
}

/** Looks whether a visit was moved or cancelled elsewhere. Gives nothing also when the services can't tell. */
export function* findChange(
  shown: UpcomingAppointment | undefined,
  how: Pick<ApiArguments, 'isChange' | 'timeLimit'>,
) {
  if (!shown) return undefined;
  const { USER_INFO } = yield* select((state: RootState) => state.PERSIST_REDUCER);
  const visits = yield* askForAppointments(USER_INFO?.ClientGuid, { ...how, isQuiet: true });
  const now = visits?.find(({ AppointmentId }) => AppointmentId === shown.AppointmentId);
  if (!visits || (now && isSameVisit(now, shown))) return undefined;
  // The client reads that the visit was moved: the new time has to stand there by then.
  yield* keepAppointments(visits);
  return { now };
}
