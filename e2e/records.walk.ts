/*
 * Follows a client who downloads lab records, orders a medical report and looks up a lab test over
 * the years. All three start from the first pet on the home page and go on through the menu. The
 * tests watch the names, the number and the focus of controls, because these tell what state a
 * download or report is in. Time is moved by setNow rather than waited for, and failures come from
 * switchTo.
 */
import { setNow } from '../services/dates';
import { TODAY } from '../src/testing/today';
import { expectAccessible } from './accessibility';
import { go, reachSignIn, signIn, switchTo } from './app';
import { expect, test } from './test';

test('a client hands over the lab records of a pet', async ({ page, services }) => {
  // A locator is looked up anew at each use. It can therefore be made before the page exists, and
  // it follows the button while its name changes.
  const download = page.getByTestId('records/download');

  await reachSignIn(page);
  await signIn(page);
  await page.getByTestId('home/petlistview/pet0').click();
  await go(page, 'PetInvoices');
  await expect(page.getByRole('button', { name: /Comprehensive Exam/ })).toBeVisible();

  await page.getByRole('button', { name: 'Hamburger Menu' }).last().click();
  await page.getByRole('button', { name: 'Lab records' }).click();
  await expect(page.getByText('2 results')).toBeVisible();
  await expectAccessible(page);

  await switchTo(services, 'next', { path: 'DownloadRecordCenterPdfFile', status: 500 });
  await download.click();
  await expect(page.getByText('Report download failed!')).toBeVisible();
  // After a failure the button offers the download again under its first name, so the client can
  // retry.
  await expect(download).toHaveAccessibleName('Download all');

  const filter = page.getByRole('button', { name: 'Filter  Lab records.' });
  await filter.click();
  // Opening the filters takes the focus away from the button, and Escape must bring it back for
  // those who use a keyboard.
  await expect(filter).not.toBeFocused();
  await page.keyboard.press('Escape');
  await expect(filter).toBeFocused();
  await filter.click();
  await page.getByRole('textbox', { name: 'Search' }).fill('heartworm');
  await page.getByRole('checkbox', { name: /^Heartworm/ }).click();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Apply filters' }).click();
  await expect(page.getByText('1 results')).toBeVisible();
  // The old count must go as the new one comes: the heartworm filter leaves one of the two
  // records.
  await expect(page.getByText('2 results')).toBeHidden();

  const file = page.waitForEvent('download');
  // The second click of the pair must not disturb the download that the first one has begun.
  await download.dblclick();
  expect((await file).suggestedFilename()).toBe('Biscuit_LabHistory.pdf');
  await expect(download).toHaveAccessibleName('Download completed');

  // A download with an expired sign-in leads to the login page, as any request does.
  await switchTo(services, 'expire');
  await download.click();
  await expect(page.getByTestId('login/email')).toBeVisible();
});

test('a client orders a medical summary report and reads it', async ({ page }) => {
  // The exact name leaves out reports in other states, so the count of these buttons is the number
  // of finished reports.
  const ready = page.getByRole('button', { name: 'Available for download', exact: true });

  await reachSignIn(page);
  await signIn(page);
  await page.getByTestId('home/petlistview/pet0').click();
  await page.getByRole('button', { name: 'Hamburger Menu' }).last().click();
  await page.getByRole('button', { name: 'Medical summary reports' }).click();
  await page.getByRole('button', { name: 'Collapsed 2025' }).click();
  await expect(ready).toHaveCount(2);

  await page.getByRole('button', { name: 'Request report', exact: true }).first().click();
  await page.getByRole('checkbox', { name: 'Language.Spanish (es)' }).click();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Submit request' }).click();
  await expect(page.getByText('Request received!')).toBeVisible();
  // The new report must be seen as pending before time moves on, or the later count wouldn't show
  // that it changed.
  await expect(page.getByText('Pending')).toBeVisible();
  // The hospital has written the report while the client was reading.
  setNow(TODAY + 120_000);
  // The 120,000 milliseconds set above are two minutes past TODAY. Once the sheet closes, the
  // pending report has become ready and the count goes from 2 to 3.
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(ready).toHaveCount(3);
  // The button that has opened the sheet is gone: the focus goes to what stands in its place.
  await expect(page.locator(':focus')).toHaveText('Available for download');

  const file = page.waitForEvent('download');
  await ready.first().click();
  expect((await file).suggestedFilename()).toBe('Biscuit_medical.pdf');
  await expect(page.getByText('Downloaded')).toBeVisible();
});

test('a lab test shows how it turned out over the years', async ({ page }) => {
  await reachSignIn(page);
  await signIn(page);
  await page.getByTestId('home/petlistview/pet0').click();
  await page.getByRole('button', { name: 'Hamburger Menu' }).last().click();
  await page.getByRole('button', { name: 'Lab records' }).click();
  await page
    .getByRole('button', { name: /2 results/ })
    .first()
    .click();
  await expect(page.getByText('Lab results')).toBeVisible();

  const search = page.getByRole('textbox', { name: 'Search bar' });
  await search.fill('no such test');
  await expect(page.getByText(/There are no results based on your search/)).toBeVisible();
  // Filling replaces the earlier search. Capitals find 'Fecal flotation' too, so the search
  // doesn't depend on case.
  await search.fill('FECAL');
  await page.getByRole('button', { name: /^Fecal flotation/ }).click();
  await expect(page.getByTestId('lab-result-bottom').first()).toBeVisible();
  await expectAccessible(page);
});
