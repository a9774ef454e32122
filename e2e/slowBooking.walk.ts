/*
 * Checks that a slow or lost answer to a booking never leads to a second visit and doesn't disturb
 * what the client does meanwhile. Every test begins with a visit described, a time chosen and
 * bookings delayed, but nothing booked yet. The tests then leave, reload or book again, and wait
 * for the late answer where they need it. The evidence is the requests the services received,
 * beside what the page says.
 */
import { petIds } from '../services/data/pets';
import type { MakeAppointmentRequest } from '../src/store/booking/types';
import { calendarTitles, push, sent, switchTo, takeTime } from './app';
import {
  book,
  chooseTime,
  describeVisit,
  nearHome,
  reachHome,
  review,
  scheduled,
  shown,
} from './booking';
import { expect, test } from './test';

test.use(nearHome);

// Stops just before the booking, so each test decides when to press. The delay of ten seconds
// leaves time to go elsewhere before the answer comes; tests that need quick answers set it to 0.
test.beforeEach(async ({ page, services }) => {
  await reachHome(page);
  await page.getByRole('button', { name: 'Schedule', exact: true }).click();
  await describeVisit(page);
  await chooseTime(page);
  await switchTo(services, 'delay', { path: 'NewApppointment', milliseconds: 10_000 });
});

