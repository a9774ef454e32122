import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Theme } from '@/foundation/theme/Theme';

interface LRVDotAnimatedControllerProps {
  /** How far the slides are scrolled; each is as wide as the window. */
  scrollX: Animated.Value;
  slideCount: number;
}

/** Page dots that follow the slides while these are scrolled: the dot of the one in view is long. */
export function LRVDotAnimatedController({ scrollX, slideCount }: LRVDotAnimatedControllerProps) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.row}>
      {Array.from({ length: slideCount }, (_, slide) => {
        const inputRange = [slide - 1, slide, slide + 1].map((place) => place * width);
        const follow = (outputRange: number[]) =>
          scrollX.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
        return (
          <Animated.View
            key={slide}
            style={[styles.dot, { width: follow([8, 16, 8]), opacity: follow([0.5, 1, 0.5]) }]}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center' },
  dot: {
    height: 8,
    borderRadius: 5,
    marginHorizontal: 3,
    backgroundColor: Theme.colors.background.secondary,
  },
});
