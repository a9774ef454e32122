import { useCallback, useState } from 'react';
import { useFresh } from '@/components/core/useFresh';
import { store, useAppSelector } from '@/store';
import { initSetAppointments } from '@/store/appointments/requests';

/**
 * Keeps a client's visits up to date while a page shows one of them. Tells whether that visit has left the
 * list since, for its hospital has cancelled it or it is over, and how to look again.
 */
export function useGoneVisit(id: string | undefined) {
  /** Nothing while there is no list: a push message may have emptied it. */
  const isListed = useAppSelector((state) =>
    state.SCHEDULE_REDUCER.APPOINTMENTS?.some(({ AppointmentId }) => AppointmentId === id),
  );
  /** Only a visit that was listed can leave the list, which may lag behind a new one. */
  const [wasListed, setWasListed] = useState(false);
  if (isListed && !wasListed) setWasListed(true);

  const load = useCallback(() => {
    const { USER_INFO } = store.getState().PERSIST_REDUCER;
    if (USER_INFO) store.dispatch(initSetAppointments({ clientId: USER_INFO.ClientGuid }));
  }, []);

  useFresh(load);
  return [wasListed && isListed === false, load] as const;
}
