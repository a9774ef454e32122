import type { Page } from '@playwright/test';
import { newcomer } from '../services/data/accounts';
import { petIds } from '../services/data/pets';
import { push, reachSignIn, signIn, switchTo } from './app';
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

test('going back from a message’s pet leads to the visit of the pet before it', async ({
  page,
  services,
}) => {
  await reachSignIn(page);
  await signIn(page);
  await page.getByTestId('home/petlistview/pet0').click();
  await page.getByRole('button', { name: 'Hamburger Menu' }).last().click();
  await page.getByRole('button', { name: 'Visit summaries' }).click();
  await page
    .getByRole('button', { name: /Vomiting or diarrhea/ })
    .first()
    .click();
  const diet = page.getByText('Gastro Gentle Diet, 8 lb');
  await expect(diet).toBeVisible();

  await switchTo(services, 'delay', { path: 'RecordCenter', milliseconds: 5000 });
  await push(page, 'petdetail', petIds.mochi);
  await expect(page.getByText('Mochi, 3 years old')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('visitdetails/header/patient-breed_txt')).toHaveText(
    'Golden Retriever',
  );
  await expect(diet).toBeVisible();
  await switchTo(services, 'delay', { path: 'RecordCenter', milliseconds: 0 });
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(page.getByRole('button', { name: /Vomiting or diarrhea/ })).toBeVisible();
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
  // Long enough for the offer to be there first.
  await switchTo(services, 'delay', { path: 'GetAppointmentByID', milliseconds: 2000 });
  const offered = page.waitForResponse(/appUpgrade/);
  await page.reload();
  await page.waitForFunction(() => 'testHooks' in globalThis);
  await push(page, 'clientconsent', 'APT-3002');
  await offered;
  await expect(page.getByText('Where are you joining from?')).toBeVisible();
  await page.goBack();
  await page.getByTestId('pets').click();
  await expect(page.getByTestId('forceupgrade/header-txt')).toBeVisible();
});
