/*
 * Builds a table of vector animations as plain objects, ready to be written as JSON. Each one is a
 * list of layers, a layer being an SVG string turned into shapes plus keyframes for moving,
 * growing, turning or fading it. The small animations are built once when the module loads, while
 * the birthday, weight and confetti builders take sizes or colours so that several entries can
 * share them. Layers are listed from back to front, so their order decides what covers what. The
 * first and last keys of a looping movement agree, which keeps the loop from jumping.
 */
import { cat, dog } from '../cast';
import { paw } from '../marks';
import { palette } from '../palette';
import { at, ball, box, heart } from '../shapes';
import type { Keys, Layer } from './lottie';
import { animation, layer, morph } from './lottie';

/** The named animations, drawn with the same shapes as the pictures. */

const { orange, blue, deepBlue, sky, green, yellow, white, red, softGrey } = palette;
const pink = '#F2788A';

/**
 * The body is kept apart from the shackle so that the spinning lock can join both in one layer
 * while the opening lock moves only the shackle.
 */
const lockBody =
  box(32, 50, 46, 38, 9, deepBlue) + ball(55, 65, 5.5, white) + box(52.5, 66, 5, 12, 2.5, white);
/**
 * The two legs stand at x 41 and 69 and end at y 52. Whoever moves them must change the anchor in
 * `unlock`, which sits on the right leg.
 */
const shackle = `<path d="M41 52V42Q41 28 55 28Q69 28 69 42V52" fill="none" stroke="${deepBlue}" stroke-width="7" stroke-linecap="round"/>`;
const lockGround = layer(ball(55, 55, 52, sky));

/**
 * Growing from 100 to -100 percent in width mirrors the lock and passes through zero, which looks
 * like a turn around its upright axis. The anchor is the middle of the 110 point canvas; without
 * it the lock would flip around the left edge and leave the picture.
 */
const lockSpinning = animation(110, 110, 15, [
  lockGround,
  layer(shackle + lockBody, {
    anchor: [55, 55],
    grow: [
      [0, [100, 100]],
      [7.5, [-100, 100]],
      [15, [100, 100]],
    ],
  }),
]);

/**
 * The shackle first rises eight points, from y 50 to 42 by frame 2, and then turns 28 degrees
 * around its right leg by frame 4. Its first move must equal the anchor, or it would jump at the
 * start. The body comes after it and so covers the lower ends of the legs.
 */
const unlock = animation(110, 110, 8, [
  lockGround,
  layer(shackle, {
    anchor: [69, 50],
    move: [
      [0, [69, 50]],
      [2, [69, 42]],
      [8, [69, 42]],
    ],
    turn: [
      [0, 0],
      [2, 0],
      [4, 28],
      [8, 28],
    ],
  }),
  layer(lockBody),
]);

/** The toes and the heart of the paw light up one after the other. */
const loader = (() => {
  // Splits the paw into its single shapes, so each can fade in a layer of its own. Only
  // self-closing paths and ellipses are picked up; a transform on a surrounding group would be
  // lost. The fill is added at the end of the tag, where it wins over an earlier one, because
  // toShapes keeps the last value of an attribute.
  const parts = paw()
    .match(/<(path|ellipse)[^>]*\/>/g)!
    .map((part) => part.replace('/>', ` fill="${orange}"/>`));
  // The pad is expected as the first shape of the paw. It is moved behind the toes so that it gets
  // the highest step and lights up last.
  const [pad, ...toes] = parts;
  return animation(24, 24, 6, [
    ...[...toes, pad].map((part, index) =>
      layer(at(1, 1, part, 0.22), {
        fade: wave(index),
      }),
    ),
  ]);
})();

/**
 * Gives seven keys for a cycle of six frames, so frame 6 repeats frame 0 and the loop closes. Each
 * step delays the levels by one frame: with step 1, frame 0 reads level 5, which is 60, and frame
 * 1 reads level 0, which is 100. Adding 12 keeps the remainder from going negative for steps up to
 * 12. It must stay a function declaration, since the loader above calls it while the module loads.
 */
function wave(step: number): Keys<number> {
  const levels = [100, 75, 50, 30, 30, 60];
  return [0, 1, 2, 3, 4, 5, 6].map((frame) => [frame, levels[(frame - step + 12) % 6]]);
}

/** Pieces that fall from above the canvas to below it, each in its own time. */
function confetti(width: number, height: number, frames: number, count: number): Layer[] {
  const colours = [orange, yellow, blue, pink, green];
  return Array.from({ length: count }, (_, index) => {
    // The fractions scatter the pieces without chance, so every run writes the same file. Piece 1
    // starts at 0.618 of the width.
    const x = ((index * 0.618) % 1) * width;
    // A piece starts within the first 45 percent of the frames and falls for 54 percent, so it is
    // gone before the end. With 30 frames, piece 1 starts at about 10.2 and lands at about 26.4.
    const start = ((index * index * 0.7549) % 1) * frames * 0.45;
    const sway = index % 2 ? 26 : -26;
    const colour = colours[index % colours.length];
    const piece = index % 3 ? box(-6, -4, 12, 8, 2.5, colour) : ball(0, 0, 5, colour);
    return layer(piece, {
      move: [
        [start, [x, -20]],
        [start + frames * 0.54, [x + sway, height + 20]],
      ],
      turn: [
        [start, index * 40],
        [start + frames * 0.54, index * 40 + (index % 2 ? 400 : -400)],
      ],
    });
  });
}

