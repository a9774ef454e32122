import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldSetter } from '../fieldSetter';
import type { RootState } from '../slices';
import type { JoinedVisit, VisitRoomToken } from './types';

/** The provider's video track by its id. */
export type ParticipantVideoTrack = Map<string, { participantSid: string; videoTrackSid: string }>;

export interface VisitRoomState {
  /** Kept until the app ends: a visit goes on with the token it began with. */
  VisitRoomDetailsTokenList: VisitRoomToken[];
  /** The appointment whose visit is being joined. */
  SelectedAppointmentID?: string;
  JoinedVisit: JoinedVisit | null;
  ParticipantVideoTrack: ParticipantVideoTrack;
  providerConnected: boolean;
  providerDisabledVideo: boolean;
}

const initialState: VisitRoomState = {
  VisitRoomDetailsTokenList: [],
  JoinedVisit: null,
  ParticipantVideoTrack: new Map(),
  providerConnected: false,
  providerDisabledVideo: false,
};

export const visitRoomSlice = createSlice({
  name: 'VISIT_ROOM_REDUCER',
  initialState,
  reducers: {
    setTwilioRoomDetails(
      state,
      { payload }: PayloadAction<{ VisitRoomTokenpapload: VisitRoomToken[] }>,
    ) {
      state.VisitRoomDetailsTokenList = payload.VisitRoomTokenpapload;
    },
    setSelectedAppointmentID(state, { payload }: PayloadAction<{ appointmentID: string }>) {
      state.SelectedAppointmentID = payload.appointmentID;
    },
    setJoinedVisit: fieldSetter<VisitRoomState>()('JoinedVisit'),
    changeJoinedVisit(state, { payload }: PayloadAction<Partial<JoinedVisit>>) {
      if (state.JoinedVisit) Object.assign(state.JoinedVisit, payload);
    },
    setParticipantVideoTrack(
      state,
      { payload }: PayloadAction<{ participantVideoTrack: ParticipantVideoTrack }>,
    ) {
      state.ParticipantVideoTrack = payload.participantVideoTrack;
    },
    setProviderConnectionStatus(state, { payload }: PayloadAction<{ connected: boolean }>) {
      state.providerConnected = payload.connected;
    },
    setProviderDisableStatus(state, { payload }: PayloadAction<{ disabled: boolean }>) {
      state.providerDisabledVideo = payload.disabled;
    },
  },
});

export const {
  setTwilioRoomDetails,
  setSelectedAppointmentID,
  setJoinedVisit,
  changeJoinedVisit,
  setParticipantVideoTrack,
  setProviderConnectionStatus,
  setProviderDisableStatus,
} = visitRoomSlice.actions;

/** The client is seen and heard, whatever the app shows. */
export const isVisitRunning = ({ VISIT_ROOM_REDUCER }: RootState): boolean =>
  !!VISIT_ROOM_REDUCER.JoinedVisit?.token;
