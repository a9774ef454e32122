/** Calls what comes after a modal that has just been closed; gives what calls it off. */
export function whenGone(next: () => void): () => void {
  next();
  return () => undefined;
}
