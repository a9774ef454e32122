/*
 * Stores the client's choice at the service, then has the home data fetched again, from which the
 * store learns the new preferred hospital. onSuccess runs before that refresh, so the store may
 * still hold the former one at that moment.
 */
import { put, select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi, change } from '../../api';
import { initGetHospitalInfo } from '../../home/requests';
import { request } from '../../request';
import type { RootState } from '../../slices';
import type { HospitalRecord } from '../types';

interface PreferredHospital {
  hospitalId: number;
  onSuccess?: () => void;
  onFailed?: () => void;
}

/** Makes a hospital the client's preferred one. */
export const initSetPreferredHospital = request(
  'SCHEDULE_REDUCER/initSetPreferredHospital',
  function* initSetPreferredHospitalWorker({ hospitalId, onSuccess, onFailed }: PreferredHospital) {
    const { failure } = yield* change<boolean>(
      { url: API_URLS.GET_SET_PREFERRED_HOSPITAL, params: { hospitalId } },
      { find: () => findPreferred(hospitalId), isDone: Boolean },
    );
    if (failure) return onFailed?.();
    onSuccess?.();

    const { PERSIST_REDUCER, SCHEDULE_REDUCER } = yield* select((state: RootState) => state);
    yield* put(
      initGetHospitalInfo({
        lat: SCHEDULE_REDUCER.CURRENT_LOCATION?.Latitude ?? 0,
        long: SCHEDULE_REDUCER.CURRENT_LOCATION?.Longitude ?? 0,
        userName: PERSIST_REDUCER.USER_INFO?.UserName,
      }),
    );
  },
);

/**
 * Tells whether the choice has reached the service, by comparing the preferred hospital it holds
 * now. No reply gives 'unknown', another hospital or none gives 'not done'. The position can be 0,
 * 0, since only the id is looked at.
 */
function* findPreferred(hospitalId: number) {
  const { data } = yield* callApi<{ PreferredHospital?: HospitalRecord | null }>({
    url: API_URLS.GET_HOSPITAL_INFO,
    params: { latitude: 0, longitude: 0 },
  });
  if (!data) return 'unknown';
  return data.PreferredHospital?.HospitalId === hospitalId ? { data: true } : 'not done';
}
