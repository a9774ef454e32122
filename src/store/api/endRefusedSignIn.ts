import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { setSignOutReason } from '../app/appSlice';
import { endSession } from '../app/endSession';
import type { UserInfo } from '../signin/types';
import { connectedStore } from './connection';
import type { OpenChange } from './openChanges';

/** A refused request ends the sign-in that sent it, not the next one, nor what a guest is doing. */
export function endRefusedSignIn(signIn: UserInfo | null, isChange = false) {
  const { dispatch, getState } = connectedStore();
  const { PERSIST_REDUCER, OPEN_CHANGES } = getState();
  if (!signIn || signIn !== PERSIST_REDUCER.USER_INFO) return;
  const { YOUR_SESSION_EXPIRED, LAST_CHANGE } = LoginTexts;
  const lastChange = isChange ? LAST_CHANGE.NOT_MADE : wordsFor(OPEN_CHANGES);
  endSession();
  dispatch(setSignOutReason(`${YOUR_SESSION_EXPIRED} ${lastChange}`.trim()));
}

/** A client who has just changed something may never have seen its confirmation. */
function wordsFor(changes: OpenChange[]) {
  const { MADE, UNSURE } = LoginTexts.LAST_CHANGE;
  const last = changes.at(-1);
  if (!last || last.isPast) return '';
  return last.request ? UNSURE : MADE;
}
