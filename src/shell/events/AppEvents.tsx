/*
 * Runs the app's listeners as hooks of one component that draws nothing, so they last as long as
 * it is mounted. No hook is handed another's result here, and a store value that one selects
 * renders this component again.
 */
import { useNotificationRouting } from '../push/useNotificationRouting';
import { usePushIntake } from '../push/usePushIntake';
import { usePushToken } from '../push/usePushToken';
import { useBackButton } from './useBackButton';
import { useDeepLinks } from './useDeepLinks';
import { useLocationRefresh } from './useLocationRefresh';
import { useMarketingContact } from './useMarketingContact';
import { useShake } from './useShake';
import { useUpgradeCheck } from './useUpgradeCheck';

/** Everything from outside that the app answers to, whatever it shows. */
export default function AppEvents() {
  useUpgradeCheck();
  useBackButton();
  useDeepLinks();
  usePushIntake();
  useNotificationRouting();
  usePushToken();
  useMarketingContact();
  useLocationRefresh();
  useShake();
  return null;
}
