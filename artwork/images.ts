/*
 * Composes the app's pictures from SVG fragments: helpers of the other artwork modules return
 * markup, `own` puts it on a canvas of fixed width and height, and the result is stored under a
 * key. Fragments are painted in the order they are joined, so backgrounds come first and what is
 * added last lies on top. This runs once, when the module loads, and keys may share one drawing,
 * as `dog` and `add_pet.dog` do. The `satisfies` clause allows a drawing or one level of named
 * drawings under a key, which is the shape `sheet.ts` unpacks.
 */
import { cat, catHead, dog, dogHead, vet } from './cast';
import type { Drawing } from './drawing';
import { disc, emojiAt, outline, own, solid } from './drawing';
import {
  badges,
  bubbleTail,
  caption,
  hospitalLogo,
  logo,
  mark,
  pawAt,
  step,
  text,
  words,
  wordsBack,
} from './marks';
import { palette } from './palette';
import { cloud, shadow } from './props';
import { scenes } from './scenes';
import { at, ball, box, heart } from './shapes';

/**
 * A change in the palette does not reach the colours written in place below, such as '#EEF8FB' in
 * the onboarding clouds or '#FBEFCB' behind the parrot.
 */
const { orange, navy, blue, deepBlue, sky, deepSky, green, yellow, softGrey, white, red } = palette;
const { paleOrange, paleGreen } = palette;

/** Fills a photo's place while a pet has none. */
const portrait = (colour: string, svg: string) =>
  own(350, 350, box(0, 0, 350, 350, 0, colour) + ball(175, 165, 132, white) + svg);

/**
 * The emoji is 190 wide and starts at x 80, so its middle is 80 + 95 = 175, the same as that of
 * the white disc. Vertically it is 66 + 95 = 161, slightly above the disc's centre at 165.
 */
const portraitOf = (name: string, colour: string) => portrait(colour, emojiAt(name, 80, 66, 190));

/**
 * `at` moves the head's own origin to (175, 176) and enlarges it 1.3 times around that point, so a
 * new scale needs no new position unless the origin should move. Both `dog` and `add_pet.dog` use
 * this one drawing, so an edit shows in both places.
 */
const dogPortrait = portrait(sky, at(175, 176, dogHead('happy'), 1.3));
/**
 * Placed 8 units lower than the dog's head, at the same scale. `cat` and `add_pet.cat` share it.
 */
const catPortrait = portrait(paleOrange, at(175, 184, catHead('happy'), 1.3));

/**
 * The clip circle has radius 58 on a canvas of 120, which leaves a clear margin of 2 units at its
 * sides. Colour and picture both lie inside the clipped group, so a figure may run past the edge:
 * `doctor_placeholder` puts the vet's origin at y 122, below the canvas, and the circle cuts the
 * rest away. The id `r` is the same in every result, so two of them can share one SVG document
 * only after renaming, as `sheet.ts` does.
 */
const round = (colour: string, svg: string) =>
  own(
    120,
    120,
    `<clipPath id="r"><circle cx="60" cy="60" r="58"/></clipPath><g clip-path="url(#r)">${box(0, 0, 120, 120, 0, colour)}${svg}</g>`,
  );

/**
 * Each row holds x, y, colour and turn in degrees for one piece of `birthCeleb`, on its canvas of
 * 160 by 100. The piece is a box of 8 by 5 drawn around its own origin, so it turns about its
 * middle: the first lies around (12, 18), turned 20 degrees clockwise, and a negative turn goes
 * the other way. `as const` keeps the rows as tuples; without it `x` and `colour` would both be
 * typed as string or number, and `at` would refuse them.
 */
const confetti = [
  [12, 18, orange, 20],
  [34, 40, yellow, -30],
  [56, 14, blue, 50],
  [82, 30, '#F2788A', 10],
  [104, 12, green, -20],
  [126, 34, orange, 60],
  [148, 16, yellow, 30],
  [20, 66, blue, -50],
  [142, 62, '#F2788A', 40],
  [62, 48, green, 70],
  [112, 56, yellow, -60],
  [8, 92, yellow, 15],
  [152, 90, blue, -15],
] as const;

