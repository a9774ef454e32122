import { AccessibilityInfo } from 'react-native';

/** Has the screen reader say something that is not in focus, once it has ended its sentence. */
export const announce = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** Is a screen reader on? Whoever listens needs more time to reach what has appeared. */
export const hasScreenReader = () => AccessibilityInfo.isScreenReaderEnabled();
