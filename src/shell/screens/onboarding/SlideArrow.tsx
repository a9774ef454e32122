/*
 * Draws one arrow of the onboarding and moves it in or out sideways as `isShown` changes. It stays
 * mounted while away, which lets it animate both ways, and is disabled then.
 */
import { useEffect, useState } from 'react';
import { Animated, Image, Pressable, StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { movement } from '@/foundation/theme/motion';
import { tID } from '@/foundation/theme/scaling';

/**
 * `away` is signed: the left arrow leaves to the left, the right one to the right. The button is
 * 50 wide and the controls row has a padding of 8, so 60 takes it past the edge.
 */
const KINDS = {
  prev: { icon: IconAssets.onBoarding_left, hint: 'Tap to go to previous slide', away: -60 },
  next: { icon: IconAssets.onBoarding_right, hint: 'Tap to go to next slide', away: 60 },
};

interface SlideArrowProps {
  kind: keyof typeof KINDS;
  /** Where there is no slide to go to, the arrow leaves the screen. */
  isShown: boolean;
  onPress: () => void;
}

export function SlideArrow({ kind, isShown, onPress }: SlideArrowProps) {
  const { icon, hint, away } = KINDS[kind];
  // Starts at its resting place, so an arrow that is hidden at first, like the left one on the
  // first slide, isn't seen leaving.
  const [offset] = useState(() => new Animated.Value(isShown ? 0 : away));

  useEffect(() => {
    Animated.timing(offset, { toValue: isShown ? 0 : away, ...movement(300) }).start();
  }, [offset, isShown, away]);

  return (
    <Animated.View style={{ transform: [{ translateX: offset }] }}>
      <Pressable
        style={styles.target}
        onPress={onPress}
        disabled={!isShown}
        accessibilityRole="button"
        accessibilityLabel={hint}
        accessibilityHint={hint}
        testID={tID(`onboarding/${kind}Btn`)}
      >
        <Image
          source={icon}
          style={styles.icon}
          accessible={false}
          testID={tID(`onboarding/${kind}Image`)}
        />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  target: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 32, height: 32 },
});
