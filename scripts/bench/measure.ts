import type { Page } from '@playwright/test';

/** Stands in front of a time that a page tells by `console.info`. */
export const TIME = 'Milliseconds: ';

/** Does something and waits for the time that the page tells: to ask it would hold up what is measured. */
export async function timeOf(page: Page, action: () => Promise<unknown>) {
  const told = page.waitForEvent('console', (message) => message.text().startsWith(TIME));
  await action();
  return Number((await told).text().slice(TIME.length));
}

/** Makes a page as slow as on a phone. */
export async function slowDown(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
}