/**
 * Drawn around the middle of the balloon, so that a layer can place and swing it without an
 * anchor. It reaches from 42 above the origin to 118 below it, where the string ends.
 */
const balloon = (colour: string) =>
  `<path d="M0 40Q-6 62 1 80Q8 98 0 118" fill="none" stroke="${softGrey}" stroke-width="2" stroke-linecap="round"/>` +
  `<path d="M0 40L-7 49H7Z" fill="${colour}"/>` +
  `<path d="M0-42Q32-42 32-6Q32 26 0 42Q-32 26-32-6Q-32-42 0-42Z" fill="${colour}"/>` +
  `<ellipse cx="-12" cy="-20" rx="6" ry="10" fill="${white}" opacity=".45"/>`;

const balloons = (width: number, height: number, frames: number): Layer[] =>
  [orange, blue, yellow, pink].map((colour, index) => {
    // The four balloons stand at 14, 38, 62 and 86 percent of the width. A fifth colour would need
    // a fifth start frame below and would land outside the canvas, at 110 percent.
    const x = width * (0.14 + index * 0.24);
    const start = [0, 6, 2, 8][index];
    // The path begins 60 below the canvas, which hides the top at 42, and ends at -130, which
    // takes the string of 118 out of sight as well.
    return layer(balloon(colour), {
      move: [
        [start, [x, height + 60]],
        [start + frames * 0.75, [x + (index % 2 ? 20 : -20), -130]],
      ],
      turn: [
        [start, -6],
        [start + frames * 0.35, 6],
        [start + frames * 0.75, -6],
      ],
    });
  });

/**
 * Confetti comes after the balloons and so falls in front of them.
 */
const birthday = (width: number, height: number, pieces: number) =>
  animation(width, height, 30, [
    ...balloons(width, height, 30),
    ...confetti(width, height, 30, pieces),
  ]);

const cupcake = (() => {
  const cake =
    box(46, 20, 8, 22, 3, blue) +
    `<path d="M50 32Q70 34 68 46Q82 50 78 62H22Q18 50 32 46Q30 34 50 32Z" fill="${pink}"/>` +
    box(38, 48, 8, 3.5, 1.75, yellow) +
    box(56, 42, 8, 3.5, 1.75, white) +
    box(62, 53, 8, 3.5, 1.75, blue) +
    box(29, 55, 8, 3.5, 1.75, white) +
    `<path d="M22 62H78L70 90Q69 94 65 94H35Q31 94 30 90Z" fill="${orange}"/>` +
    `<path d="M38 62H46L47 94H41ZM54 62H62L59 94H53Z" fill="#F0A17C"/>`;
  const flame =
    `<path d="M50 2Q60 12 50 20Q40 12 50 2Z" fill="${yellow}"/>` +
    `<path d="M50 10Q54 15 50 19Q46 15 50 10Z" fill="${orange}"/>`;
  // The cake grows from its foot at y 94, and the flame follows its top: at 96 percent a point at
  // y 20 sinks to 94 - 74 × 0.96, about 23, which is where the flame moves at frame 6. Change both
  // together, or the flame leaves the candle.
  return animation(100, 100, 12, [
    layer(cake, {
      anchor: [50, 94],
      grow: [
        [0, [100, 100]],
        [6, [103, 96]],
        [12, [100, 100]],
      ],
    }),
    layer(flame, {
      anchor: [50, 20],
      move: [
        [0, [50, 20]],
        [6, [50, 23]],
        [12, [50, 20]],
      ],
      grow: [
        [0, [100, 100]],
        [3, [86, 112]],
        [6, [104, 92]],
        [9, [88, 110]],
        [12, [100, 100]],
      ],
      turn: [
        [0, -4],
        [6, 5],
        [12, -4],
      ],
    }),
  ]);
})();

/**
 * The entrances overlap: disc from frame 0, dog from 3, cat from 5, hearts from 11, each two
 * frames after the last. The animals rise past their place to 280 and settle at 286. The cat is
 * listed before the dog and so stands behind it.
 */
