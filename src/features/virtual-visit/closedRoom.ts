import { hideToast } from '@/components/overlays/showToast';
import { roomState } from '@/foundation/rules/appointments';
import { readUtcDate } from '@/foundation/rules/dates';
import { closePages, leaveTo } from '@/navigation';
import { store } from '@/store';

/** Milliseconds after which a late provider no longer comes. */
const LATEST = 2 * 60 * 60_000;

/** Whether no provider will come any more: none has joined in the hours since the client signed the consent. */
export function isRoomDeserted() {
  const { CLIENT_CONSENT_REDUCER, VISIT_ROOM_REDUCER } = store.getState();
  const signedAt = CLIENT_CONSENT_REDUCER.MeetingDetails.Time?.getTime() ?? Infinity;
  return !VISIT_ROOM_REDUCER.providerConnected && Date.now() - signedAt > LATEST;
}

/**
 * Whether a client who is reading the consent may still enter the room. By the clock the room may have closed
 * while he read and signed, but the provider may be late, too.
 */
export function mayEnter(appointmentId: string, time: string | undefined) {
  const { AppointmentID } = store.getState().CLIENT_CONSENT_REDUCER.MeetingDetails;
  const start = readUtcDate(time)?.getTime() ?? -Infinity;
  const mayTakePlace = roomState(time) !== 'soon' && Date.now() - start <= LATEST;
  return mayTakePlace || (AppointmentID === appointmentId && !isRoomDeserted());
}

/** Shows the list of visits in the place of the visit's pages. A notice there says that the link has expired. */
export function leaveClosedRoom() {
  // The last toast may have said that the client shall try again.
  hideToast();
  leaveTo('MySchedule', { showAppointmentExpiredMessage: true });
  closePages('ClientConsent', 'VirtualVisitLandingScreen');
}
