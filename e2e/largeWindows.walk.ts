import { signIns } from '../services/data/accounts';
import { expectAccessible } from './accessibility';
import { go, passSlides, reachSignIn, switchTo } from './app';
import { expect, test } from './test';

test.use({ viewport: { width: 1280, height: 800 } });

test('a desktop shows a phone, which alone knows the token of a mailed link', async ({ page }) => {
  await page.goto('/?ResetPassword&token=abc');
  const phone = page.frameLocator('iframe');
  // The page that the link opens waits until the slides are done.
  await passSlides(phone);
  await phone.getByText('Return to login').click();
  await expect(phone.getByTestId('login/email')).toBeVisible();
  expect(page.url()).not.toContain('token');

  await go(page, 'HaveWeMet');
  await expect(phone.getByTestId('schedule/havewemet/no')).toBeVisible();
  await expect(page).toHaveTitle(/^Have you been to a Lorvane/);
  await expectAccessible(page);
});

test.describe('on a tablet', () => {
  test.use({ hasTouch: true });

  test('the app has the whole window, and a sheet shows all it says', async ({
    page,
    services,
  }) => {
    await reachSignIn(page);
    await switchTo(services, 'next', { path: 'validateUser', status: 500 });
    await page.getByTestId('login/email').fill(signIns.maya.email);
    await page.getByTestId('login/password').fill(signIns.maya.password);
    await page.getByTestId('login/button').click();

    const help = page.getByRole('button', { name: 'Chat with customer service' });
    await expect(help).toBeInViewport({ ratio: 1 });
    await page.setViewportSize({ width: 800, height: 1280 });
    await expect(help).toBeInViewport({ ratio: 1 });
  });
});
