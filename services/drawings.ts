import { readFile } from 'node:fs/promises';
import type { IconifyJSON } from '@iconify-json/fluent-emoji-flat';
import type { Pet } from './data/pets';
import { write } from './dates';

interface Portrait {
  /** A name of the emoji set. */
  subject: string;
  background: string;
}

const colors = ['#DCF0F6', '#FDE8DC', '#E4F2E1', '#FFF1CC', '#E8E6F7'];

const staff = [
  'woman-health-worker-medium',
  'man-health-worker-light',
  'woman-health-worker-medium-light',
  'man-health-worker-dark',
  'woman-health-worker-light',
  'man-health-worker-medium-light',
  'woman-health-worker-dark',
  'man-health-worker-medium',
  'woman-health-worker-medium-dark',
  'man-health-worker-medium-dark',
];

/** Pictures by their path under the web root. Each is drawn when somebody first asks for it. */
const portraits: Record<string, Portrait> = {
  'images/pets/biscuit.png': { subject: 'dog-face', background: '#DCF0F6' },
  'images/pets/mochi.png': { subject: 'cat', background: '#FDE8DC' },
  'images/pets/juniper.png': { subject: 'dog', background: '#E4F2E1' },
  'images/pets/oliver.png': { subject: 'black-cat', background: '#E8E6F7' },
  'images/pets/kiwi.png': { subject: 'parrot', background: '#FFF1CC' },
  'images/generic-pets/dog.png': { subject: 'dog', background: '#DCF0F6' },
  'images/generic-pets/cat.png': { subject: 'cat-face', background: '#DCF0F6' },
  'images/generic-pets/exotic.png': { subject: 'rabbit-face', background: '#DCF0F6' },
  'images/plans/silverpaw.png': { subject: 'paw-prints', background: '#E8E6F7' },
  ...Object.fromEntries(
    staff.map((subject, number) => [
      `images/doctors/${number}.png`,
      { subject, background: colors[number % colors.length] },
    ]),
  ),
};

const drawn = new Map<string, Promise<Uint8Array<ArrayBuffer>>>();

export function drawPortrait(path: string) {
  const portrait = portraits[path];
  if (portrait && !drawn.has(path)) drawn.set(path, draw(portrait));
  return drawn.get(path);
}

async function draw({ subject, background }: Portrait) {
  // The file is read, for Node, Jest and Playwright don't all import JSON in the same way.
  const file = await readFile(
    require.resolve('@iconify-json/fluent-emoji-flat/icons.json'),
    'utf8',
  );
  const { icons } = JSON.parse(file) as IconifyJSON;
  return toPng(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48">
      <rect width="48" height="48" fill="${background}"/>
      <circle cx="24" cy="26" r="20" fill="#fff" opacity=".55"/>
      <g transform="translate(6 7.5) scale(1.12)">${icons[subject].body}</g>
    </svg>`,
    480,
  );
}

async function toPng(svg: string, width: number) {
  const { Resvg } = await import('@resvg/resvg-js');
  const fontFiles = [
    require.resolve('@expo-google-fonts/poppins/400Regular/Poppins_400Regular.ttf'),
  ];
  const font = { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Poppins' };
  return new Uint8Array(
    new Resvg(svg, { fitTo: { mode: 'width', value: width }, font }).render().asPng(),
  );
}

const CHART = { width: 340, height: 250, margin: 36 };

/** The line of a pet's weights over time. */
export function drawWeights(weights: Pet['weights']) {
  const { width, height, margin } = CHART;
  const days = weights.map(({ date }) => Date.parse(date));
  const pounds = weights.map((reading) => reading.pounds);
  const place = (value: number, values: number[], length: number) => {
    const least = Math.min(...values);
    const range = Math.max(...values) - least;
    return margin + (range ? (value - least) / range : 0.5) * (length - 2 * margin);
  };
  const points = weights.map((reading, index) => ({
    x: place(days[index], days, width),
    y: height - place(reading.pounds, pounds, height),
    ...reading,
  }));
  const text =
    'font-family="Poppins" font-size="12" text-anchor="middle" ' +
    'stroke="#fff" stroke-width="3" paint-order="stroke"';
  return toPng(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">
      <rect width="${width}" height="${height}" fill="#fff"/>
      <polyline points="${points.map(({ x, y }) => `${x},${y}`).join(' ')}"
        fill="none" stroke="#E35205" stroke-width="3" stroke-linejoin="round"/>
      ${points
        .map(
          ({ x, y, pounds: weight, date }) => `
            <circle cx="${x}" cy="${y}" r="5" fill="#002677"/>
            <text x="${x}" y="${y - 12}" ${text} fill="#002677">${weight} lb</text>
            <text x="${x}" y="${height - 10}" ${text} fill="#666">${write(date, 'MMM YY')}</text>`,
        )
        .join('')}
    </svg>`,
    width * 3,
  );
}
