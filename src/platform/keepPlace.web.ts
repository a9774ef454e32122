/**
 * A control that goes once it was pressed, or rests from then on, takes the focus along: whoever doesn't
 * see the page is back at its top. So the focus goes to what stands in its place.
 */
let control: HTMLElement | undefined;
document.addEventListener('focusin', ({ target }) => (control = target as HTMLElement));

new MutationObserver((changes) => {
  const removal = changes.find(({ removedNodes }) =>
    [...removedNodes].some((node) => control && node.contains(control)),
  );
  if (!removal && !control?.matches(':disabled')) return;
  const isLost = [control, document.body].includes(document.activeElement as HTMLElement);
  const places = removal ? [successorIn(removal), removal.target] : [control?.parentNode];
  control = undefined;
  if (isLost) places.find((place) => place instanceof HTMLElement && takesFocus(place));
}).observe(document.body, { attributeFilter: ['disabled'], childList: true, subtree: true });

/** What was put where something was taken out. */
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
