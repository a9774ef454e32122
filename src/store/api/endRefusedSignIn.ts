import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { setSignOutReason } from '../app/appSlice';
import { endSession } from '../app/endSession';
import type { UserInfo } from '../signin/types';
import { connectedStore } from './connection';

const { LAST_CHANGE, YOUR_SESSION_EXPIRED } = LoginTexts;

const ON_LAST_CHANGE = { sent: LAST_CHANGE.UNSURE, made: LAST_CHANGE.MADE, seen: '' };

/**
 * What the login page says after a sign-out that the services have asked for. The one change that they refused
 * for it was not made; the confirmation of another one may never have been seen.
 */
export const wordsOnLastChange = (isChange = false) =>
  isChange ? LAST_CHANGE.NOT_MADE : ON_LAST_CHANGE[connectedStore().getState().OPEN_CHANGES.last];

/** A refused request ends the sign-in that sent it, not the next one, nor what a guest is doing. */
export function endRefusedSignIn(signIn: UserInfo | null, isChange?: boolean) {
  const { dispatch, getState } = connectedStore();
  if (!signIn || signIn !== getState().PERSIST_REDUCER.USER_INFO) return;
  const lastChange = wordsOnLastChange(isChange);
  endSession();
  dispatch(setSignOutReason(`${YOUR_SESSION_EXPIRED} ${lastChange}`.trim()));
}
