import type { Phone } from './phone/startPhone';
import type { SystemSheet } from './phone/systemSheets';
import { isField, isList, isText, textOf, type View } from './phone/views';
import { findUnheard } from './unheard';

const PATIENCE = 15_000;
const GLANCE = 100;
/** How long the phone goes on after each touch, so that what it sets off can happen. */
const PAUSE = 500;
const NOWHERE = { x: 0, y: 0, width: 0, height: 0 };
const SCROLL = { contentOffset: NOWHERE, contentSize: NOWHERE, layoutMeasurement: NOWHERE };

export const A_PHOTO = {
  canceled: false,
  assets: [{ uri: 'file:///cache/chosen.jpg', width: 1200, height: 900 }],
};
export const NO_PHOTO = { canceled: true, assets: null };

/** A push message that opens something. */
export const messageFor = (CustomActionModule: string, CustomActionID = '') => ({
  CustomAction: 'navigate',
  CustomActionModule,
  CustomActionID,
});

/**
 * Uses a phone as a person does: looks, taps, types, goes back. Reaches only what is in front; of equal
 * things the last drawn counts.
 */
export function handsOn(phone: Phone) {
  const { faults, inFront, send, pass } = phone;

  async function waitFor<T>(what: string, look: () => T | undefined) {
    for (let waited = 0; waited < PATIENCE; waited += GLANCE) {
      const found = look();
      if (found) return found;
      await pass(GLANCE);
    }
    throw new Error(`"${what}" is not there, but:\n${texts().slice(-40).join(' | ')}`);
  }

  const texts = () => inFront().filter(isText).map(textOf);
  const find = (what: string, matches: (view: View) => boolean) =>
    waitFor(what, () => inFront().findLast(matches));
  /** A text, or what stands in a field. */
  const see = (text: string) => find(text, (view) => shows(view, text));
  const seeNoMore = (text: string) =>
    waitFor(`no "${text}"`, () => !inFront().some((view) => shows(view, text)) || undefined);

  /** A control by its label, its text or the end of its test id, or an alert's button. */
  async function tap(name: string) {
    if (phone.pressAlert(name)) return pass(PAUSE);
    return touch(name, (each) => isNamed(each, name) || idOf(each).endsWith(name));
  }
  const tapArrow = () => touch('arrow', (each) => /header\/left(-btn)?$/.test(idOf(each)));

  async function touch(name: string, matches: (view: View) => boolean) {
    const control = await waitFor(name, () => {
      const view = inFront().findLast(matches);
      // A text or picture may stand in the control that answers the touch.
      return view && inFront().findLast((each) => isEnabled(each) && holds(each, view));
    });
    const unheard = findUnheard(inFront()[0]);
    faults.push(...unheard.filter((fault) => !faults.includes(fault)));
    send(control, 'topClick');
    await pass(PAUSE);
  }

  const type = (id: string, text: string) => fillIn({ [id]: text });

  /**
   * Types into fields by the ends of their test ids, all in one moment, as password managers do, and as an
   * iPhone corrects the last word when its field is left.
   */
  async function fillIn(texts: Record<string, string>) {
    const fields: View[] = [];
    for (const id of Object.keys(texts)) {
      fields.push(await find(id, (view) => isField(view) && idOf(view).endsWith(id)));
    }
    for (const [place, text] of Object.values(texts).entries()) {
      send(fields[place], 'topFocus');
      send(fields[place], 'topChange', { text, eventCount: 1 });
      send(fields[place], 'topBlur');
    }
    await pass(PAUSE);
  }

  /** Android's back key, or an iPhone's swipe; by its arrow where a page can't be swiped. */
  async function goBack() {
    if (phone.isIphone) return swipeBack();
    const sheet = phone.sheet();
    if (sheet) send(sheet, 'topRequestClose');
    else phone.tellApp('hardwareBackPress');
    await pass(PAUSE);
  }

  /** A phone's stack closes a page first and tells the app afterwards, or tells that the page stayed. */
  async function swipeBack() {
    const lowest = inFront().map(({ kind, children }) => kind === 'RNSScreenStack' && children[0]);
    const page = inFront().findLast((view) => view.props.screenId && !lowest.includes(view));
    if (!page) throw new Error('There is no page below.');
    if (page.props.gestureEnabled === false) return tapArrow();
    const isKept = page.props.preventNativeDismiss === true;
    send(page, isKept ? 'topNativeDismissCancelled' : 'topDismissed', { dismissCount: 1 });
    await pass(PAUSE);
  }

  /**
   * Draws a finger down across a text. When that scrolls the list below, Android ends the touch for the
   * app, while an iPhone goes on telling of it.
   */
  async function swipeDown(text: string, { scrolls = false } = {}) {
    const view = await see(text);
    const list = inFront().findLast((each) => isList(each) && holds(each, view));
    const end = scrolls && !phone.isIphone ? 'topTouchCancel' : 'topTouchEnd';
    for (const [step, name] of ['topTouchStart', 'topTouchMove', 'topTouchMove', end].entries()) {
      const finger = { identifier: 1, pageX: 0, pageY: step * 50, timestamp: step * 20 };
      send(view, name, { changedTouches: [finger], touches: name === end ? [] : [finger] });
      if (scrolls && list && name === 'topTouchMove') send(list, 'topScroll', SCROLL);
    }
    await pass(PAUSE);
  }

  async function pressMessage(module: string, id?: string) {
    phone.push.press(messageFor(module, id));
    await pass(PAUSE);
  }

  /** Gives the system's photos, share sheet or the like an answer, such as `A_PHOTO`. */
  async function answerSystem(kind: SystemSheet['kind'], answer?: unknown) {
    const shown = await waitFor(`the system's ${kind}`, () =>
      phone.shownBySystem()?.kind === kind ? phone.shownBySystem() : undefined,
    );
    shown.answer(answer);
    await pass(PAUSE);
  }

  return { see, seeNoMore, tap, type, fillIn, goBack, swipeDown, pressMessage, answerSystem };
}

const shows = (view: View, text: string) =>
  isField(view) ? view.props.text === text : isText(view) && textOf(view).includes(text);
const isEnabled = ({ props }: View) =>
  !!props.onClick && !(props.accessibilityState as { disabled?: boolean })?.disabled;
const idOf = ({ props }: View) => String(props.testID ?? '');
const isNamed = (view: View, name: string) =>
  view.props.accessibilityLabel === name || (isText(view) && textOf(view) === name);

const holds = (view: View, wanted: View): boolean =>
  view === wanted || view.children.some((child) => holds(child, wanted));
