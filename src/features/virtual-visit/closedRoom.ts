import { checkAppointmentValidity } from '@/foundation/rules/appointments';
import { closePages, leaveTo } from '@/navigation';
import { store } from '@/store';

/** Providers are late at times, but not by so many milliseconds. */
const LATEST = 2 * 60 * 60_000;

/** Nobody comes any more: the consent was signed around the visit's start, hours ago. */
export function isRoomDeserted() {
  const { CLIENT_CONSENT_REDUCER, VISIT_ROOM_REDUCER } = store.getState();
  const signedAt = CLIENT_CONSENT_REDUCER.MeetingDetails.Time?.getTime() ?? Infinity;
  return !VISIT_ROOM_REDUCER.providerConnected && Date.now() - signedAt > LATEST;
}

/** A visit that starts at this time can be joined; whoever has signed for it in time may also come back later. */
export function mayEnter(appointmentId: string, time: string | undefined) {
  const { AppointmentID } = store.getState().CLIENT_CONSENT_REDUCER.MeetingDetails;
  return checkAppointmentValidity(time) || (AppointmentID === appointmentId && !isRoomDeserted());
}

/** Shows the list of visits in the place of the visit's pages, and says there that it can't be joined. */
export function leaveClosedRoom() {
  leaveTo('MySchedule', { showAppointmentExpiredMessage: true });
  closePages('ClientConsent', 'VirtualVisitLandingScreen');
}
