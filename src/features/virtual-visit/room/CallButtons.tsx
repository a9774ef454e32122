/*
 * Draws the round icon buttons of a video call. The microphone and camera buttons only pick icon
 * and label from their flag and hand the rest to the general button; they keep no state, so the
 * caller must pass the changed flag after a press.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TouchableView } from '@/foundation/primitives';

interface CallButtonProps {
  icon: ImageSourcePropType;
  /** Draws the round disc that this icon lacks. */
  needsDisc?: boolean;
  /**
   * Is read out and also put in lower case into the hint: "Open chat" gives "Tap to open chat".
   */
  label: string;
  testID: string;
  onPress: () => void;
}

/** A round button of a video call. */
export const CallButton = ({ icon, needsDisc, label, testID, onPress }: CallButtonProps) => (
  <TouchableView
    style={styles.button}
    accessibilityRole="button"
    accessibilityLabel={label}
    accessibilityHint={`Tap to ${label.toLowerCase()}`}
    testID={testID}
    onPress={onPress}
  >
    {needsDisc && (
      <View style={StyleSheet.absoluteFill}>
        <Icon source={IconAssets.oval_icon} size={SIZE} accessible={false} />
      </View>
    )}
    <Icon source={icon} size={needsDisc ? SIZE / 2 : SIZE} accessible={false} />
  </TouchableView>
);

interface SwitchProps {
  isOn: boolean;
  testID: string;
  onPress: () => void;
}

/**
 * The label names what a press does, not how things are. Only the muted icon needs the disc, on
 * which it is drawn at half size, 25 of 50.
 */
export const MicButton = ({ isOn, ...button }: SwitchProps) => (
  <CallButton
    icon={isOn ? IconAssets.mike : IconAssets.mike_mute}
    needsDisc={!isOn}
    label={isOn ? 'Turn microphone off' : 'Turn microphone on'}
    {...button}
  />
);

export const CameraButton = ({ isOn, ...button }: SwitchProps) => (
  <CallButton
    icon={isOn ? IconAssets.video : IconAssets.video_off}
    label={isOn ? 'Turn camera off' : 'Turn camera on'}
    {...button}
  />
);

const SIZE = 50;

const styles = StyleSheet.create({
  button: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
});
