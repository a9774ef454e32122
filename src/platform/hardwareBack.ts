import { BackHandler } from 'react-native';

/**
 * Calls back when the phone's own back button is pressed; `true` keeps the press from going any
 * further. Returns the way to stop.
 */
export function onHardwareBack(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
