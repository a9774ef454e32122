import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The room that a page leaves free at its end, where the phone's own buttons lie over it. */
export const useLowerEdge = () => Math.max(30, useSafeAreaInsets().bottom + 16);
