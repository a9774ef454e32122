/*
 * Draws a HospitalRow for each hospital given, whether one record or an array, and marks the
 * preferred and the last visited one. The handlers are gathered into one ref shared by the rows,
 * so a parent that passes new functions does not make the memoised rows draw again.
 */
import { isSameHospital } from '@/foundation/rules/hospitals';
import type { HospitalRecord } from '@/store/hospitals/types';
import { HospitalRow, useHospitalHandlers, type HospitalHandlers } from './HospitalRow';

interface LRVHospitalListViewProps extends HospitalHandlers {
  data?: HospitalRecord | HospitalRecord[];
  testId: string;
  isLoggedInUser?: boolean;
  prefferredID?: string | number;
  lastVisitedID?: string | number;
}

/** Hospitals with their free times. */
export function LRVHospitalListView({
  data = [],
  testId,
  isLoggedInUser,
  prefferredID,
  lastVisitedID,
  ...given
}: LRVHospitalListViewProps) {
  const handlers = useHospitalHandlers(given);

  // Flattening one level makes both forms equal: a single record a gives [a], and [a, b] gives [a,
  // b]. Without data the list is empty.
  return [data]
    .flat()
    .map((hospital, index) => (
      <HospitalRow
        key={hospital.HospitalId}
        hospital={hospital}
        index={index}
        testID={`${testId}/locationitem/${index}`}
        isPreffered={isSameHospital(hospital.HospitalId, prefferredID)}
        isLastVisited={isSameHospital(hospital.HospitalId, lastVisitedID)}
        isLoggedInUser={isLoggedInUser}
        handlers={handlers}
      />
    ));
}
