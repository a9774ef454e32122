import { readdirSync } from 'node:fs';
import { startServices } from '../../services';
import { setNow } from '../../services/dates';
import { TODAY } from '../../src/testing/today';
import { runQuietly } from '../run';
import type { Platform } from './phone/reactModules';
import { startPhone, type Phone } from './phone/startPhone';
import * as walks from './walks';

const FOLDER = 'dist/phone-check';

/**
 * `npm run phone`: runs the phones' own bundles here, with stand-ins for the phones' native side.
 * It loads what neither the unit tests nor a browser ever load. `npm run phone ios changePhoto` takes one
 * platform and one walk.
 */
async function check() {
  const chosen = process.argv.slice(2);
  const choose = <Name extends string>(names: Name[]) => {
    const wanted = names.filter((name) => chosen.includes(name));
    return wanted.length ? wanted : names;
  };
  const platforms = choose<Platform>(['android', 'ios']);
  const names = choose(Object.keys(walks));
  await bundle(platforms);

  for (const platform of platforms) {
    for (const [name, walk] of Object.entries(walks)) {
      if (!names.includes(name)) continue;
      const faults = await faultsOf(platform, walk);
      console.log(`${platform}, ${name}: ${faults.length || 'no'} faults`);
      for (const fault of faults) console.log(`\n${fault}\n`);
      if (faults.length) process.exitCode = 1;
    }
  }
}

async function faultsOf(platform: Platform, walk: (phone: Phone) => Promise<void>) {
  setNow(TODAY);
  const services = await startServices({ port: 0 });
  const faults: string[] = [];
  try {
    await walk(await startPhone({ platform, bundle: bundleOf(platform), services, faults }));
  } catch (error) {
    faults.push((error as Error).message);
  }
  // Also when the app can't even start: services that run on would keep the command from ending.
  await services.stop();
  return faults;
}

async function bundle(platforms: string[]) {
  const chosen = platforms.flatMap((platform) => ['--platform', platform]);
  const { code, output } = await runQuietly(
    'npx',
    ['expo', 'export', ...chosen, '--no-bytecode', '--no-minify', '--output-dir', FOLDER],
    {
      ENTRY: './scripts/phone-check/entry',
      EXPO_OVERRIDE_METRO_CONFIG: 'scripts/entry.metro.config.js',
    },
  );
  if (code !== 0) throw new Error(`The bundles can't be made:\n${output}`);
}

function bundleOf(platform: string) {
  const folder = `${FOLDER}/_expo/static/js/${platform}`;
  return `${folder}/${readdirSync(folder)[0]}`;
}

check().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
