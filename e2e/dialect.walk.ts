/*
 * Books a visit while the services answer in their other way of writing and the booking's answer
 * gets lost, then checks that the pet and its visits can still be opened. The dialect is switched
 * on before the app is started, so that it covers the whole walk.
 */
import { petIds } from '../services/data/pets';
import { go, push, sent, switchTo } from './app';
import { book, chooseTime, describeVisit, reachHome, scheduled, shown } from './booking';
import { expect, test } from './test';

test('a lost booking is found, and can be moved, whatever way the services write it', async ({
  page,
  services,
}) => {
  await switchTo(services, 'dialect', { on: true });
  await reachHome(page);
  await page.getByRole('button', { name: 'Schedule', exact: true }).click();
  await describeVisit(page);
  await chooseTime(page);
  await switchTo(services, 'lose', { path: 'NewApppointment' });
  await book(page).click();
  await expect(scheduled(page)).toBeVisible();
  expect(await sent(services, '/NewApppointment')).toHaveLength(1);

  // The same pet is asked for with its id in capitals here and as stored below; both must lead to
  // Biscuit.
  await push(page, 'petdetail', petIds.biscuit.toUpperCase());
  await expect(shown(page, 'Information on file')).toBeVisible();
  await go(page, 'PetVisitHistory', { petId: petIds.biscuit });
  const visits = page.getByRole('button', { name: /In-room/ }).locator('visible=true');
  await visits.first().click();
  await expect(page.getByRole('button', { name: 'Reschedule' }).last()).toBeVisible();
});
