import { useEffect, useState } from 'react';
import type { AnyObjectSchema } from 'yup';
import { useMayBeDone } from '@/components/core/useMayBeDone';
import { useSend, type End } from '@/components/core/useSend';
import { useForm } from '@/components/forms/useForm';
import { API_URLS } from '@/foundation/tables/endpoints';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { store, useAppDispatch, useAppSelector } from '@/store';
import type { Failure } from '@/store/api';
import type { PersistState } from '@/store/app/persistSlice';
import { updateClientInfo } from '@/store/profile/requests';
import { SAVED_SHOWS_FOR } from '../shared/SaveBar';
import { useClientRecord } from '../shared/useClientRecord';

type Changes = Omit<
  Parameters<typeof updateClientInfo>[0],
  'ClientID' | 'onAPISuccess' | 'onAPIFail'
>;

interface Outcome {
  onSaved?: () => void;
  /** Called when "Saved" has stood on the button for a while. */
  onSavedShown?: () => void;
  onFailed: (failure: Failure) => void;
}

interface Options<T> {
  /** What the form shows of the client's record. */
  valuesOf: (state: PersistState) => T;
  schema: AnyObjectSchema;
  onSubmit: (values: T) => void;
}

/** A form over a part of the client's record. It begins anew when that changes. */
export function useClientForm<T extends Record<string, unknown>>({
  valuesOf,
  ...options
}: Options<T>) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector((state) => state.PERSIST_REDUCER.USER_PROFILE);
  const [record, loadRecord] = useClientRecord();
  const [isSaved, setIsSaved] = useState(false);
  const [isSent, setIsSent] = useState(false);
  const mayBeSaved = useMayBeDone(API_URLS.UPDATE_CLIENT_INFO) && isSent;

  const valuesOnFile = () => valuesOf(store.getState().PERSIST_REDUCER);
  const form = useForm({ ...options, initialValues: valuesOnFile() });
  const reset = () => form.reset(valuesOnFile());

  useEffect(loadRecord, [loadRecord]);

  // A record that comes anew but says the same doesn't reset what is being typed.
  const onFile = useAppSelector((state) => JSON.stringify(valuesOf(state.PERSIST_REDUCER)));
  // eslint-disable-next-line react-hooks/exhaustive-deps
  useEffect(reset, [onFile]);

  const [isSaving, send] = useSend((end, way: (end: End) => void) => way(end));

  /** Sends the changes, and ends the hold of the page, which may have begun with the check of an address. */
  const save = (end: End, changes: Changes, outcome: Outcome) => {
    setIsSent(true);
    dispatch(
      updateClientInfo({
        ClientID: profile?.ClientID,
        ...changes,
        onAPISuccess() {
          setIsSaved(true);
          reset();
          loadRecord();
          outcome.onSaved?.();
          end(undefined, SettingsTexts.CHANGES_SAVED);
          setTimeout(() => {
            setIsSaved(false);
            reset();
            outcome.onSavedShown?.();
          }, SAVED_SHOWS_FOR);
        },
        onAPIFail(failure) {
          outcome.onFailed(failure);
          end();
        },
      }),
    );
  };
  const progress = isSaving ? ('saving' as const) : isSaved ? ('saved' as const) : undefined;

  return {
    form: { ...form, reset },
    mayBeSaved,
    canSave: form.isValid && form.isChanged,
    send,
    save,
    progress,
    record,
    loadRecord,
  };
}
