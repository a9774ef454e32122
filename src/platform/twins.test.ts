/*
 * Compares each platform variant of a source file with the plain file beside it. The names come
 * from the source text by pattern, so no module is loaded and no platform code runs.
 */
import { readdirSync, readFileSync } from 'node:fs';

/**
 * The lookahead leaves the extension in place: `share.web.ts` becomes `share.ts`.
 */
const variant = /\.(web|ios|android|native)(?=\.tsx?$)/;

/** The values that a file exports; types vanish in the build. */
function exportedNames(file: string) {
  const code = readFileSync(file, 'utf8');
  // The `m` flag ties `^` to line starts, so an indented `export` isn't found.
  const declared = code.matchAll(/^export (?:async )?(?:const|let|function\*?|class) (\w+)/gm);
  const listed = [...code.matchAll(/^export \{([^}]+)\}/gm)].flatMap(([, names]) =>
    names.split(',').filter((name) => name.trim() && !name.trim().startsWith('type ')),
  );
  return [
    ...[...declared].map(([, name]) => name),
    ...listed.map((name) => name.trim().replace(/.* as /, '')),
    ...(/^export default /m.test(code) ? ['default'] : []),
  ].sort();
}

const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.tsx?$/.test(file) && !file.includes('.test.'))
  .map((file) => `src/${file}`);
const plain = new Set(files.filter((file) => !variant.test(file)));
const twins = files
  .filter((file) => variant.test(file) && plain.has(file.replace(variant, '')))
  .map((file) => [file, file.replace(variant, '')]);

test.each(twins)('%s offers what %s offers', (twin, file) => {
  // The check goes one way: a variant may export more than the plain file, but nothing less.
  expect(exportedNames(twin)).toEqual(expect.arrayContaining(exportedNames(file)));
});
