/*
 * Books visits as a guest, who has to describe the pet, give contact details and confirm a code
 * before the review page. The first walk deals with a slow code request, a wrong code and a lost
 * booking, and ends by cancelling the visit. The second leaves the unfinished form several times
 * and returns to it, relying on the browser's history. Both use the shared steps from the booking
 * helpers to reach the same review page.
 */
import { expectAccessible } from './accessibility';
import { calendarTitles, push, reachSignIn, sent, switchTo, takeTime } from './app';
import {
  book,
  nearHome,
  review,
  scheduled,
  shown,
  tellAboutPet,
  tellContact,
  typeCode,
} from './booking';
import { expect, test } from './test';

// Stands outside the tests, so it applies to both of them.
test.use(nearHome);

test('a guest books a visit for a sick pet', async ({ page, services }) => {
  await reachSignIn(page);
  await page.getByText('Make an appointment').click();
  await page.getByTestId('schedule/havewemet/no').click();
  await tellAboutPet(page);

  await page.getByTestId('schedule/whyareyoucomingin/checkbox2').click();
  await page.getByTestId('schedule/whyareyoucomingin/checkbox5').click();
  await page.getByTestId('schedule/whyareyoucomingin/next').click();
  await expect(page.getByText('Tell us more')).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('schedule/whatsgoingOn/screen/VistforIllnessreasons').first().click();
  await page.getByTestId('schedule/whyareyoucomingin/next').last().click();

  await expect(page.getByText("Pickles's appointment")).toBeVisible();
  await expectAccessible(page);
  await expect(page.getByText('illness', { exact: true })).toBeVisible();
  await page.getByTestId('schedule/whatsgoingOn/screen/notes').fill('Since yesterday');
  await page.getByTestId('addpet/NotesForTheVet/nextbtn').click();

  const time = await takeTime(page);

  await tellContact(page);
  // The promise runs its callback at once, so by the next statement the empty function has been
  // replaced by the one that releases the waiting request.
  let answer = () => {};
  const isTyped = new Promise<void>((resolve) => (answer = resolve));
  // The request for the code is held until answer is called, then passed on to whatever would have
  // handled it without this route.
  await page.route('**/ProcessSendOtp*', (route) => isTyped.then(() => route.fallback()));
  await page.getByRole('button', { name: 'Send verification code' }).click();
  // The message with the code may be here before the service has answered that it was sent.
  const check = page.getByRole('button', { name: 'Verify' });
  await typeCode(page, '113456');
  // Even a complete code can't be checked while the request for it is unanswered. After the
  // release, the click waits by itself for the button to become enabled.
  await expect(check).toBeDisabled();
  answer();
  await check.click();
  await expect(page.getByText('That code was incorrect.')).toBeVisible();
  await expectAccessible(page);
  await typeCode(page, '123456');
  await check.click();

  await expect(page.getByText('Everything look okay?')).toBeVisible();
  await expectAccessible(page);
  await expect(page.getByText(time, { exact: true }).last()).toBeVisible();
  await page.getByRole('checkbox', { name: 'Checkbox Not checked' }).click();
  // Hides the imported helper of the same name within this test: here it is a locator, used
  // without a call.
  const book = page.getByRole('button', { name: 'Schedule appointment' });
  // Unlike a lost answer, the request itself doesn't arrive, so nothing is booked and pressing
  // again can't make a second visit.
  await switchTo(services, 'lose', { path: 'NewApppointment', arrives: false });
  await book.dblclick();
  // A guest has no list of visits in which the app could look for the booking.
  await expect(page.getByText('It may be booked already')).toBeVisible();
  await page.getByTestId('androidalert/okay').click();
  await book.click();
  await expect(page.getByText('Everything look okay?')).toBeHidden();
  // The double click counts once and the press after the message once, which makes two. A third
  // would mean that the double click had sent two bookings.
  expect(await sent(services, '/NewApppointment')).toHaveLength(2);

  await expect(page.getByText('Appointment scheduled!')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Add to calendar' }).click();
  await page.getByTestId('androidalert/okay').click();
  expect(await calendarTitles(page)).toHaveLength(1);
  await page.getByRole('button', { name: 'Cancel', exact: true }).last().click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await page.getByRole('button', { name: 'Got it!' }).click();
  // Cancelling the visit must also take its entry out of the calendar, which held one a moment
  // ago.
  expect(await calendarTitles(page)).toEqual([]);
  await expect(page.getByTestId('login/email')).toBeVisible();
  await expect(page.getByText('Something went wrong')).toBeHidden();
});

test('a guest who looks at hospitals finds the form again, and what can be cancelled', async ({
  page,
}) => {
  await reachSignIn(page);
  await page.getByText('Find Lorvane location').click();
  await shown(page, 'Lorvane Midtown').click();
  // A locator is looked up anew at each use, so this one serves for every page below that offers
  // the button.
  const another = page.getByRole('button', { name: 'Make an appointment' }).last();
  await another.click();
  await page.getByTestId('schedule/havewemet/no').click();
  await tellAboutPet(page);

  await shown(page, 'Need help? Call a hospital near you').click();
  await shown(page, 'Lorvane Elk Grove').click();
  // A form has been begun by now, so the button asks before starting another one.
  await another.click();
  const question = page.getByText('Leave the appointment you’ve begun?');
  await expect(question).toBeVisible();
  // This answer keeps the form and stays on the hospital's page, from which the steps back are
  // counted.
  await page.getByTestId('androidalert/okay').click();
  // Going back leads past the hospital's page, the finder and the checklist.
  for (let back = 0; back < 3; back++) await page.goBack();
  await expect(page.getByTestId('guestuser/tellaboutpet/petname-it')).toHaveValue('Pickles');
  await page.getByTestId('guestuser/tellaboutpet/continue-btn').click();
  // This reason leads straight to the notes, without the page that asks for details of an illness.
  await page.getByTestId('schedule/whyareyoucomingin/checkbox1').click();
  await page.getByTestId('schedule/whyareyoucomingin/next').click();
  await page.getByTestId('addpet/NotesForTheVet/nextbtn').click();
  await takeTime(page);
  await tellContact(page);
  await page.getByRole('button', { name: 'Send verification code' }).click();
  await typeCode(page, '123456');
  await page.getByRole('button', { name: 'Verify' }).click();
  await expect(review(page)).toBeVisible();
  await page.getByRole('checkbox', { name: 'Checkbox Not checked' }).click();
  // A message asks for a sign-in.
  await push(page, 'myschedule');
  await another.click();
  await expect(question).toBeVisible();
  await page.getByTestId('androidalert/okay').click();
  // One step back must show the review page with its answers and the ticked box intact, as the
  // booking is sent without filling in anything again.
  await page.goBack();
  await book(page).click();
  await expect(scheduled(page)).toBeVisible();

  await shown(page, 'Lorvane Midtown').click();
  // The visit is booked, so there is no unfinished form to ask about and the first question
  // appears at once.
  await another.click();
  await expect(page.getByTestId('schedule/havewemet/no')).toBeVisible();
  await page.goBack();
  await page.goBack();
  // Beginning another booking must not take away the means to cancel the one just made.
  await expect(page.getByRole('button', { name: 'Cancel', exact: true }).last()).toBeVisible();
});
