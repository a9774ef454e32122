/*
 * Translates the room's video events into three facts in the room slice: the provider's track,
 * whether its picture is off, and whether the provider is connected. A video track counts as the
 * sign of presence.
 */
import type { RoomEvents } from '@/platform/visit';
import { store } from '@/store';
import {
  setParticipantVideoTrack,
  setProviderConnectionStatus,
  setProviderDisableStatus,
} from '@/store/virtual-visit/roomSlice';

const { dispatch } = store;

/** Keeps what the room tells of the provider, for the room and for its chat. */
export const providerEvents: Omit<RoomEvents, 'onFailedToConnect'> = {
  onVideoAdded({ participantSid, trackSid, enabled }) {
    const track = { participantSid, videoTrackSid: trackSid };
    dispatch(setParticipantVideoTrack({ participantVideoTrack: new Map([[trackSid, track]]) }));
    dispatch(setProviderDisableStatus({ disabled: !enabled }));
    dispatch(setProviderConnectionStatus({ connected: true }));
  },
  onVideoRemoved(trackSid) {
    // A removal counts only for a track that the store holds; any other sid leaves the provider
    // connected.
    if (!store.getState().VISIT_ROOM_REDUCER.ParticipantVideoTrack.has(trackSid)) return;
    forgetProvider();
  },
  onVideoDisabled: () => void dispatch(setProviderDisableStatus({ disabled: true })),
  onVideoEnabled: () => void dispatch(setProviderDisableStatus({ disabled: false })),
};

/**
 * Resets the two flags only, and leaves the stored track as it is.
 */
export function forgetProvider() {
  dispatch(setProviderDisableStatus({ disabled: false }));
  dispatch(setProviderConnectionStatus({ connected: false }));
}
