import type { Store } from '@reduxjs/toolkit';
import type { RootState } from '../slices';

let connected: Store<RootState> | undefined;

/** `Api` gets the store when the store is made; a plain import would be a circle. */
export function connectApi(store: Store<RootState>) {
  connected = store;
}

export function connectedStore(): Store<RootState> {
  if (!connected) throw new Error('The store is not made yet');
  return connected;
}
