import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { STEPS } from './routes';
import type { Page } from './stacks';

/** Why pages must stay: somebody has typed or chosen something there. One page may have several reasons. */
const reasons = new Set<{ key: string }>();

/** While a page is filled in, no way to another page closes it. */
export function useUnfinished(isBegun: boolean) {
  const { key } = useRoute();
  useEffect(() => {
    if (!isBegun) return;
    const reason = { key };
    reasons.add(reason);
    return () => void reasons.delete(reason);
  }, [isBegun, key]);
}

/** The steps of the task that a page is a step of. */
export const stepsWith = (name: string) =>
  Object.values<readonly string[]>(STEPS).find((steps) => steps.includes(name));

/** Do both pages belong to one booking, one check-in or one new account? */
export function areOneTask(page: Page, other: Page) {
  const steps = stepsWith(page.name);
  return steps !== undefined && steps === stepsWith(other.name);
}

/** Is the page a step of a task, or a form that somebody has begun? */
export const isUnfinished = (page: Page) =>
  !!stepsWith(page.name) || [...reasons].some(({ key }) => key === page.key);

/** The pages of a stack up to the last unfinished one: they must not be lost. */
export const upToUnfinished = <Open extends Page>(pages: readonly Open[]) =>
  pages.slice(0, pages.findLastIndex(isUnfinished) + 1);
