import { onConnectionChange } from './networkState';

/** Calls back each time a lost connection is there again; returns the way to stop. */
export function onReconnect(listener: () => void): () => void {
  let wasLost = false;
  return onConnectionChange((connected) => {
    if (connected && wasLost) listener();
    wasLost = !connected;
  });
}
