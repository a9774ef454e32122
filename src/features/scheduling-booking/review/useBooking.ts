import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { useSend } from '@/components/core/useSend';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { getFormattedPhoneNumber } from '@/foundation/rules/phone';
import { constants } from '@/foundation/tables/messages';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { goTo } from '@/navigation';
import { ask } from '@/platform/alert';
import { openLink } from '@/platform/links';
import { useAppDispatch, type RootState } from '@/store';
import { isUnsure } from '@/store/api';
import { setToast } from '@/store/app/appSlice';
import { initSetAppointments } from '@/store/appointments/requests';
import { initMakeAnAppointment } from '@/store/booking/requests';
import type { BookedVisit } from '@/store/booking/types';
import { initGetRecommendedAppointments } from '@/store/home/requests';
import { endReschedule } from '@/store/scheduling/slice';
import type { BookingState, ScheduleState } from '@/store/scheduling/state';
import { slotFacts } from './visitFacts';

interface BookingEnds {
  onBooked: (visit: BookedVisit) => void;
  /** The user has been told. */
  onFailed?: () => void;
}

/** Books the visit that the wizard has put together, once. */
export function useBooking({ onBooked, onFailed }: BookingEnds) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const [isBooking, book] = useSend((end) => {
    const { PERSIST_REDUCER, SCHEDULE_REDUCER: sent } = store.getState();
    const isClient = PERSIST_REDUCER.IS_AUTHORIZED;
    const doctor = sent.SELECTED_SLOT.DoctorDisplayName;
    fireAnalyticEvent(isClient ? 'client_appt_bookappt_step9' : 'guest_appt_bookappt_step10');
    dispatch(
      initMakeAnAppointment({
        SCHEDULE_REDUCER: sent,
        PERSIST_REDUCER,
        DoctorName: doctor === '' ? CommonTexts.LORVANE_VETERINARIAN : (doctor ?? undefined),
        onAppointmentSuccess(visit) {
          const { ClientGuid: clientId, UserMembershipId: userId } =
            PERSIST_REDUCER.USER_INFO ?? {};
          if (clientId) {
            dispatch(initSetAppointments({ clientId }));
            dispatch(initGetRecommendedAppointments({ clientId, userId }));
          }
          const finish = () => {
            dispatch(endReschedule());
            onBooked(visit);
          };
          if (isOpen.current) {
            if (!navigation.isFocused()) tellOf(visit, CommonTexts.SCHEDULED);
            return end(finish);
          }
          // Who has left a slow page may still be choosing for this visit, or for another one.
          const now = store.getState().SCHEDULE_REDUCER;
          if (now.MOVED_APPOINTMENT === sent.MOVED_APPOINTMENT) finish();
          else tellOf(visit, CommonTexts.SCHEDULED);
        },
        onAppointmentFailed(failure, asked = sent) {
          fireAnalyticEvent(
            isClient ? 'client_appt_appointmentfailed' : 'guest_appt_appointmentfailed',
          );
          if (isUnsure(failure)) tellThatItMayBeBooked(asked, isClient);
          else if (failure.status === 200) {
            if (navigation.isFocused()) askForOtherTime();
            else tellOf(asked, CommonTexts.TIME_TAKEN);
          } else dispatch(setToast({ show: true, message: constants.TOAST_MESSAGE }));
          end(onFailed);
        },
      }),
    );
  });

  return { isBooking, book };
}

/** What has become of a booking whose page was left. */
function tellOf({ SELECTED_SLOT, VISIT_HOSPITAL }: BookingState, title: string) {
  const { day, time } = slotFacts(SELECTED_SLOT, '');
  const message = `${day}, ${time}, ${VISIT_HOSPITAL?.HospitalName}`;
  ask({ title, message, buttons: [{ text: 'Okay' }] });
}

/** The times load anew where they are chosen. */
function askForOtherTime() {
  ask({
    title: CommonTexts.TIME_TAKEN,
    message: CommonTexts.CHOOSE_ANOTHER_TIME,
    buttons: [{ text: 'Okay', onPress: () => goTo('ChoseLocations', { shouldTrackFocus: true }) }],
    cancelable: false,
  });
}

/** A guest has no list of visits: only the hospital knows. */
function tellThatItMayBeBooked(
  { SELECTED_SLOT, VISIT_HOSPITAL }: ScheduleState,
  isClient: boolean,
) {
  const { day, time } = slotFacts(SELECTED_SLOT, '');
  if (isClient) {
    const message = `The connection was lost. Please try again: we’ll look for ${day}, ${time}, before we book anything.`;
    return ask({ title: CommonTexts.MAY_BE_BOOKED, message, buttons: [{ text: 'Okay' }] });
  }
  const { HospitalName = 'the hospital', PhoneNumber } = VISIT_HOSPITAL ?? {};
  const number = getFormattedPhoneNumber(PhoneNumber);
  ask({
    title: CommonTexts.MAY_BE_BOOKED,
    message: `The connection was lost. Please call ${HospitalName}${number && ` at ${number}`} to check on ${day}, ${time}, before you book again.`,
    buttons: [
      { text: 'Okay' },
      ...(number ? [{ text: 'Call', onPress: () => openLink(`tel:${number}`) }] : []),
    ],
  });
}
