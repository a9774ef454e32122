import { queueModal } from './modalQueue';

let isShown = false;
const listeners = new Set<() => void>();

function setIsShown(next: boolean) {
  isShown = next;
  listeners.forEach((tell) => tell());
}

/**
 * Shows something of the system's, such as the photos or the share sheet. An iPhone can't close a sheet
 * below it: the wrong one of the two would go, and the other one take every touch. So what is open goes
 * before, and comes back afterwards if it is still wanted.
 */
export async function aboveAll<Answer>(show: () => Promise<Answer>): Promise<Answer> {
  let close = () => {};
  setIsShown(true);
  await new Promise<void>((open) => {
    close = queueModal(open);
  });
  try {
    return await show();
  } finally {
    // It answers first and closes then: the next one waits for that.
    close();
    setIsShown(false);
  }
}

/** Does something of the system's lie above all sheets? */
export const isCovered = () => isShown;

export function onCover(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
