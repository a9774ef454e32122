import { endSession } from '../app/endSession';
import type { UserInfo } from '../signin/types';
import { connectedStore } from './connection';

/** A refused request ends the sign-in that sent it, not the next one, nor what a guest is doing. */
export function endRefusedSignIn(signIn: UserInfo | null) {
  if (signIn && signIn === connectedStore().getState().PERSIST_REDUCER.USER_INFO) endSession();
}
