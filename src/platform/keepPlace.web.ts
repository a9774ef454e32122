/**
 * The control with the focus. When its press removes or disables it, the browser drops the focus, and a
 * screen reader is back at the page's top. So the focus goes to what stands in the control's place.
 */
let control: HTMLElement | undefined;
/** The page's control that had the focus before a sheet opened above the page. */
let opener: HTMLElement | undefined;
document.addEventListener('focusin', ({ target }) => {
  control = target as HTMLElement;
  if (!control.closest('[aria-modal]')) opener = control;
});

new MutationObserver((changes) => {
  const isInSheet = control !== opener;
  // The control that has opened the sheet may be gone before the sheet is.
  if (isInSheet) opener = placesOf(opener, changes)?.[0] ?? opener;
  const places = placesOf(control, changes);
  if (!places) return;
  const isLost = [control, document.body].includes(document.activeElement as HTMLElement);
  control = undefined;
  if (isInSheet) places.push(...[opener, opener?.parentElement].filter(isElement));
  if (isLost) places.find(takesFocus);
}).observe(document.body, { attributeFilter: ['disabled'], childList: true, subtree: true });

/** Where the focus goes instead of a control that was removed or disabled; nothing while it can be pressed. */
function placesOf(place: HTMLElement | undefined, changes: MutationRecord[]) {
  const removal = changes.find(({ removedNodes }) =>
    [...removedNodes].some((node) => place && node.contains(place)),
  );
  if (removal) return [successorIn(removal), removal.target].filter(isElement);
  return place?.matches(':disabled') ? [place.parentElement].filter(isElement) : undefined;
}

const isElement = (node: Node | null | undefined) => node instanceof HTMLElement;

/** The element that took the place of a removed one. */
function successorIn({ target, previousSibling, nextSibling }: MutationRecord) {
  const successor = nextSibling ? nextSibling.previousSibling : target.lastChild;
  return successor === previousSibling ? null : successor;
}

function takesFocus(place: HTMLElement) {
  // Pages and sheets that open or close see to the focus themselves.
  if (!place.closest('[role="main"], [aria-modal]') || !place.innerText) return false;
  if (place.tabIndex < 0) {
    place.tabIndex = -1;
    place.style.outline = 'none';
  }
  place.focus({ preventScroll: true });
  return document.activeElement === place;
}
