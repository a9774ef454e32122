import { configure } from '@testing-library/react-native';
import { takeAwayWhatPhonesLack } from './phoneEngine';
import { TODAY } from './today';
import { followAnswers } from './underWay';

const readClock = Date.now;
const ahead = TODAY - readClock();
Date.now = () => readClock() + ahead;
globalThis.Date = new Proxy(Date, {
  construct: (date, parts, made) =>
    Reflect.construct(date, parts.length ? parts : [date.now()], made),
});

// Enough for a busy machine; what is there at once is found at once.
configure({ asyncUtilTimeout: 10_000 });

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('expo-secure-store', () => {
  const entries = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => entries.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void entries.set(key, value),
    deleteItemAsync: async (key: string) => void entries.delete(key),
  };
});
jest.mock('expo-intent-launcher', () => ({
  ActivityAction: {},
  startActivityAsync: jest.fn(async () => ({})),
}));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
// A build of its own: Expo Go lacks push messages, and says so.
jest.mock('expo/src/environment/ExpoGo', () => ({
  isRunningInExpoGo: () => false,
  getExpoGoProjectConfig: () => null,
}));
// The phones' own client is native; Expo keeps that of Node under this name.
globalThis.fetch = followAnswers(
  (globalThis as unknown as { originalfetch: typeof fetch }).originalfetch,
);
takeAwayWhatPhonesLack(globalThis);
