import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { fieldSetter } from '../fieldSetter';
import type {
  BoarderRecord,
  HighlightOrderEntry,
  PaymentDetails,
  PetHistory,
  PetRecordCenter,
  PreventiveCare,
  RecordFilters,
  VisitSummary,
} from './types';

/** The health records of the pet that is open. */
export interface MyPetState {
  MYPETS_DETAILS: PreventiveCare | null;
  /** The order of the highlight cards. */
  SORTED_ARRAY: HighlightOrderEntry[];
  PAYMENT_DETAILS: PaymentDetails;
  BOARDERS_DETAILS: BoarderRecord | null;
  PET_RECORD_CENTER_DETAILS: PetRecordCenter | null;
  /** The record center as the lists show it. */
  PET_RECORD_CENTER_DETAILS_FILTER: PetRecordCenter | null;
  /** The category whose choices the shown copy follows; none after a load or a clear. */
  FILTERED_CATEGORY: RecordCategoryId | null;
  PET_HISTORY_BY_DESCRIPTION: PetHistory | null;
  FILTERS: RecordFilters;
  /** The choices being edited. */
  TEMP_FILTERS: RecordFilters;
  SELECTED_VISIT: VisitSummary | null;
  VACCINATION_DETAILS: unknown;
}

const noFilters: RecordFilters = {
  [RecordCategoryId.MedicalSummaries]: null,
  [RecordCategoryId.VisitSummaries]: null,
  [RecordCategoryId.TherapyReports]: null,
  [RecordCategoryId.Invoices]: null,
  [RecordCategoryId.LabRecords]: null,
  [RecordCategoryId.Medications]: null,
  [RecordCategoryId.Vaccines]: null,
  [RecordCategoryId.BoarderAndGroomer]: null,
  [RecordCategoryId.VisitHistory]: null,
};

export const noPayment: PaymentDetails = {
  renewal_date: '',
  renewal_status: '',
  next_payment: '',
  last_payment: '',
  amount_of_last_payment: '',
  preferred_payment_day: '',
  auto_renewal: false,
  EnPDFLink: '',
  EsPDFLink: '',
};

const initialState: MyPetState = {
  MYPETS_DETAILS: null,
  SORTED_ARRAY: [],
  PAYMENT_DETAILS: noPayment,
  BOARDERS_DETAILS: null,
  PET_RECORD_CENTER_DETAILS: null,
  PET_RECORD_CENTER_DETAILS_FILTER: null,
  FILTERED_CATEGORY: null,
  PET_HISTORY_BY_DESCRIPTION: null,
  FILTERS: noFilters,
  TEMP_FILTERS: noFilters,
  SELECTED_VISIT: null,
  VACCINATION_DETAILS: [],
};

const set = fieldSetter<MyPetState>();

export const myPetSlice = createSlice({
  name: 'MY_PET_REDUCER',
  initialState,
  reducers: {
    setMyPetInfo: set('MYPETS_DETAILS'),
    setPaymentDetails: set('PAYMENT_DETAILS'),
    setVaccinationsInfo(
      state,
      { payload }: PayloadAction<Pick<MyPetState, 'VACCINATION_DETAILS'>>,
    ) {
      state.VACCINATION_DETAILS = payload.VACCINATION_DETAILS;
    },
    setSortedArray: set('SORTED_ARRAY'),
    setBoardersRecord(state, { payload }: PayloadAction<BoarderRecord | null>) {
      state.BOARDERS_DETAILS = payload;
      // The record center lists the boarder's record, too, whichever of the two arrives last.
      for (const records of [
        state.PET_RECORD_CENTER_DETAILS,
        state.PET_RECORD_CENTER_DETAILS_FILTER,
      ]) {
        if (records) records.ModifiedBoarderGrommers = [payload];
      }
    },
    setPetRecordCenterDetails(state, { payload }: PayloadAction<PetRecordCenter | null>) {
      state.PET_RECORD_CENTER_DETAILS = payload;
      state.PET_RECORD_CENTER_DETAILS_FILTER = payload;
      state.FILTERED_CATEGORY = null;
    },
    /** Shows these records and takes the filter's mark away. */
    setPetRecordCenterDetailsFilter(state, { payload }: PayloadAction<PetRecordCenter | null>) {
      state.PET_RECORD_CENTER_DETAILS_FILTER = payload;
      state.FILTERED_CATEGORY = null;
    },
    /** Shows what is left after a category's choices. */
    showFilteredRecords(
      state,
      { payload }: PayloadAction<{ id: RecordCategoryId; records: PetRecordCenter }>,
    ) {
      state.PET_RECORD_CENTER_DETAILS_FILTER = payload.records;
      state.FILTERED_CATEGORY = payload.id;
    },
    setFiltersData: set('FILTERS'),
    setTempFiltersData: set('TEMP_FILTERS'),
    /** Drops choices that were never applied. */
    clearTempFiltersData(state) {
      state.TEMP_FILTERS = state.FILTERS;
    },
    setSelectedVisitDetails: set('SELECTED_VISIT'),
    setPetHistoryByDescription: set('PET_HISTORY_BY_DESCRIPTION'),
    /** Begins anew for the next pet, with what was known of it if it was open before. */
    reset: (_, { payload = initialState }: PayloadAction<MyPetState | undefined>) => payload,
  },
});

export const {
  setMyPetInfo,
  setPaymentDetails,
  setVaccinationsInfo,
  setSortedArray,
  setBoardersRecord,
  setPetRecordCenterDetails,
  setPetRecordCenterDetailsFilter,
  showFilteredRecords,
  setFiltersData,
  setTempFiltersData,
  clearTempFiltersData,
  setSelectedVisitDetails,
  setPetHistoryByDescription,
  reset: resetMyPet,
} = myPetSlice.actions;
