import { memo, useState } from 'react';
import { LottiePlayer, type LottiePlayerProps } from '@/components/core/LottiePlayer';
import { wantsLessMotion } from '@/foundation/theme/motion';

/** Plays an animation once, then is gone until it is mounted anew. Nobody is told. */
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
