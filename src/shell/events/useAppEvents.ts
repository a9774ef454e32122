import { useNetworkToast } from './useNetworkToast';
import { useUpgradeCheck } from './useUpgradeCheck';

/** Everything from outside that the navigator answers to, whatever it shows. */
export function useAppEvents() {
  useUpgradeCheck();
  useNetworkToast();
}
