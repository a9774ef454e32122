import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LottieAnimations } from '@/components/assets/LottieAnimations';
import { LRVLottieAnimation } from '@/components/core/LRVLottieAnimation';
import { useAppSelector } from '@/store';

/** The page mounts anew after each look at a pet; the party is once. */
let isOver = false;

/** Confetti over the page while a pet has its birthday. */
export function BirthdayLayer() {
  const hasBirthday = useAppSelector((state) =>
    state.HOME_REDUCER.AllPetList.some((pet) => pet.eligibleBirthdayWish),
  );
  const [isInvited] = useState(!isOver);
  useEffect(() => {
    if (hasBirthday) isOver = true;
  }, [hasBirthday]);

  return (
    hasBirthday &&
    isInvited && (
      <LRVLottieAnimation
        source={LottieAnimations.pet_dashboard_lottie}
        style={StyleSheet.absoluteFill}
      />
    )
  );
}
