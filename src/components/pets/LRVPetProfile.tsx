/*
 * Draws the cover and the tab bar above a pet's pages, from the state of the tab navigator. A tab
 * puts its buttons, name, age and photo into its route's `action` parameter; the bar reads them
 * from there and passes them to `PetCover`. Presses go the other way, as events to the navigator
 * that a screen may stop. Nothing is kept here, so the cover changes whenever the routes or their
 * parameters do.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { HeaderButton, HeaderParams } from '@/components/contracts';
import { IconButton } from '@/components/core/IconButton';
import { ContainerView, TextView, TouchableView } from '@/foundation/primitives';
import { pxToPercent, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goBack, goTo, type RouteName } from '@/navigation';
import { PetCover } from './PetCover';

/** The cover of a pet's details, which the focused tab fills through its `action`, and the tabs. */
export function LRVPetProfile({ state, descriptors, navigation }: MaterialTopTabBarProps) {
  // Keeps the cover's buttons clear of the status bar: an inset above 20 is used as it is, a
  // smaller one gets 12 more. So 47 stays 47, 20 becomes 32 and 0 becomes 12.
  const { top } = useSafeAreaInsets();
  const focused = state.routes[state.index];
  const { tabBarStyle } = descriptors[focused.key].options;
  // A focused tab can hide the bar with `display: 'none'`, and the cover goes with it. The style
  // may be an array or nested, so it is flattened before it is read.
  if (StyleSheet.flatten(tabBarStyle)?.display === 'none') return null;
  // Until a tab that opens for the first time has filled the cover, it stays as it was.
  const filled = [focused, ...state.routes].find((route) => actionOf(route));
  // The focused route stands first in the search, so its own `action` wins; failing that, the
  // first one in tab order is used. When no route has any, all five values are undefined and the
  // cover has no name, photo or buttons.
  const { left, right, name, age, petImage } = (filled && actionOf(filled)) ?? {};

  const press = (route: typeof focused) => {
    // The event goes out before the tab changes, because a listener on the screen may call
    // `preventDefault` and keep the user where he is.
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (!event.defaultPrevented) navigation.navigate(route.name);
  };

  return (
    <>
      <PetCover
        photo={typeof petImage === 'string' ? { uri: petImage } : petImage}
        top={
          <ContainerView style={[styles.buttons, { paddingTop: top > 20 ? top : top + 12 }]}>
            <CoverButton button={left} side="left" />
            <CoverButton button={right} side="right" />
          </ContainerView>
        }
      >
        {name ? (
          <TextView
            font={Theme.fonts.PoppinsSemiBold}
            size={24}
            color={Theme.colors.text.white}
            testID={tID('petDetailstopnavText/Name')}
          >
            {name}
            {age && (
              <TextView
                size={24}
                color={Theme.colors.text.white}
                testID={tID('petDetailstopnavText/age')}
              >
                {`, ${age}`}
              </TextView>
            )}
          </TextView>
        ) : null}
      </PetCover>
      <ContainerView style={styles.tabs}>
        {state.routes.map((route, index) => {
          const { options } = descriptors[route.key];
          const { tabBarLabel, title: pageTitle = route.name } = options;
          // `tabBarLabel` counts only when it is a string, as React Navigation also allows a
          // function there. Otherwise the title is used, and without a title the route's name.
          const title = typeof tabBarLabel === 'string' ? tabBarLabel : pageTitle;
          const label = options.tabBarAccessibilityLabel ?? title;
          // Comparing by identity works because `focused` was taken from this same array.
          const isFocused = route === focused;
          const isLast = index === state.routes.length - 1;
          return (
            <TouchableView
              key={route.key}
              accessibilityRole="button"
              accessibilityLabel={label}
              accessibilityHint={`Tab here to navigate ${label}`}
              accessibilityState={{ selected: isFocused }}
              aria-pressed={isFocused}
              activeOpacity={1}
              onPress={() => press(route)}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
              testID={options.tabBarButtonTestID ?? `petDetailstopnav/${index}`}
              style={[styles.tab, isFocused && styles.focused, isLast && styles.last]}
            >
              <TextView
                font={Theme.fonts.PoppinsMedium}
                size={15}
                align="center"
                color={isFocused ? Theme.colors.text.deepOrange : Theme.colors.text.secondary}
                testID={options.tabBarButtonTestID ?? `petDetailstopnavText/${index}`}
              >
                {title}
              </TextView>
            </TouchableView>
          );
        })}
      </ContainerView>
    </>
  );
}

/**
 * The cast checks nothing at run time. A route opened without parameters yields undefined, which
 * the search for a filled cover passes over.
 */
const actionOf = ({ params }: { params?: object }) => (params as HeaderParams)?.action;

/** An empty place while the tab has named no button. */
function CoverButton({ button, side }: { button?: HeaderButton; side: 'left' | 'right' }) {
  // A button needs both an icon and a target. The empty view still counts as a child of the row:
  // with `space-between`, a right button on its own would otherwise move to the left edge.
  if (!button?.icon || !button.goTo) return <ContainerView h={44} />;
  const target = button.goTo;
  const follow = () => {
    // A function is called as it is, 'back' leaves the page, and any other string is taken for a
    // route name. The cast means that a misspelt name is not noticed by the compiler.
    if (typeof target === 'function') target();
    else if (target === 'back') goBack();
    else goTo(target as RouteName, { screenFrom: 'ViewPet' });
  };
  // Without a label the target string is read out instead. A function offers no such text, so only
  // `label` can name its button.
  const name = button.label ?? (typeof target === 'string' ? target : '');
  return (
    <IconButton
      icon={button.icon}
      size={24}
      accessibilityLabel={name}
      accessibilityHint={button.hint ?? `Tap here to navigate ${name}`}
      onPress={follow}
      testID={button.testId}
      iconTestID={tID(`petprofile/navigation/${side}/icn`)}
      style={styles.button}
    />
  );
}

/**
 * Each tab has a bottom border of 3, drawn in the background colour until the tab is focused.
 * Focus changes only the colour, so the titles do not shift.
 */
const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: pxToPercent(8),
  },
  // Stands out from any photo.
  button: { borderRadius: 22, backgroundColor: Theme.colors.background.secondary },
  tabs: {
    flexDirection: 'row',
    backgroundColor: Theme.colors.background.secondary,
    boxShadow: '0 4px 6px rgba(0, 0, 0, 0.1)',
    zIndex: 1,
  },
  tab: {
    flex: 1,
    minHeight: 48,
    justifyContent: 'center',
    borderBottomWidth: 3,
    borderBottomColor: Theme.colors.background.secondary,
    borderRightWidth: 2,
    borderRightColor: Theme.colors.common.gray,
  },
  last: { borderRightWidth: 0.5 },
  focused: { borderBottomColor: Theme.colors.text.deepOrange },
});
