import type { Phone } from './phone';
import type { View } from './views';

const PATIENCE = 15_000;
const GLANCE = 100;
/** For what a touch sets off. */
const PAUSE = 500;

/** Uses a phone as a person does: looks, taps and types. Of equal things the last drawn counts. */
export function handsOn({ views, send, pass }: Phone) {
  async function find(what: string, matches: (view: View) => boolean) {
    for (let waited = 0; waited < PATIENCE; waited += GLANCE) {
      const found = views().findLast(matches);
      if (found) return found;
      await pass(GLANCE);
    }
    throw new Error(`"${what}" is not there, but:\n${texts().slice(-40).join(' | ')}`);
  }

  const texts = () => views().filter(isText).map(textOf);
  const see = (text: string) => find(text, (view) => isText(view) && textOf(view).includes(text));

  /** A control by its label, its text or the end of its test id. */
  async function tap(name: string) {
    const view = await find(name, (each) => isNamed(each, name) || idOf(each).endsWith(name));
    // Whoever holds the view may be the one who answers.
    const control = views().findLast((each) => each.props.onClick && holds(each, view));
    if (!control) throw new Error(`"${name}" can't be tapped.`);
    send(control, 'topClick');
    await pass(PAUSE);
  }

  async function type(id: string, text: string) {
    const field = await find(id, (view) => isField(view) && idOf(view).endsWith(id));
    send(field, 'topFocus');
    send(field, 'topChange', { text, eventCount: 1 });
    await pass(PAUSE);
  }

  return { see, tap, type };
}

const isText = ({ kind }: View) => kind === 'RCTText';
export const isField = ({ kind }: View) => /TextInput/.test(kind);
const idOf = ({ props }: View) => String(props.testID ?? '');
const isNamed = (view: View, name: string) =>
  view.props.accessibilityLabel === name || (isText(view) && textOf(view) === name);

export const textOf = (view: View): string =>
  view.kind === 'RCTRawText' ? String(view.props.text) : view.children.map(textOf).join('');

const holds = (view: View, wanted: View): boolean =>
  view === wanted || view.children.some((child) => holds(child, wanted));
