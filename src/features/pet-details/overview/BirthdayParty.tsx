import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { LottieAnimations } from '@/components/assets/LottieAnimations';
import { LRVLottieAnimation } from '@/components/core/LRVLottieAnimation';

/** The pets whose party was shown: the page begins anew each time that somebody comes back to the pet. */
const celebrated = new Set<string>();

/** Balloons over the photo of a pet that has its birthday. */
export function BirthdayParty({ petId }: { petId: string }) {
  const { width, height } = useWindowDimensions();
  const [isInvited] = useState(!celebrated.has(petId));
  useEffect(() => void celebrated.add(petId), [petId]);

  return (
    isInvited && (
      <LRVLottieAnimation
        source={LottieAnimations.pet_details_lottie}
        style={[styles.party, { width, height: height / 2 }]}
      />
    )
  );
}

const styles = StyleSheet.create({ party: { position: 'absolute', top: 0 } });