/** The pictures of `ImageAssets`. */
export const images = {
  // Backgrounds and state art
  backgroundOnboarding: own(
    430,
    422,
    box(0, 0, 430, 422, 0, sky) +
      cloud(58, 54, 0.5, '#EEF8FB') +
      cloud(176, 30, 0.36, '#EEF8FB') +
      cloud(262, 74, 0.46, '#EEF8FB') +
      cloud(384, 40, 0.54, '#EEF8FB') +
      `<path d="M0 372Q60 344 128 366T262 360T430 356V422H0Z" fill="#CFEAF3"/>` +
      `<path d="M0 396Q90 374 190 394T330 388T430 398V422H0Z" fill="${deepSky}"/>`,
  ),
  welcome_screen: scenes.welcome,
  dog_2: own(200, 264, shadow(100, 254, 150) + at(96, 254, dog('calm'))),
  dog_header: scenes.peeking,
  dog_hero: own(
    343,
    260,
    box(0, 0, 343, 260, 0, sky) + at(171, 300, dog('happy', { paw: 'up' }), 1.2),
  ),
  gradient: own(
    160,
    40,
    `<linearGradient id="g" x2="0" y2="1"><stop stop-opacity="0"/><stop offset="1" stop-opacity=".75"/></linearGradient><rect width="160" height="40" fill="url(#g)"/>`,
  ),
  lightGradientBackground: own(
    100,
    200,
    `<linearGradient id="g" x2="0" y2="1"><stop stop-color="${sky}"/><stop offset="1" stop-color="${white}"/></linearGradient><rect width="100" height="200" fill="url(#g)"/>`,
  ),
  shop_now_banner: own(
    343,
    120,
    box(0, 0, 343, 120, 16, sky) +
      at(70, 118, dog('happy'), 0.46) +
      emojiAt('shopping-bags', 116, 44, 68) +
      text('Shop now', 204, 68, 26, navy),
  ),
  maintenance_pet: scenes.maintenance,
  maintenance_warning: solid('warning', yellow, { size: 55 }),
  force_upgrade: scenes.upgrade,
  sad_puppy: scenes.offline,
  try_again: words('Try again', 106, blue),
  no_appt: scenes.noAppointments,
  locationServiceImg: scenes.locationCard,
  waiting_image: scenes.waiting,
  remote_video_bg: own(
    343,
    220,
    box(0, 0, 343, 220, 0, navy) +
      [
        [60, 50, 20],
        [150, 150, -15],
        [250, 60, 10],
        [310, 170, -20],
        [40, 190, -10],
      ]
        .map(([x, y, turn]) => pawAt(x, y, 44, '#0F3486', turn))
        .join(''),
  ),
  materian_screen: scenes.pickup,
  female_veterinarian: scenes.care,
  en_File_download: caption('Download', 170),
  es_File_download: caption('Descargar', 170),
  success_tick: disc('check', white, { on: green, size: 64 }),

  // Brand and plan badges
  lorvane_logo: own(77, 77, ball(38.5, 38.5, 38, white) + pawAt(38.5, 38.5, 52)),
  login_logo: logo,
  lorvane_hospital_logo: hospitalLogo,
  vwp_img: badges.wellness,
  vwp_promo: own(
    120,
    96,
    `<ellipse cx="60" cy="50" rx="58" ry="45" fill="${sky}"/>` +
      at(46, 94, dog('happy'), 0.36) +
      at(66, 38, badges.wellness.svg),
  ),
  access_plan_small_img: badges.access(48),
  access_plan_big_img: badges.access(96),

  // Species pictures
  cat: catPortrait,
  dog: dogPortrait,
  bird: portraitOf('parrot', '#FBEFCB'),
  reptile: portraitOf('lizard', paleGreen),
  pocket_pet: portraitOf('hamster', paleOrange),
  breed: {
    dog: own(200, 264, at(96, 258, dog('happy'))),
    cat: own(200, 264, at(92, 260, cat('happy'))),
  },
  add_pet: {
    dog: dogPortrait,
    cat: catPortrait,
    bird: portraitOf('parrot', '#FBEFCB'),
    rabbit: portraitOf('rabbit-face', sky),
    ferret: portraitOf('otter', paleOrange),
    reptile: portraitOf('lizard', paleGreen),
    rodent: portraitOf('mouse-face', '#FBEFCB'),
    spider: portraitOf('spider', sky),
    pig: portraitOf('pig-face', paleGreen),
    equine: portraitOf('horse-face', sky),
    guineapig: portraitOf('hamster', paleGreen),
  },
  dogCircular: round(sky, at(60, 66, dogHead('happy'), 0.62)),
  catCircular: round(paleOrange, at(60, 68, catHead('happy'), 0.62)),

  // Icons and marks
  ic_paw_mobile: mark(50),
  ic_paw: outline('paw-print', deepBlue, { size: 36 }),
  paw_grey_image: mark(48, softGrey),
  injury: disc('bandaids', deepBlue, { on: sky }),
  visit: disc('stethoscope', deepBlue, { on: sky }),
  new_pet: disc('paw-print', deepBlue, { on: sky }),
  green_check: outline('check', green),
  ic_greencheck: solid('check-circle', green),
  doctor_placeholder: round(sky, at(60, 122, vet, 0.52)),
  map_icon: outline('map-trifold', deepBlue),
  calander: outline('calendar-blank', deepBlue),
  ic_stethoscope: outline('stethoscope', deepBlue),
  ic_close: outline('x', deepBlue),
  show_map: solid('map-trifold', deepBlue),
  show_map_grey: solid('map-trifold', softGrey),
  direction: solid('navigation-arrow', deepBlue),
  delete_icon: outline('trash', red),
  back_button: wordsBack('Back', 106, blue),
  progress_active: step(true),
  progress_inactive: step(false),
  birthCeleb: own(
    160,
    100,
    confetti
      .map(([x, y, colour, turn]) => at(x, y, box(-4, -2.5, 8, 5, 2, colour), 1, turn))
      .join(''),
  ),
  ic_petBirthCupCake: own(
    34,
    54,
    box(15, 6, 4, 16, 2, blue) +
      `<path d="M17-1Q22 5 17 9Q12 5 17-1Z" fill="${yellow}"/>` +
      emojiAt('cupcake', 0, 18, 34),
  ),
  addPetImg: own(
    300,
    300,
    `<g opacity=".4">${at(98, 268, dog('happy'), 0.94)}${at(214, 268, cat('happy'), 0.82)}</g>` +
      heart(150, 26, 26, paleOrange),
  ),
  iconForR_Camera: disc('camera', orange),
  iconForG_Camera: disc('camera', deepBlue),

  // Chat bubbles
  provider_bubble_chat: bubbleTail('left'),
  client_bubble_chat: bubbleTail('right'),
} satisfies Record<string, Drawing | Record<string, Drawing>>;
