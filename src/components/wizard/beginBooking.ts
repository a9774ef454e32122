import { AppointmentTexts } from '@/foundation/tables/texts/AppointmentTexts';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { beginSteps, isBookingOpen, type RouteName } from '@/navigation';
import { ask } from '@/platform/alert';
import { store } from '@/store';
import { changeMade } from '@/store/api/openChanges';
import { hasChoices } from '@/store/booking/hasChoices';
import { listedChanges } from '@/store/booking/listedChanges';
import { mayBeBooked } from '@/store/booking/mayBeBooked';
import { initGetHospitalInfo } from '@/store/home/requests';
import type { HospitalRecord } from '@/store/hospitals/types';
import { initFetchProfile } from '@/store/profile/requests';
import { startBooking, type BookingStart } from '@/store/scheduling/slice';
import type { PageSubject } from '@/store/scheduling/state';
import { isPetTold } from './petDraft';

interface NewBooking {
  /** The `PatientGuid` of the client's pet. Without one that is known, the wizard asks for it first. */
  petId?: string | null;
  /** Why the pet comes: the `AppointmentReasonId` that the checklist has ticked already. */
  apptType?: number;
  hospital?: HospitalRecord | null;
  /** The page that a client who closes the wizard returns to. */
  returnTo: RouteName;
}

/**
 * Every way into the booking wizard. Nothing of an earlier booking stays, and going back from the
 * first step leads to the page in front.
 */
export const beginBooking = (booking: NewBooking) => askBeforeAnother(() => begin(booking));

function begin({ petId, apptType, hospital = null, returnTo }: NewBooking) {
  const state = store.getState();
  const { HOME_REDUCER, PERSIST_REDUCER } = state;
  if (!PERSIST_REDUCER.IS_AUTHORIZED) {
    return beginSteps('HaveWeMet', { hospital });
  }
  const { USER_INFO, USER_PROFILE } = PERSIST_REDUCER;
  // A booking without an answer that the list shows by now was made: the client wants a new one.
  for (const kind of listedChanges(state)) store.dispatch(changeMade(kind));
  // The visit is booked in the name that the profile holds.
  if (!USER_PROFILE) {
    store.dispatch(initFetchProfile({ clientId: USER_INFO?.ClientGuid, isQuiet: true }));
  }
  // Whoever keeps his position to himself gets the times of his own hospital.
  if (!HOME_REDUCER.PreferredHospital && !HOME_REDUCER.LastVistedHospital) {
    store.dispatch(initGetHospitalInfo({}));
  }
  const PetItem = HOME_REDUCER.AllPetList.find(({ PatientGuid }) => PatientGuid === petId) ?? null;
  store.dispatch(
    startBooking({
      PetItem,
      VISIT_HOSPITAL: hospital,
      SCREEN_ON_CLOSE: returnTo,
      PARAMS_ON_CLOSE: returnParams(returnTo, petId, hospital),
    }),
  );
  beginSteps(PetItem ? 'WhyAreYouComingIn' : 'WhoAreWeScheduling', { apptType });
}

/** The pet or hospital of the page that a client returns to: that page may show another one by then. */
function returnParams(
  page: RouteName,
  petId: NewBooking['petId'],
  hospital: HospitalRecord | null,
): PageSubject | undefined {
  if (page === 'HospitalDetails') return hospital ? { hospital } : undefined;
  const isPetPage = page === 'PetDetailsScreen' || page === 'PetDetails';
  return petId && isPetPage ? { petId } : undefined;
}

/** What is known of a booked visit. */
type VisitToMove = BookingStart &
  Required<Pick<BookingStart, 'MOVED_APPOINTMENT' | 'SCREEN_ON_CLOSE'>>;

/** Has the client choose another time for a visit, at its own hospital. */
export function moveVisit(visit: VisitToMove) {
  const AppointmentId = visit.MOVED_APPOINTMENT.AppointmentId ?? '';
  askBeforeAnother(() => {
    store.dispatch(startBooking({ ...visit, AppointmentId, isReschedule: true }));
    beginSteps('ChoseLocations');
  });
}

/**
 * Asks whoever would lose what he has told or chosen for a booking. Once it was sent, only guests do: they would have
 * to tell all about their pet again if it wasn't booked.
 */
function askBeforeAnother(start: () => void) {
  const state = store.getState();
  const isBegun = hasChoices(state) || isPetTold();
  const isSent = mayBeBooked(state);
  const isAsked = isBegun && isBookingOpen() && !(isSent && state.PERSIST_REDUCER.IS_AUTHORIZED);
  if (!isAsked) return start();
  const { isReschedule: isMoving } = state.SCHEDULE_REDUCER;
  const loss = isMoving ? AppointmentTexts.NO_PROBLEM_BODY_TEXT : CommonTexts.BOOKING_WILL_BE_LOST;
  ask({
    title: isMoving ? CommonTexts.LEAVE_MOVE : CommonTexts.LEAVE_BOOKING,
    message: isSent ? CommonTexts.EXIT_MAY_BE_BOOKED : loss,
    buttons: [
      { text: CommonTexts.NO, style: 'cancel' },
      { text: CommonTexts.YES, onPress: start },
    ],
  });
}
