import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HospitalMap } from '@/components/hospitals/HospitalMap';
import { LRVLocationItem } from '@/components/hospitals/LRVLocationItem';
import { useHospitalMarks } from '@/components/hospitals/useOwnHospital';
import { getHospitalAddress } from '@/foundation/rules/hospitals';
import { formatPhoneNumber } from '@/foundation/rules/phone';
import { useAppSelector } from '@/store';
import type { HospitalRecord } from '@/store/hospitals/types';
import { CallBar } from './CallBar';
import { HoursTable } from './HoursTable';

interface HospitalProfileProps {
  hospital: HospitalRecord;
  /** What the card shows beyond the hospital. */
  card: Pick<
    ComponentProps<typeof LRVLocationItem>,
    'distance' | 'isBottomButton' | 'onMakeAnAppClick' | 'testID'
  >;
  /** Calls a hospital that also takes bookings online. */
  callControl: ReactNode;
  directions: ReactNode;
}

/** Everything about one hospital: where it is, how to reach it and when it is open. */
export function HospitalProfile({ hospital, card, callControl, directions }: HospitalProfileProps) {
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const marks = useHospitalMarks(hospital);
  const { HospitalId, IsSchedulingDisabled, PhoneNumber } = hospital;

  return (
    <View style={styles.profile}>
      <View>
        <HospitalMap
          hospital={hospital}
          height={190 + CARD_RADIUS}
          accessibilityLabel="Map showing hospital location. tap to explore."
        />
        <View style={styles.card}>
          <LRVLocationItem
            {...card}
            isCallDirectionArrocIconOff
            isLocationDetails
            isDisabled
            isLoggedInUser={isClient}
            {...marks}
            isOnlineScheduling={IsSchedulingDisabled}
            hospitalId={HospitalId}
            hospitalType={hospital.HospitalType}
            locationName={hospital.HospitalName}
            locationAddress={getHospitalAddress({ Hospital: hospital })}
            phoneNumber={formatPhoneNumber(PhoneNumber)}
          />
        </View>
      </View>
      {IsSchedulingDisabled ? (
        <CallBar
          look="orange"
          title="Call to make  an appointment"
          accessibilityLabel="scheduling enabled Call to make  an appointment"
          phoneNumber={PhoneNumber}
        />
      ) : (
        callControl
      )}
      {directions}
      <HoursTable hospital={hospital} />
    </View>
  );
}

/** The map reaches behind the card's round corners. */
const CARD_RADIUS = 20;

const styles = StyleSheet.create({ profile: { gap: 12 }, card: { marginTop: -CARD_RADIUS } });
