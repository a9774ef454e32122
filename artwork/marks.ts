/*
 * Draws the paw, the lettering and the small marks built from them. Functions ending in `At`, like
 * `text` and `tickDisc`, return bare markup to be placed inside a larger picture, while the others
 * mostly wrap their markup with `own` into a finished drawing with a size. A finished drawing can
 * still be reused through its `svg`, as `badges.access` does with a seal. Positions are plain
 * numbers on each canvas and text is not measured, so longer words need a wider canvas from the
 * caller.
 */
import { vet } from './cast';
import type { Drawing } from './drawing';
import { disc, emojiAt, iconAt, own } from './drawing';
import { palette } from './palette';

/** The brand, its plans, and marks that no icon family has. */

const { orange, navy, deepBlue, sky, green, yellow, grey, softGrey, white } = palette;

/** The paw whose pad is a heart, on a canvas of 100. */
export const paw = (colour: string = orange) =>
  `<g fill="${colour}">` +
  `<path d="M54 92Q50 95 46 92C31 82 18 71 18 57C18 46 26 39 35 39C41 39 47 42 50 47C53 42 59 39 65 39C74 39 82 46 82 57C82 71 69 82 54 92Z"/>` +
  `<ellipse cx="10.5" cy="37" rx="8.5" ry="12" transform="rotate(-26 10.5 37)"/>` +
  `<ellipse cx="35" cy="19" rx="9.5" ry="14" transform="rotate(-8 35 19)"/>` +
  `<ellipse cx="65" cy="19" rx="9.5" ry="14" transform="rotate(8 65 19)"/>` +
  `<ellipse cx="89.5" cy="37" rx="8.5" ry="12" transform="rotate(26 89.5 37)"/></g>`;

/**
 * The transforms apply from right to left: the paw's middle (50, 50) goes to the origin, then it
 * is scaled, turned and moved. So x and y name the centre, and size the full width: `pawAt(38, 37,
 * 68)` spans x 4 to 72. Leaving out the colour lets the default orange of `paw` apply.
 */
export const pawAt = (x: number, y: number, size: number, colour?: string, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size / 100}) translate(-50 -50)">${paw(colour)}</g>`;

/**
 * The factor 0.94 keeps the paw off the edge: at size 50 it is 47 wide, with 1.5 free on each
 * side.
 */
export const mark = (size: number, colour?: string) =>
  own(size, size, pawAt(size / 2, size / 2, size * 0.94, colour));

/**
 * `y` is the baseline, not the top. The weight is fixed at 700 because `toPng` loads just the bold
 * files of Outfit and Poppins, so another family needs its file added there. The content goes in
 * as markup, so an ampersand must arrive as an entity.
 */
export const text = (
  content: string,
  x: number,
  y: number,
  size: number,
  colour: string,
  { anchor = 'start', font = 'Outfit' } = {},
) =>
  `<text x="${x}" y="${y}" font-family="${font}" font-weight="700" font-size="${size}" text-anchor="${anchor}" fill="${colour}">${content}</text>`;

/**
 * The paw ends at 38 + 34 = 72 and the name starts at 84. The launcher's splash reads width,
 * height and markup from here, so a new size carries over.
 */
export const logo = own(250, 75, pawAt(38, 37, 68) + text('Lorvane', 84, 53, 44, navy));

/**
 * Keeps the paw of `logo` in place, but raises the name's baseline from 53 to 42 and shrinks it
 * from 44 to 40 to make room for the second line.
 */
export const hospitalLogo = own(
  250,
  75,
  pawAt(38, 37, 68) + text('Lorvane', 84, 42, 40, navy) + text('Pet Hospital', 86, 64, 18, orange),
);

/**
 * The baseline of 17.5 suits the canvases of 24 high that `words`, `wordsBack` and `unit` share.
 */
const poppins = (content: string, x: number, size: number, colour: string, anchor: string) =>
  text(content, x, 17.5, size, colour, { anchor, font: 'Poppins' });

