import { useEffect, useState } from 'react';
import { useListedVisit } from '@/components/appointments/useListedVisit';
import { useFresh } from '@/components/core/useFresh';
import { useLoad, type Progress } from '@/components/core/useLoad';
import { useAppDispatch } from '@/store';
import { initGetAppointment } from '@/store/appointments/requests';
import type { UpcomingAppointment } from '@/store/appointments/types';

/** The visit that was opened, as the list has it now. A visit that has left the list stays as it was. */
export function useOpenedVisit(opened: UpcomingAppointment) {
  const [last, setLast] = useState(opened);
  const listed = useListedVisit(opened.AppointmentId);
  if (listed && listed !== last) setLast(listed);
  return listed ?? last;
}

/** How far the vet, the single reasons and the notes are, which come after the list or not at all. */
export function useVisitDetails({
  AppointmentId: appointmentId,
  Reasons,
}: UpcomingAppointment): [Progress, () => void] {
  const dispatch = useAppDispatch();
  const isMissing = Reasons === undefined;
  const [answer, load] = useLoad((onSuccess, onFailure) => {
    dispatch(initGetAppointment({ appointmentId, onSuccess, onAppointmentFailed: onFailure }));
  });
  // The hospital may have noted more since.
  useFresh(load, !isMissing);
  useEffect(() => {
    if (isMissing) load();
  }, [isMissing, load]);

  if (!isMissing) return ['loaded', load];
  return [answer === 'loading' ? 'loading' : 'failed', load];
}
