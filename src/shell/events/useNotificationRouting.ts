import { useEffect, useRef } from 'react';
import { store, useAppSelector } from '@/store';
import type { Notification } from '@/store/notifications/types';
import { handleNotification } from '../push/handleNotification';

/**
 * Opens what a stored push message names: above the first page, so not before the splash is over. What
 * had to wait for the user's pets follows with them.
 */
export function useNotificationRouting() {
  const notification = useAppSelector((state) => state.APP_REDUCER.NOTIFICATION);
  const hasStarted = useAppSelector(
    (state) => state.APP_REDUCER.IS_SPLASH_LOADED || state.PERSIST_REDUCER.IS_AUTHORIZED,
  );
  /** A new list also when the client has none. */
  const pets = useAppSelector((state) => state.HOME_REDUCER.PetList);
  const early = useRef<Notification>(null);

  useEffect(() => {
    if (!hasStarted) return;
    if (!notification || notification.Action === null || notification.CustomAction === null) return;
    early.current = store.getState().HOME_REDUCER.PetList.length > 0 ? null : notification;
    handleNotification(notification);
  }, [notification, hasStarted]);

  useEffect(() => {
    const waiting = early.current;
    const { APP_REDUCER, PERSIST_REDUCER } = store.getState();
    if (!PERSIST_REDUCER.IS_AUTHORIZED || !waiting) return;
    early.current = null;
    const isStored = APP_REDUCER.NOTIFICATION === waiting;
    // The details of a pet open at once, and get their pet now.
    const lacksPet = waiting.CustomActionModule === 'petdetail' && pets.length > 0;
    if (isStored || lacksPet) handleNotification(waiting);
  }, [pets]);
}
