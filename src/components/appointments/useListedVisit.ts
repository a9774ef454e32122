import { useAppSelector } from '@/store';

/** A client's visit as the list of those that are coming up has it now. */
export const useListedVisit = (id: string) =>
  useAppSelector((state) =>
    state.SCHEDULE_REDUCER.APPOINTMENTS?.find(({ AppointmentId }) => AppointmentId === id),
  );
