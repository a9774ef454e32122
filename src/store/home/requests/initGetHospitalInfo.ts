import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { devicePosition } from '../../hospitals/devicePosition';
import type { HospitalRecord } from '../../hospitals/types';
import { request } from '../../request';
import { setHospitalInfo, setLastHospitalInfo } from '../slice';

interface GetHospitalInfo {
  /** Where hospitals are looked for; by default around the device. */
  lat?: number;
  long?: number;
  /** The service knows the user by the sign-in. */
  userName?: string;
}

/** Null or an empty record where the client has no such hospital. */
type Hospital = HospitalRecord | Record<string, never> | null;

/** Loads the client's preferred hospital, and that of the last visit. */
export const initGetHospitalInfo = request(
  'HOME_REDUCER/initGetHospital',
  function* initGetHospitalInfoWorker({ lat, long }: GetHospitalInfo) {
    const device = yield* devicePosition();
    const { data } = yield* callApi<{ PreferredHospital: Hospital; LastVisitedHospital: Hospital }>(
      {
        url: API_URLS.GET_HOSPITAL_INFO,
        params: {
          latitude: lat ?? device.deviceLatitude,
          longitude: long ?? device.devicelongitude,
          ...device,
        },
        // The user hasn't asked for these hospitals, and hears of no failure.
        isQuiet: true,
      },
    );
    if (!data) return;
    const preferred = data.PreferredHospital?.HospitalId;
    yield* put(setHospitalInfo(markPreferred(data.PreferredHospital, preferred)));
    yield* put(setLastHospitalInfo(markPreferred(data.LastVisitedHospital, preferred)));
  },
  { latestOnly: true },
);

function markPreferred(hospital: Hospital, preferred: number | undefined) {
  if (!hospital?.HospitalId) return null;
  return { ...hospital, IsPreferred: hospital.HospitalId === preferred } as HospitalRecord;
}
