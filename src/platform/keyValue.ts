import AsyncStorage from '@react-native-async-storage/async-storage';

/** Settled when the writes asked for so far have ended, well or badly. */
let writes: Promise<unknown> = Promise.resolve();

function write(job: () => Promise<void>): Promise<void> {
  const written = writes.then(job);
  writes = written.catch(() => {});
  return written;
}

const read = <Result>(job: () => Promise<Result>): Promise<Result> => writes.then(job);

/**
 * Texts that the phone keeps for the app between its starts; nothing secret belongs here. Writes land in the order in
 * which they were asked for, and a read sees them all. Raises when the phone's storage fails.
 */
export const keyValue = {
  get: (key: string) => read(() => AsyncStorage.getItem(key)),
  keys: () => read(() => AsyncStorage.getAllKeys()),
  set: (key: string, text: string) => write(() => AsyncStorage.setItem(key, text)),
  remove: (key: string) => write(() => AsyncStorage.removeItem(key)),
  // Key by key: the storage's own way of clearing fails on an iPhone that has stored nothing yet.
  clear: () => write(async () => AsyncStorage.multiRemove(await AsyncStorage.getAllKeys())),
};
