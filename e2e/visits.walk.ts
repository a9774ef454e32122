import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { go, reachSignIn, signIn, switchTo } from './app';
import { shown } from './booking';
import { expect, test } from './test';

const nameOfDownload = async (page: Page, start: () => Promise<void>) => {
  const file = page.waitForEvent('download');
  await start();
  return (await file).suggestedFilename();
};

test('a client reads what was done at a visit, keeps its papers, and sees what it cost', async ({
  page,
}) => {
  await reachSignIn(page);
  await signIn(page);
  await page.getByTestId('home/petlistview/pet0').click();

  await page.getByRole('button', { name: 'Hamburger Menu' }).last().click();
  await page.getByRole('button', { name: 'Visit summaries' }).click();
  await page.getByRole('button', { name: 'Collapsed 2025' }).click();
  await page
    .getByRole('button', { name: /Vaccination\/Deworming/ })
    .first()
    .click();
  await expect(page.getByText('Flea and tick chewable, 12 months')).toBeVisible();
  await expect(page.getByText('None available')).toHaveCount(1);

  await page.getByRole('button', { name: 'Bordetella' }).click();
  await expect(page.getByText('Last date given:')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Close button' }).click();

  const summary = page.getByRole('button', { name: 'Visit summary' });
  expect(await nameOfDownload(page, () => summary.dblclick())).toBe('Biscuit_visitsummary.pdf');
  await page.getByRole('button', { name: 'Exam & outpatient therapy report' }).click();
  await expect(page.getByText('No data available')).toBeVisible();
  await page.getByRole('button', { name: 'Got it' }).click();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'View pet dashboard' }).click();
  await page.getByRole('button', { name: 'Hamburger Menu' }).last().click();
  await page.getByRole('button', { name: 'Invoices' }).click();
  await page
    .getByRole('button', { name: /Vomiting or diarrhea/ })
    .first()
    .click();
  await expect(page.getByText('$108.78')).toBeVisible();
  await expectAccessible(page);
  const download = page.getByRole('button', { name: 'Download invoice' });
  expect(await nameOfDownload(page, () => download.click())).toBe('Biscuit_Invoice.pdf');
  await expect(page.getByText('Success')).toBeVisible();
});

test('a past appointment says what is known while its visit cannot be loaded', async ({
  page,
  services,
}) => {
  await reachSignIn(page);
  await signIn(page);
  await go(page, 'AppointmentHistory');
  await switchTo(services, 'next', { path: 'GetSummaryDetails', status: 500 });
  await page.getByRole('button', { name: /Mochi.*Limping/ }).click();
  await expect(page.getByText('Woof. Something went wrong.')).toBeVisible();
  await page.getByRole('button', { name: 'Close sheet' }).click();
  await expect(page.getByText('Jumped off the bookshelf', { exact: false })).toBeVisible();
  await expect(page.getByText('None available')).toHaveCount(0);
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('button', { name: 'Meloxicam oral suspension' }).click();
  await expect(page.getByTestId('appt-details/medications-medication-bottom')).toContainText('Dr.');
  await page.getByRole('button', { name: 'Close button' }).click();
  await page.getByRole('button', { name: 'View pet dashboard' }).click();
  await expect(shown(page, 'Mochi')).toBeVisible();
});
