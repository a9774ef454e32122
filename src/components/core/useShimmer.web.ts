import { StyleSheet, type ViewStyle } from 'react-native';
import { wantsLessMotion } from '@/foundation/theme/motion';

/** As on phones; here the browser moves it, so that a page that is busy loading need not. */
export const useShimmer = () => (wantsLessMotion() ? undefined : styles.shimmer);

const styles = StyleSheet.create({
  shimmer: {
    animationKeyframes: [{ '50%': { opacity: 0.4 } }],
    animationDuration: '1400ms',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
