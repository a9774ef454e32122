import { useMemo } from 'react';
import { PanResponder, View, type ViewProps } from 'react-native';

interface SwipeContainerViewProps extends ViewProps {
  onSwipeDown?: () => void;
  flex?: number;
}

/** A box that notices a quick swipe down. Inside a modal it must stand within that. */
export function SwipeContainerView({
  onSwipeDown,
  flex,
  style,
  ...others
}: SwipeContainerViewProps) {
  const responder = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 10 && dy > Math.abs(dx),
        onPanResponderRelease: (_, { dx, vy }) => {
          if (vy > 0.3 && Math.abs(dx) < 100) onSwipeDown?.();
        },
      }),
    [onSwipeDown],
  );

  return <View {...others} style={[{ flex }, style]} {...responder.panHandlers} />;
}
