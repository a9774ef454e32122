import { constants } from '@/foundation/tables/messages';
import { onFailedReply } from '@/platform/http';
import {
  setAppIsUnderMaintenance,
  setIsResponseHookInstalled,
  setSignOutReason,
  setToast,
} from '../app/appSlice';
import { endSession } from '../app/endSession';
import { connectedStore } from './connection';
import { wordsOnLastChange } from './endRefusedSignIn';

const MAINTENANCE_MARKER = 'The dog ate our website';

/** From now on a refused request opens the error sheet, or begins a maintenance. Once for each run. */
export function installFailureHook() {
  const { dispatch, getState } = connectedStore();
  if (getState().APP_REDUCER.IS_RESPONSE_HOOK_INSTALLED) return;
  dispatch(setIsResponseHookInstalled(true));
  onFailedReply((status, body, { isChange, isQuiet }) => {
    if (checkForMaintenance(status, body)) startMaintenance(isChange);
    else if (checkForAPIFailure(status) && !isQuiet)
      dispatch(setToast({ show: true, message: constants.TOAST_MESSAGE }));
  });
}

function checkForMaintenance(status: number, body: unknown) {
  return (
    status === 503 &&
    typeof body === 'string' &&
    body.includes(MAINTENANCE_MARKER) &&
    !connectedStore().getState().APP_REDUCER.APP_IS_UNDER_MAINTENANCE
  );
}

function checkForAPIFailure(status: number) {
  return status !== 200 && status !== 401;
}

function startMaintenance(isChange?: boolean) {
  const { dispatch, getState } = connectedStore();
  const wasSignedIn = getState().PERSIST_REDUCER.USER_INFO !== null;
  const lastChange = wordsOnLastChange(isChange);
  dispatch(setAppIsUnderMaintenance(true));
  endSession();
  if (wasSignedIn) dispatch(setSignOutReason(lastChange));
}
