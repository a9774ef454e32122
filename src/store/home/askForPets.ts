import { select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { askForList } from '../api/askForList';
import type { RootState } from '../slices';
import type { PetItem } from './types';

/** The client's pets as the services list them; nothing when they can't be had. */
export function* askForPets() {
  const { USER_INFO } = yield* select((state: RootState) => state.PERSIST_REDUCER);
  const { data } = yield* askForList<PetItem>({
    url: API_URLS.GET_MOBILE_PATIENT_DETAILS_FOR_MOBILE,
    params: { clientId: USER_INFO?.ClientGuid, userId: USER_INFO?.UserMembershipId },
  });
  return Array.isArray(data) ? data : undefined;
}
