/*
 * Assembles whole scenes by joining placed fragments into one string and giving it a canvas.
 * Animals and props come as markup from the other modules, `at` puts each in position, and the
 * order of joining decides what covers what. Standing animals are placed by the point at their
 * feet, which is why an animal and its shadow usually share a y, such as 284 on the slides.
 * `slide` and `scene` supply the blue ground for most of them; scenes that need square corners,
 * another radius or no ground call `own` directly. `images.ts` hands many of the results on under
 * the app's own keys.
 */
import { cat, dog, dogHead, napping, vet } from './cast';
import { iconAt, own } from './drawing';
import { pawAt, tickDisc } from './marks';
import { palette } from './palette';
import {
  bell,
  calendar,
  clipboard,
  cloud,
  contactRows,
  document,
  map,
  phone,
  pin,
  shadow,
} from './props';
import { at, ball, box, heart, sparkle } from './shapes';

/** The small scenes: one animal with an expression, and what it is busy with. */

const { orange, blue, deepBlue, sky, deepSky, green, yellow, white, navy } = palette;

/** A slide stands on the light blue background, so its stage is a little deeper. */
const slide = (svg: string) => own(332, 300, ball(166, 150, 146, deepSky) + svg);

/** Other scenes stand on white screens and bring their light blue along. */
const scene = (width: number, height: number, svg: string) =>
  own(width, height, box(0, 0, width, height, Math.min(width, height) * 0.2, sky) + svg);

/**
 * Drawn in the animal's coordinates, where the feet are at 0 and up is negative. It is joined to
 * the dog's markup before `at`, so both move and scale together; joined outside, it would need its
 * own position. In `records` the scale is 1.02 at (112, 284), so the lenses land at y 284 - 186 ×
 * 1.02, about 94, and at x 84.5 and 139.5. It follows the dog in the string, or the head would
 * cover it. The lenses end 10 units from the middle (27 - 17), which is where the bridge begins
 * and ends.
 */
const glasses =
  `<g fill="none" stroke="${navy}" stroke-width="5"><circle cx="-27" cy="-186" r="17"/><circle cx="27" cy="-186" r="17"/></g>` +
  `<path d="M-10-188Q0-194 10-188" fill="none" stroke="${navy}" stroke-width="5" stroke-linecap="round"/>`;

/**
 * Uses the animal's coordinates like `glasses`, and is joined after the dog for the same reason.
 * The brim is painted last and spans y -227 to -215, so it hides the crown's lower edge at -222.
 * In `maintenance` the scale is 0.62 with the feet at y 178, which puts the top of the hat at 178
 * - 268 × 0.62, about 12, still inside the canvas of 187. A taller hat or a larger scale there
 * soon meets the upper edge.
 */
const hardHat =
  `<path d="M-52-222Q-52-268 0-268Q52-268 52-222Z" fill="${yellow}"/><path d="M-10-268H10V-222H-10Z" fill="#E0AE10"/>` +
  `<rect x="-66" y="-227" width="132" height="12" rx="6" fill="${yellow}"/>`;

/**
 * Several scenes depend on their painting order. In `peeking` the strip at y 98 covers the lower
 * part of the head, and the two paws come after it so that they seem to rest on its edge. In
 * `welcome` the green ground is painted over the foot of the building, and the animals over the
 * ground. In `care` the dog's feet are at y 197, just on the table top that starts at 196, so
 * moving one means moving the other. `scene` rounds its corners by a fifth of the shorter side:
 * 55.8 for 350 by 279, and 27.2 for 183 by 136.
 */
