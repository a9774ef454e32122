import { checkAppointmentValidity } from '@/foundation/rules/appointments';
import { closePages, leaveTo } from '@/navigation';
import { store } from '@/store';

/** Providers are late at times, but not by so many milliseconds. */
const LATEST = 2 * 60 * 60_000;

/** No provider comes any more: the client has signed around the visit's start, hours ago. */
export function isRoomDeserted() {
  const { CLIENT_CONSENT_REDUCER, VISIT_ROOM_REDUCER } = store.getState();
  const signedAt = CLIENT_CONSENT_REDUCER.MeetingDetails.Time?.getTime() ?? Infinity;
  return !VISIT_ROOM_REDUCER.providerConnected && Date.now() - signedAt > LATEST;
}

/** The room of a visit that starts at this time is open, or the client has signed while it was. */
export function mayEnter(appointmentId: string, time: string | undefined) {
  const { AppointmentID } = store.getState().CLIENT_CONSENT_REDUCER.MeetingDetails;
  return checkAppointmentValidity(time) || (AppointmentID === appointmentId && !isRoomDeserted());
}

/** Shows the list of visits in the place of the visit's pages. A notice there says that the link has expired. */
export function leaveClosedRoom() {
  leaveTo('MySchedule', { showAppointmentExpiredMessage: true });
  closePages('ClientConsent', 'VirtualVisitLandingScreen');
}
