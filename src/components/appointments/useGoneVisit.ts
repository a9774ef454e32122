import { useState } from 'react';
import { useFresh } from '@/components/core/useFresh';
import { useAppSelector } from '@/store';
import { refreshVisits } from './refreshVisits';

/**
 * Keeps a client's visits up to date while a page shows one of them. Tells whether that visit has left the
 * list since, for its hospital has cancelled it or it is over.
 */
export function useGoneVisit(id: string | undefined) {
  /** Nothing while there is no list: a push message may have emptied it. */
  const isListed = useAppSelector((state) =>
    state.SCHEDULE_REDUCER.APPOINTMENTS?.some(({ AppointmentId }) => AppointmentId === id),
  );
  /** Only a visit that was listed can leave the list, which may lag behind a new one. */
  const [wasListed, setWasListed] = useState(false);
  if (isListed && !wasListed) setWasListed(true);

  useFresh(refreshVisits);
  return wasListed && isListed === false;
}
