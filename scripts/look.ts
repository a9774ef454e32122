import { mkdir, writeFile } from 'node:fs/promises';
import { parseArgs } from 'node:util';
import { chromium, type Browser } from '@playwright/test';
import { go, reachSignIn, signIn, rerouteServices } from '../e2e/app';
import { startServices } from '../services';
import { findChromium } from './chromium';

const HELP = `npm run look -- [--guest] [--url http://localhost:8081] [--name sheet] [--size 1280x800 …] Route 'Route?parameter=value' …
Opens routes in the running app (npm start) and puts their pictures on one sheet in .look/.`;

/** A small phone, a common one and a tablet. */
const SIZES = ['320x640', '390x844', '820x1180'];
const FOLDER = '.look';

async function look() {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      guest: { type: 'boolean', default: false },
      url: { type: 'string', default: 'http://localhost:8081' },
      name: { type: 'string', default: 'sheet' },
      size: { type: 'string', multiple: true, default: SIZES },
    },
  });
  if (positionals.length === 0) return console.log(HELP);

  const services = await startServices({ port: 0 });
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: ['--disable-gpu'],
  });
  const file = `${FOLDER}/${values.name}.png`;
  try {
    const rows = await Promise.all(
      values.size.map((size) => shoot(browser, services.url, size, positionals, values)),
    );
    await mkdir(FOLDER, { recursive: true });
    await writeFile(file, await sheetOf(browser, positionals, rows));
    console.log(file);
  } finally {
    await browser.close();
    await services.stop();
  }
}

async function shoot(
  browser: Browser,
  servicesUrl: string,
  size: string,
  routes: string[],
  { guest, url }: { guest: boolean; url: string },
) {
  const [width, height] = size.split('x').map(Number);
  // Without touch a wide window would be a desktop's, which shows a phone.
  const page = await browser.newPage({ viewport: { width, height }, hasTouch: true, baseURL: url });
  page.on('pageerror', (error) => console.error(`${size}: ${error.message}`));
  await rerouteServices(page, servicesUrl);
  await reachSignIn(page);
  if (!guest) await signIn(page);

  const open = async (route: string) => {
    const [name, query] = route.split('?');
    await go(page, name, Object.fromEntries(new URLSearchParams(query)));
    await page.waitForLoadState('networkidle');
    await page.waitForTimeout(700);
  };
  // What nobody has opened yet is still bundled and loaded when its picture is due.
  for (const route of routes) await open(route);

  const pictures: string[] = [];
  for (const route of routes) {
    await open(route);
    pictures.push((await page.screenshot()).toString('base64'));
  }
  return pictures;
}

async function sheetOf(browser: Browser, routes: string[], rows: string[][]) {
  const page = await browser.newPage();
  const rowsOfRoutes = routes.map((route, index) => {
    const pictures = rows.map((row) => `<img src="data:image/png;base64,${row[index]}">`).join('');
    return `<h2>${route}</h2><section>${pictures}</section>`;
  });
  await page.setContent(`<style>
    body { font: 14px sans-serif; margin: 16px; width: max-content; background: #888 }
    section { display: flex; gap: 16px; align-items: start }
  </style>${rowsOfRoutes.join('')}`);
  return page.screenshot({ fullPage: true });
}

look().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
