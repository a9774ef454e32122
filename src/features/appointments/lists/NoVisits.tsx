import { StyleSheet, View } from 'react-native';
import { NeedAppointment } from '@/components/appointments/NeedAppointment';
import { TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface NoVisitsProps {
  /** Why the list is empty. */
  message: string;
  /** What a screen reader says for the whole card. */
  accessibilityLabel: string;
  onSchedule: () => void;
}

/** Takes the place of an empty list. The whole card is one button, also what looks like a button inside. */
export const NoVisits = ({ message, accessibilityLabel, onSchedule }: NoVisitsProps) => (
  <TouchableView
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    accessibilityHint="Tap here to make an appointment"
    activeOpacity={0.6}
    testID={tID('MySchedules/screen/makeanappointment-btn-top')}
    onPress={onSchedule}
  >
    <NeedAppointment message={message} pictureTestID="MySchedules/screen/noAppointments-img">
      <View testID={tID('MySchedules/screen/makeanappointment-btn')} style={styles.button}>
        <TextView size={15} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.white}>
          Make an appointment
        </TextView>
      </View>
    </NeedAppointment>
  </TouchableView>
);

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: Theme.colors.background.orange,
  },
});
