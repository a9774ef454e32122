import type { Page } from '@playwright/test';
import { petIds } from '../services/data/pets';
import type { MakeAppointmentRequest } from '../src/store/booking/types';
import { expectAccessible } from './accessibility';
import { push, sent } from './app';
import {
  book,
  chooseTime,
  describeVisit,
  nearHome,
  reachHome,
  review,
  scheduled,
  shown,
  time,
} from './booking';
import { expect, test } from './test';

const messages = {
  hospital: ['viewhospital', '1204', 'Hours of operation'],
  pet: ['petdetail', petIds.mochi, 'Mochi'],
  schedule: ['myschedule', '', 'My Schedule'],
  tracker: ['visittracker', 'APT-3001', 'Appointment status'],
  consent: ['clientconsent', 'APT-3002', 'Where are you joining from?'],
} as const;

async function openMessage(page: Page, name: keyof typeof messages) {
  const [module, id, text] = messages[name];
  await push(page, module, id);
  await expect(shown(page, text)).toBeVisible();
}

/**
 * What leads back to a booking from each message, by the tab that it was begun in. Tabs are written small.
 */
const waysBack = {
  pets: [
    ['hospital', 'key'],
    ['hospital', 'schedule', 'pets', 'pets'],
    ['hospital', 'chat', 'Kiwi', 'Back', 'pets'],
    ['pet', 'key'],
    ['pet', 'Home'],
    ['schedule', 'key', 'key'],
    ['tracker', 'Go back', 'pets'],
    ['consent', 'key', 'key'],
  ],
  schedule: [
    ['hospital', 'key'],
    ['hospital', 'pets', 'schedule', 'schedule'],
    ['hospital', 'chat', 'Kiwi', 'Back', 'schedule', 'schedule'],
    ['pet', 'Home', 'schedule'],
    ['pet', 'key', 'key'],
    ['schedule', 'key'],
    ['tracker', 'Go back'],
    ['consent', 'key'],
  ],
} as const;

test.describe('near home', () => {
  test.use(nearHome);

  for (const tab of ['pets', 'schedule'] as const) {
    test(`a booking begun in the tab "${tab}" outlasts each message, whatever leads back`, async ({
      page,
      services,
    }) => {
      await reachHome(page);
      await page.getByTestId(tab).click();
      await page.getByRole('button', { name: 'Make an appointment', exact: true }).click();
      await describeVisit(page);
      await chooseTime(page);

      for (const [message, ...ways] of waysBack[tab]) {
        await test.step([message, ...ways].join(', '), async () => {
          await openMessage(page, message);
          for (const way of ways) {
            if (way === 'key') await page.goBack();
            else if (/^[a-z]/.test(way)) await page.getByTestId(way).click();
            else
              await page.getByRole('button', { name: way }).locator('visible=true').last().click();
          }
          await expect(review(page)).toBeVisible();
        });
      }
      for (const text of ['Biscuit', 'Comprehensive exam', 'Lorvane Midtown']) {
        await expect(shown(page, text)).toBeVisible();
      }
      await book(page).click();
      await expect(scheduled(page)).toBeVisible();
      const [{ body }] = await sent(services, '/NewApppointment');
      const { HospitalId, Appointments } = body as MakeAppointmentRequest;
      expect(HospitalId).toBe(1201);
      expect(Appointments[0].PatientId).toBe(petIds.biscuit);
    });
  }
  test('times that were left for two hours are asked for anew', async ({ page, services }) => {
    await reachHome(page);
    await page.getByRole('button', { name: 'Schedule', exact: true }).click();
    await describeVisit(page);
    const renewed = page.getByText('Refreshing available time slots.');
    await time(page).waitFor();
    await page.clock.fastForward('02:00:00');
    await time(page).click();
    await expect(renewed).toBeVisible();
    await page.getByTestId('androidalert/okay').click();

    await chooseTime(page);
    await page.clock.fastForward('02:00:00');
    await book(page).click();
    await expect(renewed).toBeVisible();
    await page.getByTestId('androidalert/okay').click();
    await expect(time(page)).toBeVisible();
    expect(await sent(services, '/NewApppointment')).toHaveLength(0);
  });

  test('who would go back out of a booking that is ready is asked first', async ({ page }) => {
    await reachHome(page);
    await page.getByRole('button', { name: 'Schedule', exact: true }).click();
    await describeVisit(page);
    await chooseTime(page);
    await page.getByRole('button', { name: 'Edit', exact: true }).click();
    await expect(page.getByText('Which pet are we scheduling?')).toBeVisible();
    const question = page.getByText('Are you sure you want to exit?');
    await page.goBack();
    await expect(question).toBeVisible();
    await expectAccessible(page);
    // The back key closes a sheet, as on a phone.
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
  await reachHome(page);
  await push(page, 'viewhospital', '1217');
  await expect(page.getByText('Hours of operation')).toBeVisible();
  await page.getByRole('button', { name: 'Make an appointment' }).last().click();
  await describeVisit(page);
  await chooseTime(page);
  await expect(shown(page, 'Lorvane Reno')).toBeVisible();
});
