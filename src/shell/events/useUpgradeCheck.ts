import { useEffect } from 'react';
import { version } from '@/foundation/identity';
import { navigationRef } from '@/navigation';
import { IS_NON_PROD_RELEASE, platformName } from '@/platform/build';
import { callFunction } from '@/platform/remoteFunctions';
import { store } from '@/store';
import { setAppForceUpgradeData, type UpgradeData } from '@/store/app/appSlice';
import { isVisitRunning } from '@/store/virtual-visit/roomSlice';

/** Asks once whether this version may still be used. */
export function useUpgradeCheck() {
  useEffect(() => {
    const name = IS_NON_PROD_RELEASE ? 'appUpgradeNonProd' : 'appUpgrade';
    callFunction<UpgradeData['data']>(name, { platform: platformName, appVersion: version }).then(
      (reply) => {
        const tell = () => store.dispatch(setAppForceUpgradeData(reply));
        if (reply.data?.info?.type === 'optional') onceNothingIsOpen(tell);
        else tell();
      },
      () => undefined,
    );
  }, []);
}

/** What is only offered takes no booking away: it waits for the client to be at home, or a next start. */
function onceNothingIsOpen(tell: () => void) {
  if (isNothingOpen()) return tell();
  const stop = navigationRef.addListener('state', () => {
    if (!isNothingOpen()) return;
    stop();
    tell();
  });
}

function isNothingOpen() {
  const page = navigationRef.getCurrentRoute()?.name;
  const tabs = navigationRef.getRootState()?.routes ?? [];
  return (
    (page === 'Home' || page === 'Splashscreen') &&
    // A message may have led away from a page of another tab.
    tabs.every(({ state }) => !state?.index) &&
    // One that is still on its way opens something else.
    !store.getState().APP_REDUCER.NOTIFICATION &&
    !isVisitRunning(store.getState())
  );
}
