import { StyleSheet, View } from 'react-native';
import { SectionTitle } from '@/components/core/SectionTitle';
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
    <SectionTitle size={16}>Upcoming appointment</SectionTitle>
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
