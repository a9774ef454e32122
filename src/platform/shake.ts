import { subscribeLater } from './lateSubscription';

/** How hard a shake is, in g: a phone that lies still feels 1, a brisk walk stays below 2. */
const STRENGTH = 2.2;
const PAUSE = 1_000;

/** Calls back when the phone is shaken; returns the way to stop. */
export function onShake(handler: () => void): () => void {
  return subscribeLater(async () => {
    const { Accelerometer } = await import('expo-sensors');
    let last = 0;
    Accelerometer.setUpdateInterval(100);
    const subscription = Accelerometer.addListener(({ x, y, z }) => {
      if (Math.hypot(x, y, z) < STRENGTH || Date.now() - last < PAUSE) return;
      last = Date.now();
      handler();
    });
    return () => subscription.remove();
  });
}
