import { useEffect, useEffectEvent, useState } from 'react';
import type { useForm } from '@/components/forms/useForm';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { hasPassword, isSameName, readCredentials } from '@/foundation/device/keptCredentials';
import { useAppSelector } from '@/store';
import type { Credentials } from '@/store/signin/types';
import { UNSEEN_PASSWORD } from './unseenPassword';

type LoginForm = ReturnType<typeof useForm<Pick<Credentials, keyof Credentials>>>;

const typedPassword = ({ password }: Pick<Credentials, 'password'>) =>
  password === UNSEEN_PASSWORD ? '' : password;

/** Fills the form with what the phone keeps of its user, who may want that for the next time, too. */
export function useRemembered({ values, setValues }: LoginForm) {
  const { emailaddress, password } = values;
  const wasRemembered = useAppSelector((state) => state.PERSIST_REDUCER.REMEMBER_ME);
  const usesBiometrics = useAppSelector((state) => state.PERSIST_REDUCER.BIOMETRIC_AUTH);
  const [knownName, setKnownName] = useState<string>();
  const [choice, setChoice] = useState<boolean>();

  const fillIn = useEffectEvent((kept: Credentials | undefined) => {
    if (!kept) return;
    setKnownName(kept.emailaddress);
    if (emailaddress || password) return;
    const isPasswordKept = wasRemembered && hasPassword(kept);
    setValues({ ...kept, password: isPasswordKept ? UNSEEN_PASSWORD : '' });
  });
  useEffect(() => {
    if (wasRemembered || usesBiometrics) readCredentials().then((kept) => fillIn(kept));
    // Filled in only once: whoever empties the fields wants them empty.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  // "Remember me" is ticked from the last time only for the user whom the phone knows.
  const isKnown = !knownName || isSameName(knownName, emailaddress);
  const isRemembered = choice ?? (wasRemembered && isKnown);

  return {
    isRemembered,
    flip() {
      fireAnalyticEvent('Login_Screen_Remember_Me');
      setChoice(!isRemembered);
    },
    /** Changes the name. A kept password belongs to the old name and leaves the form with it. */
    changeName: (name: string) =>
      setValues((current) => ({ emailaddress: name, password: typedPassword(current) })),
    /** The services no longer take the kept password: the user has to type the new one. */
    askForPassword: () => setValues((current) => ({ password: typedPassword(current) })),
  };
}
