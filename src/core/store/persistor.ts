import { Logger } from '#/core/log/logger';
import { onLeave } from '#/platform/appState';
import { keyValue } from '#/platform/keyValue';

const STORAGE_KEY = 'root';
/** Changes that follow one another are written together, after the screens have caught up with them. */
const WRITE_DELAY_MS = 500;

export type Slices = Record<string, unknown>;

let getSlices: () => Slices = () => ({});
let timer: ReturnType<typeof setTimeout> | undefined;
let markRestored: () => void;

/** Each slice as it was last turned into text. That costs time, so it is done only to slices that have changed. */
const written = new Map<string, { slice: unknown; text: string }>();

/** The copy of the store's lasting slices on the device. */
export const persistor = {
  /** Settles when the store holds again what the device kept. Never fails. */
  restored: new Promise<void>((resolve) => {
    markRestored = resolve;
  }),

  /** Writes at once what still waits to be written. */
  async flush() {
    if (!timer) return;
    stopWaiting();
    try {
      const texts = Object.entries(getSlices()).map(([name, slice]) => `"${name}":${textOf(name, slice)}`);
      await keyValue.set(STORAGE_KEY, `{${texts.join()}}`);
    } catch (error) {
      Logger.getInstance().warn(`The state can't be stored: ${error}`);
    }
  },

  /** Removes the copy. The state in memory stays, and its next change writes a new copy. */
  async purge() {
    stopWaiting();
    await keyValue.remove(STORAGE_KEY);
  },
};

type Persisted = {
  getSlices: () => Slices;
  restore: (slices: Slices) => void;
  subscribe: (listener: () => void) => void;
};

/** Gives the store back what the device kept, then keeps the copy in step with it. */
export async function startPersisting(store: Persisted) {
  getSlices = store.getSlices;
  store.restore(await readCopy());
  store.subscribe(writeSoon);
  onLeave(persistor.flush);
  markRestored();
}

async function readCopy(): Promise<Slices> {
  try {
    const copy: Slices = JSON.parse((await keyValue.get(STORAGE_KEY)) ?? '{}');
    const names = Object.keys(getSlices()).filter((name) => isRecord(copy[name]));
    return Object.fromEntries(names.map((name) => [name, copy[name]]));
  } catch (error) {
    Logger.getInstance().warn(`The stored state can't be read: ${error}`);
    return {};
  }
}

function writeSoon() {
  const hasChanged = Object.entries(getSlices()).some(([name, slice]) => written.get(name)?.slice !== slice);
  if (hasChanged) timer ??= setTimeout(persistor.flush, WRITE_DELAY_MS);
}

function stopWaiting() {
  clearTimeout(timer);
  timer = undefined;
}

function textOf(name: string, slice: unknown) {
  const last = written.get(name);
  if (last && last.slice === slice) return last.text;
  const text = JSON.stringify(slice, withoutSecrets);
  written.set(name, { slice, text });
  return text;
}

/** What stays in memory, because others may read the copy, and what stands in its place there. */
const STAND_INS = new Map<string, unknown>([
  // The digest of a customer's user name and password.
  ['hash', null],
  ['giftCards', []],
  ['addressList', []],
  ['email', undefined],
  ['phoneNumber', undefined],
]);

const withoutSecrets = (name: string, value: unknown) => (STAND_INS.has(name) ? STAND_INS.get(name) : value);

const isRecord = (value: unknown): value is Slices => typeof value === 'object' && value !== null;
