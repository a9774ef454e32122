import { StyleSheet, View } from 'react-native';
import { SectionTitle } from '@/components/core/SectionTitle';
import { useAppSelector } from '@/store';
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

/** The visit at which the open pet gets what a sheet is about. */
export function UpcomingVisit({
  appointment,
  isConfirming,
  onConfirm,
  onOpenVisit,
}: UpcomingVisitProps) {
  const petName = useAppSelector((state) => state.HOME_REDUCER.PetItem?.Name);
  return (
    <View style={styles.visit}>
      <SectionTitle size={16}>Upcoming appointment</SectionTitle>
      <UpcomingVisitCard
        hasKind
        confirmLabel={`Confirm appointment for ${petName},button.`}
        appointment={appointment}
        isConfirming={isConfirming}
        onPress={() => onOpenVisit(appointment)}
        onConfirm={() => onConfirm(appointment)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ visit: { gap: 8 } });
