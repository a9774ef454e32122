/*
 * Swaps the colours of two dots back and forth for as long as it is mounted. One animated value
 * runs between 0 and 1, and both dots read it with opposite colour ranges, so they cannot drift
 * apart.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, type DimensionValue } from 'react-native';
import { pxToPercent } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

const { camelRed, dotsBg, orangeWood } = Theme.colors.background;

interface LRVDotsAnimationProps {
  /** In layout units; by default that of a button. */
  height?: number;
  /**
   * Without it the parent's layout decides the width.
   */
  width?: DimensionValue;
  borderRadius?: number;
  backgroundColor?: string;
  /**
   * The border is 1 wide even while transparent, so giving it a colour moves nothing.
   */
  borderColor?: string;
  accessibilityLabel?: string;
}

/** Two pulsing dots, in a button's place while its request runs. */
export function LRVDotsAnimation({
  height = pxToPercent(48),
  width,
  borderRadius = 16,
  backgroundColor = dotsBg,
  borderColor = 'transparent',
  accessibilityLabel = 'Loading',
}: LRVDotsAnimationProps) {
  // Created once and kept, so a new render does not restart the pulse.
  const [pulse] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const beat = (toValue: number) =>
      Animated.timing(pulse, { toValue, duration: 500, useNativeDriver: false });
    // Up and down take 500 ms each, a second in all. The round ends at 0, where the next one
    // starts, so no jump is seen.
    const loop = Animated.loop(Animated.sequence([beat(1), beat(0)]));
    loop.start();
    // Without this the endless loop would outlive the component.
    return () => loop.stop();
  }, [pulse]);

  // The first colour shows at 0, the second at 1; halfway both dots have the same mix.
  const dot = (outputRange: string[]) => (
    <Animated.View
      style={[
        styles.dot,
        { backgroundColor: pulse.interpolate({ inputRange: [0, 1], outputRange }) },
      ]}
    />
  );

  return (
    <Animated.View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel}
      style={[styles.box, { height, width, borderRadius, backgroundColor, borderColor }]}
    >
      {dot([camelRed, orangeWood])}
      {dot([orangeWood, camelRed])}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  dot: { width: 12, height: 12, borderRadius: 8, margin: 4 },
});
