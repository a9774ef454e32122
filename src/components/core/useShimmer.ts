import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { movement, wantsLessMotion } from '@/foundation/theme/motion';

/** The style of something that fades and returns for as long as it is there. */
export function useShimmer() {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (wantsLessMotion()) return;
    const fadeTo = (toValue: number) => Animated.timing(opacity, { toValue, ...movement(700) });
    const loop = Animated.loop(Animated.sequence([fadeTo(0.4), fadeTo(1)]));
    loop.start();
    return () => loop.stop();
  }, [opacity]);
  return { opacity };
}
