import { useAppSelector } from '@/store';

/** The client's preferred hospital, or else that of the last visit; nothing for a new client. */
export function useOwnHospital() {
  const preferred = useAppSelector((state) => state.HOME_REDUCER.PreferredHospital);
  const lastVisited = useAppSelector((state) => state.HOME_REDUCER.LastVistedHospital);
  const hospital = preferred ?? lastVisited;
  return { hospital: hospital?.HospitalName ? hospital : null, isPreferred: Boolean(preferred) };
}
