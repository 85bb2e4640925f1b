/*
 * Checks the facts behind the debug screen: every key is listed, and secrets stay out of the text.
 * The first test fills the secure store and reads it through `readKeychain`; the second puts a
 * digest into the state and searches the joined output of `readEnvironment` and `readRedux`.
 */
import { KEYS } from '#/customer/storage/accessors';
import { secureStore } from '#/platform/secureStore';
import { store } from '#/shell/start/store';
import { readEnvironment, readKeychain, readRedux } from './facts';

test('the keychain view names everything and gives no password or token away', async () => {
  for (const key of Object.values(KEYS)) await secureStore.set(key, 'secret');
  // The password holds an escaped quote, so a mask that stopped at the first quote would leave its
  // tail behind.
  await secureStore.set(KEYS.LOGIN_CREDENTIALS, '{"username":"reader@example.com","password":"secret\\"s"}');
  await secureStore.set(KEYS.FIRST_TIME_GUEST, 'false');
  await secureStore.set(KEYS.ATG_PID_SESSION, '1001');
  await secureStore.set(KEYS.ATG_USER_ID, '1001');
  // With nothing stored, the fact must still be listed, with empty text in place of the mask.
  await secureStore.remove(KEYS.NATIVE_DEVICE_ENV);

  const facts = await readKeychain();
  expect(facts.map(({ name }) => name)).toEqual(Object.keys(KEYS));
  expect(JSON.stringify(facts)).not.toContain('secret');
  expect(facts).toContainEqual({ name: 'ATG_PID_SESSION', text: '1001' });
  expect(facts).toContainEqual({ name: 'NATIVE_DEVICE_ENV', text: '' });
  expect(facts.find(({ name }) => name === 'LOGIN_CREDENTIALS')?.text).toContain('reader@example.com');
});

test('configuration and state are shown without keys and digests', async () => {
  store.dispatch({ type: 'USER__SESSION_ESTABLISHED', payload: { hash: 'digest', obtailed: 1, atg: undefined } });
  const shown = JSON.stringify([await readEnvironment(), await readRedux()]);
  expect(shown).toContain('requestTimeoutMs');
  expect(shown).not.toMatch(/sandbox-[\w-]*key|OPENSESAME42|digest/);
});
