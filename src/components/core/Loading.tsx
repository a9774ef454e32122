import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useShimmer } from './useShimmer';

interface LoadingProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A shimmering picture of what is to come, drawn by its caller. */
export const Loading = ({ style, children }: LoadingProps) => (
  <Animated.View
    accessible
    aria-busy
    accessibilityRole="progressbar"
    accessibilityLabel="Loading"
    style={[style, useShimmer()]}
  >
    {children}
  </Animated.View>
);
