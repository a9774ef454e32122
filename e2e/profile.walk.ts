/*
 * Checks what the phone keeps of a client and what it forgets: after a new password, a sign-out, a
 * deleted account and a form left half-way. Each test signs in and uses open to get from the home
 * page to a row of the profile. The sign-in form then serves as evidence, since its fields show
 * whether an email or password has been kept. Failures are set up in the services before the press
 * that runs into them.
 */
import type { Page } from '@playwright/test';
import { signIns } from '../services/data/accounts';
import { expectAccessible } from './accessibility';
import { lastOpened, push, reachSignIn, signIn, switchTo } from './app';
import { expect, test } from './test';

/**
 * Works only where the home header is on screen, since the profile is reached through it. The
 * row's name must match as a whole.
 */
async function open(page: Page, row: string) {
  await page.getByTestId('home/header/profile').click();
  await page.getByRole('button', { name: row, exact: true }).click();
}

test('a new password signs the client out, and the phone remembers it', async ({
  page,
  services,
}) => {
  await reachSignIn(page);
  await page.getByTestId('login/rememberme').click();
  await signIn(page);
  await open(page, 'Password & security');
  await expectAccessible(page);

  const current = page.getByTestId('Profile/ChangePassword/current-password-input');
  await current.fill('Wrong!Paws1');
  await page.getByTestId('Profile/ChangePassword/new-password-input').fill('Better!Paws2');
  const repetition = page.getByTestId('Profile/ChangePassword/confirmPassword-input');
  // The last character is missing, so the two entries differ and the message comes before anything
  // is saved.
  await repetition.fill('Better!Paws');
  await expect(page.getByText('Your passwords do not match.')).toBeVisible();
  await repetition.fill('Better!Paws2');
  await page.getByTestId('Profile/ChangePassword/save-btn').click();
  await expect(page.getByText('Please use a new, never before used password.')).toBeVisible();

  // The new password and its repetition stay in the form after the refusal, so only the current
  // password is corrected.
  await current.fill(signIns.maya.password);
  // The answer to the change gets lost on its way, and the app must still end at 'Saved' and the
  // sign-in page.
  await switchTo(services, 'lose', { path: 'ChangePassword' });
  await page.getByTestId('Profile/ChangePassword/save-btn').click();
  await expect(page.getByRole('button', { name: 'Saved' })).toBeDisabled();
  await expect(page.getByTestId('login/email')).toHaveValue(signIns.maya.email);
  // No password is typed here. The sign-in can only succeed if the form already holds the one the
  // services now accept.
  await page.getByTestId('login/button').click();
  await expect(page.getByTestId('pets')).toBeVisible();
});

test('who signs in next finds nothing of the client before', async ({ page }) => {
  await reachSignIn(page);
  await signIn(page);
  // Biscuit has to be seen first, or his absence under the next client would prove nothing.
  await expect(page.getByTestId('upcoming-appointment-cardBiscuit/confirm')).toBeVisible();
  await page.getByTestId('home/header/profile').click();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Manage payments' }).click();
  await expect
    .poll(() => lastOpened(page))
    .toMatch(/encryptedString=.+&url=\/my-lorvane\/my-account$/);
  // The second half of a double click must not press a button of the sign-in page.
  await page.getByTestId('legalstuff/profileland/logout/btn').dblclick();

  await expect(page.getByTestId('login/email')).toHaveValue('');
  await signIn(page, signIns.noah);
  await expect(page.getByText('Biscuit')).toHaveCount(0);
  await open(page, 'Account details');
  await expect(page.getByText('Noah', { exact: true })).toBeVisible();
});

test('a form that a message has led away from is there again, and asks before it is left', async ({
  page,
}) => {
  await reachSignIn(page);
  await signIn(page);
  await open(page, 'Contact information');
  await page.getByTestId('contactInfo/phoneWorkNumber').fill('9165550199');
  await push(page, 'myschedule');
  await expect(page.getByText('My Schedule')).toBeVisible();
  await page.getByTestId('pets').click();
  // Ten plain digits were typed; the field shows them grouped as 916-555-0199, and they survive
  // the way through the schedule.
  await expect(page.getByTestId('contactInfo/phoneWorkNumber')).toHaveValue('916-555-0199');
  await page.goBack();
  await page.getByRole('button', { name: 'Continue editing' }).click();
  await expect(page.getByTestId('contactInfo/phoneWorkNumber')).toHaveValue('916-555-0199');
});

test('a deleted account leaves nothing on the phone', async ({ page, services }) => {
  await reachSignIn(page);
  await page.getByTestId('login/rememberme').click();
  await signIn(page);
  await open(page, 'Account details');

  const askToDelete = page.getByTestId('profile/touchable/delete-account-btn');
  const confirm = page.getByTestId('Profile/deleteAccount/delete-myaccount-btn');
  // Only the next deletion fails. The second confirmation below meets no failure and goes through.
  await switchTo(services, 'next', { path: 'DeleteUserLoginAccount', status: 500 });
  await askToDelete.click();
  await expectAccessible(page);
  await confirm.click();
  await expect(page.getByText('Woof.')).toBeVisible();
  await page.getByTestId('closeBtn').click();

  await askToDelete.click();
  await confirm.click();
  await expect(page.getByText('Your online account has been deleted')).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('profile/deleteAccount/done').click();

  // Remember me was ticked before signing in, yet the email is gone. The old email and password,
  // typed by hand, are then refused as well.
  await expect(page.getByTestId('login/email')).toHaveValue('');
  await page.getByTestId('login/email').fill(signIns.maya.email);
  await page.getByTestId('login/password').fill(signIns.maya.password);
  await page.getByTestId('login/button').click();
  await expect(page.getByText('something’s not quite right')).toBeVisible();
});
