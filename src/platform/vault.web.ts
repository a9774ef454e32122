/** A browser has no keychain: texts lie encrypted in IndexedDB, under a key that scripts can't read out. */
interface Vault {
  database: IDBDatabase;
  key: CryptoKey;
}

interface Sealed {
  /**
   * Kept beside the data because decrypting needs the same value again; it is no secret.
   */
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

/**
 * Shares the object store with the texts. Their `text.` prefix keeps a text that is itself named
 * `key` from replacing the key.
 */
const KEY = 'key';

export async function readText(name: string): Promise<string | null> {
  const { database, key } = await openVault();
  const sealed = await inStore<Sealed | undefined>(database, 'readonly', (store) =>
    store.get(`text.${name}`),
  );
  if (!sealed) return null;
  // AES-GCM also checks integrity: with another key or altered data this rejects instead of giving
  // wrong text.
  const bytes = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, key, sealed.data);
  return new TextDecoder().decode(bytes);
}

export async function writeText(name: string, text: string): Promise<void> {
  const { database, key } = await openVault();
  // Each write needs a fresh value, since AES-GCM loses its protection when one is used twice with
  // the same key.
  const iv = crypto.getRandomValues(new Uint8Array(12));
  // Encrypting comes before the transaction opens, because IndexedDB commits a transaction that
  // has no request pending while other work is awaited.
  const data = await crypto.subtle.encrypt(
    { name: 'AES-GCM', iv },
    key,
    new TextEncoder().encode(text),
  );
  await inStore(database, 'readwrite', (store) =>
    store.put({ iv, data } satisfies Sealed, `text.${name}`),
  );
}

export async function removeText(name: string): Promise<void> {
  const { database } = await openVault();
  await inStore(database, 'readwrite', (store) => store.delete(`text.${name}`));
}

let opening: Promise<Vault> | undefined;

function openVault() {
  // Calls share one opening, so those that come at the same time don't each make a key.
  opening ??= openDatabase().then(async (database) => ({ database, key: await keyOf(database) }));
  // A failed opening is forgotten so that the next call tries again; the caller still gets the
  // rejection.
  opening.catch(() => (opening = undefined));
  return opening;
}

function openDatabase() {
  return new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('lorvane', 1);
    request.onupgradeneeded = () => request.result.createObjectStore('vault');
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

async function keyOf(database: IDBDatabase): Promise<CryptoKey> {
  const readKey = () =>
    inStore<CryptoKey | undefined>(database, 'readonly', (store) => store.get(KEY));
  const known = await readKey();
  if (known) return known;
  // `false` makes the key unextractable; IndexedDB can still store the `CryptoKey` object itself.
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab may have been faster: `add` leaves its key in place.
  const isOurs = await inStore(database, 'readwrite', (store) => store.add(made, KEY)).catch(
    () => false,
  );
  return isOurs ? made : ((await readKey()) ?? made);
}

async function inStore<T>(
  database: IDBDatabase,
  mode: IDBTransactionMode,
  work: (store: IDBObjectStore) => IDBRequest,
): Promise<T> {
  return new Promise((resolve, reject) => {
    const transaction = database.transaction('vault', mode);
    const request = work(transaction.objectStore('vault'));
    // Waits for the whole transaction, not just the request, so a resolved write has been
    // committed. A failed request, such as `add` on a taken key, aborts it and rejects.
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
  });
}
