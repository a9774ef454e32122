import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { setSignOutReason } from '../app/appSlice';
import { endSession } from '../app/endSession';
import type { UserInfo } from '../signin/types';
import { connectedStore } from './connection';

const { LAST_CHANGE, YOUR_SESSION_EXPIRED } = LoginTexts;

/** What the login page says of the last change, whose confirmation the client may never have seen. */
export const ON_LAST_CHANGE = { sent: LAST_CHANGE.UNSURE, made: LAST_CHANGE.MADE, seen: '' };

/** A refused request ends the sign-in that sent it, not the next one, nor what a guest is doing. */
export function endRefusedSignIn(signIn: UserInfo | null, isChange = false) {
  const { dispatch, getState } = connectedStore();
  const { PERSIST_REDUCER, OPEN_CHANGES } = getState();
  if (!signIn || signIn !== PERSIST_REDUCER.USER_INFO) return;
  const lastChange = isChange ? LAST_CHANGE.NOT_MADE : ON_LAST_CHANGE[OPEN_CHANGES.last];
  endSession();
  dispatch(setSignOutReason(`${YOUR_SESSION_EXPIRED} ${lastChange}`.trim()));
}
