/*
 * Draws a rounded bar that is a button and not an input: a tap opens the hospital finder. The
 * finder learns of Home in two ways, from the scheduling slice and from the route parameters.
 */
import { StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';
import { useAppDispatch } from '@/store';
import { setScreenForAddNewPetClose } from '@/store/scheduling/slice';

/** The way to the hospital finder. */
export function FindBar() {
  const dispatch = useAppDispatch();
  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel="Find a Lorvane near you"
      accessibilityHint="Tap here to find a Lorvane near you"
      testID={tID('home/findlocation-btn')}
      style={styles.bar}
      onPress={() => {
        // Dispatched before the navigation, so the store already holds `Home` when the finder
        // renders.
        dispatch(setScreenForAddNewPetClose('Home'));
        goTo('FindNearByLocation', { referer: 'loggedInUser', navigateTo: 'Home', from: 'Home' });
      }}
    >
      <Icon
        source={IconAssets.map_Pin}
        size={22}
        accessible={false}
        testID={tID('home/header/lorvane-logo')}
      />
      <TextView
        size={15}
        flex-s={1}
        font={Theme.fonts.PoppinsMedium}
        color={Theme.colors.text.darkGray}
      >
        Find a Lorvane near you
      </TextView>
    </TouchableView>
  );
}

/**
 * The radius of 24 is half the minimum height of 48, which makes the ends half circles. Larger
 * text can make the bar taller, and then the ends get a straight part between their corners.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 48,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: Theme.colors.common.shadowGrayBorder,
  },
});