export const scenes = {
  // The splash screen may cut off the sides of this picture.
  splash: own(
    380,
    420,
    heart(192, 56, 46) +
      heart(246, 88, 26, blue) +
      heart(140, 94, 20, yellow) +
      shadow(190, 406, 300) +
      at(124, 406, dog('happy'), 1.1) +
      at(252, 406, cat('wink'), 1.02),
  ),
  records: slide(
    shadow(166, 284, 250) +
      at(112, 284, dog('happy') + glasses, 1.02) +
      at(182, 106, clipboard, 1.02, 6) +
      sparkle(268, 62, 22) +
      sparkle(300, 92, 14, orange),
  ),
  details: slide(
    shadow(166, 284, 250) +
      at(120, 284, cat('happy'), 1.02) +
      at(
        196,
        78,
        phone(ball(56, 54, 20, sky) + iconAt('user-fill', deepBlue, 42, 40, 28) + contactRows),
        1,
        7,
      ) +
      iconAt('pencil-simple-fill', orange, 270, 190, 54),
  ),
  appointments: slide(
    shadow(166, 284, 260) +
      at(176, 56, calendar(heart(76, 86, 24)), 1.02, 5) +
      at(288, 268, pin(blue), 1.25) +
      at(112, 284, dog('happy', { paw: 'up' }), 1.02),
  ),
  reminders: slide(
    shadow(166, 284, 250) +
      at(122, 284, cat('amazed'), 1.02) +
      at(256, 122, bell, 1, 14) +
      `<path d="M212 66Q203 78 202 94M308 86Q316 100 314 116" fill="none" stroke="${orange}" stroke-width="7" stroke-linecap="round"/>` +
      at(
        206,
        204,
        box(0, 0, 104, 48, 16, orange) +
          iconAt('pill-fill', white, 12, 10, 28) +
          box(48, 15, 42, 7, 3.5, white) +
          box(48, 28, 28, 7, 3.5, '#F6C9B4'),
      ),
  ),
  agreement: slide(
    shadow(166, 284, 250) +
      at(
        198,
        62,
        document(pawAt(46, 108, 40, orange, -12) + iconAt('check-square-fill', green, 76, 92, 32)),
        1.1,
        6,
      ) +
      at(116, 284, dog('wink', { paw: 'up' }), 1.02),
  ),
  location: slide(
    shadow(166, 284, 260) +
      at(152, 156, map, 1.08, 3) +
      at(232, 200, pin(), 1.5) +
      at(284, 236, pin(blue), 0.9) +
      at(104, 284, dog('amazed'), 0.98),
  ),
  dogDone: scene(
    220,
    190,
    shadow(110, 182, 150) + at(104, 182, dog('happy', { paw: 'up' }), 0.72) + tickDisc(176, 46, 50),
  ),
  catDone: scene(
    220,
    190,
    shadow(110, 182, 150) + at(100, 182, cat('happy'), 0.72) + tickDisc(176, 46, 50),
  ),
  booked: own(
    120,
    112,
    box(0, 0, 120, 112, 24, sky) +
      at(18, 12, calendar(''), 0.66) +
      tickDisc(88, 80, 46) +
      sparkle(108, 18, 14) +
      sparkle(12, 98, 12, blue),
  ),
  caughtUp: scene(
    280,
    190,
    shadow(140, 172, 220) +
      at(140, 172, napping) +
      `<g fill="${deepBlue}" font-family="Outfit" font-weight="700"><text x="196" y="66" font-size="30">z</text><text x="216" y="46" font-size="23">z</text><text x="233" y="30" font-size="17">z</text></g>`,
  ),
  vetNotes: scene(
    240,
    200,
    shadow(120, 192, 190) + at(88, 192, vet, 0.8) + at(172, 192, dog('happy'), 0.56),
  ),
  asleep: scene(
    320,
    220,
    box(40, 168, 240, 34, 12, deepBlue) +
      box(30, 156, 260, 18, 9, white) +
      at(150, 158, napping) +
      box(216, 30, 78, 54, 10, navy) +
      `<path d="M226 58H240L247 44L256 72L262 58H284" fill="none" stroke="#96CB50" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>` +
      box(251, 84, 8, 74, 0, '#A7A9AC') +
      iconAt('moon-fill', yellow, 22, 18, 42),
  ),
  offline: scene(
    350,
    279,
    shadow(175, 258, 190) +
      cloud(64, 76, 0.8) +
      cloud(294, 56, 0.66) +
      `<path d="M0 226Q36 214 62 234T98 246" fill="none" stroke="${navy}" stroke-width="8" stroke-linecap="round"/>` +
      `<path d="M256 246Q282 252 296 232T350 220" fill="none" stroke="${navy}" stroke-width="8" stroke-linecap="round"/>` +
      `<g fill="none" stroke-width="5" stroke-linecap="round"><path d="M99 244Q106 236 113 238M251 244Q244 236 238 238" stroke="${yellow}"/><path d="M99 248Q106 250 112 256M251 248Q244 250 239 256" stroke="${orange}"/></g>` +
      at(177, 258, dog('sad'), 0.96),
  ),
  maintenance: scene(
    187,
    187,
    shadow(94, 178, 140) +
      at(84, 178, dog('calm') + hardHat, 0.62) +
      at(150, 178, iconAt('wrench-fill', blue, -28, -76, 64), 1),
  ),
  upgrade: scene(
    183,
    136,
    shadow(92, 130, 130) +
      at(
        92,
        8,
        box(0, 0, 66, 118, 13, navy) +
          box(5, 6, 56, 106, 8, white) +
          ball(33, 58, 21, orange) +
          iconAt('arrow-up-bold', white, 19, 44, 28),
      ) +
      at(62, 130, dog('amazed'), 0.48),
  ),
  noAppointments: own(
    150,
    150,
    box(0, 0, 150, 150, 30, sky) + at(37, 62, calendar(''), 0.6) + at(75, 70, napping, 0.54),
  ),
  locationCard: own(80, 80, at(4, 30, map, 0.5) + at(42, 56, pin(), 0.78)),
  waiting: own(
    343,
    220,
    box(0, 0, 343, 220, 0, sky) +
      box(0, 186, 343, 34, 0, deepSky) +
      at(128, 208, dog('happy'), 0.66) +
      at(206, 208, cat('calm'), 0.62) +
      ball(292, 84, 26, white) +
      `<path d="M292 70V84L301 91" fill="none" stroke="${navy}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>` +
      box(24, 66, 46, 36, 6, white) +
      heart(47, 84, 22),
  ),
  care: scene(
    320,
    240,
    shadow(160, 230, 260) +
      at(100, 230, vet, 0.96) +
      box(178, 196, 120, 12, 6, deepBlue) +
      box(232, 204, 12, 26, 0, deepBlue) +
      at(236, 197, dog('happy'), 0.6) +
      heart(262, 28, 24),
  ),
  pickup: scene(
    320,
    240,
    box(176, 44, 96, 186, 12, deepBlue) +
      box(186, 54, 76, 176, 6, white) +
      box(196, 66, 56, 50, 8, deepSky) +
      pawAt(224, 92, 32) +
      ball(198, 150, 5, yellow) +
      shadow(150, 230, 250) +
      at(118, 230, dog('happy', { paw: 'up' }), 0.84) +
      heart(30, 78, 26) +
      heart(38, 44, 15, blue),
  ),
  welcome: own(
    400,
    380,
    box(0, 0, 400, 380, 0, sky) +
      cloud(84, 56, 0.9) +
      cloud(326, 84, 0.7) +
      box(106, 96, 188, 210, 16, white) +
      box(92, 86, 216, 26, 13, orange) +
      pawAt(200, 150, 52) +
      [126, 246].map((x) => box(x, 194, 30, 40, 8, deepSky)).join('') +
      box(170, 206, 60, 100, 10, deepBlue) +
      `<path d="M0 290Q100 258 200 286T400 282V380H0Z" fill="#B9DDA0"/>` +
      at(90, 352, dog('happy'), 0.88) +
      at(302, 352, cat('happy'), 0.84),
  ),
  peeking: own(
    343,
    120,
    box(0, 0, 343, 120, 0, sky) +
      at(171, 74, dogHead('happy'), 0.9) +
      box(0, 98, 343, 22, 0, deepSky) +
      box(96, 86, 40, 24, 12, '#FFE9CB') +
      box(206, 86, 40, 24, 12, '#FFE9CB'),
  ),
};
