import { useEffect } from 'react';
import { INTERNET_OFFLINE_MESSAGE } from '@/foundation/tables/navigation';
import { onConnectionChange } from '@/platform/networkState';
import { useAppDispatch } from '@/store';
import { setToast } from '@/store/app/appSlice';

/** Tells when the connection is lost, and takes it back when it returns. */
export function useNetworkToast() {
  const dispatch = useAppDispatch();

  useEffect(
    () =>
      onConnectionChange((connected) => {
        if (connected === null) return;
        dispatch(
          setToast({ show: !connected, message: connected ? '' : INTERNET_OFFLINE_MESSAGE }),
        );
      }),
    [dispatch],
  );
}
