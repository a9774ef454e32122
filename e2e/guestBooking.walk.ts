import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { calendarTitles, reachSignIn, sent, switchTo, takeTime } from './app';
import { expect, test } from './test';

test.use({ permissions: ['geolocation'], geolocation: { latitude: 38.58, longitude: -121.49 } });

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

async function tellContact(page: Page) {
  await page.getByLabel('First name').fill('Ana');
  await page.getByLabel('Last name').fill('Reyes');
  await page.getByTestId('schedule/contactinfo/phone').fill('9165550101');
  await page.getByTestId('schedule/contactinfo/email').fill('ana@example.com');
  await page.getByRole('button', { name: 'Continue' }).last().click();
}

async function typeCode(page: Page, code: string) {
  await page.getByTestId('otp/cell-0').click();
  await page.keyboard.type(code);
}

test('a guest books a visit for a sick pet', async ({ page, services }) => {
  await reachSignIn(page);
  await page.getByText('Make an appointment').click();
  await page.getByTestId('schedule/havewemet/no').click();
  await tellAboutPet(page);

  await page.getByTestId('schedule/whyareyoucomingin/checkbox2').click();
  await page.getByTestId('schedule/whyareyoucomingin/checkbox5').click();
  await page.getByTestId('schedule/whyareyoucomingin/next').click();
  await expect(page.getByText('Tell us more')).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('schedule/whatsgoingOn/screen/VistforIllnessreasons').first().click();
  await page.getByTestId('schedule/whyareyoucomingin/next').last().click();

  await expect(page.getByText("Pickles's appointment")).toBeVisible();
  await expectAccessible(page);
  await expect(page.getByText('illness', { exact: true })).toBeVisible();
  await page.getByTestId('schedule/whatsgoingOn/screen/notes').fill('Since yesterday');
  await page.getByTestId('addpet/NotesForTheVet/nextbtn').click();

  const time = await takeTime(page);

  await tellContact(page);
  let answer = () => {};
  const isTyped = new Promise<void>((resolve) => (answer = resolve));
  await page.route('**/ProcessSendOtp*', (route) => isTyped.then(() => route.fallback()));
  await page.getByRole('button', { name: 'Send verification code' }).click();
  // The message may be here before the answer that it was sent.
  const check = page.getByRole('button', { name: 'Verify' });
  await typeCode(page, '113456');
  await expect(check).toBeDisabled();
  answer();
  await check.click();
  await expect(page.getByText('That code was incorrect.')).toBeVisible();
  await expectAccessible(page);
  await typeCode(page, '123456');
  await check.click();

  await expect(page.getByText('Everything look okay?')).toBeVisible();
  await expectAccessible(page);
  await expect(page.getByText(time, { exact: true }).last()).toBeVisible();
  await page.getByRole('checkbox', { name: 'Checkbox Not checked' }).click();
  const book = page.getByRole('button', { name: 'Schedule appointment' });
  await switchTo(services, 'lose', { path: 'NewApppointment', arrives: false });
  await book.dblclick();
  // Nobody can tell a guest whether it came through.
  await expect(page.getByText('It may be booked already')).toBeVisible();
  await page.getByTestId('androidalert/okay').click();
  await book.click();
  await expect(page.getByText('Everything look okay?')).toBeHidden();
  expect(await sent(services, '/NewApppointment')).toHaveLength(2);

  await expect(page.getByText('Appointment scheduled!')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Add to calendar' }).click();
  await page.getByTestId('androidalert/okay').click();
  expect(await calendarTitles(page)).toHaveLength(1);
  await page.getByRole('button', { name: 'Cancel', exact: true }).last().click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await page.getByRole('button', { name: 'Got it!' }).click();
  expect(await calendarTitles(page)).toEqual([]);
  await expect(page.getByTestId('login/email')).toBeVisible();
  await expect(page.getByText('Something went wrong')).toBeHidden();
});
