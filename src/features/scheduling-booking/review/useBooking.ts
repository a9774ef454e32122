import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { constants } from '@/foundation/tables/messages';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { useAppDispatch, useAppSelector, type RootState } from '@/store';
import { setIsLoadingMakeAnAppointment, setToast } from '@/store/app/appSlice';
import { initSetAppointments } from '@/store/appointments/requests';
import { initMakeAnAppointment } from '@/store/booking/requests';
import { setReschedule } from '@/store/scheduling/slice';

interface BookingEnds {
  onBooked: () => void;
  /** The user has been told. */
  onFailed?: () => void;
}

/** Books the visit that the wizard has put together, once. */
export function useBooking({ onBooked, onFailed }: BookingEnds) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const isBooking = useAppSelector((state) => state.APP_REDUCER.IS_LOADING_MAKE_AN_APPOINTMENT);
  // Nobody may change the visit while it is being booked: the confirmation shows what stands here.
  usePreventRemove(isBooking, () => {});

  const book = () => {
    const { APP_REDUCER, PERSIST_REDUCER, SCHEDULE_REDUCER } = store.getState();
    // A second tap comes before the button is gone, or while the confirmation slides in.
    if (APP_REDUCER.IS_LOADING_MAKE_AN_APPOINTMENT || !navigation.isFocused()) return;

    const isClient = PERSIST_REDUCER.IS_AUTHORIZED;
    const doctor = SCHEDULE_REDUCER.SELECTED_SLOT.DoctorDisplayName;
    fireAnalyticEvent(isClient ? 'client_appt_bookappt_step9' : 'guest_appt_bookappt_step10');
    dispatch(setIsLoadingMakeAnAppointment(true));
    dispatch(
      initMakeAnAppointment({
        SCHEDULE_REDUCER,
        PERSIST_REDUCER,
        DoctorName: doctor === '' ? CommonTexts.LORVANE_VETERINARIAN : (doctor ?? undefined),
        onAppointmentSuccess() {
          dispatch(setIsLoadingMakeAnAppointment(false));
          const clientId = PERSIST_REDUCER.USER_INFO?.ClientGuid;
          if (clientId) dispatch(initSetAppointments({ clientId }));
          // The confirmation still needs to know which calendar entry is to be moved.
          dispatch(setReschedule(false));
          onBooked();
        },
        onAppointmentFailed() {
          dispatch(setIsLoadingMakeAnAppointment(false));
          fireAnalyticEvent(
            isClient ? 'client_appt_appointmentfailed' : 'guest_appt_appointmentfailed',
          );
          // A refusal, such as for a time that is taken, is announced by nobody else.
          if (!store.getState().APP_REDUCER.SHOW_TOAST) {
            dispatch(setToast({ show: true, message: constants.TOAST_MESSAGE }));
          }
          onFailed?.();
        },
      }),
    );
  };

  return { isBooking, book };
}
