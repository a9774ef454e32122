import { select, setContext } from 'typed-redux-saga';
import { PATIENCE, SHORT_PATIENCE } from '@/platform/timeLimit';
import { request } from '../../request';
import type { RootState } from '../../slices';
import { askForAppointments } from '../loadAppointments';
import type { UpcomingAppointment } from '../types';

interface CheckAppointment {
  /** The visit as its page shows it. */
  shown: UpcomingAppointment;
  /** A change follows: if the sign-in has expired, the login page says that it was not saved. */
  isChange?: boolean;
  onSame: () => void;
  /** `now` is the visit with its new time or hospital, or undefined if the visit was cancelled. */
  onChanged: (now?: UpcomingAppointment) => void;
  /** The services can't tell. */
  onFailed: () => void;
}

/** Looks whether a visit was moved or cancelled elsewhere, before the client confirms, cancels or joins it. */
export const initCheckAppointment = request(
  'SCHEDULE_REDUCER/initCheckAppointment',
  function* initCheckAppointmentWorker({ shown, isChange, ...tell }: CheckAppointment) {
    // A client who wants to join a virtual visit doesn't wait long for this check.
    const timeLimit = isChange ? PATIENCE : SHORT_PATIENCE;
    yield* setContext({ asking: { isChange, isQuiet: true, timeLimit } });
    const { USER_INFO } = yield* select((state: RootState) => state.PERSIST_REDUCER);
    const visits = yield* askForAppointments(USER_INFO?.ClientGuid);
    if (!visits) return tell.onFailed();
    const now = visits.find(({ AppointmentId }) => AppointmentId === shown.AppointmentId);
    if (now && isSameVisit(now, shown)) tell.onSame();
    else tell.onChanged(now);
  },
);

const isSameVisit = (one: UpcomingAppointment, other: UpcomingAppointment) =>
  one.AppointmentTimeUtc === other.AppointmentTimeUtc &&
  one.Hospital?.HospitalId === other.Hospital?.HospitalId;
