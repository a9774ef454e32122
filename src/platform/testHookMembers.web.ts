import { spoken } from './accessibility.web';
import { sentEvents } from './analytics';
import { events as calendar } from './calendar.web';
import { opened } from './links.web';
import { deliver } from './pushMessages.web';
import { chatCalls } from './supportChat';
import { drive } from './visit/standIn';

/** What a test can do and see beside the page, as `globalThis.testHooks`. */
export const members = {
  push: deliver,
  calendar,
  events: sentEvents,
  opened,
  /** What a screen reader was told in the last seconds. */
  heard: () => spoken.innerText,
  chat: chatCalls,
  visit: drive,
};
