import { useMemo } from 'react';
import { PanResponder, View, type ViewProps } from 'react-native';

interface SwipeContainerViewProps extends ViewProps {
  onSwipeDown?: () => void;
  onSwipeUp?: () => void;
  flex?: number;
}

/** A box that notices a quick swipe. Inside a modal it must stand within that. */
export function SwipeContainerView({
  onSwipeDown,
  onSwipeUp,
  flex,
  style,
  ...others
}: SwipeContainerViewProps) {
  const responder = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dx, dy }) =>
          Boolean(dy > 0 ? onSwipeDown : onSwipeUp) && Math.abs(dy) > Math.max(10, Math.abs(dx)),
        onPanResponderRelease: (_, { dx, vy }) => {
          if (Math.abs(dx) >= 100) return;
          if (vy > 0.3) onSwipeDown?.();
          if (vy < -0.3) onSwipeUp?.();
        },
      }),
    [onSwipeDown, onSwipeUp],
  );

  return <View {...others} style={[{ flex }, style]} {...responder.panHandlers} />;
}
