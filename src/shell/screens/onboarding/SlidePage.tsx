/*
 * Lays out one slide at full screen width, with a picture above and a foot of fixed height for the
 * card below. The picture's scale is derived from the shared `scrollX`, so it moves with the
 * finger without a render. The heights exported here also place the arrows and dots in
 * OnboardingScreen, so a change to them moves both layouts.
 */
import type { ReactNode } from 'react';
import { Animated, Image, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconAssets } from '@/components/assets';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { SlideRecord } from './slides';

/** Room for the card at the foot of each slide, and for the arrows and dots above it. */
export const CARD_HEIGHT = 304;
/**
 * Kept free by the picture's bottom margin; OnboardingScreen puts its controls into that gap, at
 * CARD_HEIGHT plus the bottom inset.
 */
export const CONTROLS_HEIGHT = 50;

interface SlidePageProps {
  slide: SlideRecord;
  /**
   * Index of the slide, from 0. It must match the place in the scroll view, as the scale is worked
   * out from it.
   */
  position: number;
  /** How far all slides are scrolled. */
  scrollX: Animated.Value;
  /**
   * Without it no skip button is drawn.
   */
  onSkip?: () => void;
  /** Follows the description. */
  children?: ReactNode;
}

/** A picture that grows as its slide comes in, and a card that tells what it is about. */
export function SlidePage({ slide, position, scrollX, onSkip, children }: SlidePageProps) {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  // Full size when the slide is centred, 0.6 one slide away on either side. For position 2 and a
  // width of 400 the range is 400, 800, 1200, and an offset of 600 gives 0.8. Clamping keeps
  // slides farther off at 0.6; without it they would go on shrinking.
  const scale = scrollX.interpolate({
    inputRange: [position - 1, position, position + 1].map((place) => place * width),
    outputRange: [0.6, 1, 0.6],
    extrapolate: 'clamp',
  });

  return (
    <View style={[styles.page, { width, paddingTop: top + height / 22, paddingBottom: bottom }]}>
      <Animated.Image
        source={slide.image}
        resizeMode="contain"
        accessible={false}
        style={[styles.image, { width: 0.85 * width, transform: [{ scale }] }]}
        testID={tID('onboarding/headerImage')}
      />
      <View style={styles.foot}>
        <View style={styles.card} testID={tID(`onboarding/layoutContainer${position}`)}>
          {slide.heading && (
            <TextView
              size={24}
              align="center"
              font={Theme.fonts.GTWalsheimBold}
              color={Theme.colors.text.navyBold}
              accessibilityRole="header"
            >
              {slide.heading}
            </TextView>
          )}
          <TextView size={16} align="center" color={Theme.colors.text.secondary}>
            {slide.description}
          </TextView>
          {children}
        </View>
        {onSkip && (
          <Pressable
            style={styles.skip}
            onPress={onSkip}
            accessibilityRole="button"
            accessibilityLabel="Tap to skip"
            accessibilityHint="Tap to skip"
            testID={tID(`onboarding/skipBtn${position}`)}
          >
            <Image
              source={IconAssets.onBoarding_skip}
              style={styles.skipImage}
              accessible={false}
              testID={tID('onboarding/skipImage')}
            />
          </Pressable>
        )}
      </View>
    </View>
  );
}

/**
 * `minHeight: 0` allows the picture to give way on a low screen, since the foot keeps its height.
 */
const styles = StyleSheet.create({
  page: { height: '100%' },
  image: { flex: 1, minHeight: 0, alignSelf: 'center', marginBottom: CONTROLS_HEIGHT },
  foot: { height: CARD_HEIGHT, alignItems: 'center', paddingHorizontal: 16 },
  card: {
    width: '100%',
    maxWidth: 480,
    padding: 20,
    gap: 10,
    borderRadius: 24,
    backgroundColor: Theme.colors.background.secondary,
  },
  // At the same place on each slide, whatever its card tells.
  skip: {
    marginTop: 'auto',
    width: 90,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
  },
  skipImage: { width: 66, height: 24 },
});
