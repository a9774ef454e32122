/*
 * Asks for the client's pets, turns each into the app's form and derives from them two lists and
 * two facts about the client. Everything goes into the home slice before success is reported.
 * Without an array as the reply, the lists and facts stay as they were and are only marked as old.
 */
import { call, put, select } from 'typed-redux-saga';
import { getWebRoot } from '@/foundation/config';
import { getPetsOfMeridorHospital, sortByBirthDay, sortByName } from '@/foundation/rules/petLists';
import { API_URLS } from '@/foundation/tables/endpoints';
import { askForList } from '../../api/askForList';
import { noteLoaded } from '../../loaded';
import { request } from '../../request';
import type { RootState } from '../../slices';
import { toPetItem } from '../petItem';
import {
  setAllPetList,
  setIsPetListOld,
  setIsMeridorClient,
  setIsVWP,
  setPetList,
  setPetListLoading,
} from '../slice';
import type { PetItem } from '../types';

interface FetchPetList {
  clientId: string | undefined;
  userId: string | undefined;
  onSuccess?: () => void;
  onFailed?: () => void;
  /** No page waits for the pets: the user hears of no failure. */
  isQuiet?: boolean;
}

/** Loads the client's pets, and what they say about the client. */
export const initFetchPetList = request(
  'HOME_REDUCER/initGetPetList',
  function* initFetchPetListWorker({ clientId, userId, onSuccess, onFailed }: FetchPetList) {
    yield* put(setPetListLoading(true));
    const { ENV } = yield* select((state: RootState) => state.PERSIST_REDUCER);
    const webRoot = yield* call(getWebRoot, ENV);
    const { data } = yield* askForList<PetItem>({
      url: API_URLS.GET_MOBILE_PATIENT_DETAILS_FOR_MOBILE,
      params: { clientId, userId },
    });
    yield* put(setPetListLoading(false));
    // Set on both outcomes, so a later success takes the mark away again.
    yield* put(setIsPetListOld(!Array.isArray(data)));
    if (!Array.isArray(data)) return onFailed?.();

    noteLoaded('pets');
    const pets = data.map((pet) => toPetItem(pet, webRoot));
    const shownPets = sortByBirthDay(pets, true);
    // Counts all pets, hidden ones too, whereas the wellness plan below is looked for only among
    // the shown ones.
    yield* put(setIsMeridorClient(getPetsOfMeridorHospital(pets).length > 0));
    yield* put(setIsVWP({ data: shownPets.some(({ IsVWP }) => IsVWP === true) }));
    yield* put(setPetList({ data: shownPets }));
    // The birthday order runs first because it adds fields to the pets; the order by name then
    // decides. The reducer also refreshes the open pet from this list.
    yield* put(setAllPetList({ data: sortByName(sortByBirthDay(pets, false)) }));
    onSuccess?.();
  },
  { latestOnly: true },
);
