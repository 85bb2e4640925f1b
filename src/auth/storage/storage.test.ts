/*
 * Checks that unusable credentials count as none, that secrets stay out of the log, and that the
 * cookie jar merges, sorts and deletes cookies in the order of the calls. Jar writes only enter a
 * queue, so most tests don't await them: the next get drains the queue first, without the batch
 * delay. The jar outlives a single test and is cleared after each.
 */
import { developerFlags } from '#/core/config/developerFlags';
import * as console from '#/core/log/console';
import { secureStore } from '#/platform/secureStore';
import { AtgUserSession, KEYS, LoginCredentialStore } from './accessors';
import { AtgCookiesStore, decodeCookieStringIntoCookieStrings } from './cookieJar';

afterEach(async () => {
  // The spies go first, so that clear meets the store's own functions. It also waits for the
  // queue, so no late write reaches the next test.
  jest.restoreAllMocks();
  await AtgCookiesStore.clear();
});

describe('accessors', () => {
  test.each([
    ['a pair without a password', '{"username":"ada@example.com","password":""}'],
    ['a text that is no record', 'nonsense'],
    ['a record that is null', 'null'],
  ])('%s counts as no credentials', async (_, text) => {
    await secureStore.set(KEYS.LOGIN_CREDENTIALS, text);
    expect(await LoginCredentialStore.get()).toBeNull();
  });

  test('developers see which secret is used, never what it is', async () => {
    const lines: string[] = [];
    // All three spies fill one list, so the order of the lines is checked too, whichever function
    // logs them.
    for (const name of ['logDanger', 'logSuccess', 'logWarning'] as const) {
      jest.spyOn(console, name).mockImplementation((text) => void lines.push(text));
    }
    const flags = [developerFlags.logSecureStorageReadsInPlainText, developerFlags.logSecureStorageWritesInPlainText];
    for (const flag of flags) Object.assign(flag, { enabled: true, verbose: true });

    await AtgUserSession.set('very-secret');
    await AtgUserSession.get();
    await AtgUserSession.clear();
    // Restoring the mocks doesn't undo these flags. They go off before the expectation, which may
    // throw.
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

  // Each inner list is one call of set. channelType has no path, so its length of 0 puts it last,
  // although it was created first.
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
    for (const cookies of replies) AtgCookiesStore.set(cookies);
    expect(await AtgCookiesStore.get()).toBe(text);
  });

  test('changes land in the order in which they were asked for, however slow the phone', async () => {
    const { set } = secureStore;
    // Only the first write is slow. If the jobs ran side by side, a=1 would be stored last and
    // replace b=2.
    jest.spyOn(secureStore, 'set').mockImplementationOnce(async (key, text) => {
      await new Promise((resolve) => setTimeout(resolve, 20));
      return set(key, text);
    });
    AtgCookiesStore.set(['a=1; Path=/']);
    AtgCookiesStore.clear();
    AtgCookiesStore.set(['b=2; Path=/']);
    expect(await AtgCookiesStore.get()).toBe('b=2; channelType=MobileApp');
  });

  test('a write that fails leaves the jar as it was, and the next one works', async () => {
    AtgCookiesStore.set(['a=1; Path=/']);
    // Drains the queue, so that the single rejection below meets b=2 and not a=1.
    await AtgCookiesStore.get();
    jest.spyOn(secureStore, 'set').mockRejectedValueOnce(new Error('Full'));
    AtgCookiesStore.set(['b=2; Path=/']);
    AtgCookiesStore.set(['c=3; Path=/']);
    expect(await AtgCookiesStore.get()).toBe('a=1; c=3; channelType=MobileApp');
  });

  test('several cookies in one text come apart between them, not within a date', () => {
    // After the comma in "Wed, 21-Oct-2030 07:28" a space comes before any equals sign, and after
    // the one in "x,y;" a semicolon, so neither is a cut.
    const cookies = [`a=1; Expires=${wednesday(2030)}; Path=/`, 'b=2', 'c=x,y; Path=/'];
    expect(decodeCookieStringIntoCookieStrings(cookies.join(', '))).toEqual(cookies);
  });
});
