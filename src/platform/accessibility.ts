import { AccessibilityInfo } from 'react-native';

/** Has the screen reader say something that is not under the finger. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
