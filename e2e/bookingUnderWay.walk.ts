import type { Page } from '@playwright/test';
import { petIds } from '../services/data/pets';
import type { MakeAppointmentRequest } from '../src/store/booking/types';
import { expectAccessible } from './accessibility';
import { calendarTitles, push, reachSignIn, sent, signIn, switchTo, takeTime } from './app';
import { expect, test } from './test';

/** From the choice of the pet to that of the time. */
async function describeVisit(page: Page) {
  await page.getByRole('button', { name: 'Biscuit' }).last().click();
  await page.getByTestId('schedule/whyareyoucomingin/checkbox0').click();
  await page.getByTestId('schedule/whyareyoucomingin/next').click();
  await page.getByRole('button', { name: 'Yes, schedule a new appointment' }).click();
  await page.getByTestId('addpet/NotesForTheVet/nextbtn').click();
}

const time = (page: Page) => page.getByRole('button', { name: 'veterinarians available' }).first();

async function chooseTime(page: Page) {
  await time(page).click();
  await page.getByRole('checkbox').first().click();
  await page.getByRole('button', { name: 'Continue enabled' }).click();
  await expect(review(page)).toBeVisible();
}

const review = (page: Page) => page.getByText('Everything look okay?');
const shown = (page: Page, text: string) => page.getByText(text).locator('visible=true').last();

test.describe('near home', () => {
  test.use({ permissions: ['geolocation'], geolocation: { latitude: 38.58, longitude: -121.49 } });

  test.beforeEach(async ({ page }) => {
    await reachSignIn(page);
    await signIn(page);
    await page.getByTestId('upcoming-appointment-cardBiscuit/view-details').first().waitFor();
    await page.getByRole('button', { name: 'Schedule', exact: true }).click();
    await describeVisit(page);
  });

  test('messages about another hospital and another pet leave the review as it is', async ({
    page,
    services,
  }) => {
    await chooseTime(page);

    const openHospital = async () => {
      await push(page, 'viewhospital', '1204');
      await expect(page.getByText('Hours of operation')).toBeVisible();
    };
    await openHospital();
    await page.goBack();
    await expect(shown(page, 'Lorvane Midtown')).toBeVisible();
    // Nor do the tabs start it over.
    await openHospital();
    await page.getByTestId('schedule').click();
    await page.getByTestId('pets').click();
    await expect(page.getByText('Hours of operation')).toBeVisible();
    await page.getByTestId('pets').click();
    await expect(review(page)).toBeVisible();

    const arrow = page.getByRole('button', { name: 'Home', exact: true });
    for (const goBack of [() => page.goBack(), () => arrow.click()]) {
      await push(page, 'petdetail', petIds.mochi);
      await expect(shown(page, 'Mochi')).toBeVisible();
      await goBack();
      await expect(review(page)).toBeVisible();
    }
    for (const text of ['Biscuit', 'Comprehensive exam', 'Lorvane Midtown']) {
      await expect(shown(page, text)).toBeVisible();
    }
    await page.getByRole('button', { name: 'Schedule appointment' }).last().click();
    await expect(page.getByText('Appointment scheduled!')).toBeVisible();
    const [{ body }] = await sent(services, '/NewApppointment');
    const { HospitalId, Appointments } = body as MakeAppointmentRequest;
    expect(HospitalId).toBe(1201);
    expect(Appointments[0].PatientId).toBe(petIds.biscuit);
  });

  test('times that were left for two hours are asked for anew', async ({ page, services }) => {
    const renewed = page.getByText('Refreshing available time slots.');
    await time(page).waitFor();
    await page.clock.fastForward('02:00:00');
    await time(page).click();
    await expect(renewed).toBeVisible();
    await page.getByTestId('androidalert/okay').click();

    await chooseTime(page);
    await page.clock.fastForward('02:00:00');
    await page.getByRole('button', { name: 'Schedule appointment' }).last().click();
    await expect(renewed).toBeVisible();
    await page.getByTestId('androidalert/okay').click();
    await expect(time(page)).toBeVisible();
    expect(await sent(services, '/NewApppointment')).toHaveLength(0);
  });

  test('a slow line lets go of its page, and its answer changes nothing that was begun since', async ({
    page,
    services,
  }) => {
    await chooseTime(page);
    const book = page.getByRole('button', { name: 'Schedule appointment' }).last();
    await switchTo(services, 'delay', { path: 'NewApppointment', milliseconds: 10_000 });
    const answered = page.waitForResponse('**/NewApppointment*');
    await book.click();
    await expect(book).toHaveAttribute('aria-busy', 'true');
    await page.clock.fastForward('00:21');
    await page.getByRole('button', { name: 'Close' }).last().click();
    await expect(page.getByText('your appointment may be booked already')).toBeVisible();
    await page.getByText('Yes, exit').click();

    // Another visit is moved meanwhile.
    await page.getByTestId('upcoming-appointment-cardBiscuit/view-details').first().click();
    await page.getByRole('button', { name: 'Add to calendar' }).click();
    await page.getByTestId('androidalert/okay').click();
    await page.getByRole('button', { name: 'Reschedule' }).click();
    await page.getByRole('button', { name: 'Yes' }).click();
    const newTime = await takeTime(page, 2);
    await answered;
    const scheduled = page.getByText('Appointment scheduled!');
    await expect(scheduled).toBeVisible();
    await page.getByTestId('androidalert/okay').click();
    await expect(scheduled).toBeHidden();
    await book.click();
    await expect(scheduled).toBeVisible();
    expect(await sent(services, '/NewApppointment')).toHaveLength(1);
    expect(await sent(services, '/ModifyApppointment')).toHaveLength(1);
    const title = `Biscuit's visit | ${newTime} | Lorvane Midtown`;
    await expect.poll(() => calendarTitles(page)).toEqual([title]);
  });

  test('who would go back out of a booking that is ready is asked first', async ({ page }) => {
    await chooseTime(page);
    await page.getByRole('button', { name: 'Edit', exact: true }).click();
    await expect(page.getByText('Which pet are we scheduling?')).toBeVisible();
    const question = page.getByText('Are you sure you want to exit?');
    await page.goBack();
    await expect(question).toBeVisible();
    await expectAccessible(page);
    // As on a phone, the key closes a sheet.
    await page.goBack();
    await expect(question).toBeHidden();
    await page.goBack();
    await page.getByText('Yes, exit').click();
    await expect(page.getByTestId('home/findlocation-btn')).toBeVisible();
    await page.goBack();
    await expect(page).toHaveURL('about:blank');
  });
});

test('an appointment at a far hospital begins with that hospital, without a position too', async ({
  page,
}) => {
  await reachSignIn(page);
  await signIn(page);
  await page.getByTestId('upcoming-appointment-cardBiscuit/view-details').first().waitFor();
  await push(page, 'viewhospital', '1217');
  await expect(page.getByText('Hours of operation')).toBeVisible();
  await page.getByRole('button', { name: 'Make an appointment' }).last().click();
  await describeVisit(page);
  await chooseTime(page);
  await expect(shown(page, 'Lorvane Reno')).toBeVisible();
});
