/*
 * Returns SVG markup for basic shapes as strings, which the other artwork modules join and nest.
 */
import { palette } from './palette';

/** The plain shapes that everything is made of. */

/** Puts a drawing in its place: moved, then turned, then scaled. */
export const at = (x: number, y: number, svg: string, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${svg}</g>`;

/**
 * Placed by its top left corner, unlike `ball`, which is placed by its centre.
 */
export const box = (x: number, y: number, w: number, h: number, r: number, colour: string) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${colour}"/>`;

export const ball = (x: number, y: number, r: number, colour: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${colour}"/>`;

/**
 * The path is 20 wide around its origin, so size / 20 makes `size` the width: 24 scales by 1.2.
 * The height comes out a little smaller, 21.6.
 */
export const heart = (x: number, y: number, size: number, colour: string = palette.orange) =>
  at(
    x,
    y,
    `<path fill="${colour}" d="M0 9C-6 4.5-10 1-10-3.4C-10-6.7-7.5-9-4.7-9C-2.8-9-1-8 0-6.3C1-8 2.8-9 4.7-9C7.5-9 10-6.7 10-3.4C10 1 6 4.5 0 9Z"/>`,
    size / 20,
  );

/**
 * Also 20 across, so `size` is the distance from tip to tip.
 */
export const sparkle = (x: number, y: number, size: number, colour: string = palette.yellow) =>
  at(
    x,
    y,
    `<path fill="${colour}" d="M0-10Q1.5-1.5 10 0Q1.5 1.5 0 10Q-1.5 1.5-10 0Q-1.5-1.5 0-10Z"/>`,
    size / 20,
  );