test('a slow line lets go of its page, and its answer changes nothing that was begun since', async ({
  page,
  services,
}) => {
  // Registered before the press so that the answer can't be missed. It is awaited much later, when
  // the client is busy with another visit.
  const answered = page.waitForResponse('**/NewApppointment*');
  await book(page).click();
  await expect(book(page)).toHaveAttribute('aria-busy', 'true');
  // After 21 seconds on the page's clock the page lets itself be closed, though it warns that the
  // visit may be booked already.
  await page.clock.fastForward('00:21');
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expect(page.getByText('your appointment may be booked already')).toBeVisible();
  await page.getByText('Yes, exit').click();

  // While the booking has no answer, another visit is moved.
  await page.getByTestId('upcoming-appointment-cardBiscuit/view-details').first().click();
  // The visit goes into the calendar before it is moved, so the last check can tell whether its
  // entry was moved along or doubled.
  await page.getByRole('button', { name: 'Add to calendar' }).click();
  await page.getByTestId('androidalert/okay').click();
  await page.getByRole('button', { name: 'Reschedule' }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  const newTime = await takeTime(page, 2);
  await answered;
  // This tells of the first booking, while the moved visit is still waiting to be confirmed.
  await expect(scheduled(page)).toBeVisible();
  await page.getByTestId('androidalert/okay').click();
  // The first message must be gone, or the same check after the next press could pass on the old
  // one.
  await expect(scheduled(page)).toBeHidden();
  await book(page).click();
  await expect(scheduled(page)).toBeVisible();
  expect(await sent(services, '/NewApppointment')).toHaveLength(1);
  expect(await sent(services, '/ModifyApppointment')).toHaveLength(1);
  const title = `Biscuit's visit | ${newTime} | Lorvane Midtown`;
  // Comparing the whole list allows exactly one entry, and its title carries the new time.
  await expect.poll(() => calendarTitles(page)).toEqual([title]);
});

test('a visit that gets booked behind another page is told of, and shown on the way back', async ({
  page,
  services,
}) => {
  const answered = page.waitForResponse('**/NewApppointment*');
  await book(page).click();
  await push(page, 'viewhospital', '1204');
  await answered;
  await expect(scheduled(page)).toBeVisible();
  await page.getByTestId('androidalert/okay').click();
  await page.goBack();
  // The page left behind must show the finished booking, not the review from which it was sent.
  await expect(scheduled(page)).toBeVisible();
  await shown(page, 'Lorvane Midtown').click();
  await expect(shown(page, 'Hours of operation')).toBeVisible();
  await page.goBack();
  await expect(scheduled(page)).toBeVisible();
  // With the review gone there is no button left that could book the visit a second time.
  await expect(review(page)).toBeHidden();
  expect(await sent(services, '/NewApppointment')).toHaveLength(1);
});

test('another booking goes on when the first one is answered', async ({ page, services }) => {
  const answered = page.waitForResponse('**/NewApppointment*');
  await book(page).click();
  await push(page, 'viewhospital', '1204');
  await page.getByRole('button', { name: 'Make an appointment' }).last().click();
  await page.getByRole('button', { name: 'Mochi' }).last().click();
  await page.getByTestId('schedule/whyareyoucomingin/checkbox0').click();
  // The answer for Biscuit arrives in the middle of Mochi's booking, after a reason for the visit
  // has been ticked.
  await answered;
  await expect(scheduled(page)).toBeVisible();
  await page.getByTestId('androidalert/okay').click();
  // The reason isn't ticked again: the second booking has to go on with what was chosen before the
  // message.
  await page.getByTestId('schedule/whyareyoucomingin/next').click();
  await page.getByTestId('addpet/NotesForTheVet/nextbtn').click();
  await chooseTime(page);
  await expect(shown(page, 'Lorvane Elk Grove')).toBeVisible();
  await switchTo(services, 'delay', { path: 'NewApppointment', milliseconds: 0 });
  await book(page).click();
  await expect(scheduled(page)).toBeVisible();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  // The pets are listed in the order of the requests, so Biscuit's must come first and Mochi's
  // second, each sent once.
  const pets = (await sent(services, '/NewApppointment')).map(
    ({ body }) => (body as MakeAppointmentRequest).Appointments[0].PatientId,
  );
  expect(pets).toEqual([petIds.biscuit, petIds.mochi]);
});

test('who starts the app anew while it books, and takes another time, gets one visit', async ({
  page,
  services,
}) => {
  // The reload must wait until the request has left the browser. Reloading earlier could stop the
  // booking, and there would be no earlier visit to find.
  await Promise.all([page.waitForRequest('**/NewApppointment*'), book(page).click()]);
  await page.reload();
  await page.getByRole('button', { name: 'Schedule', exact: true }).click();
  await describeVisit(page);
  await takeTime(page, 3);
  // The first request must have arrived before the second press, since the app is to find that
  // visit instead of booking another.
  await expect.poll(() => sent(services, '/NewApppointment')).toHaveLength(1);
  await book(page).click();
  await expect(page.getByText('Your earlier choice was booked')).toBeVisible();
  await page.getByTestId('androidalert/okay').click();
  await expect(scheduled(page)).toBeVisible();
  expect(await sent(services, '/NewApppointment')).toHaveLength(1);
});

test('who takes another time after a lost answer reads which one is booked', async ({
  page,
  services,
}) => {
  // Lifts the delay set for all tests, because here the answer is lost and not late.
  await switchTo(services, 'delay', { path: 'NewApppointment', milliseconds: 0 });
  await switchTo(services, 'lose', { path: 'NewApppointment' });
  // After a lost answer the app looks for the visit among the upcoming ones. Four failures keep it
  // from finding out during the first two presses, which end in 'try again' and then 'call'.
  await switchTo(services, 'next', { path: 'GetUpComing', status: 500, times: 4 });
  await book(page).click();
  await expect(page.getByText('Please try again: we’ll look for')).toBeVisible();
  await page.getByTestId('androidalert/okay').click();
  await book(page).click();
  await expect(page.getByText('Please call Lorvane Midtown')).toBeVisible();
  await page.getByTestId('androidalert/okay').click();
  await page.getByRole('button', { name: 'Edit location, date, or vet' }).click();
  await takeTime(page, 3);
  // By now the upcoming visits can be read again, so this press finds the first booking and sends
  // no other, although a different time was taken.
  await book(page).click();
  await expect(page.getByText('Your earlier choice was booked')).toBeVisible();
  await page.getByTestId('androidalert/okay').click();
  await expect(scheduled(page)).toBeVisible();
  expect(await sent(services, '/NewApppointment')).toHaveLength(1);
});
