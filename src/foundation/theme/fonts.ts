import { loadAsync } from 'expo-font';
import { firstFaces, otherFaces } from './faces';

/**
 * Resolves when the faces of the first screens can be drawn; the rest follow by themselves. A face
 * that can't be loaded is no reason to keep anybody out: the system's own font stands in.
 */
export async function loadFonts() {
  await loadAsync(firstFaces).catch(() => undefined);
  loadAsync(otherFaces).catch(() => undefined);
}
