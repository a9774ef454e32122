import { useEffect, useRef } from 'react';
import { store, useAppSelector } from '@/store';
import type { Notification } from '@/store/notifications/types';
import { useMode } from '../navigation/useMode';
import { handleNotification } from './handleNotification';

/**
 * Opens what a stored push message names: above the first page, so not before the splash is over. What
 * had to wait for a sign-in follows with the client's pets.
 */
export function useNotificationRouting() {
  const notification = useAppSelector((state) => state.APP_REDUCER.NOTIFICATION);
  const mode = useMode();
  const isPastSplash = useAppSelector(
    (state) => state.APP_REDUCER.IS_SPLASH_LOADED || state.PERSIST_REDUCER.IS_AUTHORIZED,
  );
  /** Push messages open nothing while an upgrade is offered, or during a maintenance. */
  const hasStarted = isPastSplash && (mode === 'secured' || mode === 'guest');
  /** Changes with each load of the list, also when the client has no pets. */
  const pets = useAppSelector((state) => state.HOME_REDUCER.AllPetList);
  const early = useRef<Notification>(null);

  useEffect(() => {
    if (!hasStarted) return;
    if (!notification || notification.Action === null || notification.CustomAction === null) return;
    early.current = store.getState().PERSIST_REDUCER.IS_AUTHORIZED ? null : notification;
    handleNotification(notification);
  }, [notification, hasStarted]);

  useEffect(() => {
    const { APP_REDUCER, PERSIST_REDUCER } = store.getState();
    // The services may have asked for a new sign-in when they were asked about the message.
    if (!PERSIST_REDUCER.IS_AUTHORIZED) {
      early.current = APP_REDUCER.NOTIFICATION;
      return;
    }
    const waiting = early.current;
    early.current = null;
    if (waiting && APP_REDUCER.NOTIFICATION === waiting) handleNotification(waiting);
  }, [pets]);
}
