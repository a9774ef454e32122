import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { beginBooking } from '@/components/wizard/beginBooking';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { openDirections } from '@/foundation/device/openDirections';
import { formatPhoneNumber } from '@/foundation/rules/phone';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction, type RouteParams } from '@/navigation';
import { useAppSelector } from '@/store';
import { ActionBar } from './ActionBar';
import { CallBar } from './CallBar';
import { HospitalProfile } from './HospitalProfile';

/** A hospital, with a way to book a visit there. */
export default function HospitalDetails() {
  const { params } = useRoute<RouteProp<RouteParams, 'HospitalDetails'>>();
  const hospital = params?.hospital;
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);

  useEffect(() => {
    fireAnalyticEvent('Location_Details_View');
  }, []);

  useHeaderAction({
    left: {
      icon: IconAssets.ic_blue_back_arrow,
      goTo: 'back',
      testId: tID('findlocations/details/header/left-btn'),
      label: 'Go back',
      hint: 'Tap to go to previous screen',
    },
  });

  const makeAppointment = () => {
    fireAnalyticEvent('Location_Details_Make_Appt_Clicked');
    if (isClient) fireAnalyticEvent('client_appt_start_step1');
    beginBooking({ hospital, returnTo: 'HospitalDetails' });
  };

  if (!hospital) return null;
  const { GoogleMapUrl, PhoneNumber } = hospital;

  return (
    <ScrollContainerView style={styles.screen}>
      <PageColumn style={styles.page}>
        <HospitalProfile
          hospital={hospital}
          card={{
            distance: hospital.Distance && (hospital.FormattedDistance || hospital.Distance),
            isBottomButton: !hospital.IsSchedulingDisabled,
            onMakeAnAppClick: makeAppointment,
            testID: 'locationitem/',
          }}
          callControl={
            <CallBar
              look="lightOrange"
              title={formatPhoneNumber(PhoneNumber) ?? ''}
              accessibilityLabel="scheduling disabled Call hospital"
              phoneNumber={PhoneNumber}
            />
          }
          directions={
            <ActionBar
              look="lightBlue"
              title={CommonTexts.GET_DIRECTIONS}
              icon={IconAssets.direction_NoBg_Icon}
              accessibilityLabel={CommonTexts.GET_DIRECTIONS}
              accessibilityHint="Tap to get directions."
              iconLabel="Get Directions"
              iconHint="Tap to get directions"
              iconTestID="hospitalDetails/directionsIcon"
              onPress={() => {
                fireAnalyticEvent('Location_Details_Get_Directions_Clicked');
                openDirections(GoogleMapUrl ?? '');
              }}
            />
          }
        />
      </PageColumn>
    </ScrollContainerView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 0 },
  screen: { backgroundColor: Theme.colors.background.secondary },
});
