/*
 * Turns the current step into a share of all steps and slides a fill as wide as the groove into
 * view. The groove is measured first, and the fill is drawn only once its width is known. An
 * effect then moves `filled` to the new share, at mount and whenever the share changes.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { ProgressBarLooks } from '@/components/contracts';
import { movement } from '@/foundation/theme/motion';
import { Theme } from '@/foundation/theme/Theme';

interface LRVProgressBarProps extends ProgressBarLooks {
  /** How many steps there are. */
  progressPoints: number;
  currentPoint: number;
}

/** Steps done out of all steps, as a bar. */
export function LRVProgressBar({
  progressPoints,
  currentPoint,
  progressBG = Theme.colors.background.deepOrange,
  constainerBG = Theme.colors.background.hospitalShadowGray,
  constainerH = 6,
  constainerBR = 3,
  constainerP = 0,
}: LRVProgressBarProps) {
  // Keeps the share within 0 and 1: of 5 steps, 3 gives 0.6, 7 gives 1 and -1 gives 0.
  // `progressPoints` has to be above 0.
  const share = (point: number) => Math.min(Math.max(point / progressPoints, 0), 1);
  const progress = share(currentPoint);

  // Each step of a wizard brings a bar of its own: it starts where the step before it ended.
  const [filled] = useState(() => new Animated.Value(share(currentPoint - 1)));
  const [width, setWidth] = useState(0);
  useEffect(() => {
    const easing = Easing.out(Easing.cubic);
    Animated.timing(filled, { toValue: progress, easing, ...movement(300) }).start();
  }, [filled, progress]);

  const rounded = { borderRadius: constainerBR };
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Progress Indicator. Indicates the progress"
      aria-valuemin={0}
      aria-valuemax={progressPoints}
      aria-valuenow={Math.min(currentPoint, progressPoints)}
      style={[
        rounded,
        { height: constainerH, padding: constainerP, backgroundColor: constainerBG },
      ]}
    >
      <View
        style={[styles.groove, rounded]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {width > 0 && (
          <Animated.View
            style={[
              styles.fill,
              rounded,
              {
                backgroundColor: progressBG,
                transform: [{ translateX: Animated.multiply(Animated.subtract(filled, 1), width) }],
              },
            ]}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The groove cuts off what lies outside it. At a share of 0.6 and a width of 200 the fill is
 * shifted by (0.6 - 1) * 200 = -80, so 120 stay visible. Since it is moved and not stretched, its
 * rounded end keeps its shape.
 */
const styles = StyleSheet.create({
  groove: { flex: 1, overflow: 'hidden' },
  fill: { flex: 1 },
});
