import { petIds } from '../services/data/pets';
import { expectAccessible } from './accessibility';
import { push, reachSignIn, signIn } from './app';
import { expect, test } from './test';

test('a client sees what is coming up and what is due, and books it', async ({ page }) => {
  await reachSignIn(page);
  await signIn(page);

  await expect(page.getByTestId('home/petlistview/pet0')).toHaveText('Biscuit');
  await expect(page.getByTestId('home/petlistview/pet2')).toHaveText('Mochi');

  await page.getByTestId('upcoming-appointment-cardBiscuit/confirm').click();
  await expect(page.getByTestId('upcoming-appointment-cardBiscuit/confirmed-btn')).toBeVisible();

  await page.getByRole('button', { name: 'Schedule vaccination for' }).first().click();
  await expect(page.getByText('Why are you coming in?')).toBeVisible();
  await expectAccessible(page);
});

test('a client starts a booking and finds somebody to chat with', async ({ page }) => {
  await reachSignIn(page);
  await signIn(page);

  await page.getByTestId('LRVScheduleCard/schedule-card').click();
  await expect(page.getByText('Which pet are we scheduling?')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Back' }).click();

  await page.getByRole('button', { name: 'Chat', exact: true }).click();
  await page.getByRole('button', { name: 'Chat with a petcare professional' }).click();
  await expect(page.getByText('Which pet are we chatting about?')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Biscuit.* start a chat/ })).toBeVisible();
  await expectAccessible(page);
});

test('one step back is enough, also when the map at home has followed the client’s choice', async ({
  page,
}) => {
  await reachSignIn(page);
  await signIn(page);
  const map = page.locator('iframe').first();
  await expect(map).toHaveAttribute('srcdoc', /Lorvane Midtown/);
  await push(page, 'viewhospital', '1204');
  await page.getByRole('button', { name: 'Mark as preferred location.' }).click();
  await expect(map).not.toHaveAttribute('srcdoc', /Lorvane Midtown/);
  await page.goBack();
  await expect(page).toHaveTitle('Pets | Lorvane');
});

test('the back key leads to the tab before, and home before it ends the app', async ({ page }) => {
  await reachSignIn(page);
  await signIn(page);
  const home = page.getByTestId('home/petlistview/pet0');
  for (const tab of ['schedule', 'chat']) await page.getByTestId(tab).click();
  await push(page, 'petdetail', petIds.juniper);
  await expect(page.getByText('Juniper, 10 years old')).toBeVisible();
  await page.goBack();
  await expect(home).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Select a pet to view their records.')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Make an appointment' })).toBeVisible();
  await page.goBack();
  await expect(home).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});
