import { useEffect } from 'react';
import { goTo } from '@/navigation';
import { onLink, takeLaunchLink } from '@/platform/links';
import { useAppSelector } from '@/store';
import { readDeepLink } from './readDeepLink';

/** Follows links from mails once the splash is over; whoever began signed in needs none of them. */
export function useDeepLinks() {
  const isSplashDone = useAppSelector((state) => state.APP_REDUCER.IS_SPLASH_LOADED);

  useEffect(() => {
    if (!isSplashDone) return;
    takeLaunchLink().then((link) => link && follow(link));
    return onLink(follow);
  }, [isSplashDone]);
}

function follow(link: string) {
  const target = readDeepLink(link);
  if (target) goTo(target.route, target.params);
}
