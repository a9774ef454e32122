/*
 * Composes the animals and the vet as pieces of SVG text that callers place and scale inside their
 * own pictures. Upward is negative, and a sitting figure has its feet at y 0, while a head is
 * drawn around its own origin and then shifted onto the body. The mood passes from the figure to
 * the head, which hands it to the shared eyes and mouth. Pieces are joined from back to front, so
 * their order in each sum decides what covers what. Paths keep to capital commands and transforms
 * to the order translate, rotate, scale, as the animation writer needs.
 */
import { palette } from './palette';
import { heart } from './shapes';

/** The animals that play in the scenes. Each stands on the origin and looks at the viewer. */

export type Mood = 'happy' | 'calm' | 'sad' | 'asleep' | 'amazed' | 'wink';

const dark = '#3B2B2A';

/**
 * The fill must be "none", since SVG would otherwise close and blacken the curve. The colour
 * appears exactly once in the result, which the cat's whiskers rely on to swap it.
 */
const line = (d: string, width = 4) =>
  `<path d="${d}" fill="none" stroke="${dark}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * The glint follows the size of the eye: at radius 7.5 it sits 2.4 to the right and 2.7 up, with a
 * radius of 2.55. It keeps to the same side in both eyes, as if lit from one place.
 */
const openEye = (x: number, y: number, r: number) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${dark}"/><circle cx="${x + r * 0.32}" cy="${y - r * 0.36}" r="${r * 0.34}" fill="#fff"/>`;

/** Both eyes, `gap` to the left and the right of the middle. */
function eyes(mood: Mood, gap: number, y: number) {
  // The curve is pulled to half the height of its control point: ends at y + 3 and a control at y
  // - 8 arch up to y - 2.5. The closed eye does the opposite and dips to y + 4.
  const smiling = (x: number) => line(`M${x - 8} ${y + 3}Q${x} ${y - 8} ${x + 8} ${y + 3}`);
  const closed = (x: number) => line(`M${x - 8} ${y}Q${x} ${y + 8} ${x + 8} ${y}`);
  switch (mood) {
    case 'asleep':
      return closed(-gap) + closed(gap);
    // Only the eye on the viewer's right winks.
    case 'wink':
      return openEye(-gap, y, 7.5) + smiling(gap);
    case 'sad':
      // The brows climb towards the middle, from y - 14 outside to y - 22 inside, which is what
      // makes the look sad. Swapping these heights would make it angry.
      return (
        openEye(-gap, y, 9) +
        openEye(gap, y, 9) +
        line(`M${-gap - 9} ${y - 14}Q${-gap} ${y - 18} ${-gap + 8} ${y - 22}`) +
        line(`M${gap + 9} ${y - 14}Q${gap} ${y - 18} ${gap - 8} ${y - 22}`)
      );
    case 'amazed':
      return openEye(-gap, y, 9.5) + openEye(gap, y, 9.5);
    // Happy and calm share these eyes; only the mouth tells them apart. A new mood without a case
    // of its own lands here as well.
    default:
      return openEye(-gap, y, 7.5) + openEye(gap, y, 7.5);
  }
}

/** Mouth under a nose that ends at `y`. */
function mouth(mood: Mood, y: number) {
  switch (mood) {
    case 'happy':
    case 'wink':
      // An open mouth with the tongue inside, reaching 24 below the nose. With the nose ending at
      // 17 it stops at 41, still on the light muzzle of both animals. The tongue is drawn after
      // the dark shape, or it would vanish behind it.
      return (
        `<path d="M-13 ${y + 5}H13Q13 ${y + 24} 0 ${y + 24}Q-13 ${y + 24}-13 ${y + 5}Z" fill="${dark}"/>` +
        `<path d="M-8 ${y + 15}Q0 ${y + 9} 8 ${y + 15}Q8 ${y + 24} 0 ${y + 24}Q-8 ${y + 24}-8 ${y + 15}Z" fill="#F2788A"/>` +
        line(`M0 ${y}V${y + 5}`)
      );
    case 'sad':
      // The corners hang at y + 13 while the middle rises to y + 9. The short stroke from the nose
      // joins it in one path.
      return line(`M0 ${y}V${y + 5}M-9 ${y + 13}Q0 ${y + 5} 9 ${y + 13}`);
    case 'amazed':
      return `<ellipse cx="0" cy="${y + 12}" rx="6" ry="7.5" fill="${dark}"/>`;
    default:
      // Calm and asleep end here: two shallow bows that meet under the nose.
      return line(
        `M0 ${y}V${y + 4}M-11 ${y + 5}Q-5.5 ${y + 12} 0 ${y + 5}Q5.5 ${y + 12} 11 ${y + 5}`,
      );
  }
}

