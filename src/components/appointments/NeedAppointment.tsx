import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { ImageView, TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface NeedAppointmentProps {
  /** Why there are no visits here. */
  message: string;
  pictureTestID: string;
  /** The way to a visit. */
  children: ReactNode;
}

/** The card that stands where visits would be. */
export const NeedAppointment = ({ message, pictureTestID, children }: NeedAppointmentProps) => (
  <View style={styles.card}>
    <ImageView
      source={ImageAssets.no_appt}
      accessibilityLabel="Calendar icon"
      accessibilityHint="This is the calendar icon for no appointments"
      resizeMode="contain"
      testID={tID(pictureTestID)}
      style={styles.picture}
    />
    <TextView size={18} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.secondary}>
      Need an appointment?
    </TextView>
    <TextView size={15} align="center" color={Theme.colors.text.secondary}>
      {message}
    </TextView>
    <View style={styles.button}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderRadius: 16,
    backgroundColor: Theme.colors.background.veryLightBlue,
  },
  picture: { width: 130, height: 130, flexGrow: 0 },
  button: { width: '100%', maxWidth: 300, marginTop: 8 },
});
