/*
 * Draws one row whose whole width is the touch target, with a title, an optional loader and a
 * picture of the switch. It holds no state: `isOn` picks the picture, the spoken "enabled" or
 * "disabled" and `aria-pressed`, so nothing changes on screen until the caller passes a new value.
 * `isBusy` adds the loader and `aria-busy`, while `onPress` stays attached.
 */
import { StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LottieAnimations } from '@/components/assets/LottieAnimations';
import { LottiePlayer } from '@/components/core/LottiePlayer';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface ConsentSwitchProps {
  title: string;
  titleTestID: string;
  isOn: boolean;
  /** The change is on its way to the services. */
  isBusy?: boolean;
  /** What the switch is about; a screen reader adds its state. */
  spokenTitle: string;
  accessibilityHint: string;
  testID: string;
  pictureTestID?: string;
  /**
   * Gets no value; the caller works out the new state from the `isOn` it passed.
   */
  onPress: () => void;
}

/** A way to be reached, to be switched on. */
export const ConsentSwitch = ({
  title,
  titleTestID,
  isOn,
  isBusy,
  spokenTitle,
  accessibilityHint,
  testID,
  pictureTestID = '',
  onPress,
}: ConsentSwitchProps) => (
  <TouchableView
    style={styles.row}
    accessibilityRole="button"
    accessibilityLabel={`${spokenTitle} ${isOn ? 'enabled' : 'disabled'} Switch`}
    accessibilityHint={accessibilityHint}
    aria-pressed={isOn}
    aria-busy={isBusy}
    testID={tID(testID)}
    onPress={onPress}
  >
    <TextView
      size={15}
      font={Theme.fonts.PoppinsSemiBold}
      color={Theme.colors.text.secondary}
      style={styles.title}
      testID={tID(titleTestID)}
    >
      {title}
    </TextView>
    {isBusy && (
      <LottiePlayer
        source={LottieAnimations.loader_animation}
        loop
        speed={0.7}
        style={styles.loader}
      />
    )}
    <ImageView
      source={isOn ? IconAssets.checkedToggle : IconAssets.unCheckedToggle}
      resizeMode="contain"
      accessible={false}
      style={styles.toggle}
      testID={tID(pictureTestID)}
    />
  </TouchableView>
);

/**
 * The title's `flex: 1` pushes the picture to the right edge. The loader is placed absolutely, so
 * its coming and going doesn't move the title or the picture.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
  },
  title: { flex: 1 },
  toggle: { width: 56, height: 32, flexGrow: 0 },
  // At the switch's right, within the page's margin.
  loader: { position: 'absolute', right: -20, width: 20, height: 20 },
});
