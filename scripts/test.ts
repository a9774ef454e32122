/*
 * Runs the type check, lint, Jest and the web build at the same time, printing each result as it
 * ends. When they all pass, the build is served on a free port and Playwright gets its address
 * through BASE_URL. The code that test returns becomes the exit code of the process.
 */
import { resolve } from 'node:path';
import { findChromium } from './chromium';
import { run, runQuietly } from './run';
import { buildWeb, serveWeb } from './webBuild';

const BUILD = 'dist/web';

/** `npm test`: everything side by side, then the browser walks over one web build. */
async function test() {
  const CHROMIUM = findChromium();
  const checks: [string, () => Promise<{ code: number; output: string }>][] = [
    ['types', () => runQuietly('npx', ['tsc', '--noEmit'])],
    ['lint', () => runQuietly('npm', ['run', '--silent', 'lint'])],
    ['unit and component tests', () => runQuietly('npx', ['jest', '--ci'])],
    ['web build', buildForWalks],
  ];
  const results = await Promise.all(
    checks.map(async ([name, check]) => {
      const started = Date.now();
      const { code, output } = await check();
      const seconds = Math.round((Date.now() - started) / 1000);
      console.log(`${code === 0 ? 'passed' : 'FAILED'}: ${name} (${seconds} s)`);
      // Test files that have passed without a word are left out of the report.
      const news = output.replace(/^PASS .*\n(?! +●)/gm, '').trim();
      if (news) console.log(`${news}\n`);
      return code;
    }),
  );
  // The walks need the build, so one failed check ends the run here with 1.
  if (results.some((code) => code !== 0)) return 1;
  const app = await serveWeb(resolve(BUILD));
  const code = await run('npx', ['playwright', 'test'], { CHROMIUM, BASE_URL: app.url });
  app.stop();
  return code;
}

/**
 * Turns an error from buildWeb into a code and output like the other checks give, so Promise.all
 * doesn't reject before they have reported.
 */
async function buildForWalks() {
  try {
    await buildWeb(BUILD, { EXPO_PUBLIC_IS_NON_PROD_RELEASE: 'true' });
    return { code: 0, output: '' };
  } catch (error) {
    return { code: 1, output: String(error) };
  }
}

test().then(
  (code) => (process.exitCode = code),
  (error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  },
);
