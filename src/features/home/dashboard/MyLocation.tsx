/*
 * Shows one hospital as a map with a card overlapping its lower edge. A tap on the map and a tap
 * on the card open the same hospital page, while the card's appointment button reports the click
 * and leaves the scheduling to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { SectionTitle } from '@/components/core/SectionTitle';
import { cardOf } from '@/components/hospitals/cardOf';
import { HospitalMap } from '@/components/hospitals/HospitalMap';
import { LRVLocationItem } from '@/components/hospitals/LRVLocationItem';
import { openHospital } from '@/components/hospitals/openHospital';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TouchableView } from '@/foundation/primitives';
import { getMilesAway } from '@/foundation/rules/hospitals';
import type { HospitalRecord } from '@/store/hospitals/types';

/**
 * The hospital need not be the preferred one: when IsPreferred is false, the card is marked as
 * last visited instead, so exactly one of the two marks is set.
 */
interface MyLocationProps {
  /** The client's preferred hospital. */
  hospital: HospitalRecord;
  onSchedule: () => void;
}

/** The client's hospital: where it is, and the way to a visit there. */
export function MyLocation({ hospital, onSchedule }: MyLocationProps) {
  const showHospital = () => openHospital(hospital);

  return (
    <View style={styles.section}>
      <SectionTitle icon={IconAssets.map_Pin}>My location</SectionTitle>
      <View>
        <TouchableView accessible={false} focusable={false} onPress={showHospital}>
          <HospitalMap
            hospital={hospital}
            height={180 + CARD_RADIUS}
            accessibilityLabel="Map showing hospital location. click to explore."
          />
        </TouchableView>
        <View style={styles.card}>
          <LRVLocationItem
            {...cardOf(hospital)}
            isLoggedInUser
            isPreffered={hospital.IsPreferred}
            isLastVisited={!hospital.IsPreferred}
            isBottomButton
            distance={getMilesAway(hospital)}
            testID="locationitem/"
            onClick={showHospital}
            onMakeAnAppClick={() => {
              // Reported here, before the handover, so the parent's onSchedule needs no event of
              // its own for this button.
              fireAnalyticEvent('Make_Appointment_Click');
              onSchedule();
            }}
          />
        </View>
      </View>
    </View>
  );
}

/** The map reaches behind the card's round corners. */
const CARD_RADIUS = 20;

/**
 * The negative margin pulls the card up by 20 over a map that is 200 high, which leaves 180 of the
 * map in view. Both places use CARD_RADIUS, so they change together.
 */
const styles = StyleSheet.create({ section: { gap: 12 }, card: { marginTop: -CARD_RADIUS } });
