/** A small writer of vector animations: plain shapes and keyframes, which every player knows. */

type Vector = number[];
/**
 * Vertices with their incoming and outgoing handles. The three lists run in parallel and must stay
 * equally long; handles are measured from their own vertex, not from the canvas.
 */
type Bezier = { c: boolean; v: Vector[]; i: Vector[]; o: Vector[] };
type Shape = { ty: string; [property: string]: unknown };

/** A value at a frame; between two frames it eases. */
export type Keys<Value> = [frame: number, value: Value][];

const still = (k: unknown) => ({ a: 0, k });

/**
 * The format wants a list even for a single number, so 28 becomes [28]. Easing describes the way
 * to the next key, which is why the last key carries none.
 */
const moving = (keys: Keys<unknown>) => ({
  a: 1,
  k: keys.map(([t, value], index) => ({
    t,
    s: Array.isArray(value) ? value : [value],
    ...(index < keys.length - 1 && { i: { x: [0.4], y: [1] }, o: { x: [0.4], y: [0] } }),
  })),
});

type Movement = {
  move?: Keys<Vector>;
  grow?: Keys<Vector>;
  turn?: Keys<number>;
  fade?: Keys<number>;
  /** The point that it grows from and turns around, which `move` puts in place. */
  anchor?: Vector;
};

/**
 * Position says where the anchor lands. Without `move` it equals the anchor, so the drawing stays
 * where it was drawn; with it, the values are places and not distances. An anchor of [69, 50]
 * moved to [69, 42] lifts the drawing by 8.
 */
const transform = ({ move, grow, turn, fade, anchor = [0, 0] }: Movement) => ({
  p: move ? moving(move) : still(anchor),
  a: still(anchor),
  s: grow ? moving(grow) : still([100, 100]),
  r: turn ? moving(turn) : still(0),
  o: fade ? moving(fade) : still(100),
});

export type Layer = { shapes: Shape[]; movement: Movement };

export const layer = (svg: string, movement: Movement = {}): Layer => ({
  shapes: toShapes(svg),
  movement,
});

/** Layers are given from the back to the front; ten frames last a second. */
export const animation = (width: number, height: number, frames: number, layers: Layer[]) => ({
  v: '5.7.0',
  fr: 10,
  ip: 0,
  op: frames,
  w: width,
  h: height,
  ddd: 0,
  assets: [],
  layers: layers
    .map(({ shapes, movement }, index) => ({
      ddd: 0,
      ind: index + 1,
      ty: 4,
      sr: 1,
      ks: transform(movement),
      ao: 0,
      shapes,
      ip: 0,
      op: frames,
      st: 0,
      bm: 0,
    }))
    .reverse(),
});

/**
 * The transform closes the list of every group, because players look for it there. Entries of
 * `place` replace the resting values, and whatever it leaves out stays neutral.
 */
const group = (it: Shape[], place: object = {}): Shape => ({
  ty: 'gr',
  it: [
    ...it,
    {
      ty: 'tr',
      p: still([0, 0]),
      a: still([0, 0]),
      s: still([100, 100]),
      r: still(0),
      o: still(100),
      ...place,
    },
  ],
});

const rounded = (value: number) => Math.round(value * 100) / 100;

const colourOf = (hex: string) => {
  // Doubles each digit of a short colour, so #fff becomes #ffffff. Channels then run from 0 to 1:
  // #F2788A gives 0.95, 0.47, 0.54 and a full alpha. Colour names cannot be read here.
  const full = hex.length === 4 ? hex.replace(/[^#]/g, '$&$&') : hex;
  return still([...[1, 3, 5].map((at) => rounded(parseInt(full.slice(at, at + 2), 16) / 255)), 1]);
};

/** Reads the path commands that our own drawings use: M, L, H, V, C, Q and Z. */
export function toBeziers(d: string): Bezier[] {
  const paths: Bezier[] = [];
  let path: Bezier = { c: false, v: [], i: [], o: [] };
  let [x, y] = [0, 0];

  // Adds one cubic segment. The handle that leaves goes onto the previous vertex, the one that
  // arrives onto the new vertex, and the pen moves last because the first handle is measured from
  // its old place.
  const curve = (x1: number, y1: number, x2: number, y2: number, toX: number, toY: number) => {
    path.o[path.o.length - 1] = [rounded(x1 - x), rounded(y1 - y)];
    path.v.push([toX, toY]);
    path.i.push([rounded(x2 - toX), rounded(y2 - toY)]);
    path.o.push([0, 0]);
    [x, y] = [toX, toY];
  };
  // A quadratic curve equals a cubic one whose control points lie two thirds of the way from each
  // end to the single control point: from 0 to 30 gives 20.
  const third = (from: number, to: number) => from + ((to - from) * 2) / 3;

  // Only capital letters count as commands, so paths must use absolute coordinates.
  for (const [, command, rest] of d.matchAll(/([A-Z])([^A-Z]*)/g)) {
    // A minus sign also separates numbers: "0-42" is read as 0 and -42.
    const n = (rest.match(/-?\d*\.?\d+/g) ?? []).map(Number);
    const size = { M: 2, L: 2, H: 1, V: 1, C: 6, Q: 4, Z: 0 }[command];
    if (size === undefined) throw new Error(`Animations cannot draw the path command ${command}`);
    if (command === 'Z') path.c = true;
    // One letter may carry several sets of values. Further pairs after an M fall through to the
    // last branch and become lines, as SVG has it.
    for (let at = 0; size && at < n.length; at += size) {
      const [a, b, c, e, f, g] = n.slice(at, at + size);
      if (command === 'M' && at === 0) {
        // A path must open with M, since only this branch adds an outline to the result; each
        // further M starts another.
        path = { c: false, v: [[a, b]], i: [[0, 0]], o: [[0, 0]] };
        paths.push(path);
        [x, y] = [a, b];
      } else if (command === 'C') curve(a, b, c, e, f, g);
      else if (command === 'Q') curve(third(x, a), third(y, b), third(c, a), third(e, b), c, e);
      else {
        const [toX, toY] = command === 'H' ? [a, y] : command === 'V' ? [x, a] : [a, b];
        // A straight line is a curve whose control points lie on its ends, so both handles come
        // out as zero.
        curve(x, y, toX, toY, toX, toY);
      }
    }
  }
  return paths;
}

type Attributes = Record<string, string>;

/** The order in which our drawings transform: translate, rotate, scale, and back by an anchor. */
function placeOf({ transform: steps = '', opacity = '1' }: Attributes) {
  const place = { p: [0, 0], a: [0, 0], s: [100, 100], r: 0 };
  let scaled = false;
  for (const [, name, values] of steps.matchAll(/(\w+)\(([^)]*)\)/g)) {
    const [a, b = 0, c = 0] = values.split(/[\s,]+/).map(Number);
    // A translate after the scale works in scaled units and so becomes a negative anchor:
    // translate(10 10) scale(2) translate(-5 -5) gives position [10, 10] and anchor [5, 5].
    if (name === 'translate' && scaled) place.a = [-a, -b];
    else if (name === 'translate') place.p = [a, b];
    else if (name === 'rotate') {
      place.r = a;
      // A turn around a given point sets both position and anchor to it, which replaces an earlier
      // translate.
      if (b || c)
        [place.p, place.a] = [
          [b, c],
          [b, c],
        ];
    } else {
      scaled = true;
      // The space tells whether there is a second factor: scale(-1 1) gives [-100, 100], a mirror
      // image, and scale(.74) gives 74 both ways. Two factors must therefore be written with a
      // space.
      place.s = [a * 100, (values.includes(' ') ? b : a) * 100];
    }
  }
  return { ...mapValues(place, still), o: still(Number(opacity) * 100) };
}

const mapValues = (record: object, change: (value: unknown) => unknown) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));

