import { mkdir, writeFile } from 'node:fs/promises';
import { parseArgs } from 'node:util';
import type { Browser } from '@playwright/test';
import { APPOINTMENT_TABS, GUEST_ROUTES, TAB_STACKS } from '../src/navigation/routes';
import { shoot, withBrowser } from './shoot';

const HELP = `npm run look -- [--guest] [--url http://localhost:8081] [--name sheet] [--size 1280x800 …] Route 'Route?parameter=value' …
Opens routes in the running app (npm start) and puts their pictures on one sheet in .look/.`;

/** A small phone, a common one and a tablet. */
const SIZES = ['320x640', '390x844', '820x1180'];
const FOLDER = '.look';
const NAMES: string[] = [GUEST_ROUTES, ...Object.values(TAB_STACKS), APPOINTMENT_TABS]
  .flat()
  .map(({ name }) => name);

async function look() {
  const { values, positionals: routes } = parseArgs({
    allowPositionals: true,
    options: {
      guest: { type: 'boolean', default: false },
      url: { type: 'string', default: 'http://localhost:8081' },
      name: { type: 'string', default: 'sheet' },
      size: { type: 'string', multiple: true, default: SIZES },
    },
  });
  if (routes.length === 0) return console.log(HELP);
  // The app stays where it is when it's sent to a page that it doesn't have.
  const unknown = routes.filter((route) => !NAMES.includes(route.split('?')[0]));
  if (unknown.length > 0) throw new Error(`No such route: ${unknown.join(', ')}`);

  const { guest: isGuest, url, name, size: sizes } = values;
  const file = `${FOLDER}/${name}.png`;
  await withBrowser(async (browser, servicesUrl) => {
    const rows = await Promise.all(
      sizes.map(async (size) => {
        const page = await openPage(browser, size, url);
        return shoot(page, { routes, servicesUrl, isGuest });
      }),
    );
    await mkdir(FOLDER, { recursive: true });
    await writeFile(file, await sheetOf(browser, routes, rows));
  });
  console.log(file);
}

async function openPage(browser: Browser, size: string, baseURL: string) {
  const [width, height] = size.split('x').map(Number);
  // Without touch a wide window would be a desktop's, which shows a phone.
  const page = await browser.newPage({ viewport: { width, height }, hasTouch: true, baseURL });
  page.on('pageerror', (error) => console.error(`${size}: ${error.message}`));
  return page;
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
