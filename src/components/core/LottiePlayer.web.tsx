import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { wantsLessMotion } from '@/foundation/theme/motion';
import type { LottiePlayerProps } from './LottiePlayer';

/** The phones' player has an engine of its own for browsers, which never tells that it has finished. */
export function LottiePlayer({
  source,
  loop = false,
  speed = 1,
  cover,
  onFinish,
  accessibilityLabel,
  style,
}: LottiePlayerProps) {
  const box = useRef<HTMLDivElement>(null);
  const finish = useRef(onFinish);
  useEffect(() => {
    finish.current = onFinish;
  });

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isGone = false;
    // Pages stay mounted below others: an animation that nobody sees waits until it is seen again.
    const sight = new IntersectionObserver((changes) => {
      if (changes.at(-1)?.isIntersecting) animation?.play();
      else animation?.pause();
    });
    import('lottie-web/build/player/lottie_light').then(
      ({ default: lottie }) => {
        if (isGone) return;
        animation = lottie.loadAnimation({
          container: box.current!,
          // The engine writes into what it plays.
          animationData: structuredClone(source),
          loop,
          autoplay: false,
          rendererSettings: { preserveAspectRatio: cover ? 'xMidYMid slice' : 'xMidYMid meet' },
        });
        animation.setSpeed(speed);
        if (wantsLessMotion()) animation.goToAndStop(animation.totalFrames - 1, true);
        else sight.observe(box.current!);
        animation.addEventListener('complete', () => finish.current?.());
      },
      () => finish.current?.(),
    );
    return () => {
      isGone = true;
      sight.disconnect();
      animation?.destroy();
    };
  }, [source, loop, speed, cover]);

  return (
    <View
      role={accessibilityLabel ? 'img' : undefined}
      accessibilityLabel={accessibilityLabel}
      aria-hidden={!accessibilityLabel}
      style={[style, { pointerEvents: 'none' }]}
    >
      <div ref={box} style={{ width: '100%', height: '100%' }} />
    </View>
  );
}
