import { StyleSheet, View } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { UpcomingVisitCard } from './UpcomingVisitCard';

export interface VisitControls {
  /** Some confirmation is under way: no other can begin. */
  isConfirming: boolean;
  onConfirm: (appointment: UpcomingAppointment) => void;
  onOpenVisit: (appointment: UpcomingAppointment) => void;
}

interface UpcomingVisitProps extends VisitControls {
  appointment: UpcomingAppointment;
}

/** The visit at which a pet gets what a sheet is about. */
export const UpcomingVisit = ({
  appointment,
  isConfirming,
  onConfirm,
  onOpenVisit,
}: UpcomingVisitProps) => (
  <View style={styles.visit}>
    <TextView
      size={16}
      font={Theme.fonts.PoppinsBold}
      color={Theme.colors.text.secondary}
      accessibilityRole="header"
    >
      Upcoming appointment
    </TextView>
    <UpcomingVisitCard
      hasKind
      appointment={appointment}
      isConfirming={isConfirming}
      onPress={() => onOpenVisit(appointment)}
      onConfirm={() => onConfirm(appointment)}
    />
  </View>
);

const styles = StyleSheet.create({ visit: { gap: 8 } });
