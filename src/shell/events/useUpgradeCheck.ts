import { useEffect } from 'react';
import { version } from '@/foundation/identity';
import { IS_NON_PROD_RELEASE, platformName } from '@/platform/build';
import { callFunction } from '@/platform/remoteFunctions';
import { useAppDispatch } from '@/store';
import { setAppForceUpgradeData, type UpgradeData } from '@/store/app/appSlice';

/** Asks once whether this version may still be used. */
export function useUpgradeCheck() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const name = IS_NON_PROD_RELEASE ? 'appUpgradeNonProd' : 'appUpgrade';
    callFunction<UpgradeData['data']>(name, { platform: platformName, appVersion: version }).then(
      (reply) => dispatch(setAppForceUpgradeData(reply)),
      () => undefined,
    );
  }, [dispatch]);
}
