import { loggedInUserDuplicateAppointment } from '@/foundation/rules/duplicates';
import { useAppSelector } from '@/store';
import type { VisitReason } from '@/store/scheduling/types';

const constants = {
  COMP_EXAM: [
    { AppointmentReasonId: 2, Text: 'Comprehensive exam', ApptTypeId: 1 },
    { AppointmentReasonId: 1, Text: 'Vaccination', ApptTypeId: 1 },
  ],
  ROUTINE_VISIT: { AppointmentReasonId: 87, Text: 'Routine visit', ApptTypeId: 1 },
};

/** Finds the pet's upcoming appointment for the same as the chosen reasons. */
export function useDuplicateCheck() {
  const petName = useAppSelector((state) => state.SCHEDULE_REDUCER.PetItem?.Name);
  const appointments = useAppSelector((state) => state.SCHEDULE_REDUCER.APPOINTMENTS);
  const movedId = useAppSelector(({ SCHEDULE_REDUCER }) =>
    SCHEDULE_REDUCER.isReschedule ? SCHEDULE_REDUCER.AppointmentId : undefined,
  );

  return (chosen: VisitReason[]) => {
    // The one that is being moved doesn't count.
    const others = appointments?.filter(({ AppointmentId }) => AppointmentId !== movedId);
    return loggedInUserDuplicateAppointment(chosen, others, petName, constants).appt;
  };
}
