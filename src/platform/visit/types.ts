/** The other side's video. */
export interface VideoTrack {
  participantSid: string;
  trackSid: string;
  /** False while the other side has paused it. */
  enabled: boolean;
}

export interface RoomEvents {
  /** The room can't be joined, or is lost: the service no longer tries by itself. */
  onFailedToConnect: () => void;
  onVideoAdded: (track: VideoTrack) => void;
  /** Somebody who drops out and returns may have two videos for a while: the old one is removed last. */
  onVideoRemoved: (trackSid: string) => void;
  onVideoDisabled: () => void;
  onVideoEnabled: () => void;
}

export interface Room {
  /** Joins without waiting; what becomes of it arrives as events. */
  connect: (roomName: string, token: string) => void;
  /** Harmless when not connected. */
  disconnect: () => void;
  setVideo: (on: boolean) => void;
  setAudio: (on: boolean) => void;
  flipCamera: () => void;
}

export interface Conversation {
  uniqueName: string;
  /** The message comes back through `onMessage`, like everybody's. */
  send: (text: string) => Promise<void>;
}

export interface Message {
  author: string | null;
  body: string | null;
  /** The `uniqueName` of its conversation: the client may be in several. */
  conversationName: string;
}

export interface ConversationEvents {
  onJoined: (conversation: Conversation) => void;
  onMessage: (message: Message) => void;
  /** `terminal`: the service does not try again by itself. */
  onConnectionError: (error: { terminal: boolean }) => void;
}
