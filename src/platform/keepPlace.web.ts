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
  let place = removal ? successorIn(removal) : control?.parentElement;
  control = undefined;
  // Pages and sheets that open or close take the focus themselves. What rests doesn't take it.
  while (isLost && place?.closest('[role="main"], [aria-modal]') && !takesFocus(place)) {
    place = place.parentElement;
  }
}).observe(document.body, { attributeFilter: ['disabled'], childList: true, subtree: true });

/** What was put where something was taken out, or else what is around it. */
function successorIn({ target, previousSibling, nextSibling }: MutationRecord) {
  const successor = nextSibling ? nextSibling.previousSibling : target.lastChild;
  return (successor === previousSibling ? target : successor) as HTMLElement | null;
}

function takesFocus(place: HTMLElement) {
  if (place.tabIndex < 0) {
    place.tabIndex = -1;
    place.style.outline = 'none';
  }
  place.focus({ preventScroll: true });
  return document.activeElement === place;
}
