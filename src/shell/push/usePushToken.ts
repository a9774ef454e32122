import { useEffect } from 'react';
import { version } from '@/foundation/identity';
import { platformName } from '@/platform/build';
import { renewPushToken } from '@/platform/pushMessages';
import { useAppDispatch, useAppSelector } from '@/store';
import { setAndroidAppVersion } from '@/store/app/persistSlice';

/** An update of the app on Android may change where its messages go: each version tells that once. */
export function usePushToken() {
  const dispatch = useAppDispatch();
  const toldFor = useAppSelector((state) => state.PERSIST_REDUCER.ANDROID_APP_VERSION);

  useEffect(() => {
    if (platformName !== 'android' || toldFor === version) return;
    renewPushToken().then(
      () => dispatch(setAndroidAppVersion(version)),
      // The next start tries again.
      () => undefined,
    );
  }, [dispatch, toldFor]);
}