/** A link that is a picture, 24 high: its words and an arrow to where it leads. */
export const words = (content: string, width: number, colour: string) =>
  own(
    width,
    24,
    poppins(content, width - 22, 16, colour, 'end') +
      iconAt('caret-right-bold', colour, width - 19, 4, 16),
  );

/**
 * The mirror of `words`, but laid out from the left: the arrow covers x 18 to 34 and the text
 * starts at 38. Here the width only sets where the canvas ends, whereas in `words` it moves text
 * and arrow too.
 */
export const wordsBack = (content: string, width: number, colour: string) =>
  own(
    width,
    24,
    iconAt('caret-left-bold', colour, 18, 4, 16) + poppins(content, 38, 16, colour, 'start'),
  );

/**
 * Centred on x 16 of 32, so the content grows to both sides alike.
 */
export const unit = (content: string, colour: string) =>
  own(32, 24, poppins(content, 16, 16, colour, 'middle'));

/**
 * The knob of radius 12.5 keeps 3.5 units from the track's end in both states: 16 - 12.5 on the
 * left, 56 - 52.5 on the right. The tick spans 33 to 47, so it is centred on the knob at 40 and
 * has to be painted after it.
 */
export const toggle = (on: boolean) =>
  own(
    56,
    32,
    `<rect width="56" height="32" rx="16" fill="${on ? deepBlue : softGrey}"/>` +
      `<circle cx="${on ? 40 : 16}" cy="16" r="12.5" fill="${white}"/>` +
      (on ? iconAt('check-bold', deepBlue, 33, 9, 14) : ''),
  );

/** Scales for a pet, in the manner of the line icons. */
export const scales = (colour: string) =>
  own(
    32,
    32,
    `<g fill="none" stroke="${colour}" stroke-width="3" stroke-linecap="round" stroke-linejoin="round">` +
      `<rect x="5" y="5" width="22" height="22" rx="4"/><path d="M9.5 17Q9.5 10 16 10Q22.5 10 22.5 17ZM16 16.5L18.5 13.5" stroke-width="2.5"/></g>`,
  );

/**
 * The white seal is 54 wide and starts at -3, so it has the same middle (24, 24) as the coloured
 * one of 48 and shows around it as a rim. It must come first, or it would cover the colour.
 */
const seal = (colour: string, inside: string) =>
  own(
    48,
    48,
    iconAt('seal-fill', white, -3, -3, 54) + iconAt('seal-fill', colour, 0, 0, 48) + inside,
  );

/**
 * `satisfies` checks the table without widening it, so `badges.access` stays callable and
 * `badges.wellness.svg` can be read without first ruling out a function.
 */
