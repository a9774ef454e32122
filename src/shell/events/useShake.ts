import { useEffect } from 'react';
import { goTo } from '@/navigation';
import { IS_NON_PROD_RELEASE } from '@/platform/build';
import { onShake } from '@/platform/shake';

/** Testers shake the phone for the developer menu. */
export function useShake() {
  useEffect(() => {
    if (IS_NON_PROD_RELEASE) return onShake(() => goTo('Developer'));
  }, []);
}
