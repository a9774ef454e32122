type Listener = () => boolean;

/** The latest listener is asked first. */
const listeners: Listener[] = [];

/** A browser's back button counts as the phone's. */
export function onHardwareBack(listener: Listener): () => void {
  listeners.unshift(listener);
  return () => void listeners.splice(listeners.indexOf(listener), 1);
}

/** A press closes the sheet above the page; without a sheet, the listeners hear of the press. */
function press() {
  if (!document.querySelector('[aria-modal]')) return listeners.some((tell) => tell());
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return true;
}

/**
 * The app puts so many entries into the browser's history. Each press of the back button uses one up, and
 * the next touch puts it back: browsers skip entries that a page adds without a touch.
 */
const ENTRIES = 10;
const entry = (): number => (history.state as { entry?: number } | null)?.entry ?? 0;
let shown = entry();

function fill() {
  for (let next = entry() + 1; next <= ENTRIES; next++) history.pushState({ entry: next }, '');
  shown = entry();
}
document.addEventListener('pointerdown', fill, true);
document.addEventListener('keydown', fill, true);

window.addEventListener('popstate', () => {
  const isBack = entry() < shown;
  shown = entry();
  // Nothing is left to go back to: out of the app.
  if (isBack && !press()) history.go(-entry() - 1);
});
