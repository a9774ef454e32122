import emojis from '@iconify-json/fluent-emoji-flat/icons.json';
import phosphor from '@iconify-json/ph/icons.json';
import { palette } from './palette';

/** A picture before it is drawn: SVG on a canvas measured in points. */
export type Drawing = { width: number; height: number; svg: string };

export const own = (width: number, height: number, svg: string): Drawing => ({
  width,
  height,
  svg,
});

type Collection = { icons: Record<string, { body: string }>; height?: number };

function body({ icons, height = 16 }: Collection, name: string, size: number, colour = '') {
  const icon = icons[name];
  if (!icon) throw new Error(`There is no icon called "${name}"`);
  return `<g transform="scale(${size / height})">${icon.body.replaceAll('currentColor', colour)}</g>`;
}

type Options = { size?: number; turn?: number };

function glyph(name: string, colour: string, { size = 32, turn = 0 }: Options) {
  const middle = size / 2;
  return own(
    size,
    size,
    `<g transform="rotate(${turn} ${middle} ${middle})">${body(phosphor, name, size, colour)}</g>`,
  );
}

/** An icon that waits to be chosen. */
export const outline = (name: string, colour: string, options: Options = {}) =>
  glyph(`${name}-bold`, colour, options);

/** An icon that is chosen, or a mark that must be seen when small. */
export const solid = (name: string, colour: string, options: Options = {}) =>
  glyph(`${name}-fill`, colour, options);

/** An icon on a disc, for buttons and rows that give it 40 points or more. */
export function disc(
  name: string,
  colour: string,
  { on = palette.white as string, size = 40 } = {},
) {
  const inner = size * 0.58;
  const edge = (size - inner) / 2;
  return own(
    size,
    size,
    `<circle cx="${size / 2}" cy="${size / 2}" r="${size * 0.46}" fill="${on}"/>` +
      `<g transform="translate(${edge} ${edge})">${body(phosphor, `${name}-bold`, inner, colour)}</g>`,
  );
}

/** A coloured animal or thing. */
export const emoji = (name: string, size = 32) => own(size, size, body(emojis, name, size));

/** Part of a drawing placed inside another, `size` points high and wide. */
export const emojiAt = (name: string, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y})">${body(emojis, name, size)}</g>`;

export const iconAt = (name: string, colour: string, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y})">${body(phosphor, name, size, colour)}</g>`;
