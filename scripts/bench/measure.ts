import type { Page } from '@playwright/test';

/** Stands in front of a time that a page tells by `console.info`. */
const TIME = 'Milliseconds: ';

/**
 * Runs in the page, and tells how long after `start` the next frame was drawn: before that nobody sees
 * anything. Written as text, for a compiled function would call helpers that the page doesn't have.
 */
export const TELL_NEXT_FRAME = `(start) =>
  requestAnimationFrame(() => setTimeout(() => console.info('${TIME}' + (performance.now() - start))))`;

/** Does something and waits until the page tells how long that took: asking the page would slow it down. */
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

const LEAST_ROUNDS = 20;
const MOST_ROUNDS = 40;
const MAY_BE_OFF_BY = 0.08;

/**
 * How often one time goes into another. Both are measured in turn until chance hardly moves the result: a
 * busy machine slows both and needs more rounds.
 */
export async function steadyRatio(measure: () => Promise<number>, floor: () => Promise<number>) {
  const times: number[] = [];
  const floors: number[] = [];
  let ratio: number;
  let mayBeOffBy: number;
  do {
    times.push(await measure());
    floors.push(await floor());
    ratio = sum(times) / sum(floors);
    // Twice the standard error of a ratio of means.
    const errors = times.map((time, round) => (time - ratio * floors[round]) ** 2);
    const rounds = times.length;
    mayBeOffBy = (2 * Math.sqrt((sum(errors) * rounds) / (rounds - 1))) / sum(times);
  } while (
    times.length < LEAST_ROUNDS ||
    (mayBeOffBy > MAY_BE_OFF_BY && times.length < MOST_ROUNDS)
  );
  return ratio;
}

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
