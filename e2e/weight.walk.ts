import { expectAccessible } from './accessibility';
import { go, reachSignIn, signIn } from './app';
import { expect, test } from './test';

test('an owner sees how a pet’s weight went, and books a visit to talk about it', async ({
  page,
  services,
}) => {
  await fetch(`${services.url}/testing/next`, {
    method: 'POST',
    body: JSON.stringify({ path: 'GetWeightTrackerImage', status: 500 }),
  });
  await reachSignIn(page);
  await signIn(page);
  await page.getByTestId('home/petlistview/pet0').click();
  await page.getByRole('button', { name: 'Weight & body' }).click();

  await expect(page.getByText('Healthy weight')).toBeVisible();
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

test('an owner confirms a visit from the pet’s history, and opens a past one', async ({
  page,
  services,
}) => {
  await reachSignIn(page);
  await signIn(page);
  await page.getByTestId('home/petlistview/pet0').click();
  await go(page, 'PetVisitHistory');
  await expect(page.getByRole('button', { name: /Comprehensive Exam/ })).toBeVisible();
  await expectAccessible(page);

  const confirm = page.getByTestId('Visithistory/confirm');
  await fetch(`${services.url}/testing/next`, {
    method: 'POST',
    body: JSON.stringify({ path: 'ConfirmAppointment', status: 500 }),
  });
  await confirm.click();
  await page.getByTestId('closeBtn').click();
  await confirm.click();
  await expect(page.getByTestId('Visithistory/confirmed-btn')).toBeVisible();
  await expect(confirm).toBeHidden();
});
