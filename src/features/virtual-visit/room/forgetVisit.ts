import { store } from '@/store';
import { resetChatHistory } from '@/store/virtual-visit/chatSlice';
import { setJoinedVisit } from '@/store/virtual-visit/roomSlice';

/** Ends a visit. Nothing of it stays behind for the next one. */
export function forgetVisit() {
  store.dispatch(setJoinedVisit(null));
  store.dispatch(resetChatHistory());
}
