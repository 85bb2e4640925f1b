/*
 * Checks the phone's secret store through its own operations and through the calls that reach the
 * mocked `expo-secure-store`. Texts go in, come back and are removed, and the cases look at what
 * is left when a text shrinks or a write is refused.
 */
import * as phone from 'expo-secure-store';
import { secureStore } from './secureStore';

/**
 * 6000 characters, which the store splits into three parts of at most 2000 each.
 */
const long = 'cookie'.repeat(1000);

test.each([
  ['short', 'token'],
  ['long', long],
  ['empty', ''],
  ['one with line breaks and symbols', '{"a":\n"é📚"}'],
])('a %s text comes back as it was', async (name, text) => {
  await secureStore.set(name, text);
  expect(await secureStore.get(name)).toBe(text);
  await secureStore.remove(name);
  expect(await secureStore.get(name)).toBeNull();
});

test('no part is longer than phones take, and none outlives its text', async () => {
  // Clears the calls that earlier cases recorded, so that `written` holds this text's parts alone.
  jest.mocked(phone.setItemAsync).mockClear();
  await secureStore.set('jar', long);
  const written = [...jest.mocked(phone.setItemAsync).mock.calls];
  expect(Math.max(...written.map(([, part]) => part.length))).toBeLessThanOrEqual(2048);

  await secureStore.set('jar', 'short');
  expect(await secureStore.get('jar')).toBe('short');
  // The short text overwrites the key "jar" itself, so only the keys of the later parts must be
  // empty.
  for (const [key] of written.slice(1)) expect(await phone.getItemAsync(key)).toBeNull();
});

test('a text whose writing broke off counts as none', async () => {
  await secureStore.set('jar', long);
  // Refuses just the first part. The other parts are still written, and `set` must remove them
  // again.
  jest.mocked(phone.setItemAsync).mockRejectedValueOnce(new Error('The phone shut down'));
  await expect(secureStore.set('jar', long.toUpperCase())).rejects.toThrow();
  expect(await secureStore.get('jar')).toBeNull();
});
