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

let returns = 0;
onReturnToApp(() => returns++);

/** How often the user has come back to the app: a page that was loaded at another count may be out of date. */
export const returnCount = () => returns;
