import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { CardButton } from '@/components/core/CardButton';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { openDialPad } from '@/foundation/device/contact';
import { openDirections } from '@/foundation/device/openDirections';
import { formatPhoneNumber } from '@/foundation/rules/phone';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { useAppSelector } from '@/store';
import { HospitalProfile } from './HospitalProfile';

/** The selected hospital, to read while a time is being chosen. */
export default function HospitalDetailOverlayScreen() {
  const hospital = useAppSelector((state) => state.SCHEDULE_REDUCER.SELECTED_HOSPITAL);

  useEffect(() => {
    fireAnalyticEvent('view_hospital_details');
  }, []);

  if (!hospital) return null;
  const { GoogleMapUrl, PhoneNumber } = hospital;

  return (
    <ScrollContainerView style={styles.page}>
      <HospitalProfile
        hospital={hospital}
        card={{ distance: hospital.Distance, testID: 'locationitem' }}
        callControl={
          <CardButton
            type="buttonWithOrangeIcon"
            title={formatPhoneNumber(PhoneNumber) ?? ''}
            iconSrc={IconAssets.call_Icon}
            accessibilityLabel="scheduling disabled Call hospital"
            accessibilityHint="Tap to call the hospital."
            testID={tID('createAccount/verifyIDFailed/customer-service-btn')}
            onPress={() => openDialPad(PhoneNumber ?? '')}
          />
        }
        directions={
          <CardButton
            type="buttonWithBlueIcon"
            title={CommonTexts.GET_DIRECTIONS}
            iconSrc={IconAssets.direction_Icon}
            accessibilityLabel={CommonTexts.GET_DIRECTIONS}
            accessibilityHint="Tap to get directions."
            testID={tID('login/scheduleAppointment')}
            onPress={() => openDirections(GoogleMapUrl ?? '')}
          />
        }
      />
    </ScrollContainerView>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 0 } });
