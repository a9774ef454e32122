import type { Page, Route } from '@playwright/test';
import { signIns } from '../services/data/accounts';
import { petIds } from '../services/data/pets';
import { expectAccessible } from './accessibility';
import { BUILT_IN_SERVICES, go, push, reachSignIn, signIn, switchTo } from './app';
import { expect, test } from './test';

const splash = (page: Page) => page.getByTestId('launch-img-container');
const signInForm = (page: Page) => page.getByTestId('login/email');
const offline = (page: Page) => page.getByText('Whoops! You’re offline.');
const failure = (page: Page) => page.getByText('Woof. Something went wrong.');
const upgrade = (page: Page) => page.getByTestId('forceupgrade/header-txt');

/** Keeps back the answer whether there is a newer version; gives a function that lets it through. */
async function holdUpgrade(page: Page) {
  let answer!: () => void;
  const late = new Promise<void>((resolve) => (answer = resolve));
  await page.route(/appUpgrade/, (route) => late.then(() => route.fallback()));
  return async () => {
    const answered = page.waitForResponse(/appUpgrade/);
    answer();
    await (await answered).finished();
  };
}

test('the first start leads through five slides to sign-in, the second goes straight there', async ({
  page,
}) => {
  await page.goto('/');
  await expectAccessible(page);
  await expect(splash(page)).toBeHidden();

  const slide = (position: number) => page.getByTestId(`onboarding/layoutContainer${position}`);
  await expect(slide(0)).toBeInViewport();
  await expectAccessible(page);
  for (const position of [1, 2, 3, 4]) {
    await page.getByTestId('onboarding/nextBtn').click();
    await expect(slide(position)).toBeInViewport({ ratio: 1 });
  }
  const agree = page.getByTestId('onboarding/termsOfService');
  const goOn = page.getByTestId('onboarding/continueToLogin');
  await expect(goOn).toBeDisabled();
  await agree.press(' ');
  await expect(goOn).toBeEnabled();
  await expectAccessible(page);

  // Whoever goes back with the arrow has to agree again.
  await page.getByTestId('onboarding/prevBtn').click();
  await expect(slide(3)).toBeInViewport({ ratio: 1 });
  await page.getByTestId('onboarding/skipBtn3').click();
  await expect(slide(4)).toBeInViewport({ ratio: 1 });
  await expect(goOn).toBeDisabled();
  await agree.click();
  await goOn.click();
  await expect(signInForm(page)).toBeVisible();

  await page.reload();
  await splash(page).click();
  await expect(signInForm(page)).toBeVisible();
});

test('an offline device says so, and finds its way back', async ({ page, context }) => {
  await reachSignIn(page);
  await expect(signInForm(page)).toBeVisible();
  await page.waitForLoadState('networkidle');
  await page.getByTestId('login/forgotBtn').click();
  const typed = page.getByTestId('forgotpassword/enter/email');
  await typed.fill('maya@');

  await context.setOffline(true);
  await expect(offline(page)).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('networkFailure/try-again-btn').click();
  await expect(offline(page)).toBeVisible();

  await context.setOffline(false);
  await expect(offline(page)).toHaveCount(0);
  await expect(typed).toHaveValue('maya@');
  await page.getByTestId('login/forgotpassword/cancel-btn').click();
  await expect(signInForm(page)).toBeVisible();
});

test('a start without a network shows that alone, and loads once it is there', async ({ page }) => {
  await reachSignIn(page);
  await signIn(page);

  // Only the services are cut off: a browser loads the app itself from the network, a phone has it.
  const services = `${BUILT_IN_SERVICES}/**`;
  const refuse = (route: Route) => route.abort();
  await page.route(services, refuse);
  await page.addInitScript(() =>
    Object.defineProperty(navigator, 'onLine', { value: false, configurable: true }),
  );
  await page.reload();
  await expect(offline(page)).toBeVisible();
  // By now Home has asked for everything that it shows, in vain.
  await expect(page.getByText('We couldn’t load your appointments.')).toBeAttached();
  await expect(failure(page)).toHaveCount(0);

  await page.unroute(services, refuse);
  await page.evaluate(() => {
    Object.defineProperty(navigator, 'onLine', { value: true });
    window.dispatchEvent(new Event('online'));
  });
  await expect(page.getByTestId('upcoming-appointment-cardBiscuit/confirm')).toBeVisible();
  await expect(page.getByTestId(/^home\/petlistview\/pet/).first()).toBeVisible();
  await expect(failure(page)).toHaveCount(0);
});

