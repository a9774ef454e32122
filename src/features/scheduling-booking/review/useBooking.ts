import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { refreshVisits } from '@/components/appointments/refreshVisits';
import { useSend } from '@/components/core/useSend';
import { endMove } from '@/components/wizard/endBooking';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { constants } from '@/foundation/tables/messages';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { closePages, endSteps, navigationRef } from '@/navigation';
import { STEPS } from '@/navigation/routes';
import { ask } from '@/platform/alert';
import { useAppDispatch, type RootState } from '@/store';
import { isDeclined, isUnsure } from '@/store/api';
import { setToast } from '@/store/app/appSlice';
import { earlierVisit, mayBeBooked } from '@/store/booking/mayBeBooked';
import { initMakeAnAppointment } from '@/store/booking/requests';
import type { BookedVisit } from '@/store/booking/types';
import { initGetRecommendedAppointments } from '@/store/home/requests';
import type { ScheduleState } from '@/store/scheduling/state';
import { keepForGuest } from '../shared/keepForGuest';
import { askForOtherTime, tellOf, tellThatItMayBeBooked } from './bookingNews';

interface BookingEnds {
  bookedTag: AnalyticsTag;
  /** Runs after the user was told of the failure. */
  onFailed?: () => void;
}

/** The bookings sent since the app was started: the user is told how they end. Older ones are missing here. */
const followed = new Set<string>();

/** Books the visit that the wizard has put together, once, and shows what is booked. */
export function useBooking({ bookedTag, onFailed }: BookingEnds) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const navigation = useNavigation();

  const [isBooking, send] = useSend((end) => {
    const { PERSIST_REDUCER, SCHEDULE_REDUCER: sent } = store.getState();
    followed.add(sent.BOOKING_ID);
    const isClient = PERSIST_REDUCER.IS_AUTHORIZED;
    const doctor = sent.SELECTED_SLOT.DoctorDisplayName;
    // Can the next try look for this one? A guest has no list of visits, and a client's may keep failing.
    const canLook = isClient && !mayBeBooked(store.getState());
    fireAnalyticEvent(isClient ? 'client_appt_bookappt_step9' : 'guest_appt_bookappt_step10');
    dispatch(
      initMakeAnAppointment({
        SCHEDULE_REDUCER: sent,
        PERSIST_REDUCER,
        DoctorName: doctor === '' ? CommonTexts.LORVANE_VETERINARIAN : (doctor ?? undefined),
        onAppointmentSuccess(visit) {
          fireAnalyticEvent(bookedTag);
          const { ClientGuid: clientId, UserMembershipId: userId } =
            PERSIST_REDUCER.USER_INFO ?? {};
          if (clientId) {
            refreshVisits();
            dispatch(initGetRecommendedAppointments({ clientId, userId, isQuiet: true }));
          }
          const show = () => {
            // The confirmation that the visit was moved from still shows the old time.
            if (sent.isReschedule) closePages('YouAreAllSet');
            endSteps(STEPS.booking, 'YouAreAllSet', { visit });
          };
          const tell = () => {
            const isShown = navigationRef.getCurrentRoute()?.name === 'YouAreAllSet';
            if (!isAsSent(visit, sent)) tellOf(visit, CommonTexts.BOOKED_BEFORE);
            else if (!isShown) tellOf(visit, CommonTexts.SCHEDULED);
          };
          if (navigation.isFocused()) {
            return end(() => {
              show();
              tell();
            });
          }
          end();
          const now = store.getState();
          const isLatest = now.SCHEDULE_REDUCER.BOOKING_ID === sent.BOOKING_ID;
          // Another booking has begun since, and goes on.
          if (!isLatest) keepForGuest(visit);
          else if (now.PERSIST_REDUCER.IS_AUTHORIZED === isClient) show();
          tell();
        },
        onAppointmentFailed(failure, asked = sent) {
          fireAnalyticEvent(
            isClient ? 'client_appt_appointmentfailed' : 'guest_appt_appointmentfailed',
          );
          const isTaken = isDeclined(failure);
          const notDone = sent.isReschedule ? CommonTexts.NOT_MOVED : CommonTexts.NOT_SCHEDULED;
          if (isUnsure(failure)) tellThatItMayBeBooked(asked, canLook);
          else if (!navigation.isFocused()) {
            tellOf(asked, isTaken ? CommonTexts.TIME_TAKEN : notDone);
          } else if (isTaken) askForOtherTime();
          else dispatch(setToast({ show: true, message: constants.TOAST_MESSAGE }));
          end(onFailed);
        },
        onVisitGone(words) {
          fireAnalyticEvent('client_appt_appointmentfailed');
          const message = [sent.PetItem?.Name, sent.VISIT_HOSPITAL?.HospitalName].join(', ');
          ask({ title: words, message, buttons: [{ text: 'Okay' }] });
          const closeSteps = () => endMove(sent.AppointmentId);
          if (!navigation.isFocused()) closeSteps();
          end(closeSteps);
        },
      }),
    );
  });

  const book = () => {
    const earlier = earlierVisit(store.getState());
    if (!earlier || followed.has(earlier.BOOKING_ID)) return send();
    followed.add(earlier.BOOKING_ID);
    tellThatItMayBeBooked(earlier, false);
    onFailed?.();
  };

  return { isBooking, book };
}

/** Whether the visit was booked as it was sent last: an earlier try has its own time, reasons and notes. */
const isAsSent = (visit: BookedVisit, sent: ScheduleState) =>
  visit.SELECTED_SLOT === sent.SELECTED_SLOT &&
  visit.REASONS.SELECTED_REASON === sent.REASONS.SELECTED_REASON;
