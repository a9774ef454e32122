import { put } from 'typed-redux-saga';
import { updatePreferredPhoneInClientInfo } from '@/foundation/rules/phone';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { setOwningHospitalInfo, setProfile, setProfileUpdated } from '../../app/persistSlice';
import type { HospitalRecord } from '../../hospitals/types';
import { request } from '../../request';
import type { UserProfile } from '../types';

interface FetchProfile {
  clientId: string | undefined;
  onFailed?: () => void;
  /** No page waits for the record: the user hears of no failure. */
  isQuiet?: boolean;
}

/** Loads the client's record and their hospital. */
export const initFetchProfile = request(
  'HOME_REDUCER/initGetProfile',
  function* initFetchProfileWorker({ clientId, onFailed }: FetchProfile) {
    const { data: profile } = yield* callApi<UserProfile>({
      url: API_URLS.GET_CLIENT,
      params: { clientId },
    });
    if (!profile) return onFailed?.();
    yield* put(setProfile(updatePreferredPhoneInClientInfo(profile)));
    yield* put(setProfileUpdated(true));

    if (!profile.OwningHospitalId) return;
    const { data: hospital } = yield* callApi<HospitalRecord>({
      url: API_URLS.GET_HOSPITAL_DETAILS,
      params: { hospitalId: profile.OwningHospitalId },
    });
    if (hospital) yield* put(setOwningHospitalInfo(hospital));
  },
  // An answer from before a change would bring the old record back.
  { latestOnly: true },
);
