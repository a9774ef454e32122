/*
 * Builds a swipeable tab navigator from the table APPOINTMENT_TABS. The table is turned into
 * screens once, when the module loads; a render only works out the bar's measures from the
 * window's width and passes them on as options. For each route hidesTabBar decides whether the bar
 * is drawn, and each page is wrapped in a TopTabScene.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { lazyView } from '@/components/core/lazyView';
import { screens as appointments } from '@/features/appointments/screens';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { wantsLessMotion } from '@/foundation/theme/motion';
import { Theme } from '@/foundation/theme/Theme';
import { APPOINTMENT_TABS, type RouteParams } from '@/navigation/routes';
import { hidesTabBar } from './hidesTabBar';
import { TopTabScene } from './TopTabScene';

const Tab = createMaterialTopTabNavigator<RouteParams>();

/**
 * A row without a component of its own uses its name to find the screen. The lazy views are made
 * out here because a new component type in each render would remount the pages and lose their
 * state.
 */
const tabs = APPOINTMENT_TABS.map(({ name, component = name, title }) => ({
  name,
  component: lazyView(appointments[component]),
  options: { title, tabBarAccessibilityLabel: title },
}));

/** The lists of all pets' visits: those to come, those to make, those that were. */
export default function AppointmentStack() {
  const { width } = useWindowDimensions();
  /** As wide as the lists below it. */
  const marginHorizontal = Math.max(20, (width - 600) / 2);
  // The margin is at least 20 and grows once the window is wider than 640: a width of 390 gives
  // 20, a width of 1000 gives 200 and so a bar of 600. The tabs share what is left inside the
  // border: at 390 that is 390 - 2 * 21 = 348, or 116 each for three tabs.
  const barStyle = [styles.bar, { marginHorizontal }];
  // Without a width of their own, the tabs' names would lie on one another at first.
  const tabWidth = (width - 2 * (marginHorizontal + BORDER)) / tabs.length;

  // Sent once per mount, not on each switch between the tabs. The void drops the call's result,
  // since an effect may return nothing but a cleanup function.
  useEffect(() => void fireAnalyticEvent('appointments_tab'), []);

  return (
    <Tab.Navigator
      screenOptions={({ route }) => ({
        // Else all tabs load and send their requests at once.
        lazy: true,
        animationEnabled: !wantsLessMotion(),
        tabBarActiveTintColor: Theme.colors.text.white,
        tabBarInactiveTintColor: Theme.colors.common.blue,
        tabBarPressOpacity: 1,
        tabBarPressColor: Theme.colors.background.transparent,
        tabBarStyle: hidesTabBar(route) ? { display: 'none' } : barStyle,
        tabBarItemStyle: [styles.tab, { width: tabWidth }],
        tabBarIndicatorStyle: styles.indicator,
        tabBarAllowFontScaling: false,
        tabBarLabelStyle: styles.label,
        sceneStyle: styles.page,
      })}
      screenLayout={({ children }) => <TopTabScene>{children}</TopTabScene>}
    >
      {tabs.map((tab) => (
        <Tab.Screen key={tab.name} {...tab} />
      ))}
    </Tab.Navigator>
  );
}

/**
 * Drawn by the bar and also subtracted in the tabs' width, so both stay in step when it changes.
 */
const BORDER = 1;

/**
 * The indicator is as high as the bar and so forms a filled pill behind the active label, not a
 * line below it; the bar's hidden overflow cuts it off at the round corners.
 */
const styles = StyleSheet.create({
  bar: {
    marginBottom: 8,
    borderWidth: BORDER,
    borderRadius: 24,
    borderColor: Theme.colors.common.skyBlue,
    backgroundColor: Theme.colors.background.secondary,
    overflow: 'hidden',
  },
  indicator: {
    height: '100%',
    borderRadius: 24,
    backgroundColor: Theme.colors.background.deepOrange,
  },
  tab: { paddingHorizontal: 0 },
  label: { fontFamily: Theme.fonts.PoppinsSemiBold, fontSize: 14, marginHorizontal: 0 },
  page: { backgroundColor: Theme.colors.background.secondary },
});
