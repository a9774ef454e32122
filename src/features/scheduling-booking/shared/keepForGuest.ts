import { openBelow } from '@/navigation';
import { STEPS } from '@/navigation/routes';
import { store } from '@/store';
import type { BookedVisit } from '@/store/booking/types';

/**
 * A guest can cancel a visit only on its confirmation: left or never seen, it waits below what was begun
 * since. Clients, and who has signed in meanwhile, have other pages.
 */
export function keepForGuest(visit: BookedVisit) {
  if (store.getState().PERSIST_REDUCER.IS_AUTHORIZED) return;
  openBelow(STEPS.booking, 'YouAreAllSet', { visit });
}