const cheeks = (gap: number, y: number) =>
  `<ellipse cx="${-gap}" cy="${y}" rx="8" ry="5.5" fill="#F2788A" opacity=".35"/><ellipse cx="${gap}" cy="${y}" rx="8" ry="5.5" fill="#F2788A" opacity=".35"/>`;

/** The hind legs, half hidden behind the fore legs. */
const haunches = (colour: string) =>
  [-1, 1]
    .map(
      (side) =>
        `<path transform="scale(${side} 1)" d="M30 0Q16-10 18-30Q22-58 44-58Q66-58 66-28Q66 0 40 0Z" fill="${colour}"/>`,
    )
    .join('');

/**
 * Shared by the head and the body, so that both keep one coat. The same holds for the cat's
 * colours below.
 */
const dogColours = { fur: '#F2B36B', shade: '#E09B50', light: '#FFE9CB', ear: '#9A5B36' };

/** The puppy's head, 150 wide and 125 high around the origin. */
export function dogHead(mood: Mood = 'happy') {
  const { fur, light, ear } = dogColours;
  // Sad ears hang 12 points lower. Only their lower ends move, for example from 16 to 28, while
  // the roots stay fixed to the skull.
  const drop = mood === 'sad' ? 12 : 0;
  // The patch over one side comes before the ears and the blaze, which cover its edges; the face
  // is laid on last.
  return (
    `<path d="M-60-22Q-60-66 0-66Q60-66 60-22V8Q60 56 0 56Q-60 56-60 8Z" fill="${fur}"/>` +
    `<path d="M60-22Q60-62 10-66Q4-30 20-12Q38 4 60-2Z" fill="${ear}" opacity=".55"/>` +
    `<path d="M-32-62Q-62-66-74-34Q-84-8-80 ${16 + drop}Q-78 ${30 + drop}-66 ${29 + drop}Q-54 ${28 + drop}-52 10Q-50-24-32-62Z" fill="${ear}"/>` +
    `<path d="M32-62Q62-66 74-34Q84-8 80 ${16 + drop}Q78 ${30 + drop} 66 ${29 + drop}Q54 ${28 + drop} 52 10Q50-24 32-62Z" fill="${ear}"/>` +
    `<path d="M0-66Q-9-36-9-16Q-9-8 0-8Q9-8 9-16Q9-36 0-66Z" fill="${light}"/>` +
    `<ellipse cx="0" cy="24" rx="33" ry="29" fill="${light}"/>` +
    cheeks(42, 20) +
    eyes(mood, 27, -6) +
    `<path d="M-12 6Q-12 1-6 1H6Q12 1 12 6Q12 14 0 17Q-12 14-12 6Z" fill="${dark}"/>` +
    mouth(mood, 17)
  );
}

