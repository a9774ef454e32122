import type { Route } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { BUILT_IN_SERVICES, calendarTitles, countBookings, reachSignIn, signIn } from './app';
import { expect, test } from './test';

/** Maya's preferred one. */
const hospital = 'Lorvane Midtown';

test('a client books a visit and moves it', async ({ page, services }) => {
  await reachSignIn(page);
  await signIn(page);
  await page.getByRole('button', { name: 'Schedule', exact: true }).click();

  await page.getByRole('button', { name: 'Biscuit' }).last().click();
  await page.getByTestId('schedule/whyareyoucomingin/checkbox0').click();
  await page.getByTestId('schedule/whyareyoucomingin/next').click();
  await expect(page.getByText('Biscuit already has an appointment')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Yes, schedule a new appointment' }).click();

  await expect(page.getByText("Biscuit's appointment")).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('schedule/whatsgoingOn/screen/notes').fill('Afraid of cats');
  await page.getByTestId('addpet/NotesForTheVet/nextbtn').click();

  // The client's own hospital is there all the same.
  await page.getByRole('button', { name: 'Ask Me Later' }).click();
  const slot = page.getByTestId('d-slot-0').first();
  const time = (await slot.innerText()).split('\n')[0];
  await slot.click();

  await expect(page.getByText('Everything look okay?')).toBeVisible();
  await expectAccessible(page);
  await expect(page.getByText(hospital, { exact: true }).last()).toBeVisible();
  await expect(page.getByText(time, { exact: true }).last()).toBeVisible();
  await expect(page.getByTestId('schedule/whatsgoingOn/screen/notes').last()).toHaveValue(
    'Afraid of cats',
  );
  // The visit gets booked, but the connection breaks before the answer is here.
  const loseAnswer = async (route: Route) => {
    await route.fetch({ url: route.request().url().replace(BUILT_IN_SERVICES, services.url) });
    await route.abort();
  };
  await page.route('**/NewApppointment', loseAnswer, { times: 1 });
  await page.getByRole('button', { name: 'Schedule appointment' }).last().dblclick();
  await expect(page.getByText('Woof. Something went wrong.')).toBeVisible();
  await page.getByTestId('closeBtn').last().click();
  await page.getByRole('button', { name: 'Schedule appointment' }).last().click();
  await expect(page.getByText('Everything look okay?')).toBeHidden();
  expect(await countBookings(services.url)).toBe(1);

  await expect(page.getByText('Appointment scheduled!')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Add to calendar' }).click();
  await expect(page.getByText('Appointment added to your calendar!')).toBeVisible();
  await page.getByTestId('androidalert/okay').click();
  expect(await calendarTitles(page)).toEqual([`Biscuit's visit | ${time} | ${hospital}`]);

  await page.getByRole('button', { name: 'Reschedule' }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  const later = page.getByTestId('d-slot-2').first();
  const newTime = (await later.innerText()).split('\n')[0];
  await later.click();
  await page.getByRole('button', { name: 'Schedule appointment' }).last().click();
  await expect(page.getByText('Appointment scheduled!')).toBeVisible();
  await expect
    .poll(() => calendarTitles(page))
    .toEqual([`Biscuit's visit | ${newTime} | ${hospital}`]);

  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await page.getByTestId('pets').click();
  // Beside the two that were coming up before.
  await expect(page.getByTestId('upcoming-appointment-cardBiscuit/view-details')).toHaveCount(3);
});
