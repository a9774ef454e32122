import type { Page } from '@playwright/test';
import { petIds } from '../services/data/pets';
import { expectAccessible } from './accessibility';
import { go, push, reachSignIn, sent, signIn, switchTo } from './app';
import { expect, test } from './test';

const appointment = {
  appointmentID: 'apt-3001',
  hospitalID: 1204,
  appointmentTime: '2027-01-11T17:00:00Z',
  appointmentTypeDescription: 'Comprehensive exam',
  hospitalPhoneNumber: '9165550100',
  pet: { name: 'Biscuit', patientID: petIds.biscuit },
};

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const option = (page: Page, name: string) => page.getByRole('checkbox', { name });

/** Nobody agrees to what they haven't read. */
async function agree(page: Page) {
  await expect(page.getByText('I am the owner of this pet')).toBeVisible();
  await expect(button(page, 'Yes, I agree')).toBeDisabled();
  await page.getByTestId('ATPC/scrollView/licenseInfo').press('End');
  await button(page, 'Yes, I agree').click();
}

const expectStep = (page: Page, step: number) =>
  expect(page.getByRole('progressbar', { name: `Step ${step} of 6` })).toBeVisible();

/** No control opens the check-in yet. */
async function begin(page: Page) {
  await reachSignIn(page);
  await signIn(page);
  await go(page, 'AuthorizationToProvideCare', { appointment });
  await expect(page.getByText('I am the owner of this pet')).toBeVisible();
  await expectAccessible(page);
  await agree(page);
}

test('a client checks in, changes an answer, and sends again what was refused', async ({
  page,
  services,
}) => {
  await begin(page);
  await expectStep(page, 1);
  await option(page, 'Something else').click();
  await page.getByRole('textbox', { name: 'Something else' }).fill('He limps!');
  await expect(page.getByText('8/255')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Next').click();
  await option(page, 'No changes').click();
  await button(page, 'Next').click();
  await page.getByRole('textbox').fill('He is shy.');
  await expectAccessible(page);
  await button(page, 'Next').click();
  await option(page, 'Cell').click();
  await button(page, 'Next').click();
  await button(page, 'Next').click();

  for (const step of [6, 5, 4]) {
    await expectStep(page, step);
    await button(page, 'Back').click();
  }
  await expectStep(page, 3);
  await page.getByRole('textbox').fill('He is brave.');
  await button(page, 'Next').click();
  await option(page, 'Home').click();
  await button(page, 'Next').click();
  await expectStep(page, 5);
  await option(page, 'Bordetella').click();
  await expectAccessible(page);
  await button(page, 'Next').click();

  await option(page, 'Nail trim').click();
  await switchTo(services, 'next', { path: 'SavePreCheckinInfo', status: 500 });
  await button(page, 'Submit').click();
  await expect(page.getByText('Something went wrong. Please try again later.')).toBeVisible();
  await expect(option(page, 'Nail trim')).toBeChecked();
  await button(page, 'Submit').click();
  await expect(page.getByText('Biscuit is ready for their appointment')).toBeVisible();

  const [refused, saved] = await sent(services, 'SavePreCheckinInfo');
  expect(saved.body).toEqual(refused.body);
  expect(saved.body).toMatchObject({
    appointmentID: 'apt-3001',
    questions: [
      { questionID: 1, answers: [{ optionID: 5, customText: 'He limps' }] },
      { questionID: 2, answers: [{ optionID: 1 }] },
      { questionID: 3, answers: { optionID: 1, customText: 'He is brave.' } },
      { questionID: 4, answers: { contactInfo: { phoneNumberType: 'Home' } } },
      { questionID: 5, answers: { vaccinations: [{ vaccinationName: 'Bordetella' }] } },
      { questionID: 6, answers: [{ optionID: 1 }] },
    ],
  });

  await expect(page.getByText('Want updates on your appointment?')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Not now').click();
  await expectAccessible(page);
  await button(page, 'Got it').click();
  await expect(page.getByText('My Schedule')).toBeVisible();

  await go(page, 'Summary', { appointmentId: appointment.appointmentID });
  for (const answer of ['He limps', 'He is brave.', 'Home', 'Bordetella', 'Nail trim']) {
    await expect(page.getByText(answer, { exact: true })).toBeVisible();
  }
  await expectAccessible(page);
  await page.getByText('Authorization to Provide Care').click();
  await expect(page.getByText('I am the owner of this pet')).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'Back').last().click();
  await expect(page.getByText('My Schedule')).toBeVisible();
});

test('whoever stops saves nothing and begins anew', async ({ page, services }) => {
  await begin(page);
  await option(page, 'Movement').click();
  await button(page, 'Next').click();
  await button(page, 'Close').click();
  await expectAccessible(page);
  await button(page, 'Continue').click();
  // A message leads away, and a press on the tab would start it over.
  await push(page, 'petdetail', petIds.biscuit);
  await expect(page.getByTestId('petDetailstopnav/0')).toBeVisible();
  await go(page, 'Home');
  await page.getByTestId('schedule').click();
  await expectStep(page, 2);
  await button(page, 'Close').click();
  await button(page, 'Stop').click();
  await expect(page.getByText('My Schedule')).toBeVisible();
  expect(await sent(services, 'SavePreCheckinInfo')).toEqual([]);
  await go(page, 'Summary', { appointmentId: appointment.appointmentID });
  await expect(page.getByText('No pre-check was saved for this visit.')).toBeVisible();
  await button(page, 'Back').last().click();

  await go(page, 'AuthorizationToProvideCare', { appointment });
  await agree(page);
  await expect(option(page, 'Movement')).not.toBeChecked();
});
