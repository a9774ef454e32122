import { forgetDocuments } from '@/foundation/device/forgetDocuments';
import { forgetContact } from '@/platform/pushMarketing';
import { logOutOfSupportChat } from '@/platform/supportChat';
import { connectedStore } from '../api/connection';
import { setIsLoggedOut } from './appSlice';
import { resetPersist } from './persistSlice';

/**
 * Signs out, whoever or whatever wants it. The reset ends the client's requests and empties every slice
 * but those of the phone.
 */
export function endSession() {
  const { dispatch, getState } = connectedStore();
  if (getState().PERSIST_REDUCER.IS_AUTHORIZED) dispatch(setIsLoggedOut(true));
  dispatch(resetPersist());
  logOutOfSupportChat();
  forgetContact();
  forgetDocuments().catch(() => undefined);
}
