/*
 * Loads the questions of the check-in, then opens a sheet with the first of them, the
 * authorization, over a loading indicator. Agreeing loads the questions again and begins the
 * steps; refusing or closing the sheet leads back to the page before. Each of these closes the
 * sheet first and leaves the navigation to `afterSheet`.
 */
import { useFocusEffect, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useLoad } from '@/components/core/useLoad';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { useSheet } from '@/components/overlays/useSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { PrecheckinTexts } from '@/foundation/tables/texts/PrecheckinTexts';
import { Theme } from '@/foundation/theme/Theme';
import { goBack, beginSteps, type RouteParams } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { initPrecheckinQuestion } from '@/store/appointments/requests';
import type { SvxAppointment } from '@/store/appointments/types';
import { AuthorizationToProvideCare } from '../shared/AuthorizationToProvideCare';
import { showCheckInFailure } from '../shared/showCheckInFailure';

/** Where the check-in for an appointment begins: with the authorization to provide care. */
export default function StartCheckIn() {
  const { params } = useRoute<RouteProp<RouteParams, 'AuthorizationToProvideCare'>>();
  const appointment = params?.appointment;
  // The key makes React mount the component anew for another appointment, so that no state of the
  // sheet is carried over from the one before.
  return <Authorization key={appointment?.appointmentID} appointment={appointment} />;
}

function Authorization({ appointment }: { appointment: SvxAppointment | undefined }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  // Takes the first question of the list. It is undefined while the list is empty, hence the `?.`
  // where its text is read.
  const [authorization] = useAppSelector((state) => state.SCHEDULE_REDUCER.PrecheckinQuestion);
  const { sheet, openSheet, closeSheet, afterSheet } = useSheet<'authorization'>();

  const ask = { clientId, patientId: appointment?.pet?.patientID };

  // Loads the authorization each time that the page comes to the front.
  const [, begin] = useLoad(() => {
    const onSuccess = () => openSheet('authorization');
    const onFailed = () => {
      // The request may fail after the client has moved on. Without this check, the message would
      // appear over another page and `goBack` would leave that page.
      if (!navigation.isFocused()) return;
      showCheckInFailure(2000);
      goBack();
    };
    dispatch(initPrecheckinQuestion({ ...ask, onSuccess, onFailed }));
  });
  // `useFocusEffect` runs its callback again whenever it gets a different function, so `begin`
  // must stay the same between renders or the page would load over and over.
  useFocusEffect(begin);

  // The second request goes without callbacks: with `onSuccess` it would open the sheet again, and
  // with `onFailed` it could send the client back. The steps don't wait for its result.
  const agree = () => {
    fireAnalyticEvent('pre_check_ATPC_agreed');
    // Loads the questions anew: the pet may have got a vaccine while its owner was reading.
    dispatch(initPrecheckinQuestion(ask));
    closeSheet();
    afterSheet(() => beginSteps('Questionnaire1', { key: appointment }));
  };

  // Also serves as the sheet's `backDrop`; that way out sends no event, unlike `refuse`.
  const leave = () => {
    closeSheet();
    afterSheet(goBack);
  };

  const refuse = () => {
    leave();
    fireAnalyticEvent('Pre_check_ATPC_No_CTA');
  };

  return (
    <>
      <ActivityIndicator
        size="small"
        color={Theme.colors.text.orange}
        accessibilityLabel="Loading"
        style={styles.page}
      />
      <LRVBottomSheet
        visible={sheet === 'authorization'}
        hasOwnScroll
        isShowHomeIndicator
        openDropSheetCallout={PrecheckinTexts.AuthorizationToProvideCare}
        closeBtnAccessibilityLabel="Close"
        closeBtnAccessibilityHint="Tap to leave the pre-check"
        backDrop={leave}
      >
        <AuthorizationToProvideCare
          text={authorization?.question}
          petName={appointment?.pet?.name}
          onAgree={agree}
          onCloseModal={refuse}
        />
      </LRVBottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.colors.background.secondary },
});
