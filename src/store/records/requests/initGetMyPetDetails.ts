/*
 * Fetches the preventive care of a pet, names its care areas, and stores both the care and the
 * order of the highlight cards derived from it. A partial reply is stored like a whole one; only a
 * missing reply leaves the state as it was.
 */
import { put } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { callForOpenPet } from '../../home/callForOpenPet';
import { noteLoaded } from '../../loaded';
import { request } from '../../request';
import { nameCareAreas, orderHighlights } from '../preventiveCare';
import { setMyPetInfo, setSortedArray } from '../slice';
import type { PreventiveCare } from '../types';

interface GetMyPetDetails {
  clientId: string | undefined;
  patientId: string | undefined;
  onSuccess: () => void;
  /** Runs before `onSuccess` when only a part of the record came. */
  onError?: () => void;
}

/** Loads what the open pet has due, and the order of its highlight cards. */
export const initGetMyPetDetails = request(
  'MYPET_REDUCER/initGetPreventiveCareForPatient',
  function* initMyPetsApisWorker({ clientId, patientId, onSuccess, onError }: GetMyPetDetails) {
    const { data } = yield* callForOpenPet<PreventiveCare>({
      url: API_URLS.GET_PREVENTIVE_CARE_FOR_PATIENT,
      params: { clientId, patientId },
    });
    if (!data) return onError?.();
    const module = nameCareAreas(data.PreventiveCareModule ?? {});
    const { PreventivecareCheckup, Vaccinations, WeightBodyCondition } = module;
    // An empty `GroupedList` object counts as present. When, say, only `WeightBodyCondition` is
    // missing, `onError` runs first, then the data is stored and `onSuccess` runs too.
    const isWhole = PreventivecareCheckup && Vaccinations?.GroupedList && WeightBodyCondition;
    if (!isWhole) onError?.();
    noteLoaded(`care of ${patientId}`);
    yield* put(setSortedArray(orderHighlights(module)));
    yield* put(setMyPetInfo({ ...data, PreventiveCareModule: module }));
    onSuccess();
  },
);
