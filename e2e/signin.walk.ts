/*
 * Tries the ways into an account: wrong, locked and migrated sign-ins, a remembered user, and a
 * password replaced through a mailed link. The tests drive the forms in the browser, set up
 * failures in the services beforehand, and read back from the services which mail and requests
 * reached them. The order matters throughout, as a failure has to be in place before the press
 * that meets it, and a mail must be reported as sent before the outbox is read. Where a remembered
 * password is tested, only the sign-in button is pressed.
 */
import type { Page } from '@playwright/test';
import { signIns } from '../services/data/accounts';
import { expectAccessible } from './accessibility';
import { go, push, reachSignIn, sent, signIn, switchTo } from './app';
import { expect, test } from './test';

/**
 * Signs in by keyboard alone: Enter in the email field must move the focus to the password, and
 * Enter there sends the form. It doesn't wait for an outcome, so each caller checks its own.
 * Filling replaces what an earlier try left in the fields.
 */
async function tryToSignIn(page: Page, { email, password }: typeof signIns.maya) {
  await page.getByTestId('login/email').fill(email);
  await page.getByTestId('login/email').press('Enter');
  await expect(page.getByTestId('login/password')).toBeFocused();
  await page.getByTestId('login/password').fill(password);
  await page.getByTestId('login/password').press('Enter');
}

test('each way to fail has its own answer, and what was typed stays', async ({
  page,
  context,
  services,
}) => {
  await reachSignIn(page);

  // Maya's email with another password: the spread comes first, so the password after it wins.
  await tryToSignIn(page, { ...signIns.maya, password: 'Wrong!Paws1' });
  await expect(page.getByText('something’s not quite right')).toBeVisible();
  await expectAccessible(page);
  await expect(page.getByTestId('login/email')).toHaveValue(signIns.maya.email);
  await context.setOffline(true);
  await expect(page.getByText('You’re offline')).toBeVisible();
  await context.setOffline(false);
  // Losing the connection and getting it back must not empty the form, not even of the refused
  // password.
  await expect(page.getByTestId('login/email')).toHaveValue(signIns.maya.email);
  await expect(page.getByTestId('login/password')).toHaveValue('Wrong!Paws1');

  // The form still holds the wrong password, but a failing service must be told as such and not as
  // a wrong password.
  await switchTo(services, 'next', { path: 'validateUser', status: 500 });
  await page.getByTestId('login/button').click();
  await expect(page.getByText('Woof.')).toBeVisible();
  await page.getByTestId('closeBtn').click();

  await tryToSignIn(page, signIns.locked);
  await expect(page.getByText('your account has been locked')).toBeVisible();
  await expectAccessible(page);
  // The answer to an earlier try must not stay beside the one about the locked account.
  await expect(page.getByText('something’s not quite right')).toBeHidden();
  await page.getByTestId('closeBtn').click();

  await tryToSignIn(page, signIns.migrated);
  // This account isn't answered with an error but with a form of its own, which asks for the email
  // again and sends a link.
  await page.getByTestId('MigratedUser/Email/TextInPut').fill(signIns.migrated.email);
  await page.getByTestId('MigratedUser/reset-link-btn').click();
  await expect(page.getByText('Look for an email with a password reset link')).toBeVisible();
  await expectAccessible(page);
});

test('a remembered user who was signed out is back with one tap', async ({ page, services }) => {
  await reachSignIn(page);
  await page.getByTestId('login/rememberme').click();

  // The client's record is asked for during the sign-in; its refusal ends the session.
  await switchTo(services, 'delay', { path: 'GetClient', milliseconds: 4000 });
  await switchTo(services, 'next', { path: 'GetClient', status: 401 });
  // Both settings have to be in place by now, because the sign-in itself sends the request they
  // apply to. Set afterwards, they would miss it and the session would go on.
  await signIn(page);
  await expect(page.getByTestId('login/email')).toHaveValue(signIns.maya.email);

  // Nothing is typed after the session ended, so the password must come from what the phone
  // remembered.
  await page.getByTestId('login/button').click();
  await expect(page.getByTestId('pets')).toBeVisible();
});

