import { useMemo } from 'react';
import { PanResponder, View, type ViewProps } from 'react-native';

interface SwipeContainerViewProps extends ViewProps {
  onSwipeDown?: () => void;
  onSwipeUp?: () => void;
  /** A pull down counts by its length alone, however slow. */
  distance?: number;
  flex?: number;
}

/** A box that notices a quick swipe. For swipes in a modal it has to stand inside that modal. */
export function SwipeContainerView({
  onSwipeDown,
  onSwipeUp,
  distance,
  flex,
  style,
  ...others
}: SwipeContainerViewProps) {
  const responder = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dx, dy }) =>
          Boolean(dy > 0 ? onSwipeDown : onSwipeUp) && Math.abs(dy) > Math.max(10, Math.abs(dx)),
        onPanResponderRelease: (_, { dx, dy, vy }) => {
          if (Math.abs(dx) >= 100) return;
          if (distance ? dy > distance : vy > 0.3) onSwipeDown?.();
          if (vy < -0.3) onSwipeUp?.();
        },
      }),
    [onSwipeDown, onSwipeUp, distance],
  );

  return <View {...others} style={[{ flex }, style]} {...responder.panHandlers} />;
}
