/*
 * Draws a card of the shared card size, with a picture above a button that calls `onPress`. Only
 * the button reacts to touch, and it carries the label and hint for screen readers, while the
 * picture and the icon are marked as not accessible.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { cardSize } from './cardSize';

/** Ends the row of visits with the way to the next one. */
export const ScheduleCard = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.card}>
    <ImageView
      source={IconAssets.schedule}
      accessible={false}
      resizeMode="contain"
      style={styles.picture}
    />
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel="Schedule"
      accessibilityHint="Tap to schedule an appointment"
      testID={tID('LRVScheduleCard/schedule-card')}
      style={styles.button}
      onPress={onPress}
    >
      <TextView size={15} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.stongTextOrange}>
        Schedule
      </TextView>
      <Icon source={IconAssets.createAppointment} size={32} accessible={false} />
    </TouchableView>
  </View>
);

/**
 * The width is fixed, but the height is a minimum, so larger text can stretch the card. At the
 * given sizes the picture (134), the button (44) and the padding (2 × 10) take 198 of 207, and
 * `space-between` puts the remaining 9 between picture and button.
 */
const styles = StyleSheet.create({
  card: {
    width: cardSize.width,
    minHeight: cardSize.height,
    padding: 10,
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: 16,
    backgroundColor: Theme.colors.common.shadowBlue,
  },
  picture: { width: 134, height: 134, flexGrow: 0 },
  button: {
    alignSelf: 'stretch',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 12,
    backgroundColor: Theme.colors.background.secondary,
  },
});
