/*
 * Turns a tree of views into a tree of boxes with places counted from the window's corner.
 * `layOut` builds engine nodes from the views, copies their string and number props onto them as
 * styles, lets the engine calculate, and reads the results back before the nodes go. Texts and
 * fields are the leaves, sized by a guess from the length of their text.
 */
import { loadYoga, type Node, type Yoga } from 'yoga-layout/load';
import { isField, isText, textOf, type View } from './phone/views';

export interface Box {
  view: View;
  left: number;
  top: number;
  width: number;
  height: number;
  children: Box[];
}

const engine = loadYoga();

/** Lays out a view that fills a window, by React Native's own engine. */
export async function layOut(view: View, { width, height }: { width: number; height: number }) {
  const yoga = await engine;
  const node = makeNode(yoga, view);
  node.calculateLayout(width, height);
  const box = boxOf(view, node);
  // The nodes lie in the engine's own memory, which garbage collection doesn't reach, so they are
  // freed by hand, and only once `boxOf` has read them.
  node.freeRecursive();
  return box;
}

function makeNode(yoga: Yoga, view: View): Node {
  const node = yoga.Node.create();
  for (const [name, value] of Object.entries(view.props)) {
    if (typeof value === 'string' || typeof value === 'number') setStyle(yoga, node, name, value);
  }
  // The engine takes a measure function only on a node without children, so views inside a text
  // get no nodes and no boxes.
  if (isText(view) || isField(view)) node.setMeasureFunc((room) => sizeOf(view, room));
  else view.children.forEach((child, place) => node.insertChild(makeNode(yoga, child), place));
  return node;
}

/**
 * The engine gives places relative to the parent; `x` and `y` carry the parent's. A child at left
 * 10 in a parent at 20 gets 30.
 */
function boxOf(view: View, node: Node, x = 0, y = 0): Box {
  const { left, top, width, height } = node.getComputedLayout();
  const place = { left: x + left, top: y + top };
  const children = Array.from({ length: node.getChildCount() }, (_, index) =>
    boxOf(view.children[index], node.getChild(index), place.left, place.top),
  );
  return { view, ...place, width, height, children };
}

/** Of the font's size: what a letter takes on average, and a line. */
const LETTER = 0.56;
const LINE = 1.4;

/** A guess, without the fonts. */
function sizeOf(view: View, room: number) {
  const { fontSize = 14, lineHeight = fontSize * LINE } = view.props as Record<string, number>;
  const wanted = textOf(view).length * fontSize * LETTER;
  const width = Math.min(wanted, room || wanted);
  // 20 letters of size 14 want 156.8; in a room of 100 they take 2 lines, 39.2 high. An empty text
  // divides 0 by 0, and `|| 1` gives it one line.
  return { width, height: lineHeight * Math.max(1, Math.round(wanted / width || 1)) };
}

/** Styles that choose from a list, by the engine's names. */
const LISTS: Record<string, string> = {
  AlignContent: 'ALIGN',
  AlignItems: 'ALIGN',
  AlignSelf: 'ALIGN',
  Display: 'DISPLAY',
  FlexDirection: 'FLEX_DIRECTION',
  FlexWrap: 'WRAP',
  JustifyContent: 'JUSTIFY',
  Overflow: 'OVERFLOW',
  PositionType: 'POSITION_TYPE',
};
const EDGES = /^(Margin|Padding|Border|Position)(Left|Right|Top|Bottom|Horizontal|Vertical|)$/;

function setStyle(yoga: Yoga, node: Node, style: string, value: string | number) {
  const constants = yoga as unknown as Record<string, number>;
  const setters = node as unknown as Record<string, (...values: (string | number)[]) => void>;
  // `space-between` under `JustifyContent` becomes `JUSTIFY_SPACE_BETWEEN`.
  const constant = (name: string) => constants[name.replaceAll('-', '_').toUpperCase()];

  const name = engineName(style);
  const [, kind, edge] = EDGES.exec(name) ?? [];
  const [, gap] = /^(Row|Column|)Gap$/i.exec(name) ?? [];
  // `paddingHorizontal` calls `setPadding` with `EDGE_HORIZONTAL`, a bare `margin` uses
  // `EDGE_ALL`. Props without a setter, such as colours, fall through to the last branch and are
  // dropped.
  if (kind) setters[`set${kind}`](constant(`EDGE_${edge || 'ALL'}`), value);
  else if (gap !== undefined) node.setGap(constant(`GUTTER_${gap || 'ALL'}`), value as number);
  else if (LISTS[name]) setters[`set${name}`](constant(`${LISTS[name]}_${value}`) ?? 0);
  else setters[`set${name}`]?.(value);
}

function engineName(style: string) {
  const name = style[0].toUpperCase() + style.slice(1);
  // Must come first: `EDGES` would take a bare `Position` for an offset on all edges.
  if (name === 'Position') return 'PositionType';
  if (/^(Left|Right|Top|Bottom)$/.test(name)) return `Position${name}`;
  return name.replace(/^(Border\w*)Width$/, '$1');
}
