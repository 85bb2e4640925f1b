import { randomBytes } from './randomBytes';
import { secureStore } from './secureStore';

const STORAGE_KEY = 'BROWSER_ID';

/** Made once; it stays when a customer signs out. */
export async function getDeviceId() {
  const known = await secureStore.get(STORAGE_KEY);
  if (known) return known;
  const made = Array.from(randomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
  await secureStore.set(STORAGE_KEY, made);
  return made;
}