function outlineOf(tag: string, a: Attributes): Shape[] {
  const number = (name: string) => Number(a[name] ?? 0);
  switch (tag) {
    case 'path':
      return toBeziers(a.d).map((bezier) => ({ ty: 'sh', ks: still(bezier) }));
    case 'rect': {
      const [w, h] = [number('width'), number('height')];
      // SVG places a rectangle by its corner, the animation by its centre: x -15, y -8, 30 wide
      // and 70 high is centred on [0, 27].
      const centre = [number('x') + w / 2, number('y') + h / 2];
      return [{ ty: 'rc', d: 1, s: still([w, h]), p: still(centre), r: still(number('rx')) }];
    }
    default: {
      // Circles and ellipses share this branch, which doubles the radii because the format wants
      // full width and height.
      const size = [2 * number(a.r ? 'r' : 'rx'), 2 * number(a.r ? 'r' : 'ry')];
      return [{ ty: 'el', d: 1, s: still(size), p: still([number('cx'), number('cy')]) }];
    }
  }
}

function paintOf(a: Attributes): Shape[] {
  const paint: Shape[] = [];
  // The stroke goes first because earlier entries lie on top, and SVG paints strokes over fills.
  // Ends and corners come out round whatever the drawing says.
  if (a.stroke)
    paint.push({
      ty: 'st',
      c: colourOf(a.stroke),
      o: still(100),
      w: still(Number(a['stroke-width'] ?? 1)),
      lc: 2,
      lj: 2,
    });
  // As in SVG, a shape without a fill is black, so pure lines must say "none".
  if (a.fill !== 'none')
    paint.push({ ty: 'fl', c: colourOf(a.fill ?? '#000000'), o: still(100), r: 1 });
  return paint;
}

/** Turns a drawing of ours into shapes. The first shape of an animation lies on top. */
export function toShapes(svg: string): Shape[] {
  // A stack of the groups being read. The bottom entry collects the result, so opening and closing
  // tags must balance: a group left open never reaches it.
  const open: { attributes: Attributes; shapes: Shape[] }[] = [{ attributes: {}, shapes: [] }];
  for (const [, closing, tag, inside, single] of svg.matchAll(/<(\/?)(\w+)([^>]*?)(\/?)>/g)) {
    if (closing) {
      const { attributes, shapes } = open.pop()!;
      // SVG paints later elements over earlier ones, while here the first lies on top; adding at
      // the front turns the order around.
      open.at(-1)!.shapes.unshift(group(shapes, placeOf(attributes)));
      continue;
    }
    const own = Object.fromEntries(
      [...inside.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [name, value]),
    );
    // Colours and strokes pass down to children, but transform and opacity stay behind: the
    // parent's own group applies them already, and passing them on would apply them twice.
    const { transform: _, opacity: __, ...inherited } = open.at(-1)!.attributes;
    const attributes = { ...inherited, ...own };
    if (single)
      open
        .at(-1)!
        .shapes.unshift(
          group([...outlineOf(tag, attributes), ...paintOf(attributes)], placeOf(own)),
        );
    else open.push({ attributes, shapes: [] });
  }
  return open[0].shapes;
}

/** A filled path that changes its form. */
export const morph = (colour: string, forms: Keys<string>): Layer => ({
  shapes: [
    group([
      {
        ty: 'sh',
        ks: moving(
          forms.map(([frame, d]) => [frame, toBeziers(d)] as const).map(([t, v]) => [t, v]),
        ),
      },
      { ty: 'fl', c: colourOf(colour), o: still(100), r: 1 },
    ]),
  ],
  movement: {},
});
