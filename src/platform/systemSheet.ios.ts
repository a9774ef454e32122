import { queueModal } from './modalQueue';

/** The most milliseconds that the system takes to show its sheet, or to answer once its sheet is closed. */
const LONGEST = 5000;

let isShown = false;
let onTouch = () => {};
const listeners = new Set<() => void>();

function setIsShown(next: boolean) {
  isShown = next;
  listeners.forEach((tell) => tell());
}

/**
 * Shows something of the system's, such as the photos or the share sheet. If a sheet of the app's lay below and
 * closed, an iPhone would close the wrong one of the two, and the other would take every touch. So the app's
 * sheet closes first, and opens again afterwards if it is still wanted.
 */
export async function aboveAll<Answer>(show: () => Promise<Answer>): Promise<Answer> {
  let close = () => {};
  setIsShown(true);
  await new Promise<void>((open) => {
    close = queueModal(open);
  });
  try {
    return await answerOf(show);
  } finally {
    // The system's sheet answers before it has closed; the next modal waits until it has.
    close();
    setIsShown(false);
  }
}

/** An iPhone that is still opening or closing something else may never show the system's sheet, nor answer. */
function answerOf<Answer>(show: () => Promise<Answer>) {
  const askedAt = Date.now();
  const isDropped = new Promise<never>((_, reject) => {
    onTouch = () => {
      if (Date.now() - askedAt < LONGEST) return;
      setTimeout(reject, LONGEST, new Error('The system shows nothing'));
    };
  });
  return Promise.race([show(), isDropped]);
}

/** A finger on a page proves that nothing of the system's lies above the page. */
export const pageTouched = () => onTouch();

/** Does something of the system's lie above all sheets? */
export const isCovered = () => isShown;

export function onCover(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
