import { sentEvents } from './analytics';
import { IS_NON_PROD_RELEASE } from './build';
import { events as calendar } from './calendar.web';
import { opened } from './links.web';
import { deliver } from './pushMessages.web';
import { chatCalls } from './supportChat';
import { drive } from './visit/standIn';

/**
 * Lets a test do and see what a page can't: `globalThis.testHooks`, only in builds for testers.
 * The shell hands in the way to open a route.
 */
export function offerTestHooks(go: (route: string, parameters?: object) => void): void {
  if (!IS_NON_PROD_RELEASE) return;
  const testHooks = {
    push: deliver,
    go,
    calendar,
    events: sentEvents,
    opened,
    chat: chatCalls,
    visit: drive,
  };
  Object.assign(globalThis, { testHooks });
}
