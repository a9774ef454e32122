import type { Page } from '@playwright/test';
import { reachSignIn } from './app';
import { expect, test } from './test';

const form = 'guestuser/tellaboutpet';

async function tellAboutPet(page: Page) {
  const open = (row: string) => page.getByTestId(`${form}/${row}-list-item`).click();
  await page.getByTestId(`${form}/petname-it`).fill('Pickles');
  await open('species');
  await page.getByTestId(`${form}/list-main/0`).click();
  await open('breed');
  await page.getByTestId(`${form}/breed/item-name`).first().click();
  await open('gender');
  await page.getByText('Female', { exact: true }).click();
  await open('spayed');
  await page.getByText('Yes', { exact: true }).last().click();
  await open('weight');
  await page.getByTestId('AddPet/textInput/Weight').fill('12.5');
  await page.getByTestId('calendar-confirm-btn').click();
  await open('color');
  await page.getByTestId(`${form}/name-done-TextInput`).fill('Brown');
  await page.getByTestId(`${form}/name-done-TextInput`).press('Enter');
  await open('birthday');
  await page.getByTestId('date-input').fill('2021-03-05');
  await page.getByTestId(`${form}/done-btn`).click();
  await page.getByTestId(`${form}/continue-btn`).click();
}

test('a guest books a visit for a sick pet', async ({ page }) => {
  await reachSignIn(page);
  await page.getByText('Make an appointment').click();
  await page.getByTestId('schedule/havewemet/no').click();
  await tellAboutPet(page);

  await page.getByTestId('schedule/whyareyoucomingin/checkbox2').click();
  await page.getByTestId('schedule/whyareyoucomingin/checkbox5').click();
  await page.getByTestId('schedule/whyareyoucomingin/next').click();
  await expect(page.getByText('Tell us more')).toBeVisible();
  await page.getByTestId('schedule/whatsgoingOn/screen/VistforIllnessreasons').first().click();
  await page.getByTestId('schedule/whyareyoucomingin/next').last().click();

  await expect(page.getByText("Pickles's appointment")).toBeVisible();
  await expect(page.getByText('illness', { exact: true })).toBeVisible();
  await page.getByTestId('schedule/whatsgoingOn/screen/notes').fill('Since yesterday');
  await page.getByTestId('addpet/NotesForTheVet/nextbtn').click();
});
