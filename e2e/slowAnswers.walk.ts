/*
 * Checks what happens when an answer comes later than the app is willing to hold its user. The
 * services delay an answer by some real seconds, while the page's clock is pushed ahead, so the
 * app gives up before the answer arrives. waitLong does this pushing for both the sign-in and the
 * deletion. Each test then looks at what the late answer may still change.
 */
import type { Page } from '@playwright/test';
import { signIns } from '../services/data/accounts';
import { push, reachSignIn, signIn, switchTo } from './app';
import { expect, test } from './test';

/** Waits until a page no longer holds its user, though the services haven't answered yet. */
async function waitLong(page: Page, button: string) {
  // The button must be busy first: only then is the request under way and the waiting begun.
  // '00:21' means 21 seconds, which pass on the page's clock but not in the services.
  await expect(page.getByTestId(button)).toHaveAttribute('aria-busy', 'true');
  await page.clock.fastForward('00:21');
}

const openAccount = async (page: Page) => {
  await page.getByTestId('home/header/profile').click();
  await page.getByRole('button', { name: 'Account details', exact: true }).click();
};

/** Asks for Maya's account, and reads that something went wrong before the answer is there. */
async function signInTooSlowly(page: Page, services: { url: string }) {
  await reachSignIn(page);
  await page.getByTestId('login/email').fill(signIns.maya.email);
  await page.getByTestId('login/password').fill(signIns.maya.password);
  await switchTo(services, 'delay', { path: 'validateUser', milliseconds: 5000 });
  await page.getByTestId('login/button').click();
  await waitLong(page, 'login/button');
  await expect(page.getByText('Woof.')).toBeVisible();
}

test('whoever waits for a slow answer is let in', async ({ page, services }) => {
  await signInTooSlowly(page, services);
  // Nothing is pressed here. The late answer alone has to open the home page and take the message
  // away.
  await page.getByTestId('pets').waitFor();
  await expect(page.getByText('Woof.')).toBeHidden();
});

test('whoever signs in after a slow answer is in his own account', async ({ page, services }) => {
  const late = page.waitForResponse('**/validateUser');
  await signInTooSlowly(page, services);
  await page.getByTestId('closeBtn').click();

  // The delay is lifted so that the second client's request isn't held up too.
  await switchTo(services, 'delay', { path: 'validateUser', milliseconds: 0 });
  await signIn(page, signIns.noah);
  await late;
  await openAccount(page);
  await expect(page.getByText('Noah', { exact: true })).toBeVisible();
});

test('who has asked to delete the account can leave after a while, but not take it back', async ({
  page,
  services,
}) => {
  await reachSignIn(page);
  await signIn(page);
  await openAccount(page);
  await switchTo(services, 'delay', { path: 'DeleteUserLoginAccount', milliseconds: 8000 });
  await page.getByTestId('profile/touchable/delete-account-btn').click();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('button', { name: 'Yes, delete my online account' }).click();
  const close = sheet.getByTestId('delete/account/close-btn');
  // Pressed right after the deletion was sent, close leaves the sheet open, as the next checks
  // show. The same button works once the wait has been long enough.
  await close.click();
  await waitLong(page, 'Profile/deleteAccount/delete-myaccount-btn');
  // The request is already on its way, so there is no taking it back, even when the sheet may be
  // closed.
  await expect(sheet.getByRole('button', { name: 'No, nevermind' })).toBeDisabled();

  const stillOpen = page.getByText('We haven’t heard back yet.');
  await close.click();
  await expect(sheet).toBeHidden();
  await expect(stillOpen).toBeVisible();
  await page.getByTestId('Profile/AccountDetails/header/left-btn').click();
  await push(page, 'myschedule');
  await expect(page.getByText('My Schedule')).toBeVisible();
  // The result must reach the client on whatever page he has moved to, here the schedule.
  await expect(page.getByText('Your online account has been deleted')).toBeVisible();
});
