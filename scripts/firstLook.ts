import { writeFile } from 'node:fs/promises';
import { parseArgs } from 'node:util';
import type { Browser } from '@playwright/test';
import { setNow } from '../services/dates';
import { TODAY } from '../src/testing/today';
import { shoot, withBrowser } from './shoot';

const FILE = 'artwork/first-look.jpg';
const SCREENS = ['Home', 'PetDetailsScreen', 'ChoseLocations', 'PetVaccineHistory?referer=7'];
const PHONE = { width: 390, height: 844 };

/** `npm run first-look`: draws the picture that README begins with, from the running app. */
async function drawFirstLook() {
  const { values } = parseArgs({
    options: { url: { type: 'string', default: 'http://localhost:8081' } },
  });
  setNow(TODAY);
  await withBrowser(async (browser, servicesUrl) => {
    const page = await openPage(browser, values.url);
    const pictures = await shoot(page, { routes: SCREENS, servicesUrl });
    await writeFile(FILE, await sideBySide(browser, pictures));
  });
}

async function openPage(browser: Browser, baseURL: string) {
  const page = await browser.newPage({
    baseURL,
    viewport: PHONE,
    hasTouch: true,
    reducedMotion: 'reduce',
    timezoneId: 'America/Los_Angeles',
    permissions: ['geolocation'],
    geolocation: { latitude: 38.58, longitude: -121.49 },
  });
  await page.clock.install({ time: TODAY });
  return page;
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
