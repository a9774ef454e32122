import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { movement } from '@/foundation/theme/motion';

/** The style of a sheet that comes from so far below its place, or above it, when it is mounted. */
export function useSlideIn(from: number) {
  const [offset] = useState(() => new Animated.Value(from));
  useEffect(() => {
    const easing = Easing.out(Easing.cubic);
    Animated.timing(offset, { toValue: 0, easing, ...movement(300) }).start();
  }, [offset]);
  return { transform: [{ translateY: offset }] };
}
