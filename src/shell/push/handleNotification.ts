import { openHospital } from '@/components/hospitals/openHospital';
import { offer } from '@/components/overlays/offer';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { openPdf } from '@/foundation/device/openPdf';
import { roomState } from '@/foundation/rules/appointments';
import { plainId } from '@/foundation/rules/ids';
import { goTo, isOpen, navigationRef, type RouteParams } from '@/navigation';
import { isConnected } from '@/platform/networkState';
import { untilConnected } from '@/platform/reconnect';
import { store } from '@/store';
import type { Failure } from '@/store/api';
import { setExpandedAppointmentId, setNotification } from '@/store/app/appSlice';
import {
  initClearAppointments,
  initGetAppointmentTimeByAppointmentID,
  initGetVisitManagementStatus,
} from '@/store/appointments/requests';
import type { VisitManagementStatus } from '@/store/appointments/types';
import { initGetHospitalDetailsByID } from '@/store/hospitals/requests';
import type { Notification } from '@/store/notifications/types';
import { isVisitRunning } from '@/store/virtual-visit/roomSlice';

const VISIT_CLOSED = 4;

/** The services' answer about a visit that was cancelled. */
const NOT_FOUND = 404;

/** Has the schedule say that the message's link is no longer available. */
const EXPIRED = { showAppointmentExpiredMessage: true };

/**
 * Opens what a push message names. A message that can't be acted on yet stays stored, to be handed in
 * again. Nothing opens twice: a screen that is already there is returned to.
 */
export function handleNotification(notification: Notification) {
  if (!navigationRef.isReady()) return;
  const { CustomAction, CustomActionModule, CustomActionID, pressAction, clientId } = notification;
  const { USER_INFO } = store.getState().PERSIST_REDUCER;
  // Somebody else has signed in since the message came.
  if (clientId && USER_INFO && USER_INFO.ClientGuid !== clientId) return forget();
  if (CustomActionModule === undefined && CustomActionID === undefined) {
    fireAnalyticEvent('Appointment_reminder');
  }
  const id = toId(CustomActionID);
  const isSilent = pressAction === 'silent';

  if (CustomAction === 'navigate') return navigate(CustomActionModule, id);
  if (CustomAction === 'action' && !isSilent) return;
  const isDocument = CustomAction === 'openfile' && CustomActionModule === 'openPdf';
  if (isDocument && !isSilent && store.getState().PERSIST_REDUCER.IS_AUTHORIZED) openPdf(id);
  forget();
}

/** Anyone may have written the message: what is neither text nor number names nothing. */
const toId = (id: unknown) =>
  typeof id === 'string' || typeof id === 'number' ? plainId(`${id}`) : '';

function navigate(module: Notification['CustomActionModule'], id: string) {
  switch (module) {
    case 'viewhospital':
      return id && findHospital(id);
    case 'expand':
      store.dispatch(setExpandedAppointmentId(id));
      return onceSignedIn(openSchedule);
    case 'myschedule':
      return onceSignedIn(openSchedule);
    case 'petdetail':
      return id && onceSignedIn(() => openPet(id));
    case 'visittracker':
      fireAnalyticEvent('Appointment_status_notification');
      return onceSignedIn(() => openVisitTracker(id));
    case 'clientconsent':
      return onceSignedIn(() => openConsent(id));
  }
}

/** Opens a page for clients. Who isn't signed in does that first, and the message waits in the store. */
function onceSignedIn(open: () => void) {
  if (store.getState().PERSIST_REDUCER.IS_AUTHORIZED) open();
  else goTo('Login', { referer: 'Welcome Screen' });
}

function findHospital(hospitalId: string) {
  const onSuccess = onAnswer(openHospital);
  const onFailed = offerToAskAgain();
  store.dispatch(initGetHospitalDetailsByID({ hospitalId, onSuccess, onFailed, isQuiet: true }));
}

function openSchedule() {
  const onSuccess = onAnswer(() => showSchedule(freshKey()));
  store.dispatch(initClearAppointments({ onSuccess }));
}

function openPet(petId: string) {
  forget();
  goTo('PetDetails', { petId });
}

function openVisitTracker(appointmentId: string) {
  const onSuccess = onAnswer((visit: VisitManagementStatus | null) => {
    if (visit?.visualManagementStatusCode === VISIT_CLOSED) showSchedule(freshKey());
    else goTo('AptTrackProgress', freshKey());
  });
  const tellCancelled = onAnswer(() => showSchedule(EXPIRED));
  const askAgain = offerToAskAgain();
  const onFailed = ({ status }: Failure) => (status === NOT_FOUND ? tellCancelled() : askAgain());
  store.dispatch(initGetVisitManagementStatus({ appointmentId, onSuccess, onFailed }));
}

function openConsent(appointmentId: string) {
  const onSuccess = onAnswer((time?: string) => {
    const { AppointmentID } = store.getState().CLIENT_CONSENT_REDUCER.MeetingDetails;
    const isSigned = isVisitRunning(store.getState()) || isOpen('VirtualVisitLandingScreen');
    if (isSigned && String(AppointmentID) === appointmentId) {
      goTo('VirtualVisitLandingScreen');
    } else if (roomState(time) === 'now') {
      goTo('ClientConsent', { appointmentId });
    } else {
      // The schedule tells when the room opens.
      showSchedule(roomState(time) === 'soon' ? freshKey() : EXPIRED);
    }
  });
  const onFailed = offerToAskAgain();
  store.dispatch(
    initGetAppointmentTimeByAppointmentID({ appointmentId, onSuccess, onFailed, isQuiet: true }),
  );
}

/** Opens the schedule in the tab of the visits; a pet's tab has one, too. */
const showSchedule = (params: RouteParams['MySchedule']) =>
  goTo('ScheduleStack', { screen: 'MySchedule', params });

const stored = () => store.getState().APP_REDUCER.NOTIFICATION;
const forget = () => store.dispatch(setNotification(null));

/** Opens something once its answer is there: once for each message, and not after a newer message. */
function onAnswer<Answer extends unknown[]>(open: (...answer: Answer) => void) {
  const message = stored();
  return (...answer: Answer) => {
    if (stored() !== message) return;
    forget();
    open(...answer);
  };
}

/**
 * For when the services can't say what a message is about. Nothing but the message leads there, so it is handed in
 * again: by the user, or by itself after the connection was lost.
 */
function offerToAskAgain() {
  const message = stored();
  return async () => {
    const wasConnected = await isConnected();
    await untilConnected();
    if (!message || stored() !== message) return;
    const handInAgain = () => void store.dispatch(setNotification({ ...message }));
    if (!wasConnected) return handInAgain();
    // A message that the user ignores must not open its page later, such as after somebody else's sign-in.
    forget();
    offer('We couldn’t open your message.', 'Try again', handInAgain);
  };
}

/** A parameter by which a screen that is already open learns that it was asked for again. */
const freshKey = () => ({ key: String(Math.random() * 1000) });