export const badges = {
  wellness: seal(deepBlue, iconAt('heartbeat-bold', white, 11, 11, 26)),
  wellnessWide: own(
    96,
    48,
    `<rect x="18" y="8" width="76" height="32" rx="16" fill="${deepBlue}"/>` +
      iconAt('seal-fill', deepBlue, 0, 0, 48) +
      iconAt('heartbeat-bold', white, 11, 11, 26) +
      text('VWP', 68, 30, 17, white, { anchor: 'middle' }),
  ),
  // The one badge that is made on request, since its size varies.
  access: (size: number) => {
    // Takes just the markup; the seal's own canvas of 48 is dropped for one of the wanted size.
    const { svg } = seal(orange, pawAt(24, 24, 26, white));
    // Scaling by size / 48 makes the seal fill the new canvas: for 96 the factor is 2 and the
    // paw's centre moves from 24 to 48.
    return own(size, size, `<g transform="scale(${size / 48})">${svg}</g>`);
  },
  brightpaw: seal(yellow, pawAt(24, 24, 26, navy)),
  mapPin: own(
    40,
    48,
    `<path d="M20 47C13 40 2 30 2 19A18 18 0 0 1 38 19C38 30 27 40 20 47Z" fill="${orange}"/>` +
      `<circle cx="20" cy="19" r="13" fill="${white}"/>` +
      pawAt(20, 19, 18),
  ),
  lockChecked: own(
    100,
    100,
    disc('lock-simple', deepBlue, { on: sky, size: 100 }).svg +
      `<circle cx="78" cy="76" r="17" fill="${white}"/>` +
      iconAt('check-circle-fill', green, 60, 58, 36),
  ),
  partnerStore: disc('storefront', deepBlue, { on: sky, size: 48 }),
  mobileHospital: disc('van', deepBlue, { on: sky, size: 48 }),
  expressHospital: disc('lightning', orange, { on: palette.paleOrange, size: 48 }),
  chatWithVet: own(
    64,
    64,
    `<circle cx="32" cy="32" r="30" fill="${sky}"/>` +
      `<clipPath id="c"><circle cx="32" cy="32" r="30"/></clipPath>` +
      `<g clip-path="url(#c)" ><g transform="translate(32 65) scale(.28)">${vet}</g></g>`,
  ),
  birthday: own(
    48,
    48,
    `<circle cx="24" cy="24" r="23" fill="#FBEFCB"/>` + emojiAt('cupcake', 9, 8, 30),
  ),
  birthdayNew: own(
    48,
    48,
    `<circle cx="24" cy="24" r="23" fill="#FBEFCB"/>` + emojiAt('birthday-cake', 9, 7, 30),
  ),
  diet: own(
    64,
    64,
    `<circle cx="32" cy="32" r="30" fill="${sky}"/>` +
      `<path d="M17 34H47L52 47Q53 50 50 50H14Q11 50 12 47Z" fill="${orange}"/><ellipse cx="32" cy="33" rx="16" ry="7" fill="#9A5B36"/>` +
      `<circle cx="26" cy="30" r="4" fill="#B9764B"/><circle cx="34" cy="28" r="4.5" fill="#B9764B"/><circle cx="40" cy="32" r="3.5" fill="#B9764B"/>` +
      pawAt(32, 43, 10, white),
  ),
} satisfies Record<string, Drawing | ((size: number) => Drawing)>;

/**
 * Centred on (x, y). The icon is 1.08 times the disc, so for size 50 a circle of radius 25 lies
 * under an icon of 54 that starts 27 to the left. The white goes first to fill what the icon
 * leaves open.
 */
export const tickDisc = (x: number, y: number, size: number) =>
  `<circle cx="${x}" cy="${y}" r="${size / 2}" fill="${white}"/>` +
  iconAt('check-circle-fill', green, x - size * 0.54, y - size * 0.54, size * 1.08);

/** The corner of a chat bubble that points at the one who speaks. */
export const bubbleTail = (side: 'left' | 'right') =>
  side === 'left'
    ? own(20, 18, `<path d="M20 0H3Q0 0 2 3Q9 14 20 18Z" fill="#D9D9D9"/>`)
    : own(
        20,
        18,
        `<path d="M0 .7H17Q20 .7 18 3.5Q11 14 0 17.5" fill="${white}" stroke="#8A8D90" stroke-width="1.4"/>`,
      );

/** A step of a visit: done or now, and still to come. */
export const step = (reached: boolean) =>
  own(
    32,
    32,
    reached
      ? `<circle cx="16" cy="16" r="15" fill="${palette.paleOrange}"/><circle cx="16" cy="16" r="9" fill="${orange}"/>`
      : `<circle cx="16" cy="16" r="12.5" fill="${white}" stroke="${softGrey}" stroke-width="3"/>`,
  );

/**
 * The icon takes x 0 to 48 and the words start at 56, so a width of 170 leaves 114 for them.
 */
export const caption = (content: string, width: number) =>
  own(
    width,
    64,
    iconAt('file-arrow-down-bold', deepBlue, 0, 8, 48) +
      text(content, 56, 38, 18, grey, { font: 'Poppins' }),
  );
