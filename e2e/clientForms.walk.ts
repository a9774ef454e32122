/*
 * Edits a client's phone number, shipping address and consents, and makes some of the saves fail
 * or take long to see what the forms keep. The shared setup signs in and opens the account page,
 * from which openFromAccount enters a form. Faults are arranged through switchTo before the action
 * that sends the request, since a later switch would miss it.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { go, reachSignIn, signIn, switchTo } from './app';
import { expect, test } from './test';

/**
 * Playwright refuses to act on a locator that matches several elements, so the last match in the
 * document is taken. The exact option counts for strings only; a regular expression is matched as
 * written.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last();

const press = (page: Page, name: string | RegExp) => button(page, name).click();

/** The app's own sheet says that a request has failed. */
async function readFailure(page: Page) {
  await expect(page.getByText('Woof. Something went wrong.')).toBeVisible();
  // Anchored at the start only, so a longer name that begins with "Close" matches too.
  await press(page, /^Close/);
}

/**
 * Waiting for the title keeps the caller's next step from acting before the form is there.
 */
async function openFromAccount(page: Page, title: string) {
  await press(page, title);
  await expect(page.getByTestId('screen/header/title').last()).toHaveText(title);
}

test.beforeEach(async ({ page }) => {
  await reachSignIn(page);
  await signIn(page);
  await go(page, 'YourProfile');
});

test('a new phone number outlives a failed save, and is asked about before it is lost', async ({
  page,
  services,
}) => {
  const home = page.getByTestId('contactInfo/phoneHomeNumber');
  await openFromAccount(page, 'Contact information');
  await expectAccessible(page);
  await home.fill('(916) 555 0199');
  // Punctuation and spaces are dropped and the ten digits are grouped 3-3-4: "(916) 555 0199"
  // becomes "916-555-0199".
  await expect(home).toHaveValue('916-555-0199');
  // Nothing can be saved while the number is still being typed; blur ends the typing, and the
  // button is pressed further down.
  await expect(button(page, 'Save changes')).toBeHidden();
  await home.blur();
  await page.getByTestId('contactInfo/phoneHomeNumber/preferred-btn').click();

  await press(page, 'Back');
  await expect(page.getByText('You have unsaved changes')).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Continue editing');
  // The failed save must leave the typed number in the field, so that the client can press the
  // same button again.
  await switchTo(services, 'next', { path: 'UpdateClient', status: 500 });
  await press(page, 'Save changes');
  await readFailure(page);
  await expect(home).toHaveValue('916-555-0199');

  // A delay of 1.5 seconds leaves room to press "Back" during the save. That press is dispatched
  // as a bare event, because an ordinary click would first wait for the button to be ready for it.
  await switchTo(services, 'delay', { path: 'UpdateClient', milliseconds: 1500 });
  await press(page, 'Save changes');
  // The page is held: changes that are on their way can't be discarded.
  await button(page, 'Back').dispatchEvent('click');
  await expect(button(page, 'Saved')).toBeVisible();
  await press(page, 'Back');

  await openFromAccount(page, 'Contact information');
  await expect(home).toHaveValue('916-555-0199');
  // The number was marked as preferred above, so it can't simply be emptied.
  await home.fill('');
  await expect(page.getByText('A preferred phone number is required.')).toBeVisible();
  await home.blur();
  // With changes, "Cancel" asks first, and discarding brings back the saved number but keeps the
  // form open. The second "Cancel" finds nothing to lose and leaves at once.
  await press(page, 'Cancel');
  await press(page, 'Discard changes');
  await expect(home).toHaveValue('916-555-0199');
  await expect(page.getByText('You have unsaved changes')).toBeHidden();
  await press(page, 'Cancel');
  await expect(home).toBeHidden();
});

test('the post office corrects a shipping address, and the client has the last word', async ({
  page,
}) => {
  const address = page.getByTestId('shipping_address/address');
  await openFromAccount(page, 'Shipping address');
  await expectAccessible(page);
  await address.fill('17 Harbor St');
  await press(page, 'State');
  await page.getByTestId('shipping_address/search').fill('nev');
  await press(page, 'Nevada');
  await expect(page.getByText('Select state')).toBeHidden();

  await press(page, 'Save changes');
  await expect(page.getByText('17 Harbor Street')).toBeVisible();
  await expectAccessible(page);
  // Keeping the address as typed takes an extra confirmation: "Continue" stays disabled until the
  // box is ticked.
  await page.getByText('Address entered').click();
  await expect(button(page, 'Continue')).toBeDisabled();
  await page.getByRole('checkbox', { name: 'Yes, my address is correct' }).click();
  await press(page, 'Continue');
  await expect(page.getByText('Address entered')).toBeHidden();
  await expect(address).toHaveValue('17 Harbor St');

  // A changed city brings the comparison up again. This time nothing is chosen before "Continue",
  // which accepts the corrected "17 Harbor Street".
  await page.getByTestId('shipping_address/city').fill('Reno');
  await press(page, 'Save changes');
  await press(page, 'Continue');
  await expect(address).toHaveValue('17 Harbor Street');
  await expect(page.getByText('Address entered')).toBeHidden();
  await press(page, 'Back');
  await openFromAccount(page, 'Shipping address');
  await expect(button(page, 'State')).toHaveText('Nevada');
});

test('consents wait until they are known, and a switch tells what the services know', async ({
  page,
  services,
}) => {
  // Set before the page is opened, because opening it asks for the consents. Only one request
  // fails, so "Try again" succeeds.
  await switchTo(services, 'next', { path: 'GetContactPreferences', status: 500 });
  await openFromAccount(page, 'Marketing preferences');
  await readFailure(page);
  await press(page, 'Try again');
  await expectAccessible(page);
  // A switch carries its state in its accessible name, so finding it under the "enabled" name
  // proves that it has turned.
  await press(page, 'Text SMS preference disabled Switch');
  await expect(button(page, 'Text SMS preference enabled Switch')).toBeVisible();

  await switchTo(services, 'next', { path: 'UpdateContactPreferences', status: 500 });
  // When the update fails, the switch must still show the consent as the services hold it:
  // enabled.
  await press(page, 'Email Preference enabled Switch');
  await readFailure(page);
  await expect(button(page, 'Email Preference enabled Switch')).toBeVisible();
  // The page is left while this update may still be on its way. Opened again, it must show the
  // phone consent as enabled, and not the state from before the press.
  await switchTo(services, 'delay', { path: 'UpdateContactPreferences', milliseconds: 1500 });
  await press(page, 'Phone preference disabled Switch');
  await press(page, 'Back Button');
  await openFromAccount(page, 'Marketing preferences');
  await expect(button(page, 'Phone preference enabled Switch')).toBeVisible();
  await expect(button(page, 'Text SMS preference enabled Switch')).toBeVisible();
  await expect(button(page, 'Email Preference enabled Switch')).toBeVisible();
});
