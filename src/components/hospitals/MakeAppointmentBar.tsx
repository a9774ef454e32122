/*
 * Draws one pressable bar whose visible words and spoken label come from the same text, so the two
 * stay alike. It keeps no state and decides nothing about the booking itself: a press goes
 * straight to the caller's `onPress`. That handler is optional, and the bar looks the same without
 * it.
 */
import { StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/** The foot of a hospital's card that starts a booking there. */
export const MakeAppointmentBar = ({ onPress }: { onPress?: () => void }) => (
  <TouchableView
    accessibilityRole="button"
    accessibilityLabel={CommonTexts.MAKE_APPOINTMENT}
    accessibilityHint="Tap to make an appointment."
    testID={tID('findlocations/details/makeappointment-btn')}
    style={styles.bar}
    onPress={onPress}
  >
    <TextView size={16} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.white} flex-s={1}>
      {CommonTexts.MAKE_APPOINTMENT}
    </TextView>
    <Icon
      source={IconAssets.ic_make_appointment}
      size={24}
      accessibilityLabel=""
      accessibilityHint=""
      testID="MakeAppointmentIcon-icn"
    />
  </TouchableView>
);

/**
 * A least height instead of a fixed one lets the bar grow when enlarged text needs more room.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 48,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    backgroundColor: Theme.colors.background.deepOrange,
  },
});
