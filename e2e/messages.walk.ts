import type { Page } from '@playwright/test';
import { newcomer, signIns } from '../services/data/accounts';
import { petIds } from '../services/data/pets';
import { push, reachSignIn, sent, signIn, switchTo } from './app';
import { expect, test } from './test';

const whatFor = (page: Page) => page.getByText('Why are you coming in?');

test('a message leaves a booking that began on the page it opens', async ({ page }) => {
  await reachSignIn(page);
  await signIn(page);
  await push(page, 'petdetail', petIds.biscuit);
  await page.getByTestId('MyPets/Highlights/makeanappointment-btn').click();
  await expect(whatFor(page)).toBeVisible();
  await push(page, 'petdetail', petIds.mochi);
  await expect(whatFor(page)).toBeHidden();
  await page.goBack();
  await expect(whatFor(page)).toBeVisible();
});

test('a visit’s progress leads back to the booking that it has covered', async ({ page }) => {
  await reachSignIn(page);
  await signIn(page);
  await push(page, 'myschedule');
  await page.getByRole('button', { name: 'Make an appointment' }).click();
  await page.getByRole('button', { name: 'Biscuit' }).last().click();
  await expect(whatFor(page)).toBeVisible();
  await push(page, 'visittracker', 'APT-3001');
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(whatFor(page)).toBeVisible();
});

test('each page that messages have covered is still about its own pet and visit', async ({
  page,
  services,
}) => {
  await reachSignIn(page);
  await signIn(page);
  await page.getByTestId('home/petlistview/pet0').click();
  await page.getByRole('button', { name: 'Hamburger Menu' }).last().click();
  await page.getByRole('button', { name: 'Visit summaries' }).click();
  const summary = page.getByRole('button', { name: /Vomiting or diarrhea/ });
  await summary.click();
  const diet = page.getByText('Gastro Gentle Diet, 8 lb');
  await expect(diet).toBeVisible();

  await push(page, 'petdetail', petIds.mochi);
  await page.getByRole('button', { name: 'Timeline' }).click();
  await switchTo(services, 'next', { path: 'GetSummaryDetailsByInvoiceID', status: 500 });
  await page.getByRole('button', { name: 'November 5th, 2026' }).click();
  await page.getByTestId('closeBtn').click();
  await expect(page.getByText('We couldn’t load this visit.')).toBeVisible();
  await expect(diet).toBeHidden();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('Meloxicam oral suspension')).toBeVisible();
  await push(page, 'viewhospital', '1201');
  await expect(page.getByText('Hours of operation')).toBeVisible();
  await push(page, 'petdetail', petIds.juniper);
  await expect(page.getByText('Juniper, 10 years old')).toBeVisible();

  // The pages below still have their records, and don't ask for them again.
  await switchTo(services, 'delay', { path: 'RecordCenter', milliseconds: 60_000 });
  await page.goBack();
  await expect(page.getByText('Hours of operation')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Meloxicam oral suspension')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Limping')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Toggle Exam' })).toBeVisible();
  await page.goBack();
  await expect(diet).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(summary).toBeVisible();
});

test('a visit that the list of a message has covered is still the one that was opened', async ({
  page,
}) => {
  const day = page.getByText(/, (December|January) \d+, /).filter({ visible: true });
  await reachSignIn(page);
  await signIn(page);
  await page.getByTestId('schedule').click();
  await page.getByRole('button', { name: /9 a\.m\./ }).click();
  await expect(day).toHaveText('Saturday, December 19, 2026');
  await push(page, 'myschedule');
  await page.getByRole('button', { name: /8 a\.m\./ }).click();
  await expect(day).toHaveText('Friday, January 8, 2027');
  await page.goBack();
  await expect(page.getByText('My Schedule')).toBeVisible();
  await page.goBack();
  await expect(day).toHaveText('Saturday, December 19, 2026');
  await expect(page.getByRole('button', { name: 'Confirm appointment' })).toBeVisible();
});

