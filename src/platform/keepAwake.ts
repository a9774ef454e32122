import { useKeepAwake as useLock } from 'expo-keep-awake';

/** Keeps the screen lit while the calling component is mounted, where a browser lets it. */
export const useKeepAwake = () => useLock(undefined, { suppressDeactivateWarnings: true });
