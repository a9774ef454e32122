import { useEffect } from 'react';
import { goBack, navigationRef } from '@/navigation';
import { onHardwareBack } from '@/platform/hardwareBack';

/** Goes back a page when the browser's back button is pressed and no page does otherwise. */
export function useBackButton() {
  useEffect(
    () =>
      onHardwareBack(() => {
        const canGoBack = navigationRef.canGoBack();
        goBack();
        return canGoBack;
      }),
    [],
  );
}
