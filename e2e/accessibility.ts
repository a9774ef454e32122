import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { expect } from './test';

/** Colours and spoken labels are the chain's own. */
const PRESCRIBED = ['color-contrast', 'label-content-name-mismatch'];

/** Fails on what would shut somebody out. */
export async function expectAccessible(page: Page) {
  const { violations } = await new AxeBuilder({ page }).disableRules(PRESCRIBED).analyze();
  const serious = violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html).join('\n')}`);
  expect(serious).toEqual([]);
  // A page that is longer than the window slips away beneath its header when something gets the focus.
  const excess = () => document.documentElement.scrollHeight - window.innerHeight;
  expect(await page.evaluate(excess)).toBe(0);
}
