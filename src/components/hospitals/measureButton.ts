import type { View } from 'react-native';
import type { SlotButtonPosition } from '@/components/contracts';

/** Where a button lies; nothing when it or its container is gone. */
export const measureButton = (button: View | null, container: View | null | undefined) =>
  new Promise<SlotButtonPosition | undefined>((resolve) => {
    if (!button || !container) return resolve(undefined);
    button.measureLayout(
      container,
      (_left, pageY, w, h) =>
        button.measure((_x, _y, _w, _h, screenX, screenY) =>
          resolve({ pageX: screenX, pageY, w, h, screenX, screenY }),
        ),
      () => resolve(undefined),
    );
  });
