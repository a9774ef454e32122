import { API_URLS } from '@/foundation/tables/endpoints';
import { callApi } from '../../api';
import { request } from '../../request';

interface UpdateHiddenPets {
  petId: string;
  /** Without domain. */
  userName: string;
  showOrHide: 'Show' | 'Hide';
  onSuccess: () => void;
  onError: () => void;
}

/** Has the services archive a pet, or bring it back. */
export const initUpdateHiddenPets = request(
  'MY_PETS_SETTINGS_REDUCER/UpdateHiddenPets',
  function* initUpdateHiddenPetsApisWorker(payload: UpdateHiddenPets) {
    const { petId, userName, showOrHide, onSuccess, onError } = payload;
    const { failure } = yield* callApi({
      url: API_URLS.UPDATE_HIDDEN_PETS,
      params: { usrName: `extranet\\${userName}`, petId, showOrHide },
    });
    if (failure) return onError();
    onSuccess();
  },
);
