import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LottieAnimations } from '@/components/assets/LottieAnimations';
import { LRVLottieAnimation } from '@/components/core/LRVLottieAnimation';
import { useAppSelector } from '@/store';

/** The clients who have seen the confetti: the page mounts anew after each look at a pet. */
const celebrated = new Set<string>();

/** Confetti over the page while a pet has its birthday. */
export function BirthdayLayer() {
  const hasBirthday = useAppSelector((state) =>
    state.HOME_REDUCER.AllPetList.some((pet) => pet.eligibleBirthdayWish),
  );
  const clientId = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO?.ClientGuid) ?? '';
  const [isInvited] = useState(!celebrated.has(clientId));
  useEffect(() => {
    if (hasBirthday) celebrated.add(clientId);
  }, [hasBirthday, clientId]);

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
