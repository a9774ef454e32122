import './keepPlace.web';

const NOTICED_AFTER = 100;
const FORGOTTEN_AFTER = 10_000;

/** Holds the spoken texts, unseen, from the start: a region that arrives with its words is often skipped. */
const place = document.createElement('div');
place.style.cssText =
  'position: fixed; top: 0; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%); white-space: nowrap';
document.body.append(place);

/** In a closed shadow root: whoever looks for a text in the page doesn't find it here a second time. */
export const spoken = document.createElement('div');
spoken.setAttribute('aria-live', 'polite');
place.attachShadow({ mode: 'closed' }).append(spoken);

/** Has the screen reader say something that is not in focus, once it has ended its sentence. */
export function announce(text: string) {
  // Said a moment later: a sheet that closes now would take the words along.
  setTimeout(() => {
    // While a modal is open, only what it holds is heard.
    const front = [...document.querySelectorAll('[aria-modal]')].at(-1) ?? document.body;
    if (place.parentElement === front) return say(text);
    front.append(place);
    announce(text);
  }, NOTICED_AFTER);
}

function say(text: string) {
  const line = document.createElement('p');
  line.textContent = text;
  spoken.append(line);
  setTimeout(() => line.remove(), FORGOTTEN_AFTER);
}

const NO_BUTTONS =
  ':not(button, input):is([role=checkbox], [role=radio], [role=switch], [role=tab])';

/** Boxes, switches and tabs are no buttons to a browser: its space bar scrolls the page. */
document.addEventListener('keydown', (event) => {
  const control = event.target as HTMLElement;
  if (event.key !== ' ' || !control.matches(NO_BUTTONS)) return;
  event.preventDefault();
  if (!event.repeat) control.click();
});

/** A browser doesn't tell whether a screen reader is on. */
export const hasScreenReader = async () => false;
