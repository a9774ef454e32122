/**
 * For events of a module that loads only when it is needed: stopping works from the start, also
 * while the module is still on its way.
 */
export function subscribeLater(subscribe: () => Promise<() => void>): () => void {
  let stopped = false;
  let stop = () => {};
  subscribe().then(
    (end) => {
      if (stopped) end();
      else stop = end;
    },
    (error) => console.warn(String(error)),
  );
  return () => {
    stopped = true;
    stop();
  };
}
