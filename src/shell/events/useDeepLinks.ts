import { useEffect, useState } from 'react';
import { beginSteps } from '@/navigation';
import { onLink, takeLaunchLink } from '@/platform/links';
import { useAppSelector } from '@/store';
import { readDeepLink } from './readDeepLink';

/**
 * Follows links from mails once the splash and the slides with the terms are over. A client who starts signed
 * in needs no such link.
 */
export function useDeepLinks() {
  const [arrived, setArrived] = useState<{ link: string }>();
  const isReady = useAppSelector(
    ({ APP_REDUCER, PERSIST_REDUCER }) =>
      APP_REDUCER.IS_SPLASH_LOADED && PERSIST_REDUCER.onBoardinDone,
  );

  useEffect(() => {
    const take = (link: string) => setArrived({ link });
    takeLaunchLink().then((link) => link && take(link));
    return onLink(take);
  }, []);

  useEffect(() => {
    const target = isReady && arrived && readDeepLink(arrived.link);
    // Another client's number begins a new account, whatever was done for the last one.
    if (target) beginSteps(target.route, target.params);
  }, [isReady, arrived]);
}
