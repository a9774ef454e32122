import type { PushMessage } from '@/platform/pushMessages';

/** A push message, flattened. */
export interface Notification {
  /** Present when the message is to be routed; on iOS the whole record of the press. */
  Action?: string | { id?: string } | null;
  /** "navigate", "openfile" or "action". */
  CustomAction?: string | null;
  /** What to open. */
  CustomActionModule?: string | null;
  /** The id of the hospital, appointment or pet, or the path of a file. */
  CustomActionID?: string | null;
  /** "silent" for a silent message. */
  pressAction?: string | null;
  category?: string | null;
  alert?: string | null;
  title?: string | null;
  subtitle?: string | null;
  /** Who was signed in when it came: it opens nothing for anybody else. */
  clientId?: string;
}

/** An entry of the push log. */
export interface LoggedNotification {
  /** The message as delivered. */
  raw: PushMessage;
  parsed: Notification;
}
