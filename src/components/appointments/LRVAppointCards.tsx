import type { End } from '@/components/core/useSend';
import { TextView } from '@/foundation/primitives';
import {
  joinState,
  mayStillConfirm,
  visitKind,
  visitStatus,
} from '@/foundation/rules/appointments';
import { AppointmentsConstants } from '@/foundation/tables/texts/AppointmentsConstants';
import { Theme } from '@/foundation/theme/Theme';
import type { UpcomingAppointment } from '@/store/appointments/types';
import type { PetItem } from '@/store/home/types';
import { TimelineVisit } from './TimelineVisit';
import { VisitActions } from './VisitActions';

/** What a card of an upcoming visit shows, and what can be done there. */
export interface UpcomingCardProps {
  appointment: UpcomingAppointment;
  /** The client's pet that the visit is for. */
  pet?: PetItem;
  onPress: () => void;
  onConfirmAppointment: (end: End) => void;
  onPressJoinBtn: (end: End) => void;
}

interface LRVAppointCardsProps extends UpcomingCardProps {
  /** The list ends with this visit. */
  isLastItem: boolean;
}

/** A visit that is coming up, on the timeline of all pets' visits. */
export function LRVAppointCards({
  appointment,
  pet,
  isLastItem,
  onPress,
  onConfirmAppointment,
  onPressJoinBtn,
}: LRVAppointCardsProps) {
  const mayConfirm = mayStillConfirm(appointment);
  const join = joinState(appointment);
  const testID = `upcoming-appointment-card${appointment.PatientName}`;

  return (
    <TimelineVisit
      visit={appointment}
      pet={pet}
      reason={appointment.ParentReason}
      hospital={appointment.Hospital?.HospitalName}
      kind={visitKind(appointment)}
      status={visitStatus(appointment, mayConfirm)}
      isLast={isLastItem}
      onPress={onPress}
      testID={testID}
    >
      <VisitActions
        appointment={appointment}
        mayConfirm={mayConfirm}
        onConfirm={onConfirmAppointment}
        onJoin={onPressJoinBtn}
        testID={testID}
      />
      {(join === 'soon' || join === 'over') && (
        <TextView size={13} color={Theme.colors.text.darkGray}>
          {join === 'soon' ? VIRTUAL.MESSAGE : VIRTUAL.OVER}
        </TextView>
      )}
    </TimelineVisit>
  );
}

const { VIRTUAL } = AppointmentsConstants.VISIT;
