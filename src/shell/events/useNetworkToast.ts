/*
 * Turns changes of the connection into a toast in the store, from mounting until the effect's
 * cleanup ends the subscription.
 */
import { useEffect } from 'react';
import { INTERNET_OFFLINE_MESSAGE } from '@/foundation/tables/navigation';
import { onConnectionChange } from '@/platform/networkState';
import { store, useAppDispatch } from '@/store';
import { setToast } from '@/store/app/appSlice';

/** Tells when the connection is lost, and takes only that back when it returns. */
export function useNetworkToast() {
  const dispatch = useAppDispatch();

  useEffect(
    () =>
      onConnectionChange((connected) => {
        // Without this line, null would count as lost below.
        if (connected === null) return;
        // The message is read from the store at that moment, so a toast that has replaced the
        // offline one stays.
        if (!connected) dispatch(setToast({ show: true, message: INTERNET_OFFLINE_MESSAGE }));
        else if (store.getState().APP_REDUCER.TOAST_MESSAGE === INTERNET_OFFLINE_MESSAGE)
          dispatch(setToast({ show: false, message: '' }));
      }),
    [dispatch],
  );
}
