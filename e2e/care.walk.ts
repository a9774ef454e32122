import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { go, reachSignIn, signIn, switchTo } from './app';
import { expect, test } from './test';

async function openBiscuit(page: Page) {
  await reachSignIn(page);
  await signIn(page);
  await page.getByTestId('home/petlistview/pet0').click();
  await expect(page.getByRole('button', { name: 'View all records' })).toBeVisible();
}

async function openRecords(page: Page, name: string) {
  await page.getByRole('button', { name: 'Hamburger Menu' }).last().click();
  await page.getByRole('button', { name }).click();
}

test('from a pet’s page, three taps hand its health record to the groomer', async ({
  page,
  services,
}) => {
  await openBiscuit(page);
  const shared = page.waitForEvent('download');
  await page.getByRole('button', { name: 'View all records' }).click();
  await page.getByRole('button', { name: 'Boarder & groomer health info' }).click();
  await page.getByRole('button', { name: 'Share report' }).click();
  expect((await shared).suggestedFilename()).toBe('Biscuit_boaders_records.pdf');
  await expectAccessible(page);

  await switchTo(services, 'next', { path: 'DownloadPdfFile', status: 500 });
  await page.getByRole('button', { name: 'Share report' }).click();
  await expect(page.getByText('Report download failed!')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Share report' })).toBeEnabled();

  const file = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Download report' }).click();
  expect((await file).suggestedFilename()).toBe('Biscuit_Boarder&Groomer.pdf');

  await go(page, 'ShareableRecords');
  await expect(page.getByText("Biscuit's boarding and")).toBeVisible();
  await expectAccessible(page);
  const sharedAgain = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Share record' }).dblclick();
  expect((await sharedAgain).suggestedFilename()).toBe('Biscuit_boaders_records.pdf');
});

test('a client gets the card for a diet, from the list or its history', async ({ page }) => {
  await openBiscuit(page);
  await openRecords(page, 'Medication history');
  const diet = page.getByRole('button', { name: /Gastro Gentle Diet/ });
  await expect(diet).toBeVisible();
  await expectAccessible(page);

  const file = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Download DietPass (PDF)' }).first().dblclick();
  expect((await file).suggestedFilename()).toBe('DietPass-Biscuit.pdf');
  await expect(page.getByRole('button', { name: 'Success' })).toBeVisible();

  await diet.click();
  const history = page.getByRole('dialog');
  await expect(history.getByRole('button', { name: 'Success' })).toBeVisible();
  await expectAccessible(page);
});

test('a client sees how a pet stands with a vaccine, and confirms the next visit', async ({
  page,
}) => {
  await openBiscuit(page);
  await openRecords(page, 'Vaccine history');
  const file = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Download all' }).click();
  expect((await file).suggestedFilename()).toBe('Biscuit_VaccineHistory.pdf');

  await page.getByRole('button', { name: /Rabies/ }).click();
  const vaccine = page.getByRole('dialog');
  await expect(vaccine.getByText('Up to date')).toBeVisible();
  await expect(vaccine.getByText('LNP-204417')).toBeVisible();
  await expectAccessible(page);
  await vaccine.getByRole('button', { name: 'Confirm Appointment' }).click();
  await expect(vaccine.getByText('Confirmed')).toBeVisible();

  await vaccine.getByRole('button', { name: /^Appointment card/ }).click();
  await expect(vaccine).toBeHidden();
  await expect(page.getByText('Upcoming appointment').last()).toBeVisible();
});
