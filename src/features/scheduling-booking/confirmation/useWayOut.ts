import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { endBooking } from '@/components/wizard/endBooking';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { closePages, leaveTo, startOver } from '@/navigation';
import { useUnfinished } from '@/navigation/unfinished';
import { ask } from '@/platform/alert';
import type { BookedVisit } from '@/store/booking/types';

/** The ways out of the wizard once a visit is booked. Going back is one of them. */
export function useWayOut(
  isClient: boolean,
  { SCREEN_ON_CLOSE: screenOnClose, PARAMS_ON_CLOSE: params }: BookedVisit,
) {
  const navigation = useNavigation();
  // A guest can cancel the visit on no other page.
  useUnfinished(true);

  const close = () => {
    fireAnalyticEvent(isClient ? 'client_appt_step8_close' : 'Guest_Appt_Close');
    if (!isClient) fireAnalyticEvent('guest_appt_seesoon_step11');
    endBooking();
    if (!isClient) return leaveTo(screenOnClose);
    closePages('YouAreAllSet');
    startOver('ScheduleStack');
  };

  usePreventRemove(true, ({ data: { action } }) => {
    if (!['GO_BACK', 'POP'].includes(action.type)) navigation.dispatch(action);
    else if (isClient) close();
    else askGuest(close);
  });

  const leaveCancelled = () => {
    if (!isClient) return leaveTo('Login');
    // The page of an appointment whose move led here may lie below: once cancelled, it has nothing to show.
    closePages('AppointmentDetails');
    if (screenOnClose === 'AppointmentDetails') return leaveTo('AppointmentStack');
    leaveTo(screenOnClose, { referer: 'loggedInUser', ...params });
  };

  return { close, leaveCancelled };
}

/** Asks a guest who goes back: he would leave the only page where the visit can be cancelled. */
const askGuest = (leave: () => void) =>
  ask({
    title: CommonTexts.LEAVE_CONFIRMATION,
    message: CommonTexts.CANCEL_HERE_OR_CALL,
    buttons: [
      { text: CommonTexts.NO, style: 'cancel' },
      { text: CommonTexts.YES, onPress: leave },
    ],
    cancelable: true,
  });
