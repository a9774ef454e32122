import type { Page } from '@playwright/test';
import { signIns } from '../services/data/accounts';
import { expectAccessible } from './accessibility';
import { calendarTitles, push, reachSignIn, sent, signIn, switchTo, takeTime } from './app';
import { expect, test } from './test';

const hospital = 'Lorvane Midtown';

async function openVisit(page: Page, petName: string) {
  await page.getByTestId(`upcoming-appointment-card${petName}/view-details`).first().click();
  await expect(page.getByText('Your appointment is coming up soon!')).toBeVisible();
}

/** Takes another time at the visit's hospital, up to the confirmation; gives that time. */
async function reschedule(page: Page) {
  await page.getByRole('button', { name: 'Reschedule appointment' }).click();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Yes' }).dblclick();
  const time = await takeTime(page);
  await page.getByRole('button', { name: 'Schedule appointment' }).last().click();
  await expect(page.getByText('Appointment scheduled!')).toBeVisible();
  return time;
}

test('a visit is confirmed, noted in the calendar, and moved with all that was said', async ({
  page,
  services,
}) => {
  await reachSignIn(page);
  await signIn(page);
  await openVisit(page, 'Biscuit');
  await expect(page.getByText('He is nervous on the scale.')).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Confirm appointment' }).dblclick();
  await expect(page.getByTestId('Appointment/confirmed-btn')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Confirm appointment' })).toBeHidden();
  expect(await sent(services, '/ConfirmAppointment')).toHaveLength(1);

  await page.getByRole('button', { name: 'Add to calendar' }).dblclick();
  await expect(page.getByText('Appointment added to your calendar!')).toBeVisible();
  await page.getByTestId('androidalert/okay').click();
  expect(await calendarTitles(page)).toEqual([`Biscuit's visit | 9 a.m. | ${hospital}`]);

  const time = await reschedule(page);
  await expect
    .poll(() => calendarTitles(page))
    .toEqual([`Biscuit's visit | ${time} | ${hospital}`]);
  const [{ body }, ...others] = await sent(services, '/ModifyApppointment');
  expect(others).toEqual([]);
  expect(body).toMatchObject({
    Appointments: [
      {
        AppointmentId: 'APT-3001',
        AppointmentReasonId: '2',
        AppointmentTypeId: '1',
        ClientComments: 'He is nervous on the scale.\nAppointment_reason:Comprehensive exam',
      },
    ],
  });

  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await page.getByTestId('pets').click();
  await openVisit(page, 'Biscuit');
  await expect(page.getByText(time, { exact: true })).toBeVisible();
  await expect(page.getByText('He is nervous on the scale.')).toBeVisible();
});

test('an exam is moved as an exam; a visit stays until the service has cancelled it', async ({
  page,
  services,
}) => {
  await reachSignIn(page);
  await signIn(page, signIns.olivia);
  await openVisit(page, 'Waffles');
  await reschedule(page);
  const [{ body }] = await sent(services, '/ModifyApppointment');
  expect(body).toMatchObject({
    Appointments: [
      {
        AppointmentReasonId: '201',
        AppointmentReasonObject: { Text: 'Exam/consultation' },
        AppointmentTypeObject: { Text: 'Preventive care' },
        ClientComments: 'Appointment_reason:Exam/consultation',
      },
    ],
  });
  // "Close" leads from the confirmation to the list of all visits.
  await page.getByRole('button', { name: 'Close', exact: true }).click();

  await openVisit(page, 'Waffles');
  await page.getByRole('button', { name: 'Add to calendar' }).click();
  await page.getByTestId('androidalert/okay').click();
  await switchTo(services, 'next', { path: 'CancelApp', body: { ErrorCode: 500 } });
  await page.getByRole('button', { name: 'Cancel appointment' }).click();
  await expect(page.getByText('Are you sure you want to cancel this appointment?')).toBeVisible();
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText('No changes were made to your appointment.')).toBeVisible();
  expect(await calendarTitles(page)).toHaveLength(1);

  // The service cancels the visit, but the line breaks before it can say so.
  await switchTo(services, 'lose', { path: 'CancelApppointment' });
  await page.getByRole('button', { name: 'Yes' }).dblclick();
  await expect(page.getByText('Your appointment has been cancelled')).toBeVisible();
  await expectAccessible(page);
  expect(await sent(services, '/CancelApppointment')).toHaveLength(2);
  expect(await calendarTitles(page)).toEqual([]);
  await page.getByRole('button', { name: 'Got it!' }).click();
  await expect(page.getByText('Need an appointment?')).toBeVisible();
});

test('a virtual visit opens its room', async ({ page }) => {
  await reachSignIn(page);
  await signIn(page);
  await openVisit(page, 'Mochi');
  await expect(page.getByRole('button', { name: 'Reschedule appointment' })).toBeHidden();
  await page.getByRole('button', { name: 'Join now' }).dblclick();
  await expect
    .poll(() => page.evaluate(() => testHooks.opened))
    .toEqual([expect.stringMatching(/\/visit\/APT-3002$/)]);
});

test('an owner follows a visit and comes when the pet is ready', async ({ page, services }) => {
  const appointmentId = 'APT-3001';
  await reachSignIn(page);
  await signIn(page);
  await push(page, 'visittracker', appointmentId);
  await expect(page.getByText('Biscuit is getting care')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Got it, see you soon!' })).toBeHidden();
  await expectAccessible(page);

  await switchTo(services, 'visit', { appointmentId, status: 2 });
  await page.clock.fastForward('01:00');
  await expect(page.getByText('Biscuit is ready for pickup')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Got it, see you soon!' }).dblclick();
  await expect(page.getByTestId('screen/header/title').locator('visible=true')).toHaveText(
    'My Schedule',
  );
  expect(await sent(services, '/UpdateVisitManagementStatus')).toHaveLength(1);
  // The tracker has gone, also from below the schedule, where going back would open it again.
  await expect(page.getByText('Biscuit is ready for pickup')).toHaveCount(0);
});

test('the schedule tab tells what comes, what is due and what was', async ({ page, services }) => {
  await reachSignIn(page);
  await signIn(page);
  await page.getByTestId('home/petlistview/pet2').waitFor();
  await page.getByTestId('schedule').click();
  await page.getByTestId('upcoming-appointment-cardBiscuit/confirm').dblclick();
  await expect(page.getByTestId('upcoming-appointment-cardBiscuit/confirmed-btn')).toBeVisible();
  expect(await sent(services, '/ConfirmAppointment')).toHaveLength(1);
  await expectAccessible(page);

  await page.getByRole('tab', { name: 'Suggested' }).press('Space');
  await page.getByText('Schedule vaccination for Mochi').click();
  await expect(page.getByRole('button', { name: 'Checkbox checked' })).toBeVisible();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await page.getByText('Yes, exit').click();
  await expect(page.getByRole('tab', { name: 'Suggested', selected: true })).toBeVisible();
  await expectAccessible(page);

  // A top tab's name is a link: a browser that followed it would load the app anew.
  await page.getByRole('tab', { name: 'History' }).dblclick();
  const years = page.getByRole('button', { name: 'Expanded' });
  await page.getByRole('button', { name: 'Collapsed' }).first().click();
  await expect(years).toHaveCount(2);
  await expectAccessible(page);
  await page.getByRole('button', { name: 'View Past Appointment Details' }).first().click();
  await expect(page.getByText('Past appointment', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(years).toHaveCount(2);
});
