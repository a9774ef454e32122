/*
 * Checks what people who use a screen reader or a keyboard get from the app: announcements, where
 * the focus is, descriptions, page titles, and whether a focused button can be seen. The
 * announcements are read through heard, after the action that should cause them. Guests and
 * signed-in clients are covered in separate tests.
 */
import type { Page } from '@playwright/test';
import { go, heard, reachSignIn, signIn, switchTo } from './app';
import { expect, test } from './test';

/**
 * Polled, because an announcement may come a little later than the change it tells of.
 */
const expectHeard = (page: Page, text: string) => expect.poll(() => heard(page)).toContain(text);

test('a guest hears what was chosen, and that a code was wrong', async ({ page }) => {
  await reachSignIn(page);
  await page.getByText('Make an appointment').click();
  await page.getByTestId('schedule/havewemet/no').click();
  const species = page.getByTestId('guestuser/tellaboutpet/species-list-item');
  await species.click();
  await page.getByTestId('guestuser/tellaboutpet/list-main/0').click();
  await expectHeard(page, 'Species: Dog');
  // After the list closes, the focus must be back on the item that opened it, so that a keyboard
  // user goes on from there.
  await expect(species).toBeFocused();
  await expect(species).toHaveAccessibleDescription('Dog');

  await go(page, 'ContactInfo');
  await page.getByLabel('First name').fill('Ana');
  await page.getByLabel('Last name').fill('Reyes');
  await page.getByTestId('schedule/contactinfo/phone').fill('9165550101');
  await page.getByTestId('schedule/contactinfo/email').fill('ana@example.com');
  await page.getByRole('button', { name: 'Continue' }).last().click();
  await page.getByRole('button', { name: 'Send verification code' }).click();
  await expect(page.getByRole('dialog', { name: 'Enter your verification code' })).toBeVisible();
  // All six digits go into the first cell at once, as when a code is pasted, and the code must
  // still be complete enough to be checked.
  await page.getByTestId('otp/cell-0').fill('111111');
  await page.getByRole('button', { name: 'Verify' }).click();
  await expectHeard(page, 'That code was incorrect.');
});

test('who turns a page hears what it shows now', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Next' }).click();
  await expectHeard(page, 'Update your personal info');

  await reachSignIn(page);
  await signIn(page);
  await page.getByTestId('home/petlistview/pet0').click();
  await page.getByRole('button', { name: 'Pet Selector' }).click();
  // Looked for inside the dialog, so that a button with the same name on the page behind can't be
  // taken instead.
  await page.getByRole('dialog').getByRole('button', { name: 'Mochi' }).click();
  await expectHeard(page, 'Mochi');
});

test('what a keyboard comes to is not covered by the tab bar', async ({ page }) => {
  await reachSignIn(page);
  await signIn(page);
  const suggestion = page.getByRole('button', { name: 'Schedule vaccination for Mochi' });
  // Focus set by script scrolls the button into view as the keyboard would, and this is what may
  // leave it behind the bar.
  await suggestion.focus();
  const [box, bar] = await Promise.all(
    [suggestion, page.getByTestId('pets')].map((each) => each.boundingBox()),
  );
  // The button's lower edge is its top plus its height: with a top of 500 and a height of 48, the
  // bar must begin below 548.
  expect(box!.y + box!.height).toBeLessThan(bar!.y);
});

test('a client hears that a visit is confirmed, and that a download failed', async ({
  page,
  services,
}) => {
  await reachSignIn(page);
  await signIn(page);
  // Pressed with the keyboard, which puts the focus on the button. The button then gives way to
  // the text, and the focus must not get lost with it.
  await page.getByTestId('upcoming-appointment-cardBiscuit/confirm').press('Enter');
  await expectHeard(page, 'Confirmed');
  // The focus stays where the button stood, and doesn't return to the page's top.
  await expect(page.locator(':focus')).toHaveText('Confirmed');

  await page.getByTestId('home/petlistview/pet0').click();
  await expect(page).toHaveTitle('Biscuit | Lorvane');
  const exam = page.getByRole('button', { name: 'Comprehensive exam' });
  await expect(exam).toHaveAccessibleDescription('1 overdue');
  await go(page, 'PetLabRecords');
  await expect(page).toHaveTitle('Lab records | Lorvane');
  // Only the next download fails, so the second press of the same button completes and must be
  // announced too.
  await switchTo(services, 'next', { path: 'DownloadRecordCenterPdfFile', status: 500 });
  const download = page.getByTestId('records/download');
  await download.click();
  await expectHeard(page, 'Report download failed!');
  await download.click();
  await expectHeard(page, 'Download completed');
});
