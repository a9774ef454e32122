import { go, reachSignIn, signIn } from './app';
import { expect, test } from './test';

// Waits for the home page, which loads the pets.
test.fixme('a client books a visit', async ({ page }) => {
  await reachSignIn(page);
  await signIn(page);
  await go(page, 'WhoAreWeScheduling');

  await page.getByRole('button', { name: 'Biscuit' }).click();
  await page.getByTestId('schedule/whyareyoucomingin/checkbox0').click();
  await page.getByTestId('schedule/whyareyoucomingin/next').click();
  await expect(page.getByText('Biscuit already has an appointment')).toBeVisible();
  await page.getByRole('button', { name: 'Yes, schedule a new appointment' }).click();

  await expect(page.getByText("Biscuit's appointment")).toBeVisible();
  await page.getByTestId('schedule/whatsgoingOn/screen/notes').fill('Afraid of cats');
  await page.getByTestId('addpet/NotesForTheVet/nextbtn').click();
});