/** The puppy, sitting: 170 wide, 240 high. */
export function dog(mood: Mood = 'happy', { paw = '' }: { paw?: '' | 'up' } = {}) {
  const { fur, shade, light } = dogColours;
  // A leg around its middle `x`, with the paw 19 to each side and its sole at y 0. The paw follows
  // the leg in the text and so covers its lower end.
  const leg = (x: number) =>
    `<rect x="${x - 15}" y="-78" width="30" height="78" rx="15" fill="${fur}"/><path d="M${x - 19}-12Q${x - 19}-24 ${x}-24Q${x + 19}-24 ${x + 19}-12Q${x + 19} 0 ${x + 9} 0H${x - 9}Q${x - 19} 0 ${x - 19}-12Z" fill="${light}"/>`;
  // The collar covers the tops of the legs, and the head comes last: its chin, at 56 in its own
  // measure, lands at -124 and hides the upper edge of the collar at -134. The raised leg hangs
  // from the shoulder at (30, -72) and is turned by -128 degrees, so it swings up and outwards; it
  // takes the place of the right leg.
  return (
    `<path d="M48-30Q96-26 92-66Q90-80 80-78Q70-76 72-64Q74-46 46-50Z" fill="${shade}"/>` +
    `<path d="M-44-130H44Q62-70 62-34Q62 0 36 0H-36Q-62 0-62-34Q-62-70-44-130Z" fill="${fur}"/>` +
    haunches(shade) +
    `<path d="M-22-118H22Q30-84 0-66Q-30-84-22-118Z" fill="${light}"/>` +
    leg(-22) +
    (paw === 'up'
      ? `<g transform="translate(30 -72) rotate(-128)"><rect x="-15" y="-8" width="30" height="70" rx="15" fill="${fur}"/><circle cx="0" cy="56" r="19" fill="${light}"/><ellipse cx="0" cy="60" rx="7" ry="6" fill="#F2A0A0"/><circle cx="-10" cy="51" r="3.5" fill="#F2A0A0"/><circle cx="0" cy="47" r="3.5" fill="#F2A0A0"/><circle cx="10" cy="51" r="3.5" fill="#F2A0A0"/></g>`
      : leg(22)) +
    `<path d="M-42-134H42L40-118Q0-106-40-118Z" fill="${palette.blue}"/>` +
    heart(0, -104, 22, palette.orange) +
    `<g transform="translate(0 -180)">${dogHead(mood)}</g>`
  );
}

const catColours = { fur: '#6C7FA6', shade: '#55678D', light: '#F5F7FB', inner: '#F2A7A7' };

/** The cat's head, 140 wide and 130 high around the origin. */
export function catHead(mood: Mood = 'happy') {
  const { fur, shade, light, inner } = catColours;
  // Drawn once for the right side; a side of -1 mirrors it around x 0. The inner ear is a second
  // path and needs the same transform to stay inside the outer one.
  const ear = (side: 1 | -1) =>
    `<path transform="scale(${side} 1)" d="M14-44L48-78Q58-86 60-72L64-16Z" fill="${fur}"/><path transform="scale(${side} 1)" d="M30-42L48-62Q53-66 54-58L56-30Z" fill="${inner}"/>`;
  // Uses the line helper for its round ends and then trades the dark colour for the light one.
  // Replacing touches the first match only, which is enough because the colour stands there once.
  const whiskers = line('M-44 18L-74 12M-44 27L-73 31M44 18L74 12M44 27L73 31', 3).replace(
    dark,
    light,
  );
  // Ears come first so that the skull hides their roots, and whiskers last so that they run over
  // the cheeks.
  return (
    ear(-1) +
    ear(1) +
    `<path d="M-66-8Q-66-54 0-54Q66-54 66-8V4Q66 52 0 52Q-66 52-66 4Z" fill="${fur}"/>` +
    `<path d="M-16-53Q0-56 16-53Q12-34 7-34Q4-34 3-26Q0-20-3-26Q-4-34-7-34Q-12-34-16-53Z" fill="${shade}"/>` +
    `<path d="M0 0Q10 6 22 10Q36 16 34 30Q30 50 0 52Q-30 50-34 30Q-36 16-22 10Q-10 6 0 0Z" fill="${light}"/>` +
    cheeks(45, 20) +
    eyes(mood, 29, -4) +
    `<path d="M-8 9Q-8 6-5 6H5Q8 6 8 9Q8 13 0 17Q-8 13-8 9Z" fill="#F2788A"/>` +
    mouth(mood, 17) +
    whiskers
  );
}

