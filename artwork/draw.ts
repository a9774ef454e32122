/*
 * Renders the drawings as PNG files, writes the animations as JSON and generates the TypeScript
 * tables that require them. Everything bound for the app is first collected in memory under its
 * path, while the tables are put together. Only then does the script delete pictures and
 * animations that no table names any more and write the collected files. The launcher pictures go
 * a separate way, straight into a folder beside the script.
 */
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { format } from 'prettier';
import { animations } from './animations';
import type { Drawing } from './drawing';
import { icons } from './icons';
import { images } from './images';
import { launcher } from './launcher';
import { toPng } from './png';

/** Draws every picture of the tables and writes the tables that the app reads. */

const home = join(__dirname, '../src/components/assets');

type Table = Record<string, Drawing | Record<string, Drawing>>;
/**
 * A group is told from a drawing by the key `svg`, so no picture inside a group may carry that
 * name.
 */
const isDrawing = (entry: Table[string]): entry is Drawing => 'svg' in entry;

const files = new Map<string, Buffer | string>();
const fileOf = new Map<string, string>();

/** Names the file of a drawing; the same drawing is drawn once. */
function draw(drawing: Drawing, path: string) {
  // The text of the whole drawing is the key, so size counts as well as shape. A second name gets
  // the path of the first and writes no file of its own.
  const known = fileOf.get(JSON.stringify(drawing));
  if (known) return known;
  fileOf.set(JSON.stringify(drawing), path);
  files.set(`${path}.png`, toPng(drawing, 1));
  files.set(`${path}@3x.png`, toPng(drawing, 3));
  return path;
}

/**
 * Building the text also draws: each call to draw fills `files` on the way.
 */
const rows = (table: Record<string, Drawing>, folder: string) =>
  Object.entries(table)
    .map(([key, drawing]) => `${key}: () => require('./${draw(drawing, `${folder}/${key}`)}.png'),`)
    .join('\n');

const tidy = (source: string) =>
  format(source, { parser: 'typescript', singleQuote: true, printWidth: 100 });

async function writeTable(name: string, folder: string, table: Table) {
  const single: Record<string, Drawing> = {};
  const groups: string[] = [];
  for (const [key, entry] of Object.entries(table)) {
    if (isDrawing(entry)) single[key] = entry;
    else groups.push(`${key}: pictures({${rows(entry, `${folder}/${key}`)}}),`);
  }
  const source = `// Written by artwork/draw.ts.
    import { pictures } from './pictures';

    export const ${name} = Object.assign(pictures({${rows(single, folder)}}), {
      ${groups.join('\n')}
    });`;
  files.set(`${name}.ts`, await tidy(source));
}

async function writeAnimations() {
  const names = Object.entries(animations).map(([name, animation]) => {
    files.set(`animations/${name}.json`, JSON.stringify(animation));
    return `${name}: require('./animations/${name}.json') as AnimationObject,`;
  });
  const source = `// Written by artwork/draw.ts.
    import type { AnimationObject } from 'lottie-react-native';

    export const LottieAnimations = {${names.join('\n')}};`;
  files.set('LottieAnimations.ts', await tidy(source));
}

async function main() {
  // Images go first, so an icon equal to an image points to the image's file. All tables must be
  // done before the clean-up below, which deletes what is not in `files`.
  await writeTable('ImageAssets', 'images', images);
  await writeTable('IconAssets', 'icons', icons);
  await writeAnimations();

  for (const folder of ['images', 'icons', 'animations']) {
    // The folder must exist before it is listed, or the first run would fail.
    mkdirSync(join(home, folder), { recursive: true });
    for (const file of readdirSync(join(home, folder), { recursive: true, encoding: 'utf8' })) {
      const path = `${folder}/${file}`;
      if (/\.(png|json)$/.test(file) && !files.has(path)) rmSync(join(home, path));
    }
  }
  for (const [path, content] of files) {
    mkdirSync(dirname(join(home, path)), { recursive: true });
    writeFileSync(join(home, path), content);
  }
  // These are not in `files`, so old ones are not cleared away, and their folder must already
  // exist.
  for (const [name, drawing] of Object.entries(launcher)) {
    writeFileSync(join(__dirname, 'launcher', `${name}.png`), toPng(drawing, 1));
  }
}

main();
