import type { Endpoint } from '@/foundation/tables/endpoints';
import { useAppSelector } from '@/store';
import { kindOf } from '@/store/api/openChanges';

/**
 * Whether a change may be done: its answer is awaited, or was lost. What a page says of leaving it has to
 * say so, too. `of` is what the request changes, as for `change`.
 */
export const useMayBeDone = (url: Endpoint, of?: string) =>
  useAppSelector(({ OPEN_CHANGES }) =>
    OPEN_CHANGES.tries.some(({ kind }) => kind === kindOf(url, of)),
  );
