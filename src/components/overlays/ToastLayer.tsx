/*
 * Draws the current toast at the top or bottom edge of the window. The toast is shared state
 * behind `useToast`, so a page and each open modal can have a layer of their own. No timer runs
 * here; a swipe up or down or a press on the action ends the toast through `hideToast`.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardOpen } from '@/components/inputs/useKeyboardOpen';
import { TextView, TouchableView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import { hideToast, useToast, type Toast } from './showToast';
import { SwipeContainerView } from './SwipeContainerView';
import { TopLayer } from './TopLayer';
import { useSlideIn } from './useSlideIn';

/** Draws the toast over what it stands beside. */
export function ToastLayer() {
  const toast = useToast();
  // The overlay of `TopLayer` is mounted only while there is something to show.
  if (!toast) return null;
  return (
    <TopLayer>
      <View style={styles.layer}>
        <Band key={toast.text} {...toast} />
      </View>
    </TopLayer>
  );
}

/**
 * Keyed by its text: a toast with another text is mounted anew and slides in, one with the same
 * text keeps the band that stands.
 */
function Band({ text, position, action }: Toast) {
  const { top, bottom } = useSafeAreaInsets();
  const isKeyboardOpen = useKeyboardOpen();
  // An open keyboard would cover the bottom edge, so it overrules `position`.
  const isAbove = position === 'top' || isKeyboardOpen;
  // The sign has to match the edge, so that the band comes in from outside the window. At rest it
  // keeps clear of the insets: a top inset of 59 is used as it is, one of 20 becomes 40.
  const slideIn = useSlideIn(isAbove ? -100 : 100);

  return (
    <Animated.View
      style={[
        styles.place,
        isAbove ? { top: Math.max(40, top) } : { bottom: Math.max(20, bottom) },
        slideIn,
      ]}
    >
      <SwipeContainerView onSwipeUp={hideToast} onSwipeDown={hideToast} style={styles.band}>
        <TextView size={12} flex-s={1} color={Theme.colors.text.yellow}>
          {text}
        </TextView>
        {action && (
          <TouchableView
            accessibilityRole="button"
            style={styles.action}
            onPress={() => {
              // Hidden first, because the action may show a toast of its own, which would
              // otherwise be taken away at once.
              hideToast();
              action.onPress();
            }}
          >
            <TextView size={14} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.white}>
              {action.title}
            </TextView>
          </TouchableView>
        )}
      </SwipeContainerView>
    </Animated.View>
  );
}

/**
 * The layer fills the window, and `box-none` lets touches beside the band through to what lies
 * below.
 */
const styles = StyleSheet.create({
  // A toast comes from outside the window; a page must not scroll there.
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  place: { position: 'absolute', left: 0, right: 0 },
  band: {
    minHeight: 58,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 20,
    paddingVertical: 8,
    backgroundColor: Theme.colors.background.black,
  },
  action: { minHeight: 44, justifyContent: 'center', marginLeft: 'auto' },
});
