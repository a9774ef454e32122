import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { onReconnect } from '@/platform/reconnect';

/** Tries again what has failed over a lost connection, once that is back and if the page is in front. */
export function useReconnect(tryAgain: (() => void) | undefined) {
  const page = useContext(NavigationContext);
  const retry = useEffectEvent(() => {
    if (page?.isFocused() !== false) tryAgain?.();
  });
  useEffect(() => onReconnect(() => retry()), []);
}
