/*
 * Runs the accessors and the cookie jar against the secure store, mostly writing at one layer and
 * reading at another. Two memories outlast a test: the map in `secrets` and the jar. Only the jar
 * is emptied in between, so a test that counts or fails reads of the phone needs a key that no
 * earlier test has used.
 */
import { developerFlags } from '#/core/config/developerFlags';
import * as console from '#/core/log/console';
import { secureStore } from '#/platform/secureStore';
import { AtgUserIdSession, AtgUserSession, KEYS, LoginCredentialStore, NodeJsSession } from './accessors';
import { AtgCookiesStore, decodeCookieStringIntoCookieStrings } from './cookieJar';
import { fromRawString } from './rawText';
import { secrets } from './secrets';

// Clearing comes after the spies are gone, so it works on the real store. It also cancels a copy
// still waiting on its timer, which could otherwise land in the next test.
afterEach(async () => {
  jest.restoreAllMocks();
  await AtgCookiesStore.clear();
});

describe('accessors', () => {
  test.each([
    ['a pair without a password', '{"username":"ada@example.com","password":""}'],
    ['a text that is no record', 'nonsense'],
    ['a record that is null', 'null'],
  ])('%s counts as no credentials', async (_, text) => {
    await secrets.set(KEYS.LOGIN_CREDENTIALS, text);
    expect(await LoginCredentialStore.get()).toBeNull();
  });

  test('the phone is asked once for each text', async () => {
    // Written past `secrets`, which would remember the text and leave no read to count.
    await secureStore.set(KEYS.ATG_USER_ID, '1001');
    const get = jest.spyOn(secureStore, 'get');
    expect([await AtgUserIdSession.get(), await AtgUserIdSession.get()]).toEqual(['1001', '1001']);
    expect(get).toHaveBeenCalledTimes(1);
  });

  test('a text that the phone doesn’t give at first is asked for again', async () => {
    await secureStore.set(KEYS.NODEJS_USER_SESSION, 'token');
    // Only the first read fails. `secrets` then drops the failed promise; if it stayed, the second
    // read would give null too.
    jest.spyOn(secureStore, 'get').mockRejectedValueOnce(new Error('Locked'));
    expect([await NodeJsSession.get(), await NodeJsSession.get()]).toEqual([null, 'token']);
  });

  test('developers see which secret is used, never what it is', async () => {
    const lines: string[] = [];
    for (const name of ['logDanger', 'logSuccess', 'logWarning'] as const) {
      jest.spyOn(console, name).mockImplementation((text) => void lines.push(text));
    }
    const flags = [developerFlags.logSecureStorageReadsInPlainText, developerFlags.logSecureStorageWritesInPlainText];
    for (const flag of flags) Object.assign(flag, { enabled: true, verbose: true });

    await AtgUserSession.set('very-secret');
    await AtgUserSession.get();
    await AtgUserSession.clear();
    // Off before the check, so that a failed expectation doesn't leave them on.
    for (const flag of flags) flag.enabled = false;
    expect(lines).toEqual([
      'Keychain Write [ATG_USER_SESSION]: <value suppressed>',
      'Keychain Read [ATG_USER_SESSION]: <value suppressed>',
      'Keychain Clear [ATG_USER_SESSION]: <previous value suppressed>',
    ]);
  });
});

describe('cookie jar', () => {
  const wednesday = (year: number) => `Wed, 21-Oct-${year} 07:28:00 GMT`;

  test.each<[string, string[][], string | null]>([
    ['nothing stored', [], null],
    ['longer paths first', [['a=1; Path=/', 'b=2; Path=/cart']], 'b=2; a=1; channelType=MobileApp'],
    [
      'a newer cookie for an older one, whatever its path',
      [['a=1; Path=/'], ['a=2; Path=/x']],
      'a=2; channelType=MobileApp',
    ],
    ['the last of two in one reply', [['a=1; Path=/', 'a=2; Path=/']], 'a=2; channelType=MobileApp'],
    [
      'no cookie that a reply deletes',
      [['a=1; Path=/'], [`a=; Path=/; Expires=${wednesday(1998)}`]],
      'channelType=MobileApp',
    ],
    ['no cookie with an age of 0', [['a=1; Path=/'], ['a=1; Path=/; Max-Age=0']], 'channelType=MobileApp'],
    ['values as they came', [['name=Zo%C3%A9 “€”; Path=/']], 'name=Zo%C3%A9 “€”; channelType=MobileApp'],
    ['only what can be read as a cookie', [['', 'novalue', 'a=1; Path=/']], 'a=1; channelType=MobileApp'],
  ])('gives %s', async (_, replies, text) => {
    // Needs no await: `set` replaces the jar's promise before it returns, so replies apply in call
    // order and `get` waits for the last.
    for (const cookies of replies) AtgCookiesStore.set(cookies);
    expect(await AtgCookiesStore.get()).toBe(text);
  });

  /** What the next start of the app will find. */
  const storedNames = async () => {
    const raw = await secureStore.get(KEYS.ATG_COOKIES);
    return raw && JSON.parse(fromRawString(raw)).map(({ name }: { name: string }) => name);
  };
  const afterGathering = () => new Promise((resolve) => setTimeout(resolve, 150));

  test('the cookies of one reply reach the phone in one go, and nobody reads them there', async () => {
    const set = jest.spyOn(secureStore, 'set');
    const get = jest.spyOn(secureStore, 'get');
    AtgCookiesStore.set(['a=1; Path=/']);
    AtgCookiesStore.set(['b=2; Path=/']);
    expect(await AtgCookiesStore.get()).toBe('a=1; b=2; channelType=MobileApp');
    await afterGathering();
    // Counted before `storedNames`, which reads the store itself. There are no reads because the
    // clearing after the previous test left the jar known to be empty, not unopened.
    expect([set, get].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
    expect(await storedNames()).toEqual(['a', 'b']);
  });

  test('a jar that is cleared while it is being stored stays empty', async () => {
    const { set } = secureStore;
    // The write starts at about 100 ms and ends at about 200, while the clearing comes at about
    // 150. The removal has to queue behind the write, or the late write would bring the cookie
    // back.
    jest.spyOn(secureStore, 'set').mockImplementationOnce(async (key, text) => {
      await new Promise((resolve) => setTimeout(resolve, 100));
      return set(key, text);
    });
    AtgCookiesStore.set(['a=1; Path=/']);
    await afterGathering();
    await AtgCookiesStore.clear();
    expect([await AtgCookiesStore.get(), await storedNames()]).toEqual([null, null]);
  });

  test('what the phone could not store is stored with the next cookie', async () => {
    jest.spyOn(secureStore, 'set').mockRejectedValueOnce(new Error('Full'));
    AtgCookiesStore.set(['a=1; Path=/']);
    await afterGathering();
    // Each copy holds the whole jar, so writing b also brings a, which stayed in memory.
    AtgCookiesStore.set(['b=2; Path=/']);
    await afterGathering();
    expect(await storedNames()).toEqual(['a', 'b']);
  });

  test('several cookies in one text come apart between them, not within a date', () => {
    // A cut needs a name and "=" right after the comma. "21-Oct-2030" meets a space first and "y"
    // a semicolon, so neither is split off.
    const cookies = [`a=1; Expires=${wednesday(2030)}; Path=/`, 'b=2', 'c=x,y; Path=/'];
    expect(decodeCookieStringIntoCookieStrings(cookies.join(', '))).toEqual(cookies);
  });
});
