import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import { useStore } from 'react-redux';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { constants } from '@/foundation/tables/messages';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { goTo } from '@/navigation';
import { ask } from '@/platform/alert';
import { useAppDispatch, useAppSelector, type RootState } from '@/store';
import { setIsLoadingMakeAnAppointment, setToast } from '@/store/app/appSlice';
import { initSetAppointments } from '@/store/appointments/requests';
import { initMakeAnAppointment } from '@/store/booking/requests';
import type { BookedVisit } from '@/store/booking/types';
import { endReschedule } from '@/store/scheduling/slice';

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
  const isBooking = useAppSelector((state) => state.APP_REDUCER.IS_LOADING_MAKE_AN_APPOINTMENT);
  const hasNoAnswer = useRef(false);
  // Who goes back meanwhile would see nothing of how it ends.
  usePreventRemove(isBooking, () => {});

  const book = () => {
    const { APP_REDUCER, PERSIST_REDUCER, SCHEDULE_REDUCER: sent } = store.getState();
    // A second tap comes before the button is gone, or while the confirmation slides in.
    if (APP_REDUCER.IS_LOADING_MAKE_AN_APPOINTMENT || !navigation.isFocused()) return;

    const isClient = PERSIST_REDUCER.IS_AUTHORIZED;
    if (isClient && !sent.PetItem && !sent.isReschedule) return goTo('WhoAreWeScheduling');
    const doctor = sent.SELECTED_SLOT.DoctorDisplayName;
    fireAnalyticEvent(isClient ? 'client_appt_bookappt_step9' : 'guest_appt_bookappt_step10');
    dispatch(setIsLoadingMakeAnAppointment(true));
    dispatch(
      initMakeAnAppointment({
        SCHEDULE_REDUCER: sent,
        PERSIST_REDUCER,
        mayBeBooked: hasNoAnswer.current,
        DoctorName: doctor === '' ? CommonTexts.LORVANE_VETERINARIAN : (doctor ?? undefined),
        onAppointmentSuccess() {
          dispatch(setIsLoadingMakeAnAppointment(false));
          dispatch(endReschedule());
          const clientId = PERSIST_REDUCER.USER_INFO?.ClientGuid;
          if (clientId) dispatch(initSetAppointments({ clientId }));
          // A push message may have opened a page that clears the store: what was sent counts.
          const { Appointment, cancelAppointment } = store.getState().SCHEDULE_REDUCER;
          onBooked({
            ...sent,
            cancelAppointment,
            Appointment: sent.isReschedule ? sent.MOVED_APPOINTMENT : Appointment,
          });
        },
        onAppointmentFailed({ status }) {
          dispatch(setIsLoadingMakeAnAppointment(false));
          hasNoAnswer.current = status === null;
          fireAnalyticEvent(
            isClient ? 'client_appt_appointmentfailed' : 'guest_appt_appointmentfailed',
          );
          if (status === 200) askForOtherTime();
          else if (!store.getState().APP_REDUCER.SHOW_TOAST) {
            dispatch(setToast({ show: true, message: constants.TOAST_MESSAGE }));
          }
          onFailed?.();
        },
      }),
    );
  };

  return { isBooking, book };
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
