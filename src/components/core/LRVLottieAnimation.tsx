import { memo, useState } from 'react';
import { wantsLessMotion } from '@/foundation/theme/motion';
import { LottiePlayer, type LottiePlayerProps } from './LottiePlayer';

/** Plays an animation once, then is gone until it is mounted anew. No caller hears of its end. */
export const LRVLottieAnimation = memo(function LRVLottieAnimation({
  source,
  style,
}: Pick<LottiePlayerProps, 'source' | 'style'>) {
  const [isPlaying, setIsPlaying] = useState(!wantsLessMotion());
  return (
    isPlaying && (
      <LottiePlayer
        source={source}
        speed={0.6}
        cover
        style={style}
        onFinish={() => setIsPlaying(false)}
      />
    )
  );
});
