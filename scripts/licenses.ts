import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { runQuietly } from './run';

const BUILD = 'dist/licenses';
const LIST = 'src/foundation/tables/licenses.json';

/**
 * `npm run licenses`: lists the packages whose code is in the Android app, with their licenses. With
 * "--check" it writes nothing, and fails when the list has become another.
 */
async function listLicenses() {
  const packages = [...new Set(await packageFolders())].sort().map(read);
  // Packages of one repository may share its license.
  const textOf = ({ text, repository }: (typeof packages)[number]) =>
    text ?? packages.find((each) => each.text && each.repository === repository)?.text ?? '';
  const texts = [...new Set(packages.map(textOf))];
  const list = {
    texts,
    packages: packages.map((each) => ({
      name: each.name,
      version: each.version,
      license: each.license,
      text: texts.indexOf(textOf(each)),
    })),
  };
  const text = `${JSON.stringify(list, null, 2)}\n`;
  if (!process.argv.includes('--check')) {
    writeFileSync(LIST, text);
    console.log(`${packages.length} packages now stand in ${LIST}.`);
  } else if (text !== readFileSync(LIST, 'utf8')) {
    throw new Error(`${LIST} is not what the app holds. "npm run licenses" lists it anew.`);
  }
}

/** The source map of a build names every file that went into it. */
async function packageFolders() {
  const options = ['--no-bytecode', '--source-maps', '--output-dir', BUILD];
  const { code, output } = await runQuietly('npx', [
    ...['expo', 'export', '--platform', 'android'],
    ...options,
  ]);
  if (code !== 0) throw new Error(`The build failed:\n${output}`);
  const built = readdirSync(BUILD, { recursive: true, encoding: 'utf8' });
  const files = built
    .filter((file) => file.endsWith('.map'))
    .flatMap((map) => JSON.parse(readFileSync(`${BUILD}/${map}`, 'utf8')).sources as string[]);
  rmSync(BUILD, { recursive: true });
  return files.flatMap((file) => /^\/(.*node_modules\/(@[^/]+\/)?[^/]+)\//.exec(file)?.[1] ?? []);
}

interface Manifest {
  name: string;
  version: string;
  license: string;
  repository?: string | { url: string };
}

function read(folder: string) {
  const manifest: Manifest = JSON.parse(readFileSync(`${folder}/package.json`, 'utf8'));
  const { name, version, license, repository } = manifest;
  const file = readdirSync(folder).find((each) => /^(licen[cs]e|copying)\b/i.test(each));
  return {
    name,
    version,
    license,
    repository: typeof repository === 'object' ? repository.url : (repository ?? name),
    text: file && readFileSync(`${folder}/${file}`, 'utf8').trim(),
  };
}

listLicenses().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
