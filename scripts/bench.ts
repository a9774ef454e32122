import { chromium, type Browser } from '@playwright/test';
import { rerouteServices } from '../e2e/app';
import { startServices } from '../services';
import { slotsRatio } from './bench/slots';
import { findChromium } from './chromium';
import { buildWeb, serveWeb } from './webBuild';

const STARTS = 9;
const SLOWER = 4;
const ARRIVED = 'Arrived after ';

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
  report('start to the sign-in screen', await startRatio(browser), 'an app with one text', 3.5);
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

async function startRatio(browser: Browser) {
  const services = await startServices({ port: 0 });
  await buildWeb('dist/bench-app');
  const app = await serveWeb('dist/bench-app');
  const floor = await serveEntry('oneText');

  const ratios: number[] = [];
  for (let round = 0; round < STARTS; round++) {
    const toSignIn = await startTime(browser, app.url, 'login/email', services.url);
    const toText = await startTime(browser, floor.url, 'one-text', services.url);
    ratios.push(toSignIn / toText);
  }
  app.stop();
  floor.stop();
  await services.stop();
  return ratios.sort((a, b) => a - b)[Math.floor(STARTS / 2)];
}

/** Runs in the page, so it is text: what a compiler adds to a function would be missing there. */
const WATCH = `(wanted) => {
  localStorage.setItem('lorvane/PERSIST_REDUCER', JSON.stringify({ onBoardinDone: true }));
  const find = (id) => document.querySelector('[data-testid="' + id + '"]');
  const watcher = new MutationObserver(() => {
    for (const type of ['mousedown', 'mouseup', 'click']) {
      find('launch-img-container')?.dispatchEvent(new MouseEvent(type, { bubbles: true }));
    }
    if (!find(wanted)) return;
    watcher.disconnect();
    console.info('${ARRIVED}' + performance.now());
  });
  watcher.observe(document, { childList: true, subtree: true });
}`;

/** Milliseconds from opening the page until an element stands there; the splash is tapped away. */
async function startTime(browser: Browser, url: string, testId: string, servicesUrl: string) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await rerouteServices(page, servicesUrl);
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await page.addInitScript(`(${WATCH})(${JSON.stringify(testId)})`);
  // The page tells by itself: to ask it would hold up what is measured.
  const arrival = page.waitForEvent('console', (message) => message.text().startsWith(ARRIVED));
  await page.goto(url);
  const time = Number((await arrival).text().slice(ARRIVED.length));
  await context.close();
  return time;
}

bench().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
