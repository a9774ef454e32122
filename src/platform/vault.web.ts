/** A browser has no keychain: texts lie encrypted in IndexedDB, under a key that scripts can't read out. */
const KEY = 'key';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

export async function readText(name: string): Promise<string | null> {
  const sealed = await inStore<Sealed | undefined>('readonly', (store) =>
    store.get(`text.${name}`),
  );
  if (!sealed) return null;
  const key = await readKey();
  if (!key) return null;
  const bytes = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, key, sealed.data);
  return new TextDecoder().decode(bytes);
}

export async function writeText(name: string, text: string): Promise<void> {
  const key = (await readKey()) ?? (await makeKey());
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = await crypto.subtle.encrypt(
    { name: 'AES-GCM', iv },
    key,
    new TextEncoder().encode(text),
  );
  await inStore('readwrite', (store) => store.put({ iv, data } satisfies Sealed, `text.${name}`));
}

export async function removeText(name: string): Promise<void> {
  await inStore('readwrite', (store) => store.delete(`text.${name}`));
}

const readKey = () => inStore<CryptoKey | undefined>('readonly', (store) => store.get(KEY));

async function makeKey(): Promise<CryptoKey> {
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab may have been faster: `add` leaves its key in place.
  await inStore('readwrite', (store) => store.add(key, KEY)).catch(() => undefined);
  return (await readKey()) ?? key;
}

async function inStore<T>(
  mode: IDBTransactionMode,
  work: (store: IDBObjectStore) => IDBRequest,
): Promise<T> {
  const database = await openDatabase();
  return new Promise((resolve, reject) => {
    const transaction = database.transaction('vault', mode);
    const request = work(transaction.objectStore('vault'));
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
  });
}

let opening: Promise<IDBDatabase> | undefined;

function openDatabase() {
  opening ??= new Promise((resolve, reject) => {
    const request = indexedDB.open('lorvane', 1);
    request.onupgradeneeded = () => request.result.createObjectStore('vault');
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => {
      opening = undefined;
      reject(request.error);
    };
  });
  return opening;
}
