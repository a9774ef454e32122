import { Directory, File, Paths } from 'expo-file-system';
import { toFileName } from './fileName';
import { HttpError } from './http';
import { isPdf } from './isPdf';
import { notStored } from './notStored';
import { isOwnPdf } from './ownPdf';

type Headers = Record<string, string>;

/** Numbers the files of running downloads: two documents of one name may come side by side. */
let parts = 0;

/**
 * Downloads a document to keep; gives its path. Older files of this name stay: the phone's notice about each
 * still opens it.
 */
export async function saveDocument(
  address: string,
  name: string,
  headers?: Headers,
): Promise<string> {
  const part = await download(address, new File(Paths.cache, `${++parts}.part`), headers);
  const document = freePlace(toFileName(name));
  document.create();
  await part.move(document, { overwrite: true });
  return document.uri;
}

/** "OTR.pdf", "OTR 2.pdf" and so on. */
function freePlace(name: string, copy = 1): File {
  const file = new File(Paths.document, copy > 1 ? name.replace(/(?=\.\w+$)/, ` ${copy}`) : name);
  return file.exists ? freePlace(name, copy + 1) : file;
}

/**
 * Downloads a document to pass on; gives its path. It stays until the next one: another app may read it
 * long after the user has chosen that app.
 */
export async function fetchDocument(
  address: string,
  name: string,
  headers?: Headers,
): Promise<string> {
  removePassedOn();
  const folder = passedOn();
  folder.create();
  return (await download(address, new File(folder, toFileName(name)), headers)).uri;
}

export function removePassedOn(): void {
  const folder = passedOn();
  if (folder.exists) folder.delete();
}

const passedOn = () => new Directory(Paths.cache, 'passed-on');

export function removeDocument(path: string): void {
  const file = new File(path);
  if (file.exists) file.delete();
}

/** Removes every document that was saved to keep. */
export function removeSavedPdfs(): void {
  for (const file of Paths.document.list()) if (isOwnPdf(file.uri)) file.delete();
}

/** A refused or broken download leaves nothing behind. */
async function download(address: string, file: File, headers?: Headers): Promise<File> {
  try {
    // On Android `downloadFileAsync` would give up after ten seconds: writing years of records can take longer.
    await File.createDownloadTask(address, file, {
      headers: { ...notStored, ...headers },
      // In the background an iPhone would try for days.
      sessionType: 'foreground',
    }).downloadAsync();
    if (!isPdf(await file.bytes())) throw new Error('No PDF came');
    return file;
  } catch (error) {
    removeDocument(file.uri);
    throw refusalOf(error) ?? error;
  }
}

/** Only the text of the failure names the status. */
function refusalOf(error: unknown) {
  const message = String(error);
  const [, status] = /HTTP (\d+)/.exec(message) ?? [];
  return status && new HttpError({ status: Number(status), message });
}
