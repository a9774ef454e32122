import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionItems } from '@/components/appointments/ActionItems';
import { ActionItemSheet } from '@/components/appointments/ActionItemSheet';
import { bookActionItem } from '@/components/appointments/bookActionItem';
import { useOwnHospital } from '@/components/appointments/useOwnHospital';
import { IconAssets } from '@/components/assets';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { CardButton } from '@/components/core/CardButton';
import { SectionTitle } from '@/components/core/SectionTitle';
import { EmergencySheet } from '@/components/emergency/EmergencySheet';
import { useSheet } from '@/components/overlays/useSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { isBookedByPhone } from '@/foundation/rules/actionItems';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { tID } from '@/foundation/theme/scaling';
import { TAB_BAR_ROOM } from '@/foundation/theme/tabBarRoom';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { setBiometricsConfirmed } from '@/store/app/persistSlice';
import type { RecommendedAppointment } from '@/store/home/types';
import {
  setScreenForAddNewPetClose,
  setScreenOnClose,
  setSelectedHospitals,
  setSkipLocation,
} from '@/store/scheduling/slice';
import { FingerPrintSuccessModal } from '../cards/FingerPrintSuccessModal';
import { openEmergency } from '../openEmergency';
import { ActionItemsSheet } from './ActionItemsSheet';
import { BirthdayLayer } from './BirthdayLayer';
import { FindBar } from './FindBar';
import { HomeHeader } from './HomeHeader';
import { LoadingRows } from './LoadingRows';
import { MyLocation } from './MyLocation';
import { PetsRow } from './PetsRow';
import { UpcomingAppointments } from './UpcomingAppointments';
import { useHomeData } from './useHomeData';
import { useReportCards } from './useReportCards';

/** The first page of a client: the pets, what is coming up for them, and what they are due for. */
export default function Home() {
  const dispatch = useAppDispatch();
  const data = useHomeData();
  const { hospital } = useOwnHospital();
  const hasActionItems = useAppSelector(
    (state) => state.HOME_REDUCER.recommendedAppointments.length > 0,
  );
  const hasNewBiometrics = useAppSelector((state) => state.PERSIST_REDUCER.IS_BIOMETRICS_CONFIRMED);
  /** A suggested visit stands for its own details. */
  const { sheet, openSheet, closeSheet } = useSheet<
    'emergency' | 'actionItems' | 'biometrics' | RecommendedAppointment
  >();
  useReportCards();

  useEffect(() => {
    if (!hasNewBiometrics) return;
    fireAnalyticEvent('BiometricLogin_EnabledSuccess');
    openSheet('biometrics');
    dispatch(setBiometricsConfirmed(false));
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [hasNewBiometrics]);

  const startScheduling = () => {
    dispatch(setScreenOnClose('Home'));
    dispatch(setScreenForAddNewPetClose('Home'));
    dispatch(setSelectedHospitals(hospital));
    dispatch(setSkipLocation(true));
    goTo('WhoAreWeScheduling');
    fireAnalyticEvent('client_appt_start_step1');
  };

  const chooseActionItem = (item: RecommendedAppointment) => {
    fireAnalyticEvent('Action_Item_Click');
    if (isBookedByPhone(item)) return openSheet(item);
    closeSheet();
    bookActionItem(item, 'Home');
  };

  return (
    <SafeAreaContainerView flex={1} bg={Theme.colors.background.secondary}>
      <ScrollContainerView testID={tID('home/scroll-view')}>
        <View style={styles.page}>
          <HomeHeader
            isLoading={data.actionItems === 'loading'}
            onActionItems={() => openSheet('actionItems')}
            onEmergency={() => openEmergency(() => openSheet('emergency'))}
          />
          <FindBar />
          <PetsRow progress={data.pets} onRetry={data.reloadPets} />
          <UpcomingAppointments
            progress={data.appointments}
            onRetry={data.loadAppointments}
            onSchedule={startScheduling}
          />
          {(data.actionItems === 'loading' || hasActionItems) && (
            <View style={styles.section}>
              <SectionTitle icon={IconAssets.flag}>Action items</SectionTitle>
              {data.actionItems === 'loading' ? (
                <LoadingRows />
              ) : (
                <ActionItems onChoose={chooseActionItem} />
              )}
            </View>
          )}
          {hospital && <MyLocation hospital={hospital} onSchedule={startScheduling} />}
          <CardButton
            type="buttonWithBlueIcon"
            title={HomeTexts.SEARCHSHOW}
            iconSrc={IconAssets.searchIcon}
            accessibilityHint="Tap here to fint Lorvane location"
            testID={tID('dashboard/findlocation-btn')}
            onPress={() => {
              fireAnalyticEvent('Find_Location_Click');
              goTo('FindNearByLocation');
            }}
          />
        </View>
      </ScrollContainerView>

      <EmergencySheet host="Home" visible={sheet === 'emergency'} onClose={closeSheet} />
      <ActionItemsSheet
        visible={sheet === 'actionItems'}
        progress={data.actionItems}
        onRetry={data.reloadActionItems}
        onChoose={chooseActionItem}
        onClose={closeSheet}
      />
      <ActionItemSheet
        item={typeof sheet === 'object' ? sheet : undefined}
        onClose={closeSheet}
        onBook={(item) => {
          closeSheet();
          bookActionItem(item, 'Home');
        }}
      />
      <FingerPrintSuccessModal status={sheet === 'biometrics'} onClose={closeSheet} />
      <BirthdayLayer />
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, padding: 20, paddingTop: 12, paddingBottom: TAB_BAR_ROOM },
  section: { gap: 12 },
});
