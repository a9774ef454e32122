import { File, Paths } from 'expo-file-system';
import { toFileName } from './fileName';
import { notStored } from './notStored';
import { isOwnPdf } from './ownPdf';

type Headers = Record<string, string>;

/** Downloads a document to keep, in place of an older one of this name; gives its path. */
export async function saveDocument(
  address: string,
  name: string,
  headers?: Headers,
): Promise<string> {
  const part = await download(address, `${Date.now()}.part`, headers);
  const document = new File(Paths.document, toFileName(name));
  await part.move(document, { overwrite: true });
  return document.uri;
}

/** Downloads a document to pass on; gives the path, which the caller removes. */
export async function fetchDocument(
  address: string,
  name: string,
  headers?: Headers,
): Promise<string> {
  return (await download(address, toFileName(name), headers)).uri;
}

export function removeDocument(path: string): void {
  const file = new File(path);
  if (file.exists) file.delete();
}

/** Removes every document that was saved to keep. */
export function removeSavedPdfs(): void {
  for (const file of Paths.document.list()) if (isOwnPdf(file.uri)) file.delete();
}

/** A refused or broken download leaves nothing behind. */
async function download(address: string, name: string, headers?: Headers): Promise<File> {
  const file = new File(Paths.cache, name);
  try {
    await File.downloadFileAsync(address, file, {
      headers: { ...notStored, ...headers },
      idempotent: true,
    });
    return file;
  } catch (error) {
    removeDocument(file.uri);
    throw error;
  }
}
