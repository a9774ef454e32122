import { useEffect, useState } from 'react';
import { isConnected, onConnectionChange } from '@/platform/networkState';

/** Follows the connection; a device that can't tell counts as offline. */
export function useOnline() {
  const [isOnline, setIsOnline] = useState(true);

  useEffect(() => onConnectionChange((connected) => setIsOnline(connected === true)), []);

  const tryAgain = async () => setIsOnline((await isConnected()) === true);

  return { isOnline, tryAgain };
}
