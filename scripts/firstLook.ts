import { writeFile } from 'node:fs/promises';
import { chromium, type Browser } from '@playwright/test';
import { go, reachSignIn, rerouteServices, signIn } from '../e2e/app';
import { startServices } from '../services';
import { setNow } from '../services/dates';
import { TODAY } from '../src/testing/today';
import { findChromium } from './chromium';

const FILE = 'artwork/first-look.jpg';
const URL = 'http://localhost:8081';
const SCREENS: [string, object?][] = [
  ['Home'],
  ['PetDetailsScreen'],
  ['ChoseLocations'],
  ['PetVaccineHistory', { referer: 7 }],
];
/** For records and pictures to arrive. */
const LOADING = 5000;
const PHONE = { width: 390, height: 844 };

/** `npx tsx scripts/firstLook.ts`: draws the picture that README begins with, from the running app. */
async function drawFirstLook() {
  setNow(TODAY);
  const services = await startServices({ port: 0 });
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    await writeFile(FILE, await sideBySide(browser, await shoot(browser, services.url)));
  } finally {
    await browser.close();
    await services.stop();
  }
}

async function shoot(browser: Browser, servicesUrl: string) {
  const page = await browser.newPage({
    baseURL: URL,
    viewport: PHONE,
    hasTouch: true,
    reducedMotion: 'reduce',
    timezoneId: 'America/Los_Angeles',
    permissions: ['geolocation'],
    geolocation: { latitude: 38.58, longitude: -121.49 },
  });
  await page.clock.install({ time: TODAY });
  await rerouteServices(page, servicesUrl);
  // Else the development server shows its own mark whenever a file is saved.
  await page.routeWebSocket('**/hot', () => undefined);
  await reachSignIn(page);
  await signIn(page);

  const pictures: string[] = [];
  for (const [name, params] of SCREENS) {
    await go(page, name, params);
    await page.waitForTimeout(LOADING);
    pictures.push((await page.screenshot()).toString('base64'));
  }
  return pictures;
}

async function sideBySide(browser: Browser, pictures: string[]) {
  const page = await browser.newPage();
  const phones = pictures.map((picture) => `<img src="data:image/png;base64,${picture}">`);
  await page.setContent(`<!doctype html><style>
    body { margin: 0; padding: 40px; width: max-content; display: flex; gap: 40px; background: #dcf0f6 }
    img { flex: none; border-radius: 36px; box-shadow: 0 8px 24px #00267733 }
  </style>${phones.join('')}`);
  return page.locator('body').screenshot({ type: 'jpeg', quality: 80 });
}

drawFirstLook().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
