import type { Browser } from '@playwright/test';
import { reachSignIn, rerouteServices, signIn } from '../../e2e/app';
import { startServices } from '../../services';
import { petIds } from '../../services/data/pets';
import { slowDown, steadyRatio, TELL_NEXT_FRAME, timeOf } from './measure';

/** How much longer a list takes to open with the records of a lifetime than with a few. */
export const recordsRatio = (browser: Browser, url: string) =>
  steadyRatio(
    () => openingTime(browser, url, 10_000),
    () => openingTime(browser, url, 100),
  );

/** Runs in the page: tells how long after the tap the first row is seen. */
const WATCH = `(() => {
  let tapped;
  addEventListener('click', () => (tapped = performance.now()), { capture: true });
  const watcher = new MutationObserver(() => {
    if (!document.querySelector('[data-testid$="/record-item/0"]')) return;
    watcher.disconnect();
    (${TELL_NEXT_FRAME})(tapped);
  });
  watcher.observe(document, { childList: true, subtree: true });
})()`;

/** Milliseconds from the tap in the pet's menu to the first row of its visits. */
async function openingTime(browser: Browser, url: string, count: number) {
  const services = await startServices({ port: 0 });
  const body = JSON.stringify({ patientId: petIds.biscuit, count });
  await fetch(`${services.url}/testing/records`, { method: 'POST', body });

  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    baseURL: url,
  });
  const page = await context.newPage();
  await rerouteServices(page, services.url);
  await reachSignIn(page);
  await signIn(page);
  const records = page.waitForResponse(/GetPetRecordCenterDetails/);
  await page.getByTestId('home/petlistview/pet0').click();
  await (await records).finished();
  await page.getByRole('button', { name: 'Hamburger Menu' }).click();
  const visits = page.getByRole('button', { name: 'Visit summaries' });
  // A trial click waits until the page has taken in the records and the menu has stopped moving.
  await visits.click({ trial: true });

  await slowDown(page);
  await page.evaluate(WATCH);
  const time = await timeOf(page, () => visits.click());
  await context.close();
  await services.stop();
  return time;
}
