import { useFocusEffect } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useLoad } from '@/components/core/useLoad';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { initGetOptInPreference, initUpdateOptInPreference } from '@/store/profile/requests';
import type { ContactPreferences } from '@/store/profile/types';
import type { UserInfo } from '@/store/signin/types';
import { useClientRecord } from '../shared/useClientRecord';

export type Channel =
  'ConsentEmailToAutomated' | 'ConsentSmsToAutomated' | 'ConsentPhoneToAutomated';

interface Consents {
  shown: ContactPreferences;
  /** As the services have them. A switch that differs is on its way there. */
  stored: ContactPreferences;
}

/**
 * All consents travel together: side by side, two changes could undo each other, and an answer could be
 * older than a change. A change goes out also when its page was left, so the queue is the sign-in's.
 */
const queues = new WeakMap<UserInfo, Promise<void>>();

function inTurn(ask: (onAnswer: () => void) => void) {
  const { USER_INFO } = store.getState().PERSIST_REDUCER;
  if (!USER_INFO) return;
  const last = queues.get(USER_INFO) ?? Promise.resolve();
  queues.set(
    USER_INFO,
    last.then(() => new Promise(ask)),
  );
}

/** What the client has agreed to. Each switch is sent as soon as it is pressed. */
export function useConsents() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector((state) => state.PERSIST_REDUCER.USER_PROFILE);
  const ClientID = profile?.ClientID ?? '';
  const [record, loadRecord] = useClientRecord();

  const [consents, setConsents] = useState<Consents>({ shown: {}, stored: {} });
  /** Two presses may come before the page is drawn again. */
  const latest = useRef(consents);
  const change = (next: Consents) => {
    latest.current = next;
    setConsents(next);
  };

  const [progress, loadConsents] = useLoad((onSuccess, onFailure, isCurrent) => {
    inTurn((onAnswer) => {
      dispatch(
        initGetOptInPreference({
          ClientId: ClientID,
          onApiSuccess(reply) {
            if (isCurrent()) change({ shown: reply, stored: reply });
            onSuccess();
            onAnswer();
          },
          onApiError() {
            onFailure();
            onAnswer();
          },
        }),
      );
    });
  });
  // The record says whose consents they are.
  const load = profile ? loadConsents : loadRecord;
  useFocusEffect(load);

  const send = (channel: Channel) =>
    inTurn((onAnswer) => {
      const { shown, stored } = latest.current;
      const wished = { ...stored, [channel]: shown[channel] };
      const finish = (known: ContactPreferences) => () => {
        const { shown } = latest.current;
        change({ shown: { ...shown, [channel]: known[channel] }, stored: known });
        onAnswer();
      };
      dispatch(
        initUpdateOptInPreference({
          ...wished,
          ConsentAutoDialToAutomated: false,
          ConsentToAutomated: false,
          ClientID,
          AccountNumber: profile?.AccountNumber ?? '',
          onApiSuccess: finish(wished),
          onApiError: finish(stored),
        }),
      );
    });

  return {
    progress: profile ? progress : record,
    load,
    isOn: (channel: Channel) => Boolean(consents.shown[channel]),
    isBusy: (channel: Channel) => consents.shown[channel] !== consents.stored[channel],
    toggle(channel: Channel) {
      const { shown, stored } = latest.current;
      if (shown[channel] !== stored[channel]) return;
      change({ shown: { ...shown, [channel]: !shown[channel] }, stored });
      send(channel);
    },
  };
}
