/*
 * Shows a message and a picture when the filter leaves nothing to list. It takes no props and
 * changes no filter.
 */
import { StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { useAnnouncement } from '@/components/core/useAnnouncement';
import { ImageView, TextView } from '@/foundation/primitives';
import { recordConstants } from '@/foundation/tables/texts/recordConstants';
import { Theme } from '@/foundation/theme/Theme';

/** Stands where the chosen filters leave no record. */
export function NothingOnFilter() {
  // Gets the same constant as the visible text, so what is announced matches what is shown.
  useAnnouncement(recordConstants.NO_DATA_AVAILABLE_ON_FILTER);
  return (
    <View style={styles.message}>
      <TextView size={15} color={Theme.colors.text.primary} testID="records-no-content-message-txt">
        {recordConstants.NO_DATA_AVAILABLE_ON_FILTER}
      </TextView>
      <ImageView
        source={ImageAssets.sad_puppy}
        resizeMode="contain"
        accessibilityRole="image"
        accessibilityLabel="Sad puppy"
        accessibilityHint="Image of sad puppy"
        testID="createAccount/verifyIDFailed/failed-img"
        style={styles.picture}
      />
    </View>
  );
}

/**
 * The picture fills the width up to 350 and is centred beyond that. Its height is fixed at 280,
 * and the contain mode fits the whole image inside.
 */
const styles = StyleSheet.create({
  message: { gap: 20 },
  picture: { width: '100%', maxWidth: 350, height: 280, flexGrow: 0, alignSelf: 'center' },
});
