import { Paths } from 'expo-file-system';

/**
 * Is this one of the PDFs that the app has saved? Paths also come with notifications, which anyone
 * may have written.
 */
export function isOwnPdf(path: string): boolean {
  try {
    const normal = Paths.normalize(path);
    return normal.startsWith(Paths.document.uri) && /\.pdf$/i.test(normal);
  } catch {
    return false;
  }
}
