/*
 * Fetches the record center, stores it with its date groups, and then decides what becomes of the
 * filters: choices are applied again to the new records, or fresh filters are built from them, or
 * the ones in the state are left alone. A reply without all needed lists is still stored, but
 * leaves the filter choices untouched and ends in `onFail`.
 */
import { put, select } from 'typed-redux-saga';
import { API_URLS } from '@/foundation/tables/endpoints';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { callForOpenPet } from '../../home/callForOpenPet';
import { setIsRecordScreenLoading } from '../../home/slice';
import { noteLoaded } from '../../loaded';
import { request } from '../../request';
import type { RootState } from '../../slices';
import { addDateGroups } from '../dateGroups';
import { hasChoices } from '../filters/filterRecords';
import { generateFilterData } from '../filters/generateFilterData';
import { setFiltersData, setPetRecordCenterDetails, setTempFiltersData } from '../slice';
import type { RecordCenter } from '../types';
import { applyFilters } from './initFilterAction';

const { MedicalSummaries } = RecordCategoryId;

interface GetRecordCenterDetails {
  clientId: string | undefined;
  patientId: string | undefined;
  /** A list is in front, and stays narrowed to what was chosen. */
  keepsChoices?: boolean;
  onSuccess?: () => void;
  onFail?: () => void;
  isQuiet?: boolean;
}

/** Loads all records of the open pet, and what they can be narrowed by. */
export const initGetRecordCenterDetails = request(
  'MYPET_REDUCER/initGetPetRecordCenterDetails',
  function* initGetPetRecordCenterDetailsApisWorker(payload: GetRecordCenterDetails) {
    const { clientId, patientId, keepsChoices, onSuccess, onFail } = payload;
    const before = yield* select(myPet);
    const { data } = yield* callForOpenPet<Partial<RecordCenter>>({
      url: API_URLS.GET_PET_RECORD_CENTER_DETAILS,
      params: { clientId, patientId },
    });
    // Read again after the call, since the user may have filtered and the boarder's record may
    // have arrived meanwhile. It must also precede the store below, which sets FILTERED_CATEGORY
    // to null.
    const { BOARDERS_DETAILS, FILTERS, TEMP_FILTERS, FILTERED_CATEGORY } = yield* select(myPet);
    // TEMP_FILTERS is compared by reference; a changed object counts only if some category in it
    // has choices.
    const hasChosenMeanwhile =
      TEMP_FILTERS !== before.TEMP_FILTERS && Object.values(TEMP_FILTERS).some(hasChoices);
    const records = wholeCenter(data);
    const shown = records ?? data;
    if (shown) yield* put(setPetRecordCenterDetails(addDateGroups(shown, BOARDERS_DETAILS)));
    // The list of reports stays narrowed when a report that was just requested has it loaded anew.
    if (records && hasChoices(TEMP_FILTERS[MedicalSummaries])) {
      // `applyFilters` reads the records from the state, so it has to follow the store above.
      yield* applyFilters(MedicalSummaries, TEMP_FILTERS);
    } else if (records && FILTERED_CATEGORY && (keepsChoices || hasChosenMeanwhile)) {
      yield* applyFilters(FILTERED_CATEGORY, FILTERS);
    } else if (records && !hasChosenMeanwhile) yield* offerFilters(records);
    yield* put(setIsRecordScreenLoading(false));
    // Only a whole reply is noted as loaded.
    if (records) noteLoaded(`records of ${patientId}`);
    if (records) onSuccess?.();
    else onFail?.();
  },
);

const myPet = (state: RootState) => state.MY_PET_REDUCER;

function* offerFilters(records: RecordCenter) {
  const filters = generateFilterData(records);
  yield* put(setFiltersData(filters));
  yield* put(setTempFiltersData(filters));
}

const neededLists = [
  'ListLabResults',
  'LabResults',
  'VaccinesList',
  'Medications',
  'MedicationsList',
] as const;

const noRecords: RecordCenter = {
  VisitDetails: [],
  ListLabResults: {},
  LabResults: [],
  Vaccines: {},
  VaccinesList: [],
  Medications: {},
  MedicationsList: [],
};

/** Nothing when the reply lacks a list that is needed. An empty list may come as null. */
function wholeCenter(reply: Partial<RecordCenter> | undefined): RecordCenter | undefined {
  // A key that is absent fails the check, while a null one passes. VisitDetails and Vaccines
  // aren't checked: when missing, they become empty.
  if (!reply || neededLists.some((list) => reply[list] === undefined)) return undefined;
  // Null lists are dropped so that the defaults fill them: `LabResults: null` comes out as `[]`.
  const came = Object.entries(reply).filter(([, list]) => list as unknown);
  return { ...noRecords, ...Object.fromEntries(came) };
}
