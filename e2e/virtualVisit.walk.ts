import type { Page } from '@playwright/test';
import { petIds } from '../services/data/pets';
import { expectAccessible } from './accessibility';
import { heard, push, reachSignIn, signIn } from './app';
import { expect, test } from './test';

test.use({
  permissions: ['camera', 'microphone', 'geolocation'],
  geolocation: { latitude: 38.58, longitude: -121.49 },
});

/** From a pet's visits to the preview of the virtual visit that is about to begin. */
async function reachRoom(page: Page) {
  await reachSignIn(page);
  await signIn(page);
  await page.getByRole('button', { name: 'Mochi.' }).first().click();
  await page.getByRole('button', { name: 'History icon' }).click();
  await page.getByTestId('Visithistory/join-now').click();
  await page.getByTestId('client-consent/intials-val').fill('mj');
}

/** The provider's side of the visit. */
const otherSide = (page: Page) => page.evaluateHandle(() => testHooks.visit);

test('a client signs the consent, meets the provider, and writes with them', async ({
  page,
  context,
}) => {
  await reachRoom(page);
  const visit = await otherSide(page);

  const state = page.getByTestId('client-consent/select/location-drop-down');
  await expect(state).toHaveText('California (CA)');
  await state.click();
  await expectAccessible(page);
  await page.getByRole('radio', { name: 'Texas (TX)' }).click();
  await page.getByText('Virtual Visit Client Consent', { exact: true }).click();
  await expectAccessible(page);
  await page.getByTestId('clientconsent/closeBtn').click();
  await page.getByRole('button', { name: 'Next' }).click();

  await page.getByRole('button', { name: 'Turn camera on' }).click();
  const camera = page.locator('video');
  await expect(camera).toBeVisible();
  await expectAccessible(page);
  await push(page, 'petdetail', petIds.biscuit);
  await expect(page.getByTestId('petDetailstopnav/0')).toBeVisible();
  await expect(camera).toHaveCount(0);
  await push(page, 'clientconsent', 'APT-3002');
  await expect(camera).toBeVisible();

  // Behind the offline page nothing is filmed, and going back doesn't leave the page that it covers.
  await context.setOffline(true);
  await expect(page.getByText('Whoops! You’re offline.')).toBeVisible();
  await expect(camera).toHaveCount(0);
  await page.goBack();
  await context.setOffline(false);
  await expect(camera).toBeVisible();
  await page.getByRole('button', { name: 'Join now' }).click();
  const waiting = page.getByText('Your provider will be here shortly');
  const provider = page.getByText('Provider', { exact: true });
  await expect(waiting).toBeVisible();
  await expectAccessible(page);

  await visit.evaluate((other) => other.provider.join());
  await expect(provider).toBeVisible();
  await expect.poll(() => heard(page)).toContain(' is here');
  await visit.evaluate((other) => other.provider.leave());
  await expect(waiting).toBeVisible();
  await visit.evaluate((other) => other.provider.join());
  await expect(provider).toBeVisible();

  await page.getByRole('button', { name: 'Open chat' }).click();
  await visit.evaluate((other) => other.say('How is Mochi?'));
  await expect.poll(() => heard(page)).toContain('Your provider: How is Mochi?');
  await page.getByTestId('virtualVisitChat/input').fill('Much better!');
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByTestId('virtualVisitChat/message')).toHaveText([
    'How is Mochi?',
    'Much better!',
  ]);
  await expect(page.getByTestId('virtualVisitChat/input')).toHaveValue('');
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Close chat' }).click();

  await page.getByRole('button', { name: 'End call' }).click();
  await page.getByTestId('androidalert/Yes').click();
  await expect(page.getByText('My Schedule')).toBeVisible();
  await expect(page.getByTestId('VISIT_ROOM_CONTAINER_TEST_ID')).toHaveCount(0);
  expect(await visit.evaluate((other) => other.log.at(-1)?.op)).toBe('disconnect');
});

test('a visit goes on after the connection has failed and after it was lost', async ({ page }) => {
  await reachRoom(page);
  const visit = await otherSide(page);
  await page.getByRole('button', { name: 'Next' }).click();

  const joinNow = page.getByRole('button', { name: 'Join now' });
  await visit.evaluate((other) => other.failNextConnect());
  await joinNow.click();
  await expect(page.getByText('Something went wrong, Please try again').first()).toBeVisible();
  await joinNow.click();

  await page.getByRole('button', { name: 'Open chat' }).click();
  await visit.evaluate((other) => other.loseRoom());
  await joinNow.click();
  await expect(page.getByRole('button', { name: 'End call' })).toBeVisible();
  await visit.evaluate((other) => other.provider.join());
  const provider = page.getByText('Provider', { exact: true });
  await expect(provider).toBeVisible();
});

test('a message during a visit leaves it running, and a line leads back', async ({
  page,
  context,
}) => {
  await reachRoom(page);
  const visit = await otherSide(page);
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Join now' }).click();
  const room = page.getByTestId('VISIT_ROOM_CONTAINER_TEST_ID');
  const line = page.getByRole('button', { name: 'Your visit is running' });
  await expect(room).toBeVisible();
  await expect(line).toHaveCount(0);

  await page.getByRole('button', { name: 'Open chat' }).click();
  await page.getByTestId('virtualVisitChat/input').fill('He limps');
  await push(page, 'petdetail', petIds.biscuit);
  await expect(page.getByTestId('petDetailstopnav/0')).toBeVisible();
  await expectAccessible(page);
  await line.click();
  await expect(room).toBeVisible();
  await page.getByRole('button', { name: 'Open chat' }).click();
  await expect(page.getByTestId('virtualVisitChat/input')).toHaveValue('He limps');

  // A press on a tab starts all tabs over, but doesn't end the visit.
  await push(page, 'myschedule');
  await expect(page.getByText('My Schedule')).toBeVisible();
  await page.getByTestId('pets').click();
  await expect(page.getByTestId('home/header/profile')).toBeVisible();
  await expect(line).toBeVisible();
  await page.getByTestId('schedule').click();
  await expect(room).toBeVisible();
  await push(page, 'clientconsent', 'APT-3002');
  await expect(room).toBeVisible();

  await context.setOffline(true);
  await page.getByRole('button', { name: 'End call' }).click();
  await page.getByTestId('androidalert/Yes').click();
  await expect(page.getByText('Whoops! You’re offline.')).toBeVisible();
  const calls = await visit.evaluate((other) => other.log.map(({ op }) => op));
  expect(calls.filter((op) => op === 'connect')).toHaveLength(1);
  expect(calls.at(-1)).toBe('disconnect');
});

test('a booking that was begun during a visit outlasts it', async ({ page }) => {
  await reachRoom(page);
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Join now' }).click();
  await expect(page.getByRole('button', { name: 'End call' })).toBeVisible();
  await push(page, 'myschedule');
  await page.getByRole('button', { name: 'Make an appointment' }).last().click();
  await page.getByRole('button', { name: 'Your visit is running' }).click();
  await expect(page.locator('video')).toHaveCount(1);
  await page.getByRole('button', { name: 'End call' }).click();
  await page.getByTestId('androidalert/Yes').click();
  await expect(page.getByText('Which pet are we scheduling?')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('My Schedule')).toBeVisible();
});
