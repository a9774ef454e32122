/*
 * Draws the word "Skip" as a picture inside a button, so the button's own label carries the text
 * for screen readers while the picture is kept out of their way.
 */
import { StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ImageView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';

/** Leaves a pet without a photo. */
export const SkipButton = ({ onPress }: { onPress: () => void }) => (
  <TouchableView
    accessibilityRole="button"
    accessibilityLabel="Skip"
    accessibilityHint="Tap to skip uploading photo"
    testID={tID('addpet/skip-btn')}
    style={styles.button}
    onPress={onPress}
  >
    <ImageView
      source={IconAssets.onBoarding_skip}
      accessible={false}
      resizeMode="contain"
      testID={tID('addpet/skip-Image')}
      style={styles.word}
    />
  </TouchableView>
);

/**
 * The picture is only 24 high; the minimum of 44 gives the finger a larger area to hit.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'flex-end', minHeight: 44, justifyContent: 'center', marginTop: 12 },
  word: { width: 66, height: 24 },
});
