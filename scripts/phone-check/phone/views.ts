/*
 * Keeps an app's native views as plain objects and gives React the manager that it draws with.
 * React makes or clones views, adds their children, and hands the finished top views to
 * `completeRoot`, which passes them on to `onDrawn`. Events go the other way: `send` calls the
 * listener that React has registered, with the view's own handle. Until there is one, an event
 * goes nowhere.
 */
import { withDefaults } from './withDefaults';

/** One native view. `handle` is React's own, to tell it what happens to the view. */
export interface View {
  tag: number;
  kind: string;
  props: Record<string, unknown>;
  handle: unknown;
  children: View[];
}

export const isText = ({ kind }: View) => kind === 'RCTText';
export const isField = ({ kind }: View) => /TextInput/.test(kind);
/**
 * The `$` matters: `RCTScrollView` is a list, but `RCTScrollContentView` would not be.
 */
export const isList = ({ kind }: View) => /ScrollView$/.test(kind);
export const textOf = (view: View): string =>
  view.kind === 'RCTRawText' ? String(view.props.text) : view.children.map(textOf).join('');

type Listener = (handle: unknown, name: string, event: object) => void;

/** Stands in for the phone's drawing side: takes the views that React hands over. */
export function makeScreen(window: { width: number }, onDrawn: (views: View[]) => void) {
  let tell: Listener = () => undefined;

  // The copy has a child array and a props object of its own, so adding to it leaves the view that
  // was drawn before as it was. New props lie over the old ones, and those that React leaves out
  // stay.
  const copy = (view: View, children = view.children, props?: object): View => ({
    ...view,
    children: [...children],
    props: { ...view.props, ...props },
  });

  const manager = {
    createNode: (tag: number, kind: string, _root: number, props: object, handle: unknown) =>
      ({ tag, kind, props: { ...props }, handle, children: [] }) satisfies View,
    cloneNode: (view: View) => copy(view),
    cloneNodeWithNewProps: (view: View, props: object) => copy(view, view.children, props),
    // React adds the new children afterwards.
    cloneNodeWithNewChildren: (view: View) => copy(view, []),
    cloneNodeWithNewChildrenAndProps: (view: View, props: object) => copy(view, [], props),
    appendChild: (view: View, child: View) => {
      view.children.push(child);
      return view;
    },
    createChildSet: () => [],
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot: (_root: number, views: View[]) => onDrawn(views),
    registerEventHandler: (listener: Listener) => (tell = listener),
    measure: (_view: View, answer: (...box: number[]) => void) =>
      answer(0, 0, window.width, 50, 0, 0),
    measureInWindow: (_view: View, answer: (...box: number[]) => void) =>
      answer(0, 0, window.width, 50),
    getBoundingClientRect: () => [0, 0, window.width, 50],
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  const send = (view: View, name: string, event: object = {}) =>
    tell(view.handle, name, { target: view.tag, ...event });

  // A name that the manager lacks becomes a function that returns undefined, so React can call it
  // without harm.
  return { manager: withDefaults(manager, () => () => undefined), send };
}
