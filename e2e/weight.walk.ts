import { expectAccessible } from './accessibility';
import { reachSignIn, signIn, switchTo } from './app';
import { expect, test } from './test';

test('an owner sees how a pet’s weight went, and books a visit to talk about it', async ({
  page,
  services,
}) => {
  await switchTo(services, 'next', { path: 'GetWeightTrackerImage', status: 500 });
  await reachSignIn(page);
  await signIn(page);
  await page.getByTestId('home/petlistview/pet0').click();
  await page.getByRole('button', { name: 'Weight & body' }).click();

  await expect(page.getByLabel('Body condition score. Healthy weight')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  // Only who is signed in gets the picture.
  await expect(page.getByAltText('Weight chart is displayed')).toBeVisible();
  await page
    .getByRole('button', { name: /^Collapsed/ })
    .first()
    .click();
  await expect(page.getByTestId('pet/weight/0').getByText('67.2 lbs')).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Make an appointment' }).click();
  await expect(page.getByText('Why are you coming in?')).toBeVisible();
});
