import { isSameHospital } from '@/foundation/rules/hospitals';
import { useAppSelector } from '@/store';
import type { HospitalRecord } from '@/store/hospitals/types';

/** The client's preferred hospital, or else that of the last visit; nothing for a new client. */
export function useOwnHospital() {
  const preferred = useAppSelector((state) => state.HOME_REDUCER.PreferredHospital);
  const lastVisited = useAppSelector((state) => state.HOME_REDUCER.LastVistedHospital);
  const isPreferred = Boolean(preferred?.HospitalId);
  const hospital = isPreferred ? preferred : lastVisited;
  return { hospital: hospital?.HospitalName ? hospital : null, isPreferred };
}

/** Whether a hospital is the client's preferred one or that of the last visit, for its card. */
export function useHospitalMarks({ HospitalId }: Pick<HospitalRecord, 'HospitalId'>) {
  const preferred = useAppSelector((state) => state.HOME_REDUCER.PreferredHospital?.HospitalId);
  const lastVisited = useAppSelector((state) => state.HOME_REDUCER.LastVistedHospital?.HospitalId);
  return {
    isPreffered: isSameHospital(HospitalId, preferred),
    isLastVisited: isSameHospital(HospitalId, lastVisited),
  };
}
