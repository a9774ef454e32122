import { roomState } from '@/foundation/rules/appointments';
import { readUtcDate } from '@/foundation/rules/dates';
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

/**
 * Whether a client who has the consent open may still enter the room. He came while it was open: reading and
 * signing may take him beyond that, and the provider may be late, too.
 */
export function mayEnter(appointmentId: string, time: string | undefined) {
  const { AppointmentID } = store.getState().CLIENT_CONSENT_REDUCER.MeetingDetails;
  const start = readUtcDate(time)?.getTime() ?? -Infinity;
  const mayTakePlace = roomState(time) !== 'soon' && Date.now() - start <= LATEST;
  return mayTakePlace || (AppointmentID === appointmentId && !isRoomDeserted());
}

/** Shows the list of visits in the place of the visit's pages. A notice there says that the link has expired. */
export function leaveClosedRoom() {
  leaveTo('MySchedule', { showAppointmentExpiredMessage: true });
  closePages('ClientConsent', 'VirtualVisitLandingScreen');
}
