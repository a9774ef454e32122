import type { Page } from '@playwright/test';
import { petIds } from '../services/data/pets';
import { expectAccessible } from './accessibility';
import { go, lastTag, push, reachSignIn, signIn } from './app';
import { shown } from './booking';
import { expect, test } from './test';

const cover = (page: Page) => page.getByTestId('petDetailstopnavText/Name').last();

test.beforeEach(async ({ page }) => {
  await reachSignIn(page);
  await signIn(page);
});

test('a message opens the highlights of its pet', async ({ page }) => {
  await push(page, 'petdetail', petIds.biscuit);
  await expect(cover(page)).toHaveText('Biscuit, 4 years old');
  const headings = page.getByText(
    /^(Comprehensive exam|Dental exam|Vaccinations|Parasite control|Weight tracker)$/,
  );
  await expect(headings).toHaveText([
    'Comprehensive exam',
    'Dental exam',
    'Vaccinations',
    'Parasite control',
    'Weight tracker',
  ]);
  await page.getByRole('button', { name: 'Toggle Vaccinations' }).click();
  await expect(page.getByText('Bordetella')).toBeVisible();
  await page.getByRole('button', { name: 'Toggle Weight tracker' }).click();
  await page.getByRole('button', { name: '2025' }).click();
  await expectAccessible(page);

  await page.getByRole('button', { name: /View DietPasses/ }).click();
  await expect(page.getByRole('button', { name: /Gastro Gentle Diet/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /Metronidazole/ })).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).click();

  await page.getByTestId('MyPets/Highlights/makeanappointment-btn').click();
  await expect(page.getByTestId('petDetailstopnav/0')).toBeHidden();
  await page.getByRole('button', { name: /close/i }).first().click();
  await page.getByRole('button', { name: /^Yes/ }).click();
  await expect(cover(page)).toBeVisible();

  await push(page, 'petdetail', petIds.mochi);
  await expect(cover(page)).toHaveText('Mochi, 3 years old');
  await expect(page.getByRole('button', { name: 'Toggle Exam' })).toBeVisible();
});

test('the timeline leads to a visit, and every page back to its tab', async ({ page }) => {
  await push(page, 'petdetail', petIds.biscuit);
  await page.getByRole('button', { name: 'Timeline' }).click();
  await expect(page.getByText('3 Labs')).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('ViewTimeLine/screen/petTimeLineCard/petTimeLineCard-btn/1').click();
  await expect(page.getByRole('button', { name: 'Lab results (3)' })).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(page.getByText('Previous visits')).toBeVisible();

  await page.getByRole('button', { name: 'Camera icon' }).click();
  await expect(page.getByText('Microchip tag 1')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('Previous visits')).toBeVisible();

  await page.getByRole('button', { name: 'Records' }).click();
  const labRecords = page.getByRole('button', { name: 'Lab records' });
  await expect(labRecords).toBeVisible();
  await expectAccessible(page);
  await labRecords.click();
  await page.getByRole('button', { name: /2 results/ }).click();
  await expect(page.getByText('Lab results')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('button', { name: /2 results/ })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(labRecords).toBeVisible();
  await page.getByRole('button', { name: 'Home' }).click();
  await expect(page.getByTestId('home/petlistview/pet0')).toBeVisible();
});

test('the page that a message led away from is still there, and leads back as before', async ({
  page,
}) => {
  const back = page.getByRole('button', { name: 'Back' });
  const weight = page.getByText('Weight chart');
  await page.getByTestId('home/petlistview/pet0').click();
  await page.getByRole('button', { name: 'Weight & body' }).click();

  await push(page, 'petdetail', petIds.mochi);
  await page.getByRole('button', { name: 'Camera icon' }).click();
  await expect(page.getByText('Microchip tag 1')).toBeVisible();
  await back.click();
  await expect(cover(page)).toHaveText('Mochi, 3 years old');
  // The phone's own back button does the same as the one on the page.
  await page.goBack();
  await expect(weight).toBeVisible();

  await page.getByRole('button', { name: 'Hamburger Menu' }).click();
  await page.getByRole('button', { name: 'Invoices' }).click();
  await expect(weight).toBeHidden();
  await back.click();
  await expect(weight).toBeVisible();

  await page.getByTestId('chat').click();
  await expect(weight).toBeHidden();
  await page.goBack();
  await back.click();
  await expect(page.getByRole('button', { name: 'View all records' })).toBeVisible();
});

/** Numbers of the record categories. */
const MEDICATIONS = 6;
const VISIT_HISTORY = 9;

test('the hub shows the records of the category that it is opened with', async ({ page }) => {
  await page.getByTestId('home/petlistview/pet0').click();
  await expect(shown(page, 'Upcoming appointments')).toBeVisible();
  await go(page, 'Records', { referer: MEDICATIONS });
  const others = page.getByRole('button', { name: /Metronidazole/ });
  await expect(others).toBeVisible();
  expect(await lastTag(page)).toBe('Pet_Record_Medications');

  const card = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Download DietPass (PDF)' }).first().click();
  expect((await card).suggestedFilename()).toBe('DietPass-Biscuit-Gastro Gentle Diet 8 lb.pdf');

  await page.getByRole('button', { name: 'Filter  Medication history.' }).click();
  await page.getByRole('checkbox', { name: /^Gastro Gentle Diet/ }).click();
  await page.getByRole('button', { name: 'Apply filters' }).click();
  await expect(others).toBeHidden();
  await expect(page.getByRole('button', { name: /Filter applied/ })).toBeVisible();

  await go(page, 'Records', { referer: VISIT_HISTORY });
  await page.getByRole('button', { name: /Vomiting or diarrhea/ }).click();
  await expect(page.getByText('Past appointment')).toBeVisible();
  await expect.poll(() => lastTag(page)).toBe('Pet_Record_VisitSummary_View');
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(page.getByText('Coming up')).toBeVisible();
});
