/*
 * Shows the dots at fixed scroll positions, without a list that scrolls.
 */
import { useState } from 'react';
import { Animated, useWindowDimensions, View } from 'react-native';
import { LRVDotAnimatedController } from '@/components/core/LRVDotAnimatedController';
import { Theme } from '@/foundation/theme/Theme';

/**
 * `slide` counts screen widths: at a width of 400, 1.5 becomes an offset of 600, halfway between
 * two slides.
 */
const At = ({ slide }: { slide: number }) => {
  const { width } = useWindowDimensions();
  // Created in the initializer, so renders share one value.
  const [scrollX] = useState(() => new Animated.Value(slide * width));
  return (
    <View style={{ padding: 12, backgroundColor: Theme.colors.common.blue }}>
      <LRVDotAnimatedController scrollX={scrollX} slideCount={5} />
    </View>
  );
};

export const FirstSlide = () => <At slide={0} />;

export const BetweenTwoSlides = () => <At slide={1.5} />;