test('a forgotten password is replaced through the mailed link', async ({ page, services }) => {
  const { email } = signIns.maya;
  const password = 'Better!Paws2';
  await reachSignIn(page);
  await page.getByTestId('login/forgotBtn').click();
  await page.getByTestId('forgotpassword/enter/email').fill(email);
  await page.getByTestId('login/forgotpassword/submit-btn').click();
  await expect(page.getByText('An email has been sent')).toBeVisible();
  await expectAccessible(page);

  // The services keep the mails they send, and the first one is taken. Its text serves as the
  // address to open.
  const [mail] = await (await fetch(`${services.url}/testing/outbox`)).json();
  await page.goto(mail.text);
  // Shared by both visits to the link, since opening the link again brings an empty form.
  const fillIn = async () => {
    await page.getByTestId('Login/ResetPassword/password-input').fill(password);
    await page.getByTestId('Login/ResetPassword/confirmPassword-input').fill(password);
  };
  await fillIn();
  // The token must be gone from the address bar by the time the form is filled in.
  expect(page.url()).not.toContain('token');
  await expectAccessible(page);

  // Two refusals, each with words of its own: a service that fails, and one that answers properly
  // but says false. Neither may bring up the general 'Woof.' message, and the form must be ready
  // for another try after each.
  for (const [answer, words] of [
    [{ status: 500 }, 'Please try again later.'],
    [{ body: false }, 'Try with a different password.'],
  ] as const) {
    await switchTo(services, 'next', { path: 'SecurityApi/ResetPassword', ...answer });
    await page.getByTestId('Login/ResetPassword/next-btn').click();
    await expect(page.getByText(words)).toBeVisible();
    await expect(page.getByText('Woof.')).toBeHidden();
  }
  // The third try meets no set-up failure and changes the password, which uses up the link.
  await page.getByTestId('Login/ResetPassword/next-btn').click();
  await page.getByRole('button', { name: 'Login', exact: true }).click();

  // The link in the mail counts once. Where that can't be learned at first, the new password isn't blamed.
  await switchTo(services, 'next', { path: 'ValidateResetPasswordToken', status: 500 });
  await page.goto(mail.text);
  await fillIn();
  // The check of the link failed when the page opened, so the form could be filled in. This press
  // is where the link turns out to be used up.
  await page.getByTestId('Login/ResetPassword/next-btn').click();
  await expect(page.getByText('Your session has expired.')).toBeVisible();
  await expectAccessible(page);
  // Two refused tries and the successful one make three. The press on the used link must not have
  // sent a fourth.
  expect(await sent(services, 'SecurityApi/ResetPassword')).toHaveLength(3);
  // Another page is opened on top and left again, to see that the message about the expired
  // session still offers the way to the login.
  await push(page, 'viewhospital', '1201');
  await page.getByRole('button', { name: 'Go back' }).click();
  await page.getByText('Return to login').click();
  // Signing in with the new password shows that the third try really took effect.
  await signIn(page, { ...signIns.maya, password });

  // A link that is opened while somebody is signed in does nothing, and leaves the address bar.
  await page.goto(mail.text);
  await expect(page).not.toHaveURL(/token/);
});

test('a link that the last try may have used up isn’t told as expired', async ({
  page,
  services,
}) => {
  await reachSignIn(page);
  await page.getByTestId('login/forgotBtn').click();
  await page.getByTestId('forgotpassword/enter/email').fill(signIns.maya.email);
  await page.getByTestId('login/forgotpassword/submit-btn').click();
  await expect(page.getByText('An email has been sent')).toBeVisible();

  const [mail] = await (await fetch(`${services.url}/testing/outbox`)).json();
  // The link can't be checked at first, and the failure lasts for two answers. The app therefore
  // doesn't know whether the link still counts.
  await switchTo(services, 'next', { path: 'ValidateResetPassword', status: 500, times: 2 });
  await page.goto(mail.text);
  await page.getByTestId('Login/ResetPassword/password-input').fill('Better!Paws2');
  await page.getByTestId('Login/ResetPassword/confirmPassword-input').fill('Better!Paws2');
  await switchTo(services, 'lose', { path: 'SecurityApi/ResetPassword' });
  const mayBeChanged = page.getByText('your password may already have been changed');
  // After the first try the message is already on screen, so it alone says nothing about the
  // second. The number of requests, 1 and then 2, shows that each press sent its own.
  for (const tries of [1, 2]) {
    await page.getByTestId('Login/ResetPassword/next-btn').click();
    await expect.poll(() => sent(services, 'SecurityApi/ResetPassword')).toHaveLength(tries);
    await expect(mayBeChanged).toBeVisible();
  }
});

test('a new password takes the old one’s place in the running app', async ({ page, services }) => {
  const { email } = signIns.maya;
  const password = 'Better!Paws2';
  await reachSignIn(page);
  await page.getByTestId('login/rememberme').click();
  await switchTo(services, 'delay', { path: 'GetClient', milliseconds: 4000 });
  await switchTo(services, 'next', { path: 'GetClient', status: 401 });
  await signIn(page);
  await expect(page.getByTestId('login/email')).toHaveValue(email);

  // This leaves a wrong password and an error message in the form, which the steps after the reset
  // expect to be gone.
  await tryToSignIn(page, { ...signIns.maya, password: 'Wrong!Paws1' });
  await expect(page.getByText('something’s not quite right')).toBeVisible();
  await page.getByTestId('login/forgotBtn').click();
  await page.getByTestId('forgotpassword/enter/email').fill(email);
  await page.getByTestId('login/forgotpassword/submit-btn').click();
  await expect(page.getByText('An email has been sent')).toBeVisible();

  const [mail] = await (await fetch(`${services.url}/testing/outbox`)).json();
  // The page is opened inside the running app with what follows 'token=' in the link. Loading the
  // link itself would start the app anew and clear the old form, so nothing would be tested.
  await go(page, 'ResetPassword', { token: mail.text.split('token=')[1] });
  await page.getByTestId('Login/ResetPassword/password-input').fill(password);
  await page.getByTestId('Login/ResetPassword/confirmPassword-input').fill(password);
  await page.getByTestId('Login/ResetPassword/next-btn').click();
  await page.getByRole('button', { name: 'Login', exact: true }).click();

  await expect(page.getByTestId('login/password')).toHaveValue('');
  await expect(page.getByText('something’s not quite right')).toBeHidden();
  // The email alone isn't enough to sign in, so the button is disabled while the password is
  // empty.
  await expect(page.getByTestId('login/button')).toBeDisabled();

  // The new password is the remembered one.
  await page.reload();
  await expect(page.getByTestId('login/email')).toHaveValue(email);
  await page.getByTestId('login/button').click();
  await expect(page.getByTestId('pets')).toBeVisible();
});
