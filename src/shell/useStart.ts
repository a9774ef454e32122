import { useEffect, useEffectEvent, useState } from 'react';
import { onReconnect } from '@/platform/reconnect';
import { startUp } from './startUp';

/** Begins before the first drawing, so that the answers come in while React gets ready. */
const firstAttempt = startUp();

/** Whether the app can go on; unknown until the first attempt has ended. */
export function useStart() {
  const [hasStarted, setHasStarted] = useState<boolean>();
  const [isTrying, setIsTrying] = useState(true);

  const follow = (attempt: Promise<boolean>) =>
    attempt
      .catch(() => false)
      .then((isStarted) => {
        setHasStarted(isStarted);
        setIsTrying(false);
      });

  const startAgain = () => {
    if (isTrying) return;
    setIsTrying(true);
    follow(startUp());
  };

  useEffect(() => void follow(firstAttempt), []);

  // The connection may have been all that was missing.
  const goOn = useEffectEvent(startAgain);
  useEffect(() => {
    if (hasStarted === false) return onReconnect(() => goOn());
  }, [hasStarted]);

  return { hasStarted, isTrying, startAgain };
}
