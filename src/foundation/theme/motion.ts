import { AccessibilityInfo, Platform } from 'react-native';

let lessMotion = false;
const remember = (isReduced: boolean) => {
  lessMotion = isReduced;
};
AccessibilityInfo.isReduceMotionEnabled().then(remember);
AccessibilityInfo.addEventListener('reduceMotionChanged', remember);

/** Has the user asked the system for less motion? */
export const wantsLessMotion = () => lessMotion;

/** Settings of a movement of place or opacity; it is over at once for users who want less motion. */
export const movement = (duration: number) => ({
  duration: lessMotion ? 0 : duration,
  useNativeDriver: Platform.OS !== 'web',
});
