import { useRef, useState } from 'react';
import { useFresh } from '@/components/core/useFresh';
import { useLoad } from '@/components/core/useLoad';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { initGetOptInPreference, initUpdateOptInPreference } from '@/store/profile/requests';
import type { ContactPreferences } from '@/store/profile/types';
import { isUnasked } from '@/store/refresh';
import type { UserInfo } from '@/store/signin/types';
import { useClientRecord } from '../shared/useClientRecord';

export type Channel =
  'ConsentEmailToAutomated' | 'ConsentSmsToAutomated' | 'ConsentPhoneToAutomated';

interface Reading {
  onSuccess?: () => void;
  onFailure: () => void;
  isQuiet: boolean;
}

/**
 * By sign-in, a promise that ends when all changes are answered. It outlasts the page, which may be left
 * and opened again.
 */
const answers = new WeakMap<UserInfo, Promise<unknown>>();

const signIn = () => store.getState().PERSIST_REDUCER.USER_INFO!;

/**
 * What the client has agreed to. Each switch is sent as soon as it is pressed, with all as they stand then.
 */
export function useConsents() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector((state) => state.PERSIST_REDUCER.USER_PROFILE);
  const ClientID = profile?.ClientID ?? '';
  const [record, loadRecord] = useClientRecord();

  /** Missing until the services have told them. */
  const [consents, setConsents] = useState<ContactPreferences>();
  /** The same consents at once, for a second press may come before the page is drawn again. */
  const latest = useRef(consents);
  const show = (next?: ContactPreferences) => {
    latest.current = next;
    setConsents(next);
  };
  /** True while the consents are read anew: another phone may have changed them. */
  const isReading = useRef(false);

  /** Shows what the services have, as soon as nothing is on its way there. */
  const read = async ({ onSuccess, onFailure, isQuiet }: Reading): Promise<void> => {
    isReading.current = true;
    const sent = answers.get(signIn());
    if (sent) await sent;
    dispatch(
      initGetOptInPreference({
        ClientId: ClientID,
        isQuiet,
        onApiSuccess(reply) {
          if (answers.get(signIn()) !== sent) return read({ onSuccess, onFailure, isQuiet });
          isReading.current = false;
          show(reply);
          onSuccess?.();
        },
        // What was read before stays: the next switch asks first.
        onApiError: onFailure,
      }),
    );
  };

  const [progress, loadConsents] = useLoad((onSuccess, onFailure) => {
    read({ onSuccess, onFailure, isQuiet: isUnasked() });
  });
  // Consents are asked for by the client's number, which stands in the client's record.
  const load = profile ? loadConsents : loadRecord;
  useFresh(load);

  const flip = (channel: Channel, end: () => void) => {
    const wished = { ...latest.current, [channel]: !latest.current?.[channel] };
    show(wished);
    const answer = new Promise<void>((resolve) => {
      dispatch(
        initUpdateOptInPreference({
          ...wished,
          ConsentAutoDialToAutomated: false,
          ConsentToAutomated: false,
          ClientID,
          AccountNumber: profile?.AccountNumber ?? '',
          switched: channel,
          mayBeOld: isReading.current,
          onApiSuccess: resolve,
          onApiError() {
            show({ ...latest.current, [channel]: !wished[channel] });
            resolve();
            // The change may be made all the same, or have gone out with another switch: only the services know.
            read({ onFailure: () => show(undefined), isQuiet: true });
          },
        }),
      );
    });
    answers.set(signIn(), Promise.all([answers.get(signIn()), answer]));
    answer.then(end);
  };

  const known = consents ? 'loaded' : progress === 'loading' ? 'loading' : 'failed';
  return { progress: profile ? known : record, load, consents: consents ?? {}, flip };
}
