/*
 * Takes a signed-in client from choosing Biscuit to a booked visit, breaks the connection at the
 * moment of booking, and then moves the visit. The time that takeTime returns is carried forward:
 * the summary page and the calendar entry are compared with it, and after the move a second time
 * takes its place. Each stage needs the state that the one before it left in the page and in the
 * services.
 */
import { expectAccessible } from './accessibility';
import { calendarTitles, reachSignIn, sent, signIn, switchTo, takeTime } from './app';
import { expect, test } from './test';

/** Maya's preferred hospital. */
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

  const time = await takeTime(page);

  await expect(page.getByText('Everything look okay?')).toBeVisible();
  await expectAccessible(page);
  await expect(page.getByText(hospital, { exact: true }).last()).toBeVisible();
  await expect(page.getByText(time, { exact: true }).last()).toBeVisible();
  await expect(page.getByTestId('schedule/whatsgoingOn/screen/notes').last()).toHaveValue(
    'Afraid of cats',
  );
  // The visit gets booked, but the connection breaks before the answer is here, and no script loads.
  await page.route('**/YouAreAllSet*', (route) => route.abort());
  await switchTo(services, 'lose', { path: 'NewApppointment' });
  // The double click tries to book twice, while the count below allows one request. A second one
  // would mean that an impatient press, or the lost answer, had sent the booking again.
  await page.getByRole('button', { name: 'Schedule appointment' }).last().dblclick();
  await expect(page.getByText('Everything look okay?')).toBeHidden();
  expect(await sent(services, '/NewApppointment')).toHaveLength(1);

  await expect(page.getByText('Appointment scheduled!')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Add to calendar' }).click();
  await expect(page.getByText('Appointment added to your calendar!')).toBeVisible();
  await page.getByTestId('androidalert/okay').click();
  // The whole list is compared, so a duplicate entry fails here as surely as a wrong time.
  expect(await calendarTitles(page)).toEqual([`Biscuit's visit | ${time} | ${hospital}`]);

  await page.getByRole('button', { name: 'Reschedule' }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  const newTime = await takeTime(page, 2);
  await page.getByRole('button', { name: 'Schedule appointment' }).last().click();
  await expect(page.getByText('Appointment scheduled!')).toBeVisible();
  // Polled, because the calendar may change only after the page has reported success. One entry
  // must remain, with the old time gone.
  await expect
    .poll(() => calendarTitles(page))
    .toEqual([`Biscuit's visit | ${newTime} | ${hospital}`]);

  await page.getByRole('button', { name: 'Close', exact: true }).click();
  // Two visits plus the new one make three; a move that added a visit instead of replacing it
  // would give four.
  await page.getByTestId('pets').click();
  // Two of Biscuit's visits were coming up before.
  await expect(page.getByTestId('upcoming-appointment-cardBiscuit/view-details')).toHaveCount(3);
});
