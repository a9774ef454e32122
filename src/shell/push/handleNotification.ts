import { choosePet } from '@/components/pets/choosePet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { checkAppointmentValidity } from '@/foundation/rules/appointments';
import { isOpenIn, navigationRef, openAbove } from '@/navigation';
import { openPdf } from '@/platform/openPdf';
import { store } from '@/store';
import { setNotification } from '@/store/app/appSlice';
import {
  initClearAppointments,
  initGetAppointmentTimeByAppointmentID,
  initGetVisitManagementStatus,
} from '@/store/appointments/requests';
import type { VisitManagementStatus } from '@/store/appointments/types';
import { initGetHospitalDetailsByID } from '@/store/hospitals/requests';
import type { Notification } from '@/store/notifications/types';
import { isVisitRunning } from '@/store/virtual-visit/roomSlice';
import { keepPetBelow } from './keepPetBelow';

const VISIT_CLOSED = 4;

/**
 * Opens what a push message names. One that can't be acted on yet stays stored, to be handed in
 * again. Nothing opens twice: a screen that is already there is returned to.
 */
export function handleNotification(notification: Notification) {
  if (!navigationRef.isReady()) return;
  const { CustomAction, CustomActionModule, CustomActionID, pressAction } = notification;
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
const toId = (id: unknown) => (typeof id === 'string' || typeof id === 'number' ? `${id}` : '');

function navigate(module: Notification['CustomActionModule'], id: string) {
  switch (module) {
    case 'viewhospital':
      return id && openHospital(id);
    case 'myschedule':
    case 'expand':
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

/** Somebody who isn't signed in does that first; the message waits in the store. */
function onceSignedIn(open: () => void) {
  if (store.getState().PERSIST_REDUCER.IS_AUTHORIZED) open();
  else openAbove('Login', { referer: 'Welcome Screen' });
}

function openHospital(hospitalId: string) {
  const onSuccess = onAnswer(() => openAbove('HospitalDetails'));
  store.dispatch(initGetHospitalDetailsByID({ hospitalId, onSuccess }));
}

function openSchedule() {
  const onSuccess = onAnswer(() => openAbove('MySchedule', freshKey(), 'ScheduleStack'));
  store.dispatch(initClearAppointments({ onSuccess }));
}

function openPet(id: string) {
  keepPetBelow(() => {
    if (store.getState().HOME_REDUCER.AllPetList.length > 0) choosePet(id);
    forget();
    openAbove('PetDetails');
  });
}

function openVisitTracker(appointmentId: string) {
  const onSuccess = onAnswer((visit: VisitManagementStatus | null) => {
    const screen =
      visit?.visualManagementStatusCode === VISIT_CLOSED ? 'MySchedule' : 'AptTrackProgress';
    openAbove(screen, freshKey(), 'ScheduleStack');
  });
  store.dispatch(initGetVisitManagementStatus({ appointmentId, onSuccess }));
}

function openConsent(appointmentId: string) {
  const onSuccess = onAnswer((time?: string) => {
    const { SelectedAppointmentID } = store.getState().VISIT_ROOM_REDUCER;
    const isSigned =
      isVisitRunning(store.getState()) || isOpenIn('ScheduleStack', 'VirtualVisitLandingScreen');
    if (isSigned && String(SelectedAppointmentID) === appointmentId) {
      openAbove('VirtualVisitLandingScreen');
    } else if (checkAppointmentValidity(time)) {
      openAbove('ClientConsent', { appointmentId });
    } else {
      openAbove('MySchedule', { showAppointmentExpiredMessage: true }, 'ScheduleStack');
    }
  });
  const onFailed = () => undefined;
  store.dispatch(initGetAppointmentTimeByAppointmentID({ appointmentId, onSuccess, onFailed }));
}

const stored = () => store.getState().APP_REDUCER.NOTIFICATION;
const forget = () => store.dispatch(setNotification(null));

/** Opens something with an answer, but once for a message, and not after a newer one. */
function onAnswer<Answer extends unknown[]>(open: (...answer: Answer) => void) {
  const message = stored();
  return (...answer: Answer) => {
    if (stored() !== message) return;
    forget();
    open(...answer);
  };
}

/** Tells a screen that is already open that it was asked for again. */
const freshKey = () => ({ key: String(Math.random() * 1000) });
