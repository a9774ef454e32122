export const isConnected = async () => navigator.onLine;

/** Calls back with the current state and each change; returns the way to stop. */
export function onConnectionChange(listener: (connected: boolean) => void): () => void {
  const tell = () => listener(navigator.onLine);
  const changes = ['online', 'offline'];
  changes.forEach((change) => window.addEventListener(change, tell));
  tell();
  return () => changes.forEach((change) => window.removeEventListener(change, tell));
}
