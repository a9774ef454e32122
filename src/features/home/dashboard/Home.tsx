/*
 * Builds the page of a signed-in client and ties together its loads, its sheets and the ways into
 * a booking. Pets, visits and suggested visits load separately, each with a progress and a retry
 * that go down as props, so a failure in one section leaves the others in place. One `sheet` value
 * decides which of the sheets is visible, so opening one replaces another. Whenever the page gains
 * focus, it clears what earlier screens left in the store, as far as no open booking needs it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionItemSheet } from '@/components/appointments/ActionItemSheet';
import { bookActionItem } from '@/components/appointments/bookActionItem';
import { IconAssets } from '@/components/assets';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { CardButton } from '@/components/core/CardButton';
import { useFresh } from '@/components/core/useFresh';
import { useLoad } from '@/components/core/useLoad';
import { EmergencySheet } from '@/components/emergency/EmergencySheet';
import { openEmergency } from '@/components/emergency/openEmergency';
import { useOwnHospital } from '@/components/hospitals/useOwnHospital';
import { useSheet } from '@/components/overlays/useSheet';
import { usePetList } from '@/components/pets/usePetList';
import { beginBooking } from '@/components/wizard/beginBooking';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { isBookedByPhone } from '@/foundation/rules/actionItems';
import { getCareTalkNowPlanInfo } from '@/foundation/rules/plans';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, isBookingOpen } from '@/navigation';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { setBiometricsConfirmed } from '@/store/app/persistSlice';
import { initSetAppointments } from '@/store/appointments/requests';
import { initGetRecommendedAppointments } from '@/store/home/requests';
import { setCareTalkNowInfo } from '@/store/home/slice';
import type { RecommendedAppointment } from '@/store/home/types';
import { resetMyPet } from '@/store/records/slice';
import { clearScheduleData } from '@/store/scheduling/slice';
import { FingerPrintSuccessModal } from '../cards/FingerPrintSuccessModal';
import { ActionItemsSheet } from './ActionItemsSheet';
import { BirthdayLayer } from './BirthdayLayer';
import { FindBar } from './FindBar';
import { followDevice } from './followDevice';
import { HomeHeader } from './HomeHeader';
import { MyLocation } from './MyLocation';
import { PetsRow } from './PetsRow';
import { SuggestedVisits } from './SuggestedVisits';
import { UpcomingAppointments } from './UpcomingAppointments';
import { useCatchUp } from './useCatchUp';
import { useReportCards } from './useReportCards';

/** The first page of a client: the pets, what is coming up for them, and what they are due for. */
export default function Home() {
  const dispatch = useAppDispatch();
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid);
  const userId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.UserMembershipId);
  const petList = useAppSelector((state) => state.HOME_REDUCER.PetList);
  const { hospital } = useOwnHospital();
  const hasNewBiometrics = useAppSelector((state) => state.PERSIST_REDUCER.IS_BIOMETRICS_CONFIRMED);
  /** One of the named sheets, or a suggested visit, whose details open then. */
  const { sheet, openSheet, closeSheet } = useSheet<
    'emergency' | 'actionItems' | 'biometrics' | RecommendedAppointment
  >();
  const [pets, loadPets] = usePetList();
  // Both places that list the items, the page and the sheet, share this progress and this retry,
  // so a retry in one shows in the other.
  const [actionItems, loadActionItems] = useLoad((onSuccess, onFailed) => {
    dispatch(initGetRecommendedAppointments({ clientId, userId, onSuccess, onFailed }));
  });
  // This request names its second callback `onFailure`, while the one above takes `onFailed`.
  const [visits, loadVisits] = useLoad((onSuccess, onFailure) => {
    dispatch(initSetAppointments({ clientId, onSuccess, onFailure }));
  });
  const paddingBottom = useLowerEdge();
  useReportCards();
  // The condition holds the visits back until a client is known, as the request needs the ID.
  useFresh(loadVisits, clientId !== undefined);
  // Like the pets, the items are loaded anew on the return to the app, but not on the way back from a pet.
  useFresh(loadActionItems, false);
  useCatchUp(loadPets, loadActionItems);

  useEffect(() => {
    // Read straight from the store and not through a selector, so that arriving items don't run
    // the effect again; an empty answer can't start a loop of requests. Items already known are
    // kept: with three in the store nothing is requested on mount, with none the load starts.
    const { recommendedAppointments } = store.getState().HOME_REDUCER;
    if (clientId && recommendedAppointments.length === 0) loadActionItems();
  }, [clientId, loadActionItems]);

  // `useCallback` is needed here: `useFocusEffect` runs again whenever it gets a new function
  // while the page has focus, so an inline one would clear the scheduling data on each render.
  useFocusEffect(
    useCallback(() => {
      if (!clientId) return;
      // Stands before the check for a booking, so the pet last looked at is dropped in either
      // case.
      dispatch(resetMyPet());
      // A booking open in another tab still needs the place that it searches around.
      if (isBookingOpen()) return;
      // Ends a reschedule that was left halfway: `isReschedule` returns to false and
      // `AppointmentId` to an empty string.
      dispatch(clearScheduleData());
      // What this returns becomes the cleanup of the focus effect, which runs when the page loses
      // focus or unmounts, or when the client changes.
      return followDevice();
    }, [dispatch, clientId]),
  );

  // The stored plan info is derived from the pets, so it is worked out anew with each new list and
  // shouldn't be set apart from it.
  useEffect(() => {
    dispatch(setCareTalkNowInfo(getCareTalkNowPlanInfo(petList)));
  }, [dispatch, petList]);

  // Shows the confirmation once. The flag is persisted, so it has to be cleared here, or the sheet
  // would open again on the next mount. Clearing it runs the effect a second time, which ends at
  // the first line, and the sheet stays open because `sheet` doesn't depend on the flag.
  useEffect(() => {
    if (!hasNewBiometrics) return;
    fireAnalyticEvent('BiometricLogin_EnabledSuccess');
    openSheet('biometrics');
    dispatch(setBiometricsConfirmed(false));
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [hasNewBiometrics]);

  // Serves both the visits section and the card of the own hospital. From the visits section,
  // `hospital` may still be unset.
  const startScheduling = () => {
    beginBooking({ hospital, returnTo: 'Home' });
    fireAnalyticEvent('client_appt_start_step1');
  };

  // Used by the list on the page and by the one in the sheet. An item booked by phone replaces the
  // open sheet with its own details, as `openSheet` sets the same value; any other item closes the
  // sheet first and then goes on to the booking, so the list doesn't stay open behind it.
  const chooseActionItem = (item: RecommendedAppointment) => {
    fireAnalyticEvent('Action_Item_Click');
    if (isBookedByPhone(item)) return openSheet(item);
    closeSheet();
    bookActionItem(item, 'Home');
  };

  // The named sheets are strings and a suggested visit is an object, so `typeof sheet` tells which
  // one is open and gives `ActionItemSheet` its item.
  return (
    <SafeAreaContainerView flex={1} bg={Theme.colors.background.secondary}>
      <ScrollContainerView testID={tID('home/scroll-view')}>
        <View style={[styles.page, { paddingBottom }]}>
          <HomeHeader
            progress={actionItems}
            onActionItems={() => openSheet('actionItems')}
            onEmergency={() => openEmergency(() => openSheet('emergency'))}
          />
          <FindBar />
          <PetsRow progress={pets} onRetry={loadPets} />
          <UpcomingAppointments
            progress={visits}
            onRetry={loadVisits}
            onSchedule={startScheduling}
          />
          <SuggestedVisits
            progress={actionItems}
            onRetry={loadActionItems}
            onChoose={chooseActionItem}
          />
          {hospital && <MyLocation hospital={hospital} onSchedule={startScheduling} />}
          <CardButton
            type="buttonWithBlueIcon"
            title={HomeTexts.SEARCHSHOW}
            iconSrc={IconAssets.searchIcon}
            accessibilityHint="Tap here to fint Lorvane location"
            testID={tID('dashboard/findlocation-btn')}
            onPress={() => {
              // Opens the same finder as `FindBar`, but without route parameters and with an event
              // of its own.
              fireAnalyticEvent('Find_Location_Click');
              goTo('FindNearByLocation');
            }}
          />
        </View>
      </ScrollContainerView>

      <EmergencySheet host="Home" visible={sheet === 'emergency'} onClose={closeSheet} />
      <ActionItemsSheet
        visible={sheet === 'actionItems'}
        progress={actionItems}
        onRetry={loadActionItems}
        onChoose={chooseActionItem}
        onClose={closeSheet}
      />
      <ActionItemSheet
        item={typeof sheet === 'object' ? sheet : undefined}
        onClose={closeSheet}
        onBook={(item) => {
          // Closes the details before the booking starts, in the same order as `chooseActionItem`.
          closeSheet();
          bookActionItem(item, 'Home');
        }}
        finderHint={HomeTexts.SEARCHSHOW}
      />
      <FingerPrintSuccessModal status={sheet === 'biometrics'} onClose={closeSheet} />
      <BirthdayLayer />
    </SafeAreaContainerView>
  );
}

/**
 * The page adds `paddingBottom` after this style, and it wins over the general `padding`: the
 * sides keep 20 and the top 12, while the bottom follows `useLowerEdge`.
 */
const styles = StyleSheet.create({
  page: { gap: 20, padding: 20, paddingTop: 12 },
});
