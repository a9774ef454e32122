import { API_URLS } from '@/foundation/tables/endpoints';
import { change } from '../../api';
import { askForPets } from '../../home/askForPets';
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
    const { failure } = yield* change<unknown>(
      {
        url: API_URLS.UPDATE_HIDDEN_PETS,
        params: { usrName: `extranet\\${userName}`, petId, showOrHide },
      },
      { of: petId, find: () => findMoved(petId, showOrHide === 'Hide') },
    );
    if (failure) return onError();
    onSuccess();
  },
);

function* findMoved(petId: string, isHidden: boolean) {
  const pet = (yield* askForPets())?.find(({ PatientGuid }) => PatientGuid === petId);
  if (!pet) return 'unknown';
  return !!pet.PetInformation?.HidePet === isHidden ? { data: true } : 'not done';
}
