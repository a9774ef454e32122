import NetInfo from '@react-native-community/netinfo';

/** True, false, or null when the device cannot tell. */
type Connected = boolean | null;

export async function isConnected(): Promise<Connected> {
  return (await NetInfo.fetch()).isConnected;
}

/** Calls back with the current state and each change; returns the way to stop. */
export function onConnectionChange(listener: (connected: Connected) => void): () => void {
  return NetInfo.addEventListener((state) => listener(state.isConnected));
}