/** The cat, sitting: 160 wide, 235 high. */
export function cat(mood: Mood = 'happy') {
  const { fur, shade, light } = catColours;
  // Built like the dog's leg but slimmer: 13 to each side, and 16 for the paw.
  const leg = (x: number) =>
    `<rect x="${x - 13}" y="-76" width="26" height="76" rx="13" fill="${fur}"/><path d="M${x - 16}-11Q${x - 16}-21 ${x}-21Q${x + 16}-21 ${x + 16}-11Q${x + 16} 0 ${x + 8} 0H${x - 8}Q${x - 16} 0 ${x - 16}-11Z" fill="${light}"/>`;
  // The light tip is laid over the end of the tail and repeats its outline, so both paths must
  // change together. The head sits at -172, which brings the chin to -120, over the collar that
  // starts at -130. The bell hangs below, clear of the head.
  return (
    `<path d="M40-14Q84-8 84-54Q84-84 68-106Q60-116 70-122Q80-126 88-112Q104-86 104-54Q104 6 40 0Z" fill="${shade}"/>` +
    `<path d="M68-106Q60-116 70-122Q80-126 88-112L94-101L76-93Z" fill="${light}"/>` +
    `<path d="M-38-126H38Q56-70 56-32Q56 0 32 0H-32Q-56 0-56-32Q-56-70-38-126Z" fill="${fur}"/>` +
    haunches(shade) +
    `<path d="M-20-116H20Q26-84 0-68Q-26-84-20-116Z" fill="${light}"/>` +
    leg(-19) +
    leg(19) +
    `<path d="M-37-130H37L35-115Q0-104-35-115Z" fill="${palette.orange}"/>` +
    `<circle cx="0" cy="-102" r="9" fill="${palette.yellow}"/><circle cx="0" cy="-99" r="2.5" fill="${dark}"/>` +
    `<g transform="translate(0 -172)">${catHead(mood)}</g>`
  );
}

/** The cat, curled up and fast asleep: 200 wide, 100 high. */
export const napping = (() => {
  // Built while the module loads, so the helpers and colours that catHead uses must be declared
  // further up.
  const { fur, shade, light } = catColours;
  // The head lies on the body, and the tail is drawn after it to curl around the front. The head
  // is shrunk to 74 percent and tilted by 6 degrees before it is moved to its place.
  return (
    `<path d="M-92-34Q-92-88-20-88Q86-88 92-34Q92 0 60 0H-56Q-92 0-92-34Z" fill="${fur}"/>` +
    `<path d="M18-87Q30-70 22-56M46-82Q58-66 50-52" fill="none" stroke="${shade}" stroke-width="9" stroke-linecap="round"/>` +
    `<g transform="translate(-46 -46) rotate(-6) scale(.74)">${catHead('asleep')}</g>` +
    `<path d="M78-22Q60-4 14-12Q-6-16-8-8Q-10 0 4 0H62Q92 0 92-34Z" fill="${shade}"/><path d="M14-12Q-6-16-8-8Q-10 0 4 0H14Z" fill="${light}"/>`
  );
})();

/** The veterinarian, from the hips up: 130 wide, 215 high. */
export const vet =
  `<path d="M-62 0V-60Q-62-104-24-108H24Q62-104 62-60V0Z" fill="#fff"/>` +
  `<path d="M-24-108H24L0-66Z" fill="${palette.blue}"/><path d="M-24-108L0-66L-8-52L-34-98ZM24-108L0-66L8-52L34-98Z" fill="#E6E7E8"/>` +
  `<path d="M-40 0V-44M40 0V-44" stroke="#E6E7E8" stroke-width="4" stroke-linecap="round"/>` +
  `<rect x="-12" y="-126" width="24" height="28" rx="11" fill="#C98A5E"/>` +
  `<circle cx="0" cy="-206" r="17" fill="#4A2E24"/>` +
  `<path d="M-44-150Q-50-200 0-200Q50-200 44-150Q42-124 30-124H-30Q-42-124-44-150Z" fill="#4A2E24"/>` +
  `<path d="M-34-158Q-20-160-10-176Q8-160 34-160V-146Q34-114 0-114Q-34-114-34-146Z" fill="#DDA273"/>` +
  `<circle cx="-13" cy="-146" r="4.5" fill="${dark}"/><circle cx="13" cy="-146" r="4.5" fill="${dark}"/>` +
  line('M-9-132Q0-124 9-132', 3.5) +
  `<path d="M-24-106Q-26-62-4-50Q10-44 10-30" fill="none" stroke="${palette.navy}" stroke-width="5" stroke-linecap="round"/>` +
  `<path d="M24-106Q24-86 18-74" fill="none" stroke="${palette.navy}" stroke-width="5" stroke-linecap="round"/><circle cx="10" cy="-26" r="9" fill="${palette.navy}"/><circle cx="10" cy="-26" r="4" fill="${palette.softGrey}"/>`;
