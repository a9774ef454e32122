import { expect, type Page } from '@playwright/test';
import { reachSignIn, signIn } from './app';

/** In Sacramento: the nearest hospital is the client's own. */
export const nearHome = {
  permissions: ['geolocation'],
  geolocation: { latitude: 38.58, longitude: -121.49 },
};

export const review = (page: Page) => page.getByText('Everything look okay?');
export const book = (page: Page) =>
  page.getByRole('button', { name: 'Schedule appointment' }).last();
export const scheduled = (page: Page) =>
  page.getByText('Appointment scheduled!').locator('visible=true');

/** What is shown in front, not below or in another tab. */
export const shown = (page: Page, text: string) =>
  page.getByText(text).locator('visible=true').last();

/** Signs in and waits until Home shows the visits that are coming up. */
export async function reachHome(page: Page) {
  await reachSignIn(page);
  await signIn(page);
  await page.getByTestId('upcoming-appointment-cardBiscuit/view-details').first().waitFor();
}

/** From the choice of the pet to that of the time. */
export async function describeVisit(page: Page) {
  await page.getByRole('button', { name: 'Biscuit' }).last().click();
  await page.getByTestId('schedule/whyareyoucomingin/checkbox0').click();
  await page.getByTestId('schedule/whyareyoucomingin/next').click();
  await page.getByRole('button', { name: 'Yes, schedule a new appointment' }).click();
  await page.getByTestId('addpet/NotesForTheVet/nextbtn').click();
}

export const time = (page: Page) =>
  page.getByRole('button', { name: 'veterinarians available' }).first();

export async function chooseTime(page: Page) {
  await time(page).waitFor();
  // The hospitals answer in any order, and the nearest one may be the last.
  await expect(page.getByText('Checking availability')).toHaveCount(0);
  await time(page).click();
  await page.getByRole('checkbox').first().click();
  await page.getByRole('button', { name: 'Continue enabled' }).click();
  await expect(review(page)).toBeVisible();
}

const form = 'guestuser/tellaboutpet';

export async function tellAboutPet(page: Page) {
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

export async function tellContact(page: Page) {
  await page.getByLabel('First name').fill('Ana');
  await page.getByLabel('Last name').fill('Reyes');
  await page.getByTestId('schedule/contactinfo/phone').fill('9165550101');
  await page.getByTestId('schedule/contactinfo/email').fill('ana@example.com');
  await page.getByRole('button', { name: 'Continue' }).last().click();
}

export async function typeCode(page: Page, code: string) {
  await page.getByTestId('otp/cell-0').click();
  await page.keyboard.type(code);
}
