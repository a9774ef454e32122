import NetInfo from '@react-native-community/netinfo';

// An iPhone would ask another company's server each minute whether there is internet, and more often after each
// ride on a bad line. Nobody reads the answer.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** True, false, or null when the device cannot tell. */
type Connected = boolean | null;

export async function isConnected(): Promise<Connected> {
  return (await NetInfo.fetch()).isConnected;
}

/** Calls back with the current state and each change; returns the way to stop. */
export function onConnectionChange(listener: (connected: Connected) => void): () => void {
  return NetInfo.addEventListener((state) => listener(state.isConnected));
}
