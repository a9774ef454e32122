import { StyleSheet, View } from 'react-native';
import { SectionTitle } from '@/components/core/SectionTitle';
import type { End } from '@/components/core/useSend';
import { useAppSelector } from '@/store';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { UpcomingVisitCard } from './UpcomingVisitCard';

export interface VisitControls {
  onConfirm: (appointment: UpcomingAppointment, end: End) => void;
  onOpenVisit: (appointment: UpcomingAppointment) => void;
}

interface UpcomingVisitProps extends VisitControls {
  appointment: UpcomingAppointment;
}

/** The visit at which the open pet gets what a sheet is about. */
export function UpcomingVisit({ appointment, onConfirm, onOpenVisit }: UpcomingVisitProps) {
  const petName = useAppSelector((state) => state.HOME_REDUCER.PetItem?.Name);
  return (
    <View style={styles.visit}>
      <SectionTitle size={16}>Upcoming appointment</SectionTitle>
      <UpcomingVisitCard
        hasKind
        confirmLabel={`Confirm appointment for ${petName},button.`}
        arrow={{
          accessibilityLabel: 'Appointment details',
          accessibilityHint: 'Tap for appointment details.',
        }}
        appointment={appointment}
        onPress={() => onOpenVisit(appointment)}
        onConfirm={(end) => onConfirm(appointment, end)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ visit: { gap: 8 } });
