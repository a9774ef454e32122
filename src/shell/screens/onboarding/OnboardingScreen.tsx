/*
 * Runs the introduction as a paged horizontal scroll view, with arrows and dots lying over it.
 * `scrollX` follows the finger and drives the background, pictures and dots, while `slide` changes
 * only when a swipe has come to rest or a button is tapped; arrows, announcements and view events
 * hang on `slide`. Consent is kept here too, and Continue resets the navigation to Login and marks
 * the onboarding as done.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ImageAssets } from '@/components/assets';
import { LRVDotAnimatedController } from '@/components/core/LRVDotAnimatedController';
import { useAnnouncedChange } from '@/components/core/useAnnouncement';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { wantsLessMotion } from '@/foundation/theme/motion';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppDispatch } from '@/store';
import { setOnboardinDone } from '@/store/app/persistSlice';
import { Agreement } from './Agreement';
import { SlideArrow } from './SlideArrow';
import { CARD_HEIGHT, CONTROLS_HEIGHT, SlidePage } from './SlidePage';
import { slides } from './slides';

const LAST = slides.length - 1;
/** After this long without a movement a swipe has come to rest; a browser never tells its end. */
const REST = 100;

/** Five slides on what the app does; the last asks for consent to the terms. */
export default function OnboardingScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [slide, setSlide] = useState(0);
  const [isAgreed, setIsAgreed] = useState(false);
  // The initializer runs once, so one Animated.Value serves the whole life of the screen and is
  // shared by the children that get it.
  const [scrollX] = useState(() => new Animated.Value(0));
  const list = useRef<ScrollView>(null);
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // The last slide has no heading, so its description is used there.
  useAnnouncedChange(slides[slide].heading ?? slides[slide].description);

  useEffect(() => {
    fireAnalyticEvent(slides[slide].viewTag);
  }, [slide]);

  // Each movement cancels the timer of the one before. With a width of 400, an offset of 790
  // rounds to slide 2 but is 10 away from 800, so it is still moving; at 800 the timer starts, and
  // 100 ms without a further movement makes 2 the current slide.
  useEffect(() => {
    const listener = scrollX.addListener(({ value }) => {
      clearTimeout(restTimer.current);
      const nearest = Math.round(value / width);
      // A list that stands between two slides is still moving.
      if (Math.abs(value - nearest * width) > 1) return;
      restTimer.current = setTimeout(() => setSlide(nearest), REST);
    });
    // A timer left running would set a slide worked out with the old width.
    return () => {
      clearTimeout(restTimer.current);
      scrollX.removeListener(listener);
    };
  }, [scrollX, width]);

  // A tablet that is turned stays at its slide.
  useEffect(() => {
    // Slide 2 stands at 800 when the width is 400 and at 1600 when it is 800. Only a new width may
    // trigger this: with `slide` as a dependency, the jump would cut off the animated scroll that
    // `show` has just started.
    list.current?.scrollTo({ x: slide * width, animated: false });
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [width]);

  const show = (position: number) => {
    // A pending timer from an earlier swipe would otherwise set the old slide again.
    clearTimeout(restTimer.current);
    list.current?.scrollTo({ x: position * width, animated: !wantsLessMotion() });
    // Set at once instead of at the end of the scroll, so that the arrows react to the tap.
    setSlide(position);
  };

  const goToPrevSlide = () => {
    setIsAgreed(false);
    show(slide - 1);
  };

  const onTapSkip = () => {
    fireAnalyticEvent(slides[slide].skipTag);
    show(LAST);
  };

  const ontapContinue = () => {
    fireAnalyticEvent('Onboarding_Screen5_ContinueClick');
    // The reset leaves Login as the only route, so going back doesn't lead to the slides.
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'Login' }] }));
    dispatch(setOnboardinDone(true));
  };

  // The background moves more slowly than the slides.
  const backgroundX = scrollX.interpolate({
    inputRange: [0, LAST * width],
    outputRange: [0, -1.2 * width],
    extrapolate: 'clamp',
  });

  // At a width of 400 the background is 880 wide and moves left by at most 480, so its last 400
  // still fill the screen on the last slide. Skip is missing from the last page, and from all
  // pages once that one is current. `box-none` lets swipes in the gaps between the controls
  // through to the slides.
  return (
    <View style={styles.screen}>
      <Animated.Image
        source={ImageAssets.backgroundOnboarding}
        resizeMode="stretch"
        accessible={false}
        style={[
          styles.background,
          { width: 2.2 * width, height, transform: [{ translateX: backgroundX }] },
        ]}
      />
      <Animated.ScrollView
        ref={list}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
          useNativeDriver: false,
        })}
        testID={tID('onboarding/flatlist')}
      >
        {slides.map((record, position) => (
          <SlidePage
            key={record.viewTag}
            slide={record}
            position={position}
            scrollX={scrollX}
            onSkip={[slide, position].includes(LAST) ? undefined : onTapSkip}
          >
            {position === LAST && (
              <Agreement isAgreed={isAgreed} onChange={setIsAgreed} onContinue={ontapContinue} />
            )}
          </SlidePage>
        ))}
      </Animated.ScrollView>
      <View style={[styles.controls, { bottom: CARD_HEIGHT + bottom }]} pointerEvents="box-none">
        <SlideArrow kind="prev" isShown={slide > 0} onPress={goToPrevSlide} />
        <View style={styles.dots}>
          <LRVDotAnimatedController scrollX={scrollX} slideCount={slides.length} />
        </View>
        <SlideArrow kind="next" isShown={slide < LAST} onPress={() => show(slide + 1)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: Theme.colors.common.shadowBlue },
  background: { position: 'absolute', top: 0, left: 0 },
  controls: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: CONTROLS_HEIGHT,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  dots: {
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: Theme.colors.background.blueBold,
  },
});
