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
  /** The visit takes place at another time or hospital; nothing is handed over when it was cancelled. */
  onChanged: (now?: UpcomingAppointment) => void;
  /** The services can't tell. */
  onFailed: () => void;
}

/** Looks whether a visit was moved or cancelled elsewhere, before the client says anything about it. */
export const initCheckAppointment = request(
  'SCHEDULE_REDUCER/initCheckAppointment',
  function* initCheckAppointmentWorker({ shown, isChange, ...tell }: CheckAppointment) {
    // Whoever is late for a virtual visit isn't kept from it for long.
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
