/*
 * Renders the image and icon tables as labelled PNG contact sheets and writes an HTML page that
 * plays the animations. Importing or running it does the work at once: the output folder is
 * emptied first, then filled.
 */
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { animations } from './animations';
import type { Drawing } from './drawing';
import { own } from './drawing';
import { icons } from './icons';
import { images } from './images';
import { text } from './marks';
import { toPng } from './png';

/** Draws every key with its name onto sheets, and a page that plays the animations, to look at. */

const folder = join(__dirname, '../.look/artwork');
const columns = 8;
const rowsOnSheet = 6;

/**
 * Flattens one level of groups, so the dog under `breed` becomes `breed.dog`. A key named `svg`
 * marks a drawing, so no group may use that name for a member.
 */
const entries = (table: Record<string, Drawing | Record<string, Drawing>>) =>
  Object.entries(table).flatMap(([key, entry]) =>
    'svg' in entry
      ? [[key, entry as Drawing] as const]
      : Object.entries(entry).map(([name, drawing]) => [`${key}.${name}`, drawing] as const),
  );

function sheets(name: string, table: Parameters<typeof entries>[0], cell: number) {
  const all = entries(table);
  const perSheet = columns * rowsOnSheet;
  // A sheet holds 8 × 6 = 48 drawings; the 49th starts a second file, numbered 2.
  for (let start = 0; start < all.length; start += perSheet) {
    const cells = all.slice(start, start + perSheet).map(([key, { width, height, svg }], index) => {
      const x = (index % columns) * cell;
      // The extra 16 units under each cell leave room for the name.
      const y = Math.floor(index / columns) * (cell + 16);
      // Fits the drawing into the cell with 10 free on each side, but limits the enlargement: an
      // icon of 24 stops at 48 instead of filling 130.
      const scale = Math.min((cell - 20) / width, (cell - 20) / height, name === 'icons' ? 2 : 9);
      // Drawings reuse short ids such as `g`, and on a shared sheet `url(#g)` would find the wrong
      // gradient. The key goes in front of both the id and its references, so `g` in `gradient`
      // becomes `gradientg`.
      const ids = svg.replace(/(id="|url\(#)(\w+)/g, `$1${key.replace('.', '')}$2`);
      return (
        `<svg x="${x + 10}" y="${y + 4}" width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}">${ids}</svg>` +
        text(key, x + 4, y + cell + 8, 11, '#333436')
      );
    });
    const [width, height] = [columns * cell, rowsOnSheet * (cell + 16)];
    // White pictures need a darker ground to be seen.
    const ground = `<rect width="${width}" height="${height}" fill="#C5CED6"/>`;
    const sheet = own(width, height, ground + cells.join(''));
    writeFileSync(join(folder, `${name}-${start / perSheet + 1}.png`), toPng(sheet, 1));
  }
}

// Clears sheets of an earlier run, which would otherwise stay behind when the tables shrink;
// `force` accepts a missing folder.
rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });
sheets('images', images, 190);
sheets('icons', icons, 150);

const player = readFileSync(
  join(__dirname, '../node_modules/lottie-web/build/player/lottie_svg.min.js'),
);
/**
 * Player and animation data are written into the page itself, so it opens straight from disk
 * without a server.
 */
const page = `<body style="font: 13px sans-serif; background: #fff"><script>${player}</script><script>
  for (const [name, animationData] of Object.entries(${JSON.stringify(animations)})) {
    const figure = document.body.appendChild(document.createElement('figure'));
    figure.style = 'display: inline-block; margin: 8px; text-align: center';
    const container = figure.appendChild(document.createElement('div'));
    container.style = 'width: 220px; height: 260px';
    figure.append(name);
    lottie.loadAnimation({ container, name, animationData, renderer: 'svg', loop: true });
  }
</script></body>`;
writeFileSync(join(folder, 'animations.html'), page);
