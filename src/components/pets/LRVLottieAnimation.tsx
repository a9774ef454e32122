import type { FC } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface LRVLottieAnimationProps {
  source: string | object;
  style?: StyleProp<ViewStyle>;
}

/** Plays an animation once, then is gone. */
export const LRVLottieAnimation: FC<LRVLottieAnimationProps> = () => null;
