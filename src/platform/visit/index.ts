export { joinConversation } from './conversation';
export type {
  Conversation,
  ConversationEvents,
  Message,
  Room,
  RoomEvents,
  VideoTrack,
} from './types';
export { VideoRoom } from './VideoRoom';
export { OwnVideo, ParticipantVideo } from './VideoViews';
