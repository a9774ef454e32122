/*
 * Draws the top row of the home page: a pill with three buttons on the left and the account button
 * on the right. The number of action items comes from the store, while the load progress and two
 * of the press handlers come from the parent; chat and account navigate by themselves. Each button
 * goes through one local wrapper, which fixes its size and test IDs.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { IconButton } from '@/components/core/IconButton';
import type { Progress } from '@/components/core/useLoad';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';
import { useAppSelector } from '@/store';

interface HomeHeaderProps {
  /** How far the action items are. */
  progress: Progress;
  onActionItems: () => void;
  onEmergency: () => void;
}

/** Suggested visits, the chat, help in an emergency; and the user's own account. */
export function HomeHeader({ progress, onActionItems, onEmergency }: HomeHeaderProps) {
  // Selecting the length instead of the array means the header renders again only when the number
  // changes. Any count above 0 wins over the progress: with 3 items the hint is "3 items
  // available", even after a failed reload.
  const count = useAppSelector((state) => state.HOME_REDUCER.recommendedAppointments.length);

  return (
    <View style={styles.row}>
      <View style={styles.pill}>
        <View>
          <HeaderButton
            icon={IconAssets.ic_notification}
            label="Notification icon."
            hint={count > 0 ? `${count} items available` : noItems[progress]}
            testID="home/header/linkHeader"
            onPress={onActionItems}
          />
          {count > 0 && (
            <View style={styles.badge} aria-hidden>
              <TextView size={11} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.white}>
                {count}
              </TextView>
            </View>
          )}
        </View>
        <HeaderButton
          icon={IconAssets.chatIcon}
          label="Chat"
          hint="Tap to chat with us"
          testID="home/header/linkHeader"
          onPress={() => goTo('Chat')}
        />
        <HeaderButton
          icon={IconAssets.emergencyIcon}
          label="Emergency help"
          hint="Tap to get help in an emergency"
          testID="home/header/setting-ICON"
          iconTestID="home/header/setting-ICON"
          onPress={onEmergency}
        />
      </View>
      <HeaderButton
        icon={IconAssets.profileIcon}
        label="Your account"
        hint="Tap to open your account"
        testID="home/header/profile"
        onPress={() => goTo('YourProfile')}
      />
    </View>
  );
}

/**
 * Hints for an empty list, keyed by progress. An empty list alone doesn't tell "nothing due" from
 * "not loaded", so each state needs its own words.
 */
const noItems = {
  loading: 'Loading action items, please wait.',
  loaded: 'No items available',
  failed: 'Tap to load the action items again',
};

interface HeaderButtonProps {
  icon: ImageSourcePropType;
  label: string;
  hint: string;
  testID: string;
  /**
   * When left out, the icon's ID is the button's ID plus "-ICON", so "home/header/profile" gives
   * "home/header/profile-ICON".
   */
  iconTestID?: string;
  onPress: () => void;
}

const HeaderButton = ({
  icon,
  label,
  hint,
  testID,
  iconTestID = `${testID}-ICON`,
  onPress,
}: HeaderButtonProps) => (
  <IconButton
    icon={icon}
    size={26}
    accessibilityLabel={label}
    accessibilityHint={hint}
    testID={tID(testID)}
    iconTestID={tID(iconTestID)}
    style={styles.button}
    onPress={onPress}
  />
);

const { common, text } = Theme.colors;

/**
 * The badge lies over the button and ignores touches, so a tap on the number still reaches the
 * button. At its minimum width it spans 26 to 44 of the button's 48; radius 9 is half its height,
 * which makes one digit a circle and longer numbers a capsule.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  pill: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 8,
    borderRadius: 26,
    backgroundColor: common.shadowBlue,
  },
  button: { width: 48, height: 48 },
  badge: {
    position: 'absolute',
    top: 4,
    left: 26,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: text.redBold,
    pointerEvents: 'none',
  },
});