test('whoever returns to the app sees what has become of the visits', async ({
  page,
  services,
  context,
}) => {
  await reachSignIn(page);
  await signIn(page);
  const leaveAndReturn = () =>
    page.evaluate(() => {
      for (const value of ['hidden', 'visible']) {
        Object.defineProperty(document, 'visibilityState', { value, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }
    });
  const visit = page.getByTestId('upcoming-appointment-cardBiscuit/confirm');
  await expect(visit).toBeVisible();
  await switchTo(services, 'next', { path: 'GetUpcomingAppointments', body: [] });
  await leaveAndReturn();
  await expect(page.getByText('Need an appointment?')).toBeVisible();

  // A phone that wakes up has no connection yet.
  await context.setOffline(true);
  await leaveAndReturn();
  await expect(offline(page)).toBeVisible();
  await context.setOffline(false);
  await expect(visit).toBeVisible();
});

test('a very first start without an answer can be tried again', async ({ page }) => {
  const services = `${BUILT_IN_SERVICES}/**`;
  let fail!: () => void;
  const end = new Promise<void>((resolve) => (fail = resolve));
  const refuse = (route: Route) => end.then(() => route.abort());
  await page.route(services, refuse);
  await page.goto('/');
  await expect(page.getByRole('progressbar', { name: 'Starting' })).toBeVisible();
  fail();
  await expect(failure(page)).toBeVisible();
  await expect(page.getByText('Nothing answers at http://localhost:4100')).toBeVisible();
  await expectAccessible(page);
  await page.unroute(services, refuse);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId('onboarding/layoutContainer0')).toBeInViewport();
});

test('maintenance replaces the app until the services answer again', async ({ page, services }) => {
  await reachSignIn(page);
  await signIn(page);
  await switchTo(services, 'maintenance', { on: true });
  // The next request finds the maintenance: the schedule makes one, Home may not.
  await go(page, 'MySchedule');
  const refresh = page.getByTestId('MyPets/Highlights/makeanappointment-btn');
  await refresh.click();
  await expect(refresh).toBeEnabled();
  await expectAccessible(page);

  await switchTo(services, 'maintenance', { on: false });
  await refresh.click();
  await expect(signInForm(page).or(splash(page))).toBeVisible();
});

test('an optional upgrade waits for Home and can be skipped for good, a forced one stays', async ({
  page,
  services,
}) => {
  await switchTo(services, 'upgrade', { type: 'optional' });
  const answer = await holdUpgrade(page);
  await reachSignIn(page);
  await signInForm(page).fill(signIns.maya.email);
  await answer();
  await page.getByTestId('login/password').fill(signIns.maya.password);
  await page.getByTestId('login/button').click();
  await expect(upgrade(page)).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Skip this version' }).click();
  await expect(upgrade(page)).toBeHidden();

  await switchTo(services, 'upgrade', { type: 'force' });
  await page.reload();
  await expect(upgrade(page)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Skip this version' })).toBeHidden();
});

test('a guest gets it on the way back to the sign-in, and finds there what was typed', async ({
  page,
  services,
}) => {
  await switchTo(services, 'upgrade', { type: 'optional' });
  const answer = await holdUpgrade(page);
  await reachSignIn(page);
  await signInForm(page).fill(signIns.maya.email);
  await answer();
  await page.getByRole('button', { name: 'Find Lorvane location' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(upgrade(page)).toBeVisible();
  await page.getByRole('button', { name: 'Remind me later' }).click();
  await expect(signInForm(page)).toHaveValue(signIns.maya.email);
});

test('each tab opens, and a press on the first starts them all over', async ({ page }) => {
  await reachSignIn(page);
  await signIn(page);
  await expectAccessible(page);

  await page.getByTestId('profile').click();
  await expect(page.getByText('Lorvane Shop')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: /^View cart/ }).click();
  await expect
    .poll(() => page.evaluate(() => testHooks.opened))
    .toEqual([expect.stringMatching(/encryptedString=.+&url=https:\/\/shop\.[^/]+\/cart$/)]);

  await page.getByTestId('chat').click();
  await expect(page.getByText('Care history & records')).toBeVisible();
  await expectAccessible(page);

  await page.getByTestId('schedule').click();
  await expect(page.getByTestId('appointment-tab/title-lbl')).toBeVisible();
  await page.getByTestId('pets').click();
  await expect(page.getByTestId('appointment-tab/title-lbl')).toBeHidden();
});

const title = (page: Page) => page.getByTestId('screen/header/title').locator('visible=true');

test('a push message waits for the sign-in', async ({ page }) => {
  await reachSignIn(page);
  await expect(signInForm(page)).toBeVisible();
  await push(page, 'myschedule');
  await signIn(page);
  await expect(title(page)).toHaveText('My Schedule');
});

test('a push message opens what it names', async ({ page }) => {
  await reachSignIn(page);
  await expect(signInForm(page)).toBeVisible();
  await push(page, 'viewhospital', '1201');
  await expect(title(page)).toHaveText('Location details');
  await go(page, 'Login');
  await signIn(page);

  const targets = [
    ['viewhospital', '1201', 'Location details'],
    ['expand', '', 'My Schedule'],
    ['visittracker', 'APT-3001', 'Appointment status'],
    ['clientconsent', 'APT-3002', 'Virtual visit'],
    ['clientconsent', 'unknown', 'My Schedule'],
  ];
  for (const [module, id, screen] of targets) {
    await go(page, 'Home');
    await push(page, module, id);
    await expect(title(page)).toHaveText(screen);
  }
  await push(page, 'petdetail', petIds.biscuit);
  await expect(page.getByTestId('petDetailstopnav/0')).toBeVisible();
});
