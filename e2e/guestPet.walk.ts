/*
 * Fills in the guest's form about a pet and checks which answers survive closing a sheet, leaving
 * the page, changing the species and giving up the booking. The first test is one chain, in which
 * later checks rely on the name and breed entered earlier. The second checks the layout on a small
 * screen.
 */
import { expectAccessible } from './accessibility';
import { go, lastTag, reachSignIn } from './app';
import { expect, test } from './test';

const form = 'guestuser/tellaboutpet';

test('the guest’s pet form keeps answers, and only those', async ({ page }) => {
  await reachSignIn(page);
  await go(page, 'HaveWeMet');
  await page.getByTestId('schedule/havewemet/no').click();

  await page.getByTestId(`${form}/petname-it`).fill('Sir Barkalot');
  await page.getByTestId(`${form}/weight-list-item`).click();
  await page.getByTestId('AddPet/textInput/Weight').fill('12');
  // A click near the corner, away from the sheet's content, closes it without confirming, so the
  // typed 12 must not be taken over.
  await page.getByTestId('calloutDropsheet').click({ position: { x: 10, y: 10 } });
  await expect(page.getByTestId(`${form}/weight-list-item/displayTitleValue`)).toBeEmpty();

  // Breeds depend on the species, so asking for one first only brings up a hint.
  await page.getByTestId(`${form}/breed-list-item`).click();
  await expect(page.getByText('Select a species from the list')).toBeVisible();
  await page.getByTestId(`${form}/species-list-item`).click();
  await page.getByTestId(`${form}/list-main/0`).click();
  await page.getByTestId(`${form}/breed-list-item`).click();
  await page.getByTestId(`${form}/breed/optemailaction-btn`).click();
  // Capitals must find "Nova scotia duck tolling retriever" as well. The button pressed before the
  // search accounts for "(Mixed)" in the result.
  await page.getByTestId(`${form}/breed/seach`).fill('NOVA');
  await page.getByTestId(`${form}/breed/item-name`).click();

  // Leaving by the header's left button keeps the answers, and the form is filled when it is
  // opened again.
  await page.getByTestId(`${form}/header/left`).click();
  await page.getByTestId('schedule/havewemet/no').click();
  await expect(page.getByTestId(`${form}/petname-it`)).toHaveValue('Sir Barkalot');
  const breed = page.getByTestId(`${form}/breed-list-item/displayTitleValue`);
  await expect(breed).toHaveText('Nova scotia duck tolling retriever (Mixed)');
  await expectAccessible(page);

  await page.getByTestId(`${form}/species-list-item`).click();
  await page.getByTestId(`${form}/list-main/1`).click();
  // The breed chosen belongs to the former species, so it has to go when the species changes.
  await expect(breed).toBeEmpty();

  await page.getByTestId(`${form}/header/right`).click();
  await page.getByTestId('calloutDropsheet').click({ position: { x: 10, y: 10 } });
  await expect(page.getByTestId(`${form}/no/continue`)).toBeHidden();
  // The "no" to leaving is reported only when its button is pressed.
  expect(await lastTag(page)).toBe('Guest_Appt_Cancelsched');
  await page.getByTestId(`${form}/header/right`).click();
  // Confirming that the booking is given up clears the form, unlike merely going back: the name is
  // empty on the next visit.
  await page.getByTestId(`${form}/continueButton-btn`).click();
  await go(page, 'HaveWeMet');
  await page.getByTestId('schedule/havewemet/no').click();
  await expect(page.getByTestId(`${form}/petname-it`)).toHaveValue('');
});

test('on a small phone the button doesn’t hide the last question about the pet', async ({
  page,
}) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await reachSignIn(page);
  await go(page, 'GuestTellAboutPet');
  // A ratio of 1 asks for the whole item to be in view; a partly hidden one fails.
  await expect(page.getByTestId(`${form}/birthday-list-item`)).toBeInViewport({ ratio: 1 });
});
