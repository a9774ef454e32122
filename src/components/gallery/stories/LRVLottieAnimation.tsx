/*
 * Shows one animation that can be started again by a button, then every entry of the
 * LottieAnimations table, each looping at a speed of 0.7.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LottieAnimations } from '@/components/assets/LottieAnimations';
import { LottiePlayer } from '@/components/core/LottiePlayer';
import { LRVButton } from '@/components/core/LRVButton';
import { LRVLottieAnimation } from '@/components/core/LRVLottieAnimation';
import { TextView } from '@/foundation/primitives';

export function Once() {
  // The counter is the key of the animation. A press changes it from 1 to 2, so React drops the
  // old instance and mounts a new one; with a fixed key the same instance would stay in place.
  const [times, setTimes] = useState(1);
  return (
    <View style={{ gap: 8 }}>
      <View style={{ height: 200 }}>
        <LRVLottieAnimation
          key={times}
          source={LottieAnimations.pet_details_lottie}
          style={{ flex: 1 }}
        />
      </View>
      <LRVButton type="bordered" title="Again" onPress={() => setTimes(times + 1)} />
    </View>
  );
}

/**
 * The entries come straight from the table, so an animation added there appears here too.
 */
export const All = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
    {Object.entries(LottieAnimations).map(([name, source]) => (
      <View key={name} style={{ width: 130 }}>
        <LottiePlayer source={source} loop speed={0.7} style={{ height: 130 }} />
        <TextView>{name}</TextView>
      </View>
    ))}
  </View>
);
