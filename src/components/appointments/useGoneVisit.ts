import { useCallback, useRef, useState } from 'react';
import { useFresh } from '@/components/core/useFresh';
import { store } from '@/store';
import { initSetAppointments } from '@/store/appointments/requests';

/**
 * Keeps a client's visits up to date while a page shows one of them. Tells whether that visit has left the
 * list since, for its hospital has cancelled it or it is over, and how to look again.
 */
export function useGoneVisit(id: string | undefined) {
  const [isGone, setIsGone] = useState(false);
  /** Only a visit that was listed can leave the list, which may lag behind a new one. */
  const wasListed = useRef(false);

  const load = useCallback(() => {
    const { USER_INFO } = store.getState().PERSIST_REDUCER;
    if (!USER_INFO) return;
    wasListed.current ||= !!isListed(id);
    const onSuccess = () => {
      const isThere = isListed(id);
      // A push message may have emptied the list since it was loaded.
      if (isThere === undefined) return;
      setIsGone(wasListed.current && !isThere);
      wasListed.current ||= isThere;
    };
    store.dispatch(initSetAppointments({ clientId: USER_INFO.ClientGuid, onSuccess }));
  }, [id]);

  useFresh(load);
  return [isGone, load] as const;
}

const isListed = (id: string | undefined) =>
  store.getState().SCHEDULE_REDUCER.APPOINTMENTS?.some(({ AppointmentId }) => AppointmentId === id);
