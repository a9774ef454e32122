import { StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import { ImageView, TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/** Stands where upcoming visits would be, with the way to the first one. */
export const NoAppointment = ({ onSchedule }: { onSchedule: () => void }) => (
  <View style={styles.empty}>
    <ImageView
      source={ImageAssets.no_appt}
      accessibilityLabel="Calendar icon"
      accessibilityHint="This is the calendar icon for no appointments"
      resizeMode="contain"
      testID={tID('dashboard/calendar-icon')}
      style={styles.picture}
    />
    <TextView size={18} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.secondary}>
      Need an appointment?
    </TextView>
    <TextView size={15} align="center" color={Theme.colors.text.secondary}>
      You don’t have any upcoming appointments, but you can easily schedule one now.
    </TextView>
    <View style={styles.button}>
      <LRVButton
        type="borderedFilledOrange"
        title="Make an appointment"
        height={48}
        accessibilityHint="Tap here to make an appointment"
        testID={tID('dashboard/make-appointment-btn')}
        onPress={onSchedule}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  empty: {
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderRadius: 16,
    backgroundColor: Theme.colors.background.veryLightBlue,
  },
  picture: { width: 130, height: 130, flexGrow: 0 },
  button: { width: '100%', maxWidth: 300, marginTop: 8 },
});
