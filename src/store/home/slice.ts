import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { VisitManagementStatus } from '../appointments/types';
import { fieldSetter } from '../fieldSetter';
import type { HospitalRecord } from '../hospitals/types';
import type { RecentVisit } from '../visits/types';
import type { CareTalkPurchase, PetItem, RecommendedAppointment } from './types';

/** The client's pets and hospitals, and the pet that is open. */
export interface HomeState {
  /** Without hidden pets; birthdays first. */
  PetList: PetItem[];
  /** Hidden and deceased pets too, by name. */
  AllPetList: PetItem[];
  /** The latest visit of the pet, or the one chosen in its timeline. */
  RecentPetVisit: RecentVisit[];
  RecentPetVisitList: RecentVisit[];
  CareTalkNow: CareTalkPurchase[] | null;
  /** The pet whose pages are open. */
  PetItem: PetItem | null | undefined;
  PreferredHospital: HospitalRecord | null;
  LastVistedHospital: HospitalRecord | null;
  isRecentPetVisitLoading: boolean;
  /** The pet pages show hidden pets. */
  showArchived: boolean;
  isHomeScreenLoading: boolean;
  isRecordScreenLoading: boolean;
  InvoicePatientId: string;
  /** Some pet that is not hidden has a wellness plan. */
  isVWP: boolean;
  isMeridorClient: boolean;
  /** Where the pet is during today's visit; null when the service doesn't know, none once it was seen. */
  getManagementVisitHome: VisitManagementStatus | null | undefined;
  recommendedAppointments: RecommendedAppointment[];
  petListLoading: boolean;
  /** The list couldn't be loaded last time, so it may lag behind a change. Likewise the suggestions. */
  isPetListOld: boolean;
  areRecommendationsOld: boolean;
}

const initialState: HomeState = {
  PetList: [],
  AllPetList: [],
  RecentPetVisit: [],
  RecentPetVisitList: [],
  CareTalkNow: [],
  PetItem: null,
  PreferredHospital: null,
  LastVistedHospital: null,
  isRecentPetVisitLoading: false,
  showArchived: false,
  isHomeScreenLoading: false,
  isRecordScreenLoading: false,
  InvoicePatientId: '',
  isVWP: false,
  isMeridorClient: false,
  getManagementVisitHome: {},
  recommendedAppointments: [],
  petListLoading: false,
  isPetListOld: false,
  areRecommendationsOld: false,
};

const set = fieldSetter<HomeState>();

/** Like `set`, for payloads that wrap the value as `data`. */
const setData =
  <Field extends keyof HomeState>(field: Field) =>
  (state: HomeState, { payload }: PayloadAction<{ data: HomeState[Field] }>) => {
    state[field] = payload.data;
  };

export const homeSlice = createSlice({
  name: 'CREATE_HOME_REDUCER',
  initialState,
  reducers: {
    setPetList: setData('PetList'),
    /** The open pet, too, is as the list has it now. */
    setAllPetList(state, { payload }: PayloadAction<{ data: PetItem[] }>) {
      state.AllPetList = payload.data;
      const isOpen = ({ PatientGuid }: PetItem) => PatientGuid === state.InvoicePatientId;
      state.PetItem = payload.data.find(isOpen) ?? state.PetItem;
    },
    setPetItem(state, { payload }: PayloadAction<Pick<HomeState, 'PetItem'>>) {
      state.PetItem = payload.PetItem;
    },
    setGetManagementVisitHome: set('getManagementVisitHome'),
    setCareTalkNowInfo: set('CareTalkNow'),
    setHospitalInfo: set('PreferredHospital'),
    setPetListLoading: set('petListLoading'),
    setIsPetListOld: set('isPetListOld'),
    setAreRecommendationsOld: set('areRecommendationsOld'),
    setLastHospitalInfo: set('LastVistedHospital'),
    setInvoicePatientId: set('InvoicePatientId'),
    setInvoiceAndPetItem(
      state,
      { payload }: PayloadAction<Pick<HomeState, 'InvoicePatientId' | 'PetItem'>>,
    ) {
      state.InvoicePatientId = payload.InvoicePatientId;
      state.PetItem = payload.PetItem;
    },
    setIsRecentPetVisitLoading: set('isRecentPetVisitLoading'),
    setShowArchived: set('showArchived'),
    setIsHomeScreenLoading: set('isHomeScreenLoading'),
    setIsRecordScreenLoading: set('isRecordScreenLoading'),
    setRecentPetVisit: setData('RecentPetVisit'),
    setRecentPetVisitList: setData('RecentPetVisitList'),
    setIsVWP: setData('isVWP'),
    setIsMeridorClient: set('isMeridorClient'),
    setRecommendedAppointments: setData('recommendedAppointments'),
    reset: () => initialState,
  },
});

export const {
  setPetList,
  setAllPetList,
  setPetItem,
  setGetManagementVisitHome,
  setCareTalkNowInfo,
  setHospitalInfo,
  setPetListLoading,
  setIsPetListOld,
  setAreRecommendationsOld,
  setLastHospitalInfo,
  setInvoicePatientId,
  setInvoiceAndPetItem,
  setIsRecentPetVisitLoading,
  setShowArchived,
  setIsHomeScreenLoading,
  setIsRecordScreenLoading,
  setRecentPetVisit,
  setRecentPetVisitList,
  setIsVWP,
  setIsMeridorClient,
  setRecommendedAppointments,
  reset: resetHome,
} = homeSlice.actions;
