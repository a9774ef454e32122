import { useMemo } from 'react';
import { useAppSelector } from '@/store';

/** The upcoming visits of the pet whose pages are open, in the services' order. */
export function usePetVisits() {
  const appointments = useAppSelector((state) => state.SCHEDULE_REDUCER.APPOINTMENTS);
  const petId = useAppSelector((state) => state.HOME_REDUCER.PetItem?.PatientGuid);
  return useMemo(
    () => appointments?.filter(({ Patient }) => Patient?.PatientId === petId) ?? [],
    [appointments, petId],
  );
}
