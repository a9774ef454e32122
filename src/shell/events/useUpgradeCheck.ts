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

/**
 * An upgrade that is only offered interrupts nobody: the offer waits until the client is at home or a guest
 * comes back to the sign-in, or for the next start.
 */
function onceNothingIsOpen(tell: () => void) {
  // A user who is at the sign-in already may be typing, or about to be let in.
  if (navigationRef.getCurrentRoute()?.name !== 'Login' && isNothingOpen()) return tell();
  const stop = navigationRef.addListener('state', () => {
    if (!isNothingOpen()) return;
    stop();
    tell();
  });
}

const FIRST_PAGES: (string | undefined)[] = ['Home', 'Login', 'Splashscreen'];

function isNothingOpen() {
  const { index, routes = [] } = navigationRef.getRootState() ?? {};
  return (
    FIRST_PAGES.includes(navigationRef.getCurrentRoute()?.name) &&
    // The sign-in may lie above a guest's booking.
    !index &&
    // A push message may have led away from a page of another tab.
    routes.every(({ state }) => !state?.index) &&
    // A pressed push message is about to open a page.
    !store.getState().APP_REDUCER.NOTIFICATION &&
    !isVisitRunning(store.getState())
  );
}
