import {
  CommonActions,
  StackActions,
  useNavigation,
  usePreventRemove,
  useRoute,
} from '@react-navigation/native';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { leaveWizard, type RouteName } from '@/navigation';
import { useAppDispatch } from '@/store';
import { clearScheduleData, setHealthCertificateChecked } from '@/store/scheduling/slice';

/** The ways out of the wizard once a visit is booked. Going back is one of them. */
export function useWayOut(isClient: boolean, screenOnClose: RouteName) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { key } = useRoute();

  const close = () => {
    fireAnalyticEvent(isClient ? 'client_appt_step8_close' : 'Guest_Appt_Close');
    if (!isClient) fireAnalyticEvent('guest_appt_seesoon_step11');
    dispatch(setHealthCertificateChecked(false));
    dispatch(clearScheduleData());
    if (!isClient) return leaveWizard(screenOnClose);
    // Begins both tabs anew: no step of the wizard stays open in either.
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'ScheduleStack' }] }));
  };

  // Below lies the review, whose button would book again.
  usePreventRemove(true, ({ data: { action } }) => {
    if (['GO_BACK', 'POP'].includes(action.type)) close();
    else navigation.dispatch(action);
  });

  const leaveCancelled = () => {
    if (!isClient) return leaveWizard('Login');
    // An appointment that was moved here and then cancelled has no details any more.
    const target = screenOnClose === 'AppointmentDetails' ? 'AppointmentStack' : screenOnClose;
    leaveWizard(target, { referer: 'loggedInUser' });
    // When that is in another tab, the cancelled visit must not wait in this one.
    if (navigation.getState()?.routes.some((route) => route.key === key)) {
      navigation.dispatch(StackActions.popToTop());
    }
  };

  return { close, leaveCancelled };
}
