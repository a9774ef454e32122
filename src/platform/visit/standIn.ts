import { fromBase64 } from '../crypto';
import type { Conversation, ConversationEvents, Room, RoomEvents, VideoTrack } from './types';

/**
 * Video room and conversation without a vendor, for the local services: their tokens begin with
 * "standin.". The provider does what `drive` is told.
 */
const PREFIX = 'standin.';

const PROVIDER_TRACK: VideoTrack = {
  participantSid: 'standin-provider',
  trackSid: 'standin-video',
  enabled: true,
};

let room: RoomEvents | null = null;
let conversation: (ConversationEvents & { name: string }) | null = null;
let nextConnectFails = false;

/** What the app asked of room and conversation. */
const log: { op: string; [detail: string]: unknown }[] = [];

export const isStandInToken = (token: string) => token.startsWith(PREFIX);

/** Is the app in the stand-in's room now, and not in the vendor's? */
export const isInStandInRoom = () => room !== null;

export const makeStandInRoom = (events: RoomEvents): Room => ({
  connect(roomName) {
    log.push({ op: 'connect', roomName });
    if (nextConnectFails) queueMicrotask(events.onFailedToConnect);
    else room = events;
    nextConnectFails = false;
  },
  disconnect() {
    if (room) log.push({ op: 'disconnect' });
    room = null;
  },
  setVideo: (on) => void log.push({ op: 'setVideo', on }),
  setAudio: (on) => void log.push({ op: 'setAudio', on }),
  flipCamera: () => void log.push({ op: 'flipCamera' }),
});

/** Joins the conversation that the token names; returns the way to leave it. */
export function joinStandInConversation(token: string, events: ConversationEvents): () => void {
  const { identity, room: uniqueName } = read(token);
  const own = { ...events, name: uniqueName };
  const joined: Conversation = {
    uniqueName,
    async send(text) {
      log.push({ op: 'send', text });
      conversation?.onMessage({ author: identity, body: text, conversationName: uniqueName });
    },
  };
  conversation = own;
  queueMicrotask(() => {
    if (conversation === own) events.onJoined(joined);
  });
  return () => {
    if (conversation === own) conversation = null;
  };
}

function read(token: string): { identity: string; room: string } {
  const base64 = token.slice(PREFIX.length).replaceAll('-', '+').replaceAll('_', '/');
  return JSON.parse(new TextDecoder().decode(fromBase64(base64)));
}

/** Plays the other side. */
export const drive = {
  provider: {
    join: ({ enabled = true } = {}) => room?.onVideoAdded({ ...PROVIDER_TRACK, enabled }),
    pause: () => room?.onVideoDisabled(),
    resume: () => room?.onVideoEnabled(),
    leave: () => room?.onVideoRemoved(PROVIDER_TRACK.trackSid),
  },
  /** Writes to the client, in this visit's conversation or in another one. */
  say: (text: string, conversationName = conversation?.name ?? '') =>
    conversation?.onMessage({ author: 'provider', body: text, conversationName }),
  failNextConnect: () => {
    nextConnectFails = true;
  },
  /** Ends the room, as when the network was gone for too long. */
  loseRoom: () => {
    const lost = room;
    room = null;
    lost?.onFailedToConnect();
  },
  chatError: ({ terminal = true } = {}) => conversation?.onConnectionError({ terminal }),
  log,
};
