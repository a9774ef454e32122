import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { reachSignIn, signIn, switchTo } from './app';
import { expect, test } from './test';

async function openHistory(page: Page, pet: string) {
  await reachSignIn(page);
  await signIn(page);
  await page
    .getByRole('button', { name: `${pet}.` })
    .first()
    .click();
  await page.getByRole('button', { name: 'History icon' }).click();
}

test('an owner confirms a visit among all visits of the pet', async ({ page, services }) => {
  await openHistory(page, 'Biscuit');
  await expect(page.getByRole('button', { name: /Comprehensive Exam/ })).toBeVisible();
  await expectAccessible(page);

  const confirm = page.getByTestId('Visithistory/confirm');
  await switchTo(services, 'next', { path: 'ConfirmAppointment', status: 500 });
  await confirm.click();
  await page.getByTestId('closeBtn').click();
  await confirm.click();
  await expect(page.getByTestId('Visithistory/confirmed-btn')).toBeVisible();
  await expect(confirm).toBeHidden();
});

test('an owner joins a virtual visit from there', async ({ page }) => {
  await openHistory(page, 'Mochi');
  await page.getByTestId('Visithistory/join-now').click();
  await expect(page.getByText('Virtual visit', { exact: true })).toBeVisible();
});
