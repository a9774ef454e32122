import { chromium, type Browser, type Page, type Request } from '@playwright/test';
import { go, reachSignIn, rerouteServices, signIn } from '../e2e/app';
import { startServices } from '../services';
import { findChromium } from './chromium';

/** The development server bundles a screen when it's first opened, which may take long. */
const PATIENCE = 120_000;
/** A screen that hasn't asked for anything for so long is complete, with its records and pictures. */
const SILENCE = 1000;

/** Lends a browser and local services, and ends both. */
export async function withBrowser(work: (browser: Browser, servicesUrl: string) => Promise<void>) {
  // Services that run already would keep the command from ending when there is no browser.
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: ['--disable-gpu'],
  });
  const services = await startServices({ port: 0 });
  try {
    await work(browser, services.url);
  } finally {
    await browser.close();
    await services.stop();
  }
}

interface Shooting {
  /** Such as 'Home' or 'Records?referer=3'. */
  routes: string[];
  servicesUrl: string;
  isGuest?: boolean;
}

/** Opens routes in the running app and takes a picture of each, written in base64. */
export async function shoot(page: Page, { routes, servicesUrl, isGuest }: Shooting) {
  page.setDefaultTimeout(PATIENCE);
  const isComplete = watchRequests(page);
  const open = async (route: string) => {
    const [name, query] = route.split('?');
    // Categories of records and kinds of visits are numbers.
    const params = [...new URLSearchParams(query)].map(([key, value]) => [
      key,
      Number(value) || value,
    ]);
    await go(page, name, Object.fromEntries(params));
    await isComplete();
  };

  await rerouteServices(page, servicesUrl);
  // Else the development server shows its own mark whenever a file is saved.
  await page.routeWebSocket('**/hot', () => undefined);
  await reachSignIn(page);
  if (!isGuest) await signIn(page);
  // Once before: a page looks different while another one is bundled.
  for (const route of routes) await open(route);

  const pictures: string[] = [];
  for (const route of routes) {
    await open(route);
    pictures.push((await page.screenshot()).toString('base64'));
  }
  return pictures;
}

/** Gives a function that waits until the page has received all that it asked for. */
function watchRequests(page: Page) {
  const underWay = new Set<Request>();
  let changed = 0;
  const end = (request: Request) => {
    underWay.delete(request);
    changed = Date.now();
  };
  page.on('request', (request) => underWay.add(request));
  page.on('requestfinished', end);
  page.on('requestfailed', end);
  return async () => {
    const asked = (changed = Date.now());
    while (underWay.size > 0 || Date.now() - changed < SILENCE) {
      if (Date.now() - asked > PATIENCE) throw new Error(`${page.url()} never stops loading.`);
      await page.waitForTimeout(100);
    }
  };
}
