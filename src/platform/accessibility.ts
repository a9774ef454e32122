import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Has the screen reader say something that is not under the finger. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);

/** Is a screen reader on? Browsers never tell, and count as yes. */
export function useScreenReader(): boolean {
  const [on, setOn] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isScreenReaderEnabled().then(setOn);
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setOn);
    return () => subscription.remove();
  }, []);
  return on;
}
