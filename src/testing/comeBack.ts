import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

/** The app's listeners, as the system has them; `jest.clearAllMocks()` would drop them. */
const listeners = jest.mocked(AppState.addEventListener).mock.calls;

/** The user returns to the app. */
export const comeBack = () =>
  act(async () => {
    const tell = (state: AppStateStatus) => listeners.forEach(([, listener]) => listener(state));
    tell('background');
    tell('active');
  });