const petAdded = animation(320, 320, 50, [
  layer(ball(160, 170, 130, sky), {
    anchor: [160, 170],
    grow: [
      [0, [0, 0]],
      [4, [106, 106]],
      [6, [100, 100]],
    ],
  }),
  layer(at(0, 0, cat('happy'), 0.78), {
    move: [
      [5, [218, 520]],
      [10, [218, 280]],
      [12, [218, 286]],
    ],
  }),
  layer(at(0, 0, dog('happy', { paw: 'up' }), 0.9), {
    move: [
      [3, [122, 540]],
      [8, [122, 280]],
      [10, [122, 286]],
    ],
    turn: [
      [14, 0],
      [17, -4],
      [20, 4],
      [23, -4],
      [26, 0],
    ],
  }),
  ...[
    [48, 76, 30, orange],
    [160, 44, 40, pink],
    [276, 70, 28, blue],
  ].map(([x, y, size, colour], index) =>
    layer(heart(0, 0, size as number, colour as string), {
      move: [
        [11 + index * 2, [x as number, (y as number) + 50]],
        [16 + index * 2, [x as number, y as number]],
        [34, [x as number, (y as number) - 8]],
        [50, [x as number, y as number]],
      ],
      grow: [
        [11 + index * 2, [0, 0]],
        [15 + index * 2, [120, 120]],
        [17 + index * 2, [100, 100]],
      ],
    }),
  ),
  ...confetti(320, 320, 50, 18),
]);

/** A pet from above. What a vet looks at is the waist: thin pets have much, heavy ones none. */
function body(width: number, waist: number) {
  // Both arguments are half widths measured from 66.5, the middle of the 133 point canvas. A width
  // of 21 and a waist of 17 give sides at 45.5 and 87.5 and a waist from 49.5 to 83.5.
  const [left, right] = [66.5 - width, 66.5 + width];
  const [innerLeft, innerRight] = [66.5 - waist, 66.5 + waist];
  return (
    `M66.5 42C${right - 6} 42 ${right} 50 ${right} 60C${right} 70 ${innerRight} 72 ${innerRight} 82` +
    `C${innerRight} 92 ${right - 2} 92 ${right - 2} 102C${right - 2} 112 ${right - 10} 116 66.5 116` +
    `C${left + 10} 116 ${left + 2} 112 ${left + 2} 102C${left + 2} 92 ${innerLeft} 92 ${innerLeft} 82` +
    `C${innerLeft} 72 ${left} 70 ${left} 60C${left} 50 ${left + 6} 42 66.5 42Z`
  );
}

/**
 * The form that each weight starts from. A morph pairs the points by their order, so all bodies
 * must come from the same path commands.
 */
const ideal = body(21, 17);

function weight(colour: string, ground: string, width: number, waist: number) {
  const fur = '#F2B36B';
  const tail = `<path d="M66.5 112Q66.5 124 76 126" fill="none" stroke="#9A5B36" stroke-width="7" stroke-linecap="round"/>`;
  const head =
    ball(66.5, 30, 17, fur) +
    `<path d="M52 22Q44 20 44 32Q44 42 50 41Q54 40 54 30ZM81 22Q89 20 89 32Q89 42 83 41Q79 40 79 30Z" fill="#9A5B36"/>` +
    `<ellipse cx="66.5" cy="18" rx="8" ry="8" fill="#FFE9CB"/><ellipse cx="66.5" cy="12" rx="4" ry="3" fill="#3B2B2A"/>` +
    `<path d="M51 45Q66.5 52 82 45" fill="none" stroke="${colour}" stroke-width="5" stroke-linecap="round"/>`;
  // The tail lies before the body, which hides its root, and the head comes last to cover the
  // neck. The body reaches its form at frame 8 and holds it for the last two.
  return animation(133, 133, 10, [
    layer(ball(66.5, 66.5, 65, ground)),
    layer(tail, {
      anchor: [66.5, 112],
      turn: [
        [0, -14],
        [3, 14],
        [6, -14],
        [9, 0],
      ],
    }),
    morph(fur, [
      [0, ideal],
      [8, body(width, waist)],
    ]),
    layer(head),
  ]);
}

const light = { yellow: '#FBEFCB', green: '#DFEDCC', red: '#FFCCCC' };

/**
 * The keys become file names and the names the app reads, so renaming one changes both. Along the
 * weights the waist catches up with the width: 7 against 14 at first, 26 against 26 at number 7,
 * and 38 against 35 at the last, where the belly bulges.
 */
export const animations = {
  lock_spinning: lockSpinning,
  unlock_animation: unlock,
  loader_animation: loader,
  pet_added_success_lottie: petAdded,
  pet_weight_lottie_0: animation(133, 133, 10, [
    layer(ball(66.5, 66.5, 65, palette.paleGrey) + at(26, 26, paw(softGrey), 0.81)),
  ]),
  pet_weight_lottie_1: weight(yellow, light.yellow, 14, 7),
  pet_weight_lottie_2: weight(yellow, light.yellow, 16, 9),
  pet_weight_lottie_3: weight(yellow, light.yellow, 18, 12),
  pet_weight_lottie_5: weight(green, light.green, 21, 17),
  pet_weight_lottie_6: weight(green, light.green, 23, 21),
  pet_weight_lottie_7: weight(yellow, light.yellow, 26, 26),
  pet_weight_lottie_8: weight(red, light.red, 30, 32),
  pet_weight_lottie_9: weight(red, light.red, 35, 38),
  pet_dashboard_lottie: birthday(390, 844, 36),
  pet_details_lottie: birthday(390, 422, 26),
  pet_cupcake_lottie: cupcake,
};
