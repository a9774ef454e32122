import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { reachSignIn, signIn, switchTo } from './app';
import { expect, test } from './test';

const openVaccine = async (page: Page, name: string) => {
  await page.getByRole('button', { name: 'Vaccinations', exact: true }).click();
  await page.getByTestId(`vaccinations/${name}`).dblclick();
  await expect(page.getByRole('heading', { name })).toBeVisible();
};

test('an owner looks up when a pet got its vaccines', async ({ page, services }) => {
  await reachSignIn(page);
  await signIn(page);
  await page.getByTestId('home/petlistview/pet0').click();
  const sheet = page.getByRole('dialog').last();

  await openVaccine(page, 'Rabies');
  await expect(sheet.getByText('Up to date')).toBeVisible();
  await expect(sheet.getByText('Rabies tag')).toBeVisible();
  await expect(sheet.getByText('Dr. Jonas Lindqvist')).toBeVisible();
  await expectAccessible(page);
  await sheet.getByRole('button', { name: 'Confirm Appointment' }).click();
  await expect(sheet.getByText('Confirmed')).toBeVisible();
  await page.getByRole('button', { name: 'Close button' }).click();

  await switchTo(services, 'next', { path: 'description=Leptospirosis', status: 500 });
  await openVaccine(page, 'Leptospirosis');
  await page.getByRole('button', { name: 'Close sheet' }).click();
  await expect(sheet.getByText('We couldn’t load this history.')).toBeVisible();
  // That the vaccine is up to date was known before its history failed to load.
  await expect(sheet.getByText('Up to date')).toBeVisible();
  await expect(sheet.getByText('Last date given:')).toBeHidden();
  await expect(sheet.getByText('Dr. Jonas Lindqvist')).toBeHidden();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(sheet.getByText('Up to date')).toBeVisible();
  await page.getByRole('button', { name: 'Close button' }).click();

  await page.getByRole('button', { name: 'Vaccinations', exact: true }).click();
  await page.getByRole('button', { name: 'See vaccine history' }).click();
  await expect(page.getByText('Vaccine history', { exact: true })).toBeVisible();
});
