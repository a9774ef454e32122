import { AppState } from 'react-native';

/** Calls back each time the user comes back to the app; returns the way to stop. */
export function onReturnToApp(listener: () => void): () => void {
  let state = AppState.currentState;
  const subscription = AppState.addEventListener('change', (next) => {
    if (next === 'active' && state !== 'active') listener();
    state = next;
  });
  return () => subscription.remove();
}
