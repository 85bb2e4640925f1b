import { getRandomValues } from 'expo-crypto';

/** Unpredictable bytes, good enough for keys. */
export const randomBytes = (count: number) => getRandomValues(new Uint8Array(count));