test('from a pet of the account, the records or a message the way leads home, and no further', async ({
  page,
}) => {
  const myPets = page.getByTestId('home/petlistview/pet0');
  await reachSignIn(page);
  await signIn(page);
  await page.getByTestId('home/header/profile').click();
  await page.getByRole('button', { name: 'Your pets' }).click();
  await page.getByRole('button', { name: 'Mochi' }).click();
  const records = page.getByRole('button', { name: 'View all records' });
  await expect(records).toBeVisible();
  await push(page, 'petdetail', petIds.juniper);
  await expect(page.getByText('Juniper, 10 years old')).toBeVisible();
  await page.goBack();
  await expect(records).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('Manage pet plans & billing')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Pets and plans')).toBeVisible();

  await push(page, 'petdetail', petIds.juniper);
  await page.getByRole('button', { name: 'Home' }).click();
  await expect(myPets).toBeVisible();
  await page.getByTestId('chat').click();
  await page.getByRole('button', { name: /^Biscuit/ }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('Select a pet to view their records.')).toBeVisible();
  await page.goBack();
  await expect(myPets).toBeVisible();
  await page.goBack();
  // Going back from the first page leaves the app.
  await expect(page).toHaveURL('about:blank');
});

test('a guest whom a message asks to sign in finds the form again', async ({ page }) => {
  await reachSignIn(page);
  await page.getByTestId('login/createAccount').click();
  const clientNumber = page.getByTestId('addpet/breed/seach');
  await clientNumber.fill(newcomer.clientNumber);
  await push(page, 'myschedule');
  await expect(page.getByTestId('login/email').last()).toBeVisible();
  await page.goBack();
  await expect(clientNumber).toBeVisible();
  await expect(clientNumber).toHaveValue(newcomer.clientNumber);
});

test('a message that has opened the app is nobody else’s, also when the sign-in proves to have expired', async ({
  page,
  services,
}) => {
  await reachSignIn(page);
  await signIn(page);
  // Else what Home still asks would end the sign-in before the app is opened again.
  await page.goto('about:blank');
  await switchTo(services, 'expire');
  await page.goto('/');
  await page.waitForFunction(() => 'testHooks' in globalThis);
  await push(page, 'visittracker', 'APT-3001');
  await signIn(page, signIns.noah);
  await expect(page.getByText('You don’t have any pets yet.')).toBeVisible();
  await page.getByTestId('schedule').click();
  await expect(page.getByRole('tab', { name: 'Suggested' })).toBeVisible();
  expect(await sent(services, '/GetVisitManagementStatus')).toEqual([]);
});

test('a message that was opened offline opens its page with the connection', async ({
  page,
  context,
}) => {
  await reachSignIn(page);
  await signIn(page);
  await page.getByTestId('home/petlistview/pet0').waitFor();
  await context.setOffline(true);
  await push(page, 'clientconsent', 'APT-3002');
  await expect(page.getByText('Whoops! You’re offline.')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText('Where are you joining from?')).toBeVisible();
});

test('a message that has opened the app comes before the offer of an upgrade', async ({
  page,
  services,
}) => {
  await reachSignIn(page);
  await signIn(page);
  await switchTo(services, 'upgrade', { type: 'optional' });
  // The visit comes late, so that the offer of a new version is there first.
  await switchTo(services, 'delay', { path: 'GetAppointmentByID', milliseconds: 2000 });
  const offered = page.waitForResponse(/appUpgrade/);
  await page.reload();
  await page.waitForFunction(() => 'testHooks' in globalThis);
  await push(page, 'clientconsent', 'APT-3002');
  await offered;
  await expect(page.getByText('Where are you joining from?')).toBeVisible();
  // The browser's own back key would leave the app, for nobody has touched this page yet.
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByTestId('pets').click();
  await expect(page.getByTestId('forceupgrade/header-txt')).toBeVisible();
});
