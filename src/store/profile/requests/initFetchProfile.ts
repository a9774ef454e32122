import { put, select } from 'typed-redux-saga';
import { updatePreferredPhoneInClientInfo } from '@/foundation/rules/phone';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { setOwningHospitalInfo, setProfile, setProfileUpdated } from '../../app/persistSlice';
import type { HospitalRecord } from '../../hospitals/types';
import { request } from '../../request';
import { currentSignIn } from '../../signin/currentSignIn';
import type { UserProfile } from '../types';

/** Loads the client's record and their hospital. */
export const initFetchProfile = request(
  'HOME_REDUCER/initGetProfile',
  function* initFetchProfileWorker({ clientId }: { clientId: string | undefined }) {
    const signIn = yield* select(currentSignIn);
    const { data: profile } = yield* callApi<UserProfile>({
      url: API_URLS.GET_CLIENT,
      params: { clientId },
    });
    // Who has signed out meanwhile must leave nothing behind.
    if (!profile || (yield* select(currentSignIn)) !== signIn) return;
    yield* put(setProfile(updatePreferredPhoneInClientInfo(profile)));
    yield* put(setProfileUpdated(true));

    if (!profile.OwningHospitalId) return;
    const { data: hospital } = yield* callApi<HospitalRecord>({
      url: API_URLS.GET_HOSPITAL_DETAILS,
      params: { hospitalId: profile.OwningHospitalId },
    });
    if (!hospital || (yield* select(currentSignIn)) !== signIn) return;
    yield* put(setOwningHospitalInfo(hospital));
  },
);
