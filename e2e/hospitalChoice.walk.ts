import type { Page } from '@playwright/test';
import { addDays, write } from '../services/dates';
import { expectAccessible } from './accessibility';
import { go, reachSignIn, signIn } from './app';
import { expect, test } from './test';

test.use({ permissions: ['geolocation'], geolocation: { latitude: 38.58, longitude: -121.49 } });

const dayIn = (days: number) => write(addDays(days), 'dddd, MMMM D');

/** Takes the second veterinarian of the first time that several offer; gives that time and the name. */
async function chooseVet(page: Page) {
  const shared = page.getByRole('button', { name: /[2-9] veterinarians available/ }).first();
  const time = (await shared.innerText()).split('\n')[0];
  await shared.click();
  const row = page.getByRole('checkbox').nth(1);
  const vet = await row.innerText();
  await row.click();
  await page.getByRole('button', { name: 'Continue enabled' }).click();
  return { time, vet };
}

test('the place, day, time and vet chosen last are those that the review shows', async ({
  page,
}) => {
  await reachSignIn(page);
  await signIn(page);
  await go(page, 'ChoseLocations');
  await expect(page.getByText('Lorvane Midtown').last()).toBeVisible();
  await page.getByRole('button', { name: 'Next date' }).click();
  await chooseVet(page);
  await expect(page.getByText('Everything look okay?')).toBeVisible();
  await page.getByRole('button', { name: 'Edit location, date, or vet' }).click();

  await page.getByRole('button', { name: 'Sacramento, CA, USA' }).click();
  await page.getByTestId('schedule/filter/search').fill('Reno');
  await page.getByRole('button', { name: 'Select Reno, NV, USA' }).click();
  await expect(page.getByText('Lorvane Reno')).toBeVisible();
  await expectAccessible(page);
  await expect(page.getByRole('heading', { name: dayIn(0) })).toBeVisible();
  for (let day = 0; day < 3; day++) await page.getByRole('button', { name: 'Next date' }).click();
  const { time, vet } = await chooseVet(page);

  for (const text of ['Lorvane Reno', dayIn(3), time, vet]) {
    await expect(page.getByText(text).last()).toBeVisible();
  }
});
