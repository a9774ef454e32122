/*
 * Walks two users through the pet plan pages and the steps of adding a pet, in a real browser
 * against services that can be told to fail. Almost all presses go through press, which builds on
 * button, so a step needs only the spoken name of a control. Each test first reaches the sign-in
 * page and signs in; the later steps depend on the page the earlier ones left open. In the first
 * test a failure is set up just before the press that asks for the data.
 */
import type { Page } from '@playwright/test';
import { signIns } from '../services/data/accounts';
import { expectAccessible } from './accessibility';
import { go, lastOpened, reachSignIn, signIn, switchTo } from './app';
import { expect, test } from './test';

/**
 * The name must match as a whole, so 'Fig' doesn't find 'Fig!'. Where several buttons have the
 * name, the last in the document is taken; without that, Playwright would refuse an ambiguous
 * click.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

const press = (page: Page, name: string) => button(page, name).click();

test('what a plan costs comes after a failure, and its terms can be kept', async ({
  page,
  services,
}) => {
  await reachSignIn(page);
  await signIn(page);
  await go(page, 'YourProfile');
  await press(page, 'Your pets');
  await press(page, 'Archived pets');
  await expect(button(page, 'Juniper')).toBeVisible();
  await expectAccessible(page);

  await switchTo(services, 'next', { path: 'GetWellnessPlanAgreementsForPatient', status: 500 });
  await press(page, 'Biscuit. Silverpaw Select. Active');
  await press(page, 'Close sheet');
  await expect(page.getByText('We couldn’t load your payments.')).toBeVisible();
  // Only the failure set up above stands in the way, so the same request made again brings the
  // payments.
  await press(page, 'Try again');
  await expect(page.getByLabel('Amount of last payment $54.95')).toBeVisible();
  await expectAccessible(page);

  // The wait begins before the press and is awaited after it, so the download can't start unheard.
  const file = page.waitForEvent('download');
  await press(page, 'Download plan terms and conditions in Spanish');
  expect((await file).suggestedFilename()).toBe('TermsCondition_Es.pdf');
  await press(page, 'Manage plan and payments.');
  await expect.poll(() => lastOpened(page)).toContain('url=/my-lorvane/my-account');

  await press(page, 'Back');
  await expect(page.getByText('View pets not on a plan')).toBeVisible();
  await switchTo(services, 'next', { path: 'GetRenewalAndAgreementInformation', status: 500 });
  await press(page, 'Biscuit. Silverpaw Select. Active');
  await press(page, 'Close sheet');
  // Without the agreement information there is nothing to download, so the button stays visible
  // but disabled.
  await expect(button(page, 'Download plan terms and conditions in English')).toBeDisabled();

  await press(page, 'Back');
  await press(page, 'Mochi');
  await expect(button(page, 'Make an appointment')).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByText('View pets not on a plan')).toBeVisible();
});

test('a client without pets adds one step by step', async ({ page }) => {
  await reachSignIn(page);
  await signIn(page, signIns.noah);
  await go(page, 'YourPetsSettings');
  await expect(page.getByText('You don’t have any pets yet.').last()).toBeVisible();
  await expect(button(page, 'Add a pet')).toBeVisible();

  await go(page, 'AddBreeds');
  await press(page, 'Dog');
  await expectAccessible(page);
  await press(page, 'Next');
  const step = 'AddPet/Steps/TellUsAboutYourPet/PetDetails';
  // The exclamation mark isn't kept: further down the pet is 'Fig' in the message and as the exact
  // name of a button.
  await page.getByTestId(`${step}/petName`).fill('Fig!');
  await press(page, 'Select Bread');
  await expectAccessible(page);
  // Leaving the breed list without a choice is what brings up the message about the required
  // field.
  await press(page, 'Close');
  await expect(page.getByText('This field is required.')).toBeVisible();
  await press(page, 'Select Bread');
  await press(page, 'Select Beagle');
  await press(page, 'Open calendar');
  await page.getByTestId('date-input').fill('2021-03-07');
  await press(page, 'Confirm calendar');
  await press(page, 'Select Female');
  await press(page, 'Select Yes');
  await page.getByTestId(`${step}/petWeight`).fill('42');
  // At this point only the colour is still empty among the fields filled here, and that alone
  // keeps Next disabled.
  await expect(button(page, 'Next')).toBeDisabled();
  await page.getByTestId(`${step}/petColor`).fill('Red');
  await press(page, 'Add a photo');
  const dialog = page.waitForEvent('filechooser');
  await press(page, 'Choose from library');
  await (await dialog).setFiles('src/components/assets/images/dog_hero@3x.png');
  await expect(button(page, 'Change photo')).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Next');
  await expect(page.getByText('Fig has been added!')).toBeVisible();

  await press(page, 'Back to dashboard');
  await go(page, 'YourPetsSettings');
  await expect(button(page, 'Fig')).toBeVisible();
});
