import type { Clock } from './clock';
import type { View } from './views';

/** A sheet or page above the app's first window. A sheet of the system's has no view. */
interface Window {
  view?: View;
  isClosing?: boolean;
}

const SHEET = 'RCTModalHostView';
/** A page that an iPhone presents above all tabs. */
const PAGE = 'RNSModalScreen';
/** Lies above all windows, whenever it comes. */
const OVERLAY = 'RNSFullWindowOverlay';

const isWindow = ({ kind }: View) => [SHEET, PAGE, OVERLAY].includes(kind);

/** How long a sheet takes to appear or to go on an iPhone. */
const MOVES_FOR = 400;

/**
 * Keeps the order of the windows that lie above each other. On Android any of them may close at any time.
 * An iPhone shows no new one above a window that shows another one already. And told to close one that has
 * others above it, it closes the wrong one.
 */
export function makeWindows(
  isIphone: boolean,
  later: Clock['add'],
  onFault: (fault: string) => void,
  send: (view: View, name: string) => void,
) {
  const asked = new Set<number>();
  let open: Window[] = [];
  let root: View[] = [];
  let overlays: View[] = [];

  const top = () => open.at(-1);
  const remove = (gone: Window[]) => void (open = open.filter((window) => !gone.includes(window)));

  /** Takes in what React has drawn. */
  function update(views: View[]) {
    root = views;
    const found = windowsIn(views);
    overlays = found.map(({ view }) => view).filter(({ kind }) => kind === OVERLAY);
    const due = found.filter(({ view }) => view.kind !== OVERLAY);
    for (const window of open.filter(({ view }) => view).reverse()) {
      const drawn = due.find(({ view }) => view.tag === window.view!.tag);
      if (drawn) window.view = drawn.view;
      else if (!window.isClosing) close(window);
    }
    for (const { view, owner } of due) {
      if (asked.has(view.tag)) continue;
      asked.add(view.tag);
      show(view, owner);
    }
  }

  function show(view: View, owner?: View) {
    // A page takes the place of the sheets that are open.
    if (view.kind === PAGE) remove(open.filter((window) => window.view?.kind !== PAGE));
    else if (isIphone && top()?.view?.tag !== owner?.tag) return;
    open.push({ view });
    if (view.kind === SHEET) later(() => send(view, 'topShow'), isIphone ? MOVES_FOR : 0);
  }

  function close(window: Window) {
    if (!isIphone) return remove([window]);
    const above = open.slice(open.indexOf(window) + 1);
    if (above.length && window.view?.kind === SHEET) {
      onFault('The app is frozen: a sheet was closed while something lay above it.');
    }
    for (const each of [window, ...above]) each.isClosing = true;
    later(() => remove([window, ...above]), MOVES_FOR);
  }

  /** Shows a sheet of the system's above all others; gives the function that closes it. */
  function showOfSystem() {
    if (top()?.isClosing) onFault('It never appears: a sheet was still closing.');
    const window: Window = {};
    open.push(window);
    return () => open.includes(window) && close(window);
  }

  /** The views that a finger reaches, in the order in which they are drawn. */
  function inFront() {
    const cover = overlays.findLast(
      ({ props }) => props.accessibilityContainerViewIsModal !== false,
    );
    if (cover) return reach(cover);
    return [...lastWindow(), ...overlays].flatMap(reach);
  }

  function lastWindow() {
    const { view, isClosing } = top() ?? { view: root[0] };
    const isCovered = open.some((window) => !window.view);
    return view && !isClosing && !isCovered ? [view] : [];
  }

  /** The sheet above all others, if one is open. */
  const sheet = () => (top()?.view?.kind === SHEET ? top()!.view : undefined);

  return { update, showOfSystem, inFront, sheet, root: () => root[0] };
}

interface Due {
  view: View;
  owner?: View;
}

/** Finds the windows among the views of all open pages, with the window that each belongs to. */
function windowsIn(views: View[], owner?: View, found: Due[] = []) {
  for (const view of views) {
    if (isWindow(view)) found.push({ view, owner });
    windowsIn(view.children, isWindow(view) ? view : owner, found);
  }
  return found;
}

const reach = (view: View): View[] => [view, ...childrenInFront(view).flatMap(reach)];

function childrenInFront({ kind, children }: View) {
  const own = children.filter(
    (child) =>
      !isWindow(child) &&
      child.props.display !== 'none' &&
      // The pages of the other tabs are drawn, but inactive.
      child.props.activityState !== 0,
  );
  return kind === 'RNSScreenStack' ? own.slice(-1) : own;
}
