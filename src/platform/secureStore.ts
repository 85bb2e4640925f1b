import * as SecureStore from 'expo-secure-store';

/**
 * Readable from the first unlock after the phone starts, also while the screen is locked; never carried to another
 * phone, nor into a backup that another phone restores.
 */
const SECURITY_SETTINGS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Some systems refuse values above 2048 bytes, so a text is stored in parts. Only ASCII texts are ever so long. */
const PART_LENGTH = 2000;

const partKey = (key: string, index: number) => (index === 0 ? key : `${key}.${index}`);

/** Each part begins with the mark of its writing and the number of parts, such as "mycdxqxf81k.2|". */
const headOf = (part: string) => part.slice(0, part.indexOf('|') + 1);
const countOf = (part: string | null) => Number(part?.match(/^\w+\.(\d+)\|/)?.[1] ?? 0);

const readPart = (key: string, index: number) => SecureStore.getItemAsync(partKey(key, index), SECURITY_SETTINGS);

/** How many parts the text has that stands there now. */
const storedCount = async (key: string) => countOf(await readPart(key, 0).catch(() => null));

async function removeParts(key: string, from: number, to: number) {
  for (let index = from; index < to; index++) await SecureStore.deleteItemAsync(partKey(key, index), SECURITY_SETTINGS);
}

/** The phone's store for secrets. Every operation may fail. */
export const secureStore = {
  /** A phone may refuse to write, for a moment or for good. Then the former text goes, too. */
  async set(key: string, text: string): Promise<void> {
    const formerCount = await storedCount(key);
    const parts = text.match(new RegExp(`.{1,${PART_LENGTH}}`, 'gsu')) ?? [''];
    const mark = Date.now().toString(36) + Math.random().toString(36).slice(2);
    const head = `${mark}.${parts.length}|`;
    const writes = await Promise.allSettled(
      parts.map((part, index) => SecureStore.setItemAsync(partKey(key, index), head + part, SECURITY_SETTINGS)),
    );
    const refused = writes.find((write) => write.status === 'rejected');
    await removeParts(key, refused ? 0 : parts.length, Math.max(parts.length, formerCount));
    if (refused) throw refused.reason;
  },

  /** Null when there is none, and when the app ended while it wrote it. */
  async get(key: string): Promise<string | null> {
    const first = await readPart(key, 0);
    if (first === null) return null;
    const others = Array.from({ length: countOf(first) - 1 }, (_, index) => readPart(key, index + 1));
    const parts = [first, ...(await Promise.all(others))];
    const head = headOf(first);
    return parts.every((part) => part?.startsWith(head))
      ? parts.map((part) => part?.slice(head.length)).join('')
      : null;
  },

  async remove(key: string): Promise<void> {
    await removeParts(key, 0, Math.max(await storedCount(key), 1));
  },
};
