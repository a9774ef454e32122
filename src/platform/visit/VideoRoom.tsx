import { useImperativeHandle, useLayoutEffect, useRef, type Ref } from 'react';
import { makeRoom } from './room';
import type { Room, RoomEvents } from './types';
import { videoSdk, type SdkRoom } from './videoSdk';

/** The video room of a visit: steered through `ref`, left when it is taken down, drawn by the views. */
export function VideoRoom({ ref, ...events }: RoomEvents & { ref: Ref<Room> }) {
  const sdkRoom = useRef<SdkRoom>(null);
  const room = useRef<Room>(null);
  const latest = useRef(events);
  useLayoutEffect(() => {
    latest.current = events;
  });

  useImperativeHandle(ref, () => {
    room.current = makeRoom(() => sdkRoom.current, {
      onFailedToConnect: () => latest.current.onFailedToConnect(),
      onVideoAdded: (track) => latest.current.onVideoAdded(track),
      onVideoRemoved: (trackSid) => latest.current.onVideoRemoved(trackSid),
      onVideoDisabled: () => latest.current.onVideoDisabled(),
      onVideoEnabled: () => latest.current.onVideoEnabled(),
    });
    return room.current;
  }, []);
  // A layout effect still finds the vendor's component: later it can't be told to leave.
  useLayoutEffect(() => () => room.current?.disconnect(), []);

  if (!videoSdk) return null;
  return (
    <videoSdk.TwilioVideo
      ref={sdkRoom}
      onRoomDidFailToConnect={events.onFailedToConnect}
      onRoomDidDisconnect={({ error }) => error && events.onFailedToConnect()}
      onParticipantAddedVideoTrack={({ participant, track }) =>
        events.onVideoAdded({ participantSid: participant.sid, ...track })
      }
      onParticipantRemovedVideoTrack={({ track }) => events.onVideoRemoved(track.trackSid)}
      onParticipantDisabledVideoTrack={events.onVideoDisabled}
      onParticipantEnabledVideoTrack={events.onVideoEnabled}
    />
  );
}
