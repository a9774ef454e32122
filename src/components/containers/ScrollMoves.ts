import { createContext } from 'react';

/** Calls the listener whenever something may have come into view; returns the way to end that. */
type Listen = (listener: () => void) => () => void;

/** What a `ScrollContainerView` offers to its content. */
export const ScrollMoves = createContext<Listen | undefined>(undefined);

export function makeScrollMoves() {
  const listeners = new Set<() => void>();
  return {
    tell: () => listeners.forEach((listener) => listener()),
    listen(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
