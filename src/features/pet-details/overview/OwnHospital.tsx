/*
 * Draws one hospital as a list card with its distance and marks, and opens that hospital when
 * tapped.
 */
import { cardOf } from '@/components/hospitals/cardOf';
import { LRVLocationItem } from '@/components/hospitals/LRVLocationItem';
import { openHospital } from '@/components/hospitals/openHospital';
import { useHospitalMarks } from '@/components/hospitals/useOwnHospital';
import { getMilesAway } from '@/foundation/rules/hospitals';
import type { HospitalRecord } from '@/store/hospitals/types';

/** The hospital that knows the client's pets. */
export function OwnHospital({ hospital }: { hospital: HospitalRecord }) {
  // The marks are spread after the fields from cardOf, so they win where both set the same prop.
  const marks = useHospitalMarks(hospital);
  return (
    <LRVLocationItem
      {...cardOf(hospital)}
      isLoggedInUser
      distance={getMilesAway(hospital)}
      {...marks}
      testID="locationitem/"
      onClick={() => openHospital(hospital)}
    />
  );
}
