import { forgetTraces } from '@/foundation/device/forgetTraces';
import { forgetCredentials } from '@/foundation/device/keptCredentials';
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
  const { BIOMETRIC_AUTH, IS_AUTHORIZED, REMEMBER_ME } = getState().PERSIST_REDUCER;
  if (IS_AUTHORIZED) dispatch(setIsLoggedOut(true));
  dispatch(resetPersist());
  if (!BIOMETRIC_AUTH && !REMEMBER_ME) forgetCredentials();
  logOutOfSupportChat();
  forgetContact();
  forgetTraces().catch(() => undefined);
}
