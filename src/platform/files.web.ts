import { toFileName } from './fileName';

type Headers = Record<string, string>;

/** Saves the document through the browser; gives an address that lasts as long as the page. */
export async function saveDocument(
  address: string,
  name: string,
  headers?: Headers,
): Promise<string> {
  const path = await fetchDocument(address, name, headers);
  saveAs(path, name);
  return path;
}

export async function fetchDocument(
  address: string,
  _name: string,
  headers?: Headers,
): Promise<string> {
  const reply = await fetch(address, { headers, cache: 'no-store' });
  if (reply.status !== 200) throw new Error(`No document: status ${reply.status}`);
  return URL.createObjectURL(await reply.blob());
}

export const removeDocument = (path: string) => URL.revokeObjectURL(path);

/** What the browser has saved is the user's own. */
export const removeSavedPdfs = () => undefined;

export function saveAs(path: string, name: string) {
  const link = document.createElement('a');
  link.href = path;
  link.download = toFileName(name);
  link.click();
}
