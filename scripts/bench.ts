import { chromium, type Browser } from '@playwright/test';
import { rerouteServices } from '../e2e/app';
import { startServices } from '../services';
import { slowDown, steadyRatio, TELL_NEXT_FRAME, timeOf } from './bench/measure';
import { recordsRatio } from './bench/records';
import { slotsRatio } from './bench/slots';
import { findChromium } from './chromium';
import { buildWeb, serveWeb } from './webBuild';

/** `npm run bench`: each hot path against a floor measured in the same run. */
async function bench() {
  report('day records of a large slot reply', slotsRatio(), 'JSON.parse of it', 3);

  const browser = await chromium.launch({ executablePath: findChromium() });
  const primitives = await serveEntry('primitives');
  report(
    '500 styled primitives',
    await primitivesRatio(browser, primitives.url),
    'plain views',
    1.5,
  );
  primitives.stop();

  await buildWeb('dist/bench-app');
  const app = await serveWeb('dist/bench-app');
  report(
    'start to the sign-in screen',
    await startRatio(browser, app.url),
    'an app with one text',
    // The time ends with the drawn frame, and a page with fields takes longer to draw than a text.
    4,
  );
  report(
    'a list of 10,000 records from tap to first row',
    await recordsRatio(browser, app.url),
    'the same with 100',
    1.5,
  );
  app.stop();
  await browser.close();
}

function report(what: string, ratio: number, floor: string, limit: number) {
  const verdict = ratio <= limit ? 'reached' : 'MISSED';
  console.log(`${what}: ${ratio.toFixed(2)} × ${floor} (at most ${limit}: ${verdict})`);
}

/** A web build that starts with a file of this folder. */
async function serveEntry(name: string) {
  const folder = `dist/bench-${name}`;
  await buildWeb(folder, {
    ENTRY: `./scripts/bench/${name}`,
    EXPO_OVERRIDE_METRO_CONFIG: 'scripts/entry.metro.config.js',
  });
  return serveWeb(folder);
}

async function primitivesRatio(browser: Browser, url: string) {
  const page = await browser.newPage();
  await page.goto(url);
  await page.waitForFunction(() => Number(document.title) > 0, undefined, { timeout: 60_000 });
  const ratio = Number(await page.title());
  await page.close();
  return ratio;
}

async function startRatio(browser: Browser, appUrl: string) {
  const services = await startServices({ port: 0 });
  const floor = await serveEntry('oneText');
  const ratio = await steadyRatio(
    () => startTime(browser, appUrl, 'login/email', services.url),
    () => startTime(browser, floor.url, 'one-text', services.url),
  );
  floor.stop();
  await services.stop();
  return ratio;
}

/** Runs in the page. */
const WATCH = `(wanted) => {
  localStorage.setItem('lorvane/PERSIST_REDUCER', JSON.stringify({ onBoardinDone: true }));
  const find = (id) => document.querySelector('[data-testid="' + id + '"]');
  const watcher = new MutationObserver(() => {
    for (const type of ['mousedown', 'mouseup', 'click']) {
      find('launch-img-container')?.dispatchEvent(new MouseEvent(type, { bubbles: true }));
    }
    if (!find(wanted)) return;
    watcher.disconnect();
    (${TELL_NEXT_FRAME})(0);
  });
  watcher.observe(document, { childList: true, subtree: true });
}`;

/** Milliseconds from opening the page until an element is seen; the splash is tapped away. */
async function startTime(browser: Browser, url: string, testId: string, servicesUrl: string) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await rerouteServices(page, servicesUrl);
  await slowDown(page);
  await page.addInitScript(`(${WATCH})(${JSON.stringify(testId)})`);
  const time = await timeOf(page, () => page.goto(url));
  await context.close();
  return time;
}

bench().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
