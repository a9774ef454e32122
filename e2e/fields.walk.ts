/*
 * Checks how the phone field formats pasted and corrected numbers, and how the note field treats
 * Enter.
 */
import { go, reachSignIn } from './app';
import { expect, test } from './test';

test('a telephone number can be pasted, and corrected in its middle', async ({ page }) => {
  await reachSignIn(page);
  await go(page, 'ContactInfo');
  const phone = page.getByTestId('schedule/contactinfo/phone');
  await phone.fill('+1 (916) 555-0101');
  await expect(phone).toHaveValue('916-555-0101');

  await phone.press('Home');
  // Five steps put the caret behind "916-5". Backspace removes that 5, and "78" goes in after 916,
  // which gives 91678550101. That is one digit too many, so the last is dropped: 916-785-5010.
  for (let step = 0; step < 5; step++) await phone.press('ArrowRight');
  await phone.press('Backspace');
  await phone.pressSequentially('78');
  await expect(phone).toHaveValue('916-785-5010');
});

test('"Done" ends a note without adding a line', async ({ page }) => {
  await reachSignIn(page);
  await go(page, 'NotesForTheVet');
  const note = page.getByTestId('schedule/whatsgoingOn/screen/notes');
  await note.fill('Since yesterday');
  await note.press('Enter');
  await expect(note).not.toBeFocused();
  await expect(note).toHaveValue('Since yesterday');
});
