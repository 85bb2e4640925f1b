/**
 * A browser has no store for secrets. Here they lie in a database of their own, encrypted under a key that page code
 * can use but never read, and apart from the local storage, which a reset of the app empties.
 */
const DATABASE = 'secure-store';
const ENTRIES = 'entries';
/** No value has this name, because it isn't a key that the phones' stores accept. */
const ENCRYPTION_KEY = '#key';

type SealedText = { iv: Uint8Array<ArrayBuffer>; sealed: ArrayBuffer };

const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function openEntries() {
  const opening = indexedDB.open(DATABASE);
  opening.onupgradeneeded = () => opening.result.createObjectStore(ENTRIES);
  const database = await settled(opening);
  const entries = (mode: IDBTransactionMode) => database.transaction(ENTRIES, mode).objectStore(ENTRIES);
  return {
    read: (key: string) => settled(entries('readonly').get(key)),
    write: (key: string, value: unknown) => settled(entries('readwrite').put(value, key)),
    /** Fails when the key is taken. */
    add: (key: string, value: unknown) => settled(entries('readwrite').add(value, key)),
    remove: (key: string) => settled(entries('readwrite').delete(key)),
  };
}

async function openVault() {
  const entries = await openEntries();
  if (!(await entries.read(ENCRYPTION_KEY))) {
    const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
    // Another tab may have been quicker: then its key counts.
    await entries.add(ENCRYPTION_KEY, made).catch(() => {});
  }
  const key: CryptoKey = await entries.read(ENCRYPTION_KEY);

  return {
    async set(name: string, text: string) {
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(text));
      await entries.write(name, { iv, sealed } satisfies SealedText);
    },
    async get(name: string) {
      const entry: SealedText | undefined = await entries.read(name);
      if (!entry) return null;
      return new TextDecoder().decode(
        await crypto.subtle.decrypt({ name: 'AES-GCM', iv: entry.iv }, key, entry.sealed),
      );
    },
    async remove(name: string) {
      await entries.remove(name);
    },
  };
}

/** Lasts until the page is left: for pages without encryption, and for browsers that keep nothing. */
function openMemory() {
  const texts = new Map<string, string>();
  return {
    set: async (name: string, text: string) => void texts.set(name, text),
    get: async (name: string) => texts.get(name) ?? null,
    remove: async (name: string) => void texts.delete(name),
  };
}

let opened: Promise<Awaited<ReturnType<typeof openVault>>> | undefined;

function vault() {
  opened ??= crypto.subtle ? openVault().catch(openMemory) : Promise.resolve(openMemory());
  return opened;
}

export const secureStore = {
  set: async (key: string, text: string) => (await vault()).set(key, text),
  get: async (key: string) => (await vault()).get(key),
  remove: async (key: string) => (await vault()).remove(key),
};
