import { isStandInToken, makeStandInRoom } from './standIn';
import type { Room, RoomEvents } from './types';
import type { SdkRoom } from './videoSdk';

/** One room to the screens; the token says whether it is the vendor's or the stand-in. */
export function makeRoom(getSdkRoom: () => SdkRoom | null, events: RoomEvents): Room {
  const standIn = makeStandInRoom(events);
  const vendor = makeVendorRoom(getSdkRoom, events);
  let room = vendor;
  return {
    connect(roomName, token) {
      room = isStandInToken(token) ? standIn : vendor;
      room.connect(roomName, token);
    },
    disconnect: () => room.disconnect(),
    setVideo: (on) => room.setVideo(on),
    setAudio: (on) => room.setAudio(on),
    flipCamera: () => room.flipCamera(),
  };
}

/** Builds without the vendor's components can't join, and say so. */
const makeVendorRoom = (getSdkRoom: () => SdkRoom | null, events: RoomEvents): Room => ({
  connect(roomName, accessToken) {
    try {
      getSdkRoom()!.connect({ roomName, accessToken });
    } catch {
      queueMicrotask(events.onFailedToConnect);
    }
  },
  disconnect: () => getSdkRoom()?.disconnect(),
  setVideo: (on) => void getSdkRoom()?.setLocalVideoEnabled(on),
  setAudio: (on) => void getSdkRoom()?.setLocalAudioEnabled(on),
  flipCamera: () => getSdkRoom()?.flipCamera(),
});
