import type { FrameLocator, Page } from '@playwright/test';
import { signIns } from '../services/data/accounts';
import type { LoggedRequest } from '../services/state';
import type { members } from '../src/platform/testHookMembers.web';

declare global {
  var testHooks: typeof members & { go: (route: string, parameters?: object) => void };
}

export const BUILT_IN_SERVICES = 'http://localhost:4100';

/** The addresses that the build knows, wherever the services run. The app asks there for all others. */
const KNOWN = /^http:\/\/localhost:\d+(?=\/(functions|maps\/geocode)\/)/;

/** Gives each user of a build services of his own. */
export async function rerouteServices(page: Page, url: string) {
  await page.route(KNOWN, (route) =>
    route.continue({ url: route.request().url().replace(KNOWN, url) }),
  );
}

/** From a fresh start to the sign-in screen. */
export async function reachSignIn(page: Page) {
  await page.goto('/');
  // The splash ends by itself, too.
  const splash = page.getByTestId('launch-img-container');
  await splash.click({ timeout: 2000 }).catch(() => undefined);
  await passSlides(page);
}

/** Agrees to the terms, on the last slide of a first start. */
export async function passSlides(app: Page | FrameLocator) {
  await app.getByTestId('onboarding/skipBtn0').click();
  await app.getByTestId('onboarding/termsOfService').last().click();
  await app.getByTestId('onboarding/continueToLogin').last().click();
}

export async function signIn(page: Page, { email, password } = signIns.maya) {
  await page.getByTestId('login/email').fill(email);
  await page.getByTestId('login/password').fill(password);
  await page.getByTestId('login/button').click();
  await page.getByTestId('pets').waitFor();
  // The sign-in is stored a moment later: a page that is loaded anew before that has none.
  await page.waitForFunction(() =>
    localStorage.getItem('lorvane/PERSIST_REDUCER')?.includes('"IS_AUTHORIZED":true'),
  );
}

/** Opens a route as the app itself would. */
export const go = (page: Page, route: string, params?: object) =>
  page.evaluate(([name, values]) => testHooks.go(name, values), [route, params] as const);

/** Delivers a push message that opens something. */
export const push = (page: Page, CustomActionModule: string, CustomActionID = '') =>
  page.evaluate((message) => testHooks.push(message), {
    CustomAction: 'navigate',
    CustomActionModule,
    CustomActionID,
  });

/** Sets one of the services' switches, such as "lose". */
export const switchTo = (services: { url: string }, name: string, value: object = {}) =>
  fetch(`${services.url}/testing/${name}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(value),
  });

/** Takes a free time, with the first of the vets who offer it; gives the time as its button says it. */
export async function takeTime(page: Page, place = 0) {
  const slot = page.getByTestId(`d-slot-${place}`).first();
  const [time] = (await slot.innerText()).split('\n');
  const isShared = !(await slot.getAttribute('aria-label'))?.includes(' 1 veterinarians');
  await slot.click();
  if (isShared) {
    await page.getByRole('checkbox').first().click();
    await page.getByRole('button', { name: 'Continue enabled' }).click();
  }
  return time;
}

/** The titles in the page's own calendar. */
export const calendarTitles = (page: Page) =>
  page.evaluate(() => testHooks.calendar.map(({ title }) => title));

/** What has reached the services, by the end of its path. */
export async function sent({ url }: { url: string }, path: string) {
  const requests: LoggedRequest[] = await (await fetch(`${url}/testing/requests`)).json();
  return requests.filter((request) => request.path.endsWith(path));
}

/** What a screen reader was told in the last seconds. */
export const heard = (page: Page) => page.evaluate(() => testHooks.heard());

/** What was reported last of the use of the app. */
export const lastTag = (page: Page) => page.evaluate(() => testHooks.events.at(-1)?.tag);

/** The last address that was opened outside the app. */
export const lastOpened = (page: Page) => page.evaluate(() => testHooks.opened.at(-1));
