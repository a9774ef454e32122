import { cardOf } from '@/components/hospitals/cardOf';
import { LRVLocationItem } from '@/components/hospitals/LRVLocationItem';
import { openHospital } from '@/components/hospitals/openHospital';
import { useAppSelector } from '@/store';
import type { HospitalRecord } from '@/store/hospitals/types';

/** The hospital that knows the client's pets. */
export function OwnHospital({ hospital }: { hospital: HospitalRecord }) {
  const preferredId = useAppSelector((state) => state.HOME_REDUCER.PreferredHospital?.HospitalId);
  const lastVisitedId = useAppSelector(
    (state) => state.HOME_REDUCER.LastVistedHospital?.HospitalId,
  );
  return (
    <LRVLocationItem
      {...cardOf(hospital)}
      isLoggedInUser
      distance={hospital.FormattedDistance || hospital.DistanceFromDeviceLocation}
      isPreffered={hospital.HospitalId === preferredId}
      isLastVisited={hospital.HospitalId === lastVisitedId}
      testID="locationitem/"
      onClick={() => openHospital(hospital)}
    />
  );
}
