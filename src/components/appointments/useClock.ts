import { useEffect, useReducer } from 'react';

/** Draws anew as time goes by: the room of a virtual visit opens while the user waits for it. */
export function useClock() {
  const [, draw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const timer = setInterval(draw, 30_000);
    return () => clearInterval(timer);
  }, []);
}
