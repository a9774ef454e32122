import { isConnected, onConnectionChange } from './networkState';

/** Calls back each time a lost connection is there again; returns the way to stop. */
export function onReconnect(listener: () => void): () => void {
  let wasLost = false;
  return onConnectionChange((connected) => {
    if (connected && wasLost) listener();
    wasLost = !connected;
  });
}

/** Resolves as soon as there is a connection. */
export async function untilConnected() {
  if (await isConnected()) return;
  let stop: (() => void) | undefined;
  await new Promise<void>((resolve) => {
    stop = onConnectionChange((connected) => connected && resolve());
  });
  stop?.();
}
