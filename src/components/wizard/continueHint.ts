import { Platform } from 'react-native';

/** What a screen reader adds to "Continue". Android says by itself that a button is disabled. */
export function continueHint(isEnabled: boolean) {
  if (isEnabled) return 'enabled. proceed to next step.';
  return Platform.OS === 'ios' ? 'disabled' : '';
}
