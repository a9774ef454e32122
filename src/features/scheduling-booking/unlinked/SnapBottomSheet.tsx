/*
 * Draws a panel pinned to the lower edge whose height moves between two given values. The parent
 * owns the raised state: a swipe or a press on the grip only reports the wished state through
 * onChange, and the sheet moves once the parent passes a new isRaised back.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { SwipeContainerView } from '@/components/overlays/SwipeContainerView';
import { TouchableView } from '@/foundation/primitives';
import { movement } from '@/foundation/theme/motion';
import { Theme } from '@/foundation/theme/Theme';

interface SnapBottomSheetProps {
  /** In points: lowered, and raised. */
  snapPoints: [low: number, high: number];
  isRaised: boolean;
  onChange: (isRaised: boolean) => void;
  /** Fills the sheet. */
  children: ReactNode;
}

/** A sheet that always shows something above the lower edge, and more of it when it is pulled up. */
export function SnapBottomSheet({
  snapPoints: [low, high],
  isRaised,
  onChange,
  children,
}: SnapBottomSheetProps) {
  const target = isRaised ? high : low;
  // Created once and already at the target, so the sheet appears in place instead of growing from
  // zero.
  const [height] = useState(() => new Animated.Value(target));
  // Depends on the number, not on the snapPoints array, so a new array with equal values starts
  // nothing. useNativeDriver comes after the spread to have the last word: the native driver
  // cannot animate height.
  useEffect(() => {
    Animated.timing(height, {
      toValue: target,
      easing: Easing.out(Easing.cubic),
      ...movement(250),
      useNativeDriver: false,
    }).start();
  }, [height, target]);

  return (
    <Animated.View style={[styles.sheet, { height }]}>
      <SwipeContainerView
        flex={1}
        onSwipeUp={isRaised ? undefined : () => onChange(true)}
        onSwipeDown={isRaised ? () => onChange(false) : undefined}
      >
        <TouchableView
          accessibilityRole="button"
          accessibilityLabel={isRaised ? 'Show the map' : 'Show the times'}
          accessibilityState={{ expanded: isRaised }}
          aria-expanded={isRaised}
          style={styles.grip}
          onPress={() => onChange(!isRaised)}
        >
          <View style={styles.bar} />
        </TouchableView>
        {children}
      </SwipeContainerView>
    </Animated.View>
  );
}

/**
 * The bar is 96 - 2 × 18 = 60 wide inside a grip whose 44 points of height take the press.
 */
const styles = StyleSheet.create({
  sheet: { position: 'absolute', left: 0, right: 0, bottom: 0, maxHeight: '100%' },
  grip: { alignSelf: 'center', width: 96, height: 44, justifyContent: 'center' },
  bar: {
    height: 6,
    marginHorizontal: 18,
    borderRadius: 3,
    backgroundColor: Theme.colors.common.stongGray,
  },
});
