import { Paths } from 'expo-file-system';

/**
 * Is this one of the PDFs that the app has saved? Paths also come with notifications, which anyone
 * may have written; the system decodes "%2F" only when it opens the file.
 */
export function isOwnPdf(path: string): boolean {
  const folder = Paths.document.uri.replace(/\/?$/, '/');
  if (!path.startsWith(folder)) return false;
  try {
    return /^[^/\\]+\.pdf$/i.test(
      decodeURIComponent(path.slice(folder.length).replace(/[?#].*/, '')),
    );
  } catch {
    return false;
  }
}
