import { loggedInUserDuplicateAppointment } from '@/foundation/rules/duplicates';
import type { UpcomingAppointment } from '@/store/appointments/types';
import type { PetItem } from '@/store/home/types';
import type { VisitReason } from '@/store/scheduling/types';

const constants = {
  COMP_EXAM: [
    { AppointmentReasonId: 2, Text: 'Comprehensive exam', ApptTypeId: 1 },
    { AppointmentReasonId: 1, Text: 'Vaccination', ApptTypeId: 1 },
  ],
  ROUTINE_VISIT: { AppointmentReasonId: 87, Text: 'Routine visit', ApptTypeId: 1 },
};

/** The pet's upcoming appointment for the same. The one that is being moved doesn't count. */
export function findDuplicate(
  chosen: VisitReason[],
  pet: PetItem | null,
  appointments: UpcomingAppointment[] | null,
  movedId?: string,
) {
  const others = appointments?.filter(({ AppointmentId }) => AppointmentId !== movedId);
  return loggedInUserDuplicateAppointment(chosen, others, pet?.Name, constants).appt;
}
