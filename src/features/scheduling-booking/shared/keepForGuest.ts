import { openBelow } from '@/navigation';
import { STEPS } from '@/navigation/routes';
import { store } from '@/store';
import type { BookedVisit } from '@/store/booking/types';

/**
 * Keeps the confirmation of a guest's visit open below whatever he does next: on no other page can he cancel
 * the visit. Clients have other pages for that, also those who have signed in meanwhile.
 */
export function keepForGuest(visit: BookedVisit) {
  if (store.getState().PERSIST_REDUCER.IS_AUTHORIZED) return;
  openBelow(STEPS.booking, 'YouAreAllSet', { visit });
}
