import { Platform } from 'react-native';

/** What the "Continue" of a step says of itself. Android tells without a word that it rests. */
export function continueHint(isEnabled: boolean) {
  if (isEnabled) return 'enabled. proceed to next step.';
  return Platform.OS === 'ios' ? 'disabled' : '';
}
