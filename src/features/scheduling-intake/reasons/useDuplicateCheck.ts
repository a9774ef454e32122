import { refreshVisits } from '@/components/appointments/refreshVisits';
import { useFresh } from '@/components/core/useFresh';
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

/**
 * Finds the pet's upcoming appointment for the same as the chosen reasons. Somebody else in the household may
 * have just booked it: the appointments are loaded while the client chooses, and nobody waits for them.
 */
export function useDuplicateCheck() {
  const pet = useAppSelector((state) => state.SCHEDULE_REDUCER.PetItem);
  const appointments = useAppSelector((state) => state.SCHEDULE_REDUCER.APPOINTMENTS);
  const movedId = useAppSelector(({ SCHEDULE_REDUCER }) =>
    SCHEDULE_REDUCER.isReschedule ? SCHEDULE_REDUCER.AppointmentId : undefined,
  );

  useFresh(refreshVisits);

  return (chosen: VisitReason[]) => {
    const others = appointments?.filter(
      ({ AppointmentId, Patient }) =>
        AppointmentId !== movedId &&
        // The rule goes by the name, which two pets may share.
        (!Patient || Patient.PatientId === pet?.PatientGuid),
    );
    return loggedInUserDuplicateAppointment(chosen, others, pet?.Name, constants).appt;
  };
}
