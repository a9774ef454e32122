/** Android and browsers show one modal above another, and are done with a closed one at once. */
export { Modal as SystemModal, Modal as TopModal } from 'react-native';

/** Calls what comes after a modal that has just been closed; gives what calls it off. */
export function whenGone(next: () => void): () => void {
  next();
  return () => undefined;
}
