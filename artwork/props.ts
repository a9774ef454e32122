/*
 * Builds the props as bare markup without a canvas, which the scenes move, scale and turn with
 * `at`. Those that hold something, such as `phone`, `calendar` and `document`, take it as markup
 * in their own coordinates and paint it last, on top. Nothing clips that content, so it has to fit
 * by its numbers.
 */
import { iconAt } from './drawing';
import { pawAt } from './marks';
import { palette } from './palette';
import { at, ball, box } from './shapes';

/** Things that stand around the animals. Each is drawn from its top left corner. */

const { orange, blue, sky, deepSky, yellow, white, navy, green } = palette;

/**
 * Here x and y are the middle. The height grows slowly with the width, and the 3 keeps narrow
 * shadows from becoming a line: width 250 gives radii of 125 and about 14.4. Scenes add it before
 * the animal that stands on it.
 */
export const shadow = (x: number, y: number, width: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${width / 22 + 3}" fill="${navy}" opacity=".1"/>`;

export const cloud = (x: number, y: number, scale: number, colour: string = white) =>
  at(
    x,
    y,
    `<path d="M-38 16Q-56 16-56 2Q-56-12-40-12Q-36-30-16-30Q2-30 8-16Q16-22 28-18Q38-14 38-4Q52-4 52 7Q52 16 40 16Z" fill="${colour}"/>`,
    scale,
  );

/** A row of a list: icon, text and, where it is done, a tick. */
const row = (y: number, icon: string, colour: string, width: number, ticked = false) =>
  ball(20, y, 11, colour) +
  iconAt(`${icon}-fill`, white, 12, y - 8, 16) +
  box(38, y - 4, width, 8, 4, deepSky) +
  (ticked ? iconAt('check-bold', green, 92, y - 8, 16) : '');

/**
 * The ticks start at x 92 and the bars at 38, so a bar wider than 54 would run into its tick. The
 * clip reaches up to y -8, above the origin.
 */
export const clipboard =
  box(0, 0, 120, 156, 14, '#B9764B') +
  box(8, 12, 104, 136, 8, white) +
  box(38, -8, 44, 24, 8, palette.grey) +
  row(42, 'syringe', blue, 44, true) +
  row(72, 'pill', orange, 36, true) +
  row(102, 'receipt', '#A27901', 44, true) +
  box(20, 126, 62, 7, 3.5, deepSky);

/**
 * `inside` is measured from the phone's corner; the white screen spans x 7 to 105 and y 8 to 182.
 */
export const phone = (inside: string) =>
  box(0, 0, 112, 190, 20, navy) +
  box(7, 8, 98, 174, 14, white) +
  box(42, 13, 28, 5, 2.5, deepSky) +
  inside;

/**
 * Meant for the inside of `phone`: shifted by -2, the discs begin at x 7, right at the screen's
 * left edge.
 */
export const contactRows = at(
  -2,
  0,
  row(98, 'phone', green, 50) +
    row(126, 'envelope-simple', orange, 42) +
    row(154, 'house', blue, 50),
);

export const calendar = (day: string) => {
  // Four columns 26 apart and three rows 25 apart. Index 6 gives column 2 and row 1, so x 68 and y
  // 77; the heart that the appointments scene puts at (76, 86) covers that square.
  const days = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]
    .map((i) => box(16 + (i % 4) * 26, 52 + Math.floor(i / 4) * 25, 17, 17, 5, sky))
    .join('');
  return (
    box(0, 8, 127, 124, 18, white) +
    `<path d="M0 26Q0 8 18 8H109Q127 8 127 26V40H0Z" fill="${orange}"/>` +
    box(28, -2, 10, 24, 5, navy) +
    box(89, -2, 10, 24, 5, navy) +
    days +
    day
  );
};

/**
 * The origin lies inside the bell, which reaches from y -58 to 50, so a turn swings it about its
 * middle instead of a corner.
 */
export const bell =
  `<path d="M0-58Q8-58 8-50Q36-42 36-8Q36 14 46 24Q50 30 44 32H-44Q-50 30-46 24Q-36 14-36-8Q-36-42-8-50Q-8-58 0-58Z" fill="${yellow}"/>` +
  `<path d="M8-50Q36-42 36-8Q36 14 46 24Q50 30 44 32H12Q20-10 8-50Z" fill="#E0AE10"/>` +
  `<path d="M-14 36H14Q14 50 0 50Q-14 50-14 36Z" fill="#B07F00"/>`;

/**
 * The tip is the origin, so a caller names the spot it points at, and a larger scale grows upwards
 * from there. One colour serves both the drop and the paw.
 */
export const pin = (colour: string = orange) =>
  `<path d="M0 0C-9-10-25-24-25-41A25 25 0 0 1 25-41C25-24 9-10 0 0Z" fill="${colour}"/>` +
  ball(0, -41, 16, white) +
  pawAt(0, -41, 23, colour);

export const map =
  `<path d="M0 12L48 0V104L0 116Z" fill="${white}"/><path d="M48 0L96 12V116L48 104Z" fill="#EAF6FA"/><path d="M96 12L144 0V104L96 116Z" fill="${white}"/>` +
  `<path d="M14 92Q30 60 60 66T104 44T130 24" fill="none" stroke="${deepSky}" stroke-width="9" stroke-linecap="round"/>` +
  `<path d="M10 30L40 24V46L10 53ZM108 70L136 63V88L108 95Z" fill="${palette.paleGreen}"/>`;

/**
 * The last of the three lines ends at y 68, so `foot` has the space from there to 150. A module
 * that imports this name hides the browser's global `document`.
 */
export const document = (foot: string) =>
  box(0, 0, 116, 150, 12, white) +
  [24, 42, 60].map((y, i) => box(18, y, [80, 68, 76][i], 8, 4, deepSky)).join('') +
  foot;
