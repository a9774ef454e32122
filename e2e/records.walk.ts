import { expectAccessible } from './accessibility';
import { go, reachSignIn, signIn } from './app';
import { expect, test } from './test';

test('a client hands over the lab records of a pet', async ({ page, services }) => {
  const answer = (next: object) =>
    fetch(`${services.url}/testing/next`, { method: 'POST', body: JSON.stringify(next) });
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

  await answer({ path: 'DownloadRecordCenterPdfFile', status: 500 });
  await download.click();
  await expect(page.getByText('Report download failed!')).toBeVisible();
  await expect(download).toHaveAccessibleName('Download all');

  const file = page.waitForEvent('download');
  await download.dblclick();
  expect((await file).suggestedFilename()).toBe('LabHistory.pdf');
  await expect(download).toHaveAccessibleName('Download completed');
});
