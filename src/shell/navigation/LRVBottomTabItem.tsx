/*
 * Draws the bottom bar and decides what a press on it does. The navigator hands in its state and
 * the options of each route; the icons, the analytics tag and the restart rule come from TABS by
 * route name. A press is first reported and emitted as an event, then it opens the running visit,
 * starts the tabs over, leaves a held page or simply switches. The store is read at the moment of
 * the press, so the bar doesn't render again when those values change.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconAssets } from '@/components/assets';
import { useKeyboardOpen } from '@/components/inputs/useKeyboardOpen';
import { fireAnalyticEvent } from '@/foundation/analytics';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { getTabBarEdge } from '@/foundation/theme/platformLayout';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, leaveTo, startOver } from '@/navigation';
import { TAB_STACKS, type TabName } from '@/navigation/routes';
import { store } from '@/store';
import { isVisitRunning } from '@/store/virtual-visit/roomSlice';

interface Tab {
  /**
   * Images bundled with the app are numbers in React Native, hence the type.
   */
  icon: number;
  activeIcon: number;
  /**
   * The tags don't follow the route names: ChatStack reports Dashboard_Records_Click and
   * ProfileStack Dashboard_Shop_Click.
   */
  tag: AnalyticsTag;
  /** A press starts every tab over, instead of only switching. */
  restarts?: boolean;
}

/**
 * Needs an entry for every route of the navigator: both the drawing and the press destructure the
 * entry, which throws when there is none. The loose key type means the compiler won't point out a
 * missing one.
 */
const TABS: Record<string, Tab> = {
  PetStack: {
    icon: IconAssets.ic_paw,
    activeIcon: IconAssets.ic_paw_active,
    tag: 'Dashboard_Nav_Click',
    restarts: true,
  },
  ScheduleStack: {
    icon: IconAssets.ic_calendar,
    activeIcon: IconAssets.ic_calendar_active,
    tag: 'Dashboard_Appointments_Click',
    restarts: true,
  },
  ChatStack: {
    icon: IconAssets.ic_caretalk,
    activeIcon: IconAssets.ic_caretalk_active,
    tag: 'Dashboard_Records_Click',
  },
  ProfileStack: {
    icon: IconAssets.ic_profile,
    activeIcon: IconAssets.ic_profile_active,
    tag: 'Dashboard_Shop_Click',
  },
};

/** The floating bar with the four tabs. */
export function LRVBottomTabItem({ state, descriptors, navigation }: BottomTabBarProps) {
  const { bottom } = useSafeAreaInsets();
  // The same object as in state.routes, so the comparisons by identity below hold.
  const focused = state.routes[state.index];
  // Above Android's keyboard the bar would cover the field that is typed into.
  const isTyping = useKeyboardOpen();
  // The option may be an object, a list, false or not set at all; flattening leaves one plain
  // object or undefined to look into.
  const barStyle = StyleSheet.flatten(descriptors[focused.key].options.tabBarStyle);

  // Has to stay below the hooks, which must run in the same order in each render.
  if (isTyping || (barStyle && 'display' in barStyle && barStyle.display === 'none')) return null;

  // The order of the branches matters: a running visit comes before the restart, and a restart
  // before the plain switch. Pressing ChatStack or ProfileStack while it is in front therefore
  // changes no page.
  const press = (route: (typeof state.routes)[number]) => {
    const { restarts, tag } = TABS[route.name];
    fireAnalyticEvent(tag);
    // Custom bars have to emit this themselves for listeners to hear of a press. Whether a
    // listener prevented it counts only for the plain switch in the last branch.
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: route.key,
      canPreventDefault: true,
      // A phone's stack would go back to its first page by itself, over whatever is unfinished.
      data: { behavior: { scrollToTop: false, popToTop: false } },
    });
    // ScheduleStack would otherwise start over; during a visit its press leads to the visit's page
    // instead.
    if (route.name === 'ScheduleStack' && isVisitRunning(store.getState())) {
      goTo('VirtualVisitLandingScreen');
    } else if (restarts) {
      // For a page that sends, its own tab is a way out like any other.
      const held = route === focused && store.getState().APP_REDUCER.HELD;
      // HELD matters only when the tab in front is pressed again. With 'all' the press does
      // nothing, with another set value it leaves for the first page of that tab, and without one
      // the tab starts over.
      if (held === 'all') return;
      if (held) leaveTo(TAB_STACKS[route.name as TabName][0].name);
      else startOver(route.name as TabName);
    } else if (route !== focused && !defaultPrevented) {
      navigation.navigate(route.name);
    }
  };

  // The wrapper takes no touches itself, so the page beside the floating bar can still be pressed.
  return (
    <View pointerEvents="box-none">
      <View style={[styles.bar, { bottom: getTabBarEdge(bottom) }]}>
        {state.routes.map((route, index) => {
          const { tabBarButtonTestID, tabBarAccessibilityLabel: label } =
            descriptors[route.key].options;
          const isFocused = route === focused;
          const { icon, activeIcon } = TABS[route.name];
          return (
            <Pressable
              key={route.key}
              style={({ pressed }) => [
                styles.item,
                isFocused && styles.focused,
                pressed && styles.pressed,
              ]}
              onPress={() => press(route)}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
              accessibilityRole="button"
              accessibilityState={{ selected: isFocused }}
              {...{ 'aria-current': isFocused ? 'page' : undefined }}
              accessibilityLabel={label}
              accessibilityHint={label}
              testID={tabBarButtonTestID ?? `bottomnav/${index}`}
            >
              <Image
                source={isFocused ? activeIcon : icon}
                style={styles.icon}
                resizeMode="contain"
                testID={`bottomnav/image/${index}`}
              />
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The height of 84 is an item's 64 plus twice the padding of 10. Four items of 78 with three gaps
 * of 4 need 324: a window of 390 leaves about 346 inside the bar, while one of 360 leaves about
 * 318, so there the items shrink a little.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 1,
    width: '94%',
    maxWidth: 480,
    height: 84,
    padding: 10,
    borderRadius: 32,
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 4,
    backgroundColor: Theme.colors.common.bottomTabColor,
  },
  item: {
    flexShrink: 1,
    width: 78,
    height: 64,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Theme.colors.text.white,
  },
  focused: { backgroundColor: Theme.colors.background.orange },
  pressed: { opacity: 0.7 },
  icon: { width: 36, height: 36 },
});
