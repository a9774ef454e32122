type Listener = () => boolean;

/** The latest is asked first. */
const listeners: Listener[] = [];

/** A browser's back button is the phone's. */
export function onHardwareBack(listener: Listener): () => void {
  listeners.unshift(listener);
  return () => void listeners.splice(listeners.indexOf(listener), 1);
}

/** The press closes what lies above the page, or is told. */
function press() {
  if (!document.querySelector('[aria-modal]')) return listeners.some((tell) => tell());
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return true;
}

/**
 * So many entries in the browser's history stand for the app. A press uses one up, and the next touch
 * puts it back: browsers skip what a page adds by itself.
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
