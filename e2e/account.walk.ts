import type { Page } from '@playwright/test';
import { newcomer } from '../services/data/accounts';
import { expectAccessible } from './accessibility';
import { go, reachSignIn, sent, switchTo } from './app';
import { expect, test } from './test';

const password = 'N3w#Paws&1';
const next = (page: Page) => page.getByRole('button', { name: 'Continue', exact: true }).click();

async function findClient(page: Page) {
  await page.getByTestId('login/createAccount').click();
  await page.getByTestId('addpet/breed/seach').fill(newcomer.clientNumber);
  await next(page);
}

async function identify(page: Page, petName: string) {
  await page.getByTestId('createaccount/verifyid/phonenumber').fill(newcomer.phoneNumber);
  await page.getByTestId('createaccount/verifyid/zipcode').fill(newcomer.zipCode);
  await page.getByText(petName, { exact: true }).click();
  await next(page);
}

test('a client number becomes an account, and its owner is signed in', async ({
  page,
  services,
}) => {
  await reachSignIn(page);
  await page.getByTestId('login/createAccount').click();
  await page.getByTestId('addpet/breed/seach').fill('N0B0DY1');
  await next(page);
  await expect(page.getByText('That client ID is not in our system.')).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Find client ID' }).click();
  await page.getByLabel('Email address').fill('nobody@example.com');
  await page.getByRole('button', { name: 'Send client ID' }).click();
  await expect(page.getByText("That email isn't in our system.")).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Cancel' }).click();

  await page.getByTestId('addpet/breed/seach').fill(newcomer.clientNumber);
  await next(page);
  await identify(page, newcomer.petName);

  const field = (name: string) =>
    page.getByTestId(`createaccount/steps/completeonlineprofile/${name}`);
  await field('/email').fill(newcomer.email);
  await field('/password').fill(password);
  await expectAccessible(page);
  await field('confirmPassword').fill(password);
  // The account is made, but the connection breaks without a word: the browser asks again, and hears a no.
  await switchTo(services, 'lose', { path: 'CreateUser', isSilent: true });
  await next(page);

  await page.getByTestId('reachout/optemailaction-btn').click();
  expect(await sent(services, 'CreateUser')).toHaveLength(2);
  await expectAccessible(page);
  await next(page);
  await page.getByTestId('sharelocation/noThanksBtn').click();
  await page.getByTestId('sharelocation/noThanksBtn').click();
  await expect(page.getByText(newcomer.petName).first()).toBeVisible();
});

test('four wrong answers lock registration, whichever way leads back', async ({
  page,
  services,
}) => {
  await reachSignIn(page);
  await findClient(page);
  await identify(page, 'Luna');
  const back = page.getByTestId('createAccount/verifyIDFailed/try-again-btn');
  for (let failures = 1; failures < 4; failures++) {
    await back.click();
    await next(page);
  }
  const locked = page.getByText('Account registration has been locked');
  await expect(locked).toBeVisible();
  await expectAccessible(page);

  // A phone's own back button may lead to the form again.
  await go(page, 'VerifyID');
  await identify(page, newcomer.petName);
  await expect(locked).toBeVisible();
  await back.click();
  await findClient(page);
  await expect(locked).toBeVisible();
  await page.reload();
  await findClient(page);
  await expect(locked).toBeVisible();

  expect(await sent(services, 'ValidateclientDetails')).toHaveLength(4);
});
