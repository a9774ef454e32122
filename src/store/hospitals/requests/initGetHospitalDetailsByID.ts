import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';
import { setSelectedHospitals } from '../../scheduling/slice';
import type { HospitalRecord } from '../types';

interface HospitalDetails {
  /** A push message brings it as text. */
  hospitalId: number | string;
  onSuccess?: (hospital: HospitalRecord) => void;
  onFailed?: () => void;
  /** The caller tells of a failure. */
  isQuiet?: boolean;
}

/** Selects a hospital of which only the id is known. */
export const initGetHospitalDetailsByID = request(
  'SCHEDULE_REDUCER/initGetHospitalDetailsByID',
  function* initGetHospitalsDetailsWorker({ hospitalId, onSuccess, onFailed }: HospitalDetails) {
    const { data } = yield* callApi<HospitalRecord>({
      url: API_URLS.GET_HOSPITAL_DETAILS,
      params: { hospitalId },
    });
    if (!data?.HospitalId) return onFailed?.();
    const hospital = { ...data, isSlotLoading: true, TimeSlotsForHospital: [] };
    yield* put(setSelectedHospitals(hospital));
    onSuccess?.(hospital);
  },
);
