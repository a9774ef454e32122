import type { Page } from '@playwright/test';
import { petIds } from '../services/data/pets';
import { expectAccessible } from './accessibility';
import { go, push, reachSignIn, sent, signIn, switchTo } from './app';
import { shown } from './booking';
import { expect, test } from './test';

const openPet = (page: Page, name: string) =>
  page
    .getByTestId(/^home\/petlistview\/(archived\/)?pet/)
    .filter({ hasText: name, visible: true })
    .first()
    .click();

/** The mark beside the pet's photo. Home, which lies below, has the word, too. */
const isArchived = (page: Page) =>
  page.getByText('Archived', { exact: true }).filter({ visible: true });

test('an owner sees what a pet is due for, and books just that', async ({ page }) => {
  await reachSignIn(page);
  await signIn(page);
  await openPet(page, 'Mochi');

  const vaccinations = page.getByRole('button', { name: 'Vaccinations' });
  await expect(vaccinations).toContainText('2 overdue');
  await expectAccessible(page);
  await vaccinations.click();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Make an appointment' }).last().click();

  await expect(page.getByText('Why are you coming in?')).toBeVisible();
  const vaccination = page.getByTestId('schedule/whyareyoucomingin/checkbox1');
  await expect(vaccination).toHaveAccessibleName('Checkbox checked');
  await page.getByTestId('schedule/whyareyoucomingin/next').click();
  await expect(page.getByText("Mochi's appointment")).toBeVisible();
});

test('a pet’s page opens with the tap, and nothing jumps in front of it later', async ({
  page,
}) => {
  const weight = page.getByRole('button', { name: 'Weight & body' });
  const back = page.getByRole('button', { name: 'Back' });
  const vaccinations = page.getByRole('button', { name: 'Vaccinations' });

  await reachSignIn(page);
  await signIn(page);
  await openPet(page, 'Biscuit');
  await weight.click();
  await back.click();
  await vaccinations.click();
  await page.clock.runFor(1000);
  await page.getByRole('button', { name: 'See vaccine history' }).click();
  await expect(page.getByText('Vaccine history')).toBeVisible();
  await back.click();

  // Two quick taps on different buttons: both reach the page before another one is drawn.
  await page.evaluate(() =>
    ['Weight & body', 'History icon'].forEach((name) =>
      document.querySelector<HTMLElement>(`[aria-label="${name}"]`)?.click(),
    ),
  );
  await expect(page.getByText('Weight chart')).toBeVisible();
  await back.click();
  await expect(vaccinations).toBeVisible();
  await page.clock.runFor(1000);
  await expect(vaccinations).toBeVisible();
});

test('the candle on a birthday cake burns only while somebody sees it', async ({ page }) => {
  const cake = page.locator('[aria-label="Pet Birthday Cupcake"] svg').last();
  const flickers = async () => {
    const before = await cake.innerHTML();
    await page.waitForTimeout(500);
    return (await cake.innerHTML()) !== before;
  };

  await reachSignIn(page);
  await signIn(page);
  await openPet(page, 'Biscuit');
  await expect.poll(flickers).toBe(true);
  await go(page, 'PetInvoices');
  await expect.poll(flickers).toBe(false);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect.poll(flickers).toBe(true);
});

test('what one pet is due for never stands under another’s name', async ({ page, services }) => {
  await reachSignIn(page);
  await signIn(page);
  await openPet(page, 'Biscuit');
  await expect(page.getByRole('button', { name: 'Comprehensive exam' })).toBeVisible();
  await expect(page.getByText('Plan & billing')).toBeVisible();

  await switchTo(services, 'next', { path: `patientId=${petIds.mochi}`, status: 500, times: 3 });
  await page.getByRole('button', { name: 'Pet Selector' }).click();
  await openPet(page, 'Mochi');
  await page.getByTestId('closeBtn').click();
  await expect(page.getByText('We couldn’t load what Mochi is due for.')).toBeVisible();
  await expect(shown(page, 'overdue')).toBeHidden();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('button', { name: 'Vaccinations' })).toContainText('2 overdue');
});

test('an archived pet comes back', async ({ page, services }) => {
  await reachSignIn(page);
  await signIn(page);
  await page.getByRole('button', { name: 'archived card' }).click();
  await openPet(page, 'Juniper');
  await expect(isArchived(page)).toBeVisible();

  await page.getByRole('button', { name: 'Unarchive this pet' }).click();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Unarchive my pet' }).dblclick();
  await expect(page.getByText('Unarchive your pet')).toBeHidden();
  expect(await sent(services, '/UpdateHiddenPets')).toHaveLength(1);

  await go(page, 'Home');
  await openPet(page, 'Juniper');
  await expect(page.getByRole('button', { name: 'Archive this pet', exact: true })).toBeVisible();
});

test('whoever leaves a booking comes back to its own pet, whichever was looked at before', async ({
  page,
}) => {
  await reachSignIn(page);
  await signIn(page);
  await page.getByRole('button', { name: 'archived card' }).click();
  await openPet(page, 'Juniper');
  await expect(isArchived(page)).toBeVisible();

  const leaveBooking = async (petName: string) => {
    await page.getByRole('button', { name: 'Make an appointment' }).last().click();
    await page.getByRole('button', { name: 'Close' }).click();
    await page.getByRole('button', { name: 'Yes', exact: true }).click();
    await expect(page.getByRole('heading', { name: petName }).first()).toBeVisible();
    await expect(page.getByRole('button', { name: 'Archive this pet', exact: true })).toBeVisible();
  };
  await push(page, 'petdetail', petIds.mochi);
  await page.getByRole('button', { name: /Weight tracker/ }).click();
  await leaveBooking('Mochi');
  await go(page, 'SuggestedAppointments');
  await shown(page, 'Call to schedule comprehensive').click();
  await leaveBooking('Biscuit');
});

test('the owner of a bird finds a hospital and help', async ({ page }) => {
  await reachSignIn(page);
  await signIn(page);
  await openPet(page, 'Kiwi');
  await expect(page.getByRole('button', { name: 'Weight', exact: true })).toContainText(
    'Nothing on file',
  );
  await expect(page.getByRole('button', { name: 'Make an appointment' })).toBeHidden();
  await expect(page.getByRole('button', { name: 'Find a Lorvane location' })).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('button', { name: /^Need help/ }).click();
  await expect(page.getByText('How can we help you?')).toBeVisible();
});
