import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldSetter } from '../fieldSetter';
import type { PetItem } from '../home/types';
import type { VisitSummary } from '../records/types';

/** The past visit that is open. */
export interface MyScheduleState {
  historyPetVisit: Partial<VisitSummary>;
  /** Stays on after a failure; the screen tells the two apart by its callbacks. */
  isHistoryPetVisitLoading: boolean;
  historyLocation: Partial<NonNullable<VisitSummary['Location']>> | null | undefined;
  petItem: Partial<PetItem> | undefined;
}

const initialState: MyScheduleState = {
  historyPetVisit: {},
  isHistoryPetVisitLoading: false,
  historyLocation: {},
  petItem: {},
};

const set = fieldSetter<MyScheduleState>();

export const myScheduleSlice = createSlice({
  name: 'mySchedule',
  initialState,
  reducers: {
    setHistoryPetVisitLoading: set('isHistoryPetVisitLoading'),
    setHistoryPetVisit(state, { payload }: PayloadAction<VisitSummary>) {
      state.historyPetVisit = payload;
      state.isHistoryPetVisitLoading = false;
    },
    setHistoryPetItem: set('petItem'),
    setHistoryLocation: set('historyLocation'),
    clearHistoryPetVisit: () => initialState,
  },
});

export const {
  setHistoryPetVisitLoading,
  setHistoryPetVisit,
  setHistoryPetItem,
  setHistoryLocation,
  clearHistoryPetVisit,
} = myScheduleSlice.actions;
