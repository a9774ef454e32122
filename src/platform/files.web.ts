import { toFileName } from './fileName';
import { HttpError } from './http';
import { isPdf } from './isPdf';

type Headers = Record<string, string>;

/** After this long nobody waits for a document any more. Phones have limits of their own. */
const TIME_LIMIT = 60_000;

/** Saves the document through the browser; gives an address that lasts as long as the page. */
export async function saveDocument(
  address: string,
  name: string,
  headers?: Headers,
): Promise<string> {
  const path = await download(address, headers);
  saveAs(path, name);
  return path;
}

/** Gives an address that lasts until the next document is passed on. */
export async function fetchDocument(
  address: string,
  _name: string,
  headers?: Headers,
): Promise<string> {
  removePassedOn();
  return (passedOn = await download(address, headers));
}

let passedOn: string | undefined;

export function removePassedOn() {
  if (passedOn) removeDocument(passedOn);
  passedOn = undefined;
}

export const removeDocument = (path: string) => URL.revokeObjectURL(path);

/** Documents that the browser has saved are the user's own, and stay. */
export const removeSavedPdfs = () => undefined;

export function saveAs(path: string, name: string) {
  const link = document.createElement('a');
  link.href = path;
  link.download = toFileName(name);
  link.click();
}

async function download(address: string, headers?: Headers): Promise<string> {
  const signal = AbortSignal.timeout(TIME_LIMIT);
  const reply = await fetch(address, { headers, cache: 'no-store', signal });
  const { status } = reply;
  if (status !== 200) throw new HttpError({ status, message: `No document: status ${status}` });
  const document = await reply.blob();
  if (!isPdf(new Uint8Array(await document.arrayBuffer()))) throw new Error('No PDF came');
  return URL.createObjectURL(document);
}
