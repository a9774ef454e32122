import { own } from './drawing';
import { logo, pawAt } from './marks';
import { palette } from './palette';
import { at, box } from './shapes';

const SIZE = 1024;
const { orange, white } = palette;

const pawOf = (share: number, colour?: string) => pawAt(SIZE / 2, SIZE / 2, SIZE * share, colour);

/** What a phone or a browser shows before the app runs, and around it. `app.json` names these files. */
export const launcher = {
  icon: own(SIZE, SIZE, box(0, 0, SIZE, SIZE, 0, orange) + pawOf(0.64, white)),
  // Android cuts its icons into any form: only the middle two thirds are sure to be seen.
  adaptive: own(SIZE, SIZE, pawOf(0.42, white)),
  // Android takes only the form of this icon, and gives it a colour.
  notification: own(96, 96, pawAt(48, 48, 88, white)),
  favicon: own(64, 64, pawAt(32, 32, 62, orange)),
  // Phones draw this picture a third as large.
  splash: own(logo.width * 3, logo.height * 3, at(0, 0, logo.svg, 3)),
};
