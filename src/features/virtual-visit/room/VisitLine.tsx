/*
 * Draws a bar that leads back to a running visit. The name of the focused route decides whether it
 * appears: each navigation state event makes React read that name again, and the bar renders
 * nothing while it belongs to one of the visit's own pages.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, navigationRef } from '@/navigation';

const OWN_PAGES = ['VirtualVisitLandingScreen', 'VirtualVisitChat'];

/** A line above every page but the visit's own. It reminds the client of the camera, and leads back. */
export function VisitLine() {
  const { top } = useSafeAreaInsets();
  const page = useSyncExternalStore(followPages, pageInFront);
  // With no current route the name is undefined, so the line is shown.
  if (page && OWN_PAGES.includes(page)) return null;

  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityHint="Tap to return to your visit"
      testID={tID('virtualVisit/running')}
      style={[styles.line, { marginTop: top }]}
      onPress={() => goTo('VirtualVisitLandingScreen')}
    >
      <TextView size={14} font={Theme.fonts.PoppinsSemiBold} color={Theme.colors.text.white}>
        Your visit is running
      </TextView>
    </TouchableView>
  );
}

/**
 * Stands outside the component to keep one identity: a function made anew on each render would
 * make React subscribe again each time.
 */
const followPages = (listener: () => void) => navigationRef.addListener('state', listener);
const pageInFront = () => navigationRef.getCurrentRoute()?.name;

const styles = StyleSheet.create({
  line: {
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Theme.colors.common.blue,
  },
});
