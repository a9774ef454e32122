import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import type { AnyObjectSchema } from 'yup';
import { useForm } from '@/components/forms/useForm';
import { store, useAppDispatch, useAppSelector } from '@/store';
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
  /** "Saved" was to be seen for a while. */
  onSavedShown?: () => void;
  onFailed: () => void;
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
  const user = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO);
  const [record, loadRecord] = useClientRecord();
  const [progress, setProgress] = useState<'saving' | 'saved'>();

  const valuesOnFile = () => valuesOf(store.getState().PERSIST_REDUCER);
  const form = useForm({ ...options, initialValues: valuesOnFile() });
  const reset = () => form.reset(valuesOnFile());

  useEffect(loadRecord, [loadRecord]);

  // A record that says the same leaves alone what is being typed.
  const onFile = useAppSelector((state) => JSON.stringify(valuesOf(state.PERSIST_REDUCER)));
  // eslint-disable-next-line react-hooks/exhaustive-deps
  useEffect(reset, [onFile]);

  const save = (changes: Changes, { onSaved, onSavedShown, onFailed }: Outcome) => {
    Keyboard.dismiss();
    setProgress('saving');
    dispatch(
      updateClientInfo({
        ClientID: profile?.ClientID,
        Email: profile?.Email || user?.UserEmail,
        ...changes,
        onAPISuccess() {
          setProgress('saved');
          reset();
          loadRecord();
          onSaved?.();
          setTimeout(() => {
            setProgress(undefined);
            reset();
            onSavedShown?.();
          }, SAVED_SHOWS_FOR);
        },
        onAPIFail() {
          setProgress(undefined);
          onFailed();
        },
      }),
    );
  };

  return {
    form: { ...form, reset },
    canSave: form.isValid && form.isChanged,
    save,
    progress,
    record,
    loadRecord,
  };
}
