import { type Cookie as ParsedCookie, parseSetCookie } from 'set-cookie-parser';
import { secureStore } from '#/platform/secureStore';
import { logKeychainClear, logKeychainRead, logKeychainWrite } from './accessLog';
import { KEYS } from './accessors';
import { fromRawString, isRawString, toRawString } from './rawText';
import { acceptWrite, waitForReadyToRead } from './writeQueue';

type Cookie = Omit<ParsedCookie, 'expires'> & { expires?: Date | string; created: number };

/** Tells the web store that the app calls. It goes with every request, though no reply ever sets it. */
const channelCookie: Cookie = { name: 'channelType', value: 'MobileApp', created: Date.now() };

/**
 * The commerce gateway's cookies. The app keeps them itself, beside the phone's own network stack and the web views.
 * Nothing here fails: without a readable jar there are no cookies.
 */
export const AtgCookiesStore = {
  /** The jar as one Cookie text, with all that was set so far; null when nothing is stored. */
  async get(): Promise<string | null> {
    await waitForReadyToRead();
    const cookies = await readCookies();
    if (!cookies) return null;
    logKeychainRead(KEYS.ATG_COOKIES);
    return toCookieText(cookies);
  },

  /** Adds Set-Cookie texts. A cookie replaces the former one of its name. */
  async set(texts: string[]) {
    acceptWrite(() => addCookies(texts));
  },

  async clear() {
    acceptWrite(removeCookies);
    await waitForReadyToRead();
  },
};

/** Cuts a text that holds several Set-Cookie values at the commas between them, not at those within a date. */
export const decodeCookieStringIntoCookieStrings = (text: string) => text.split(/,\s*(?=[^\s=;,]+=)/);

async function readCookies(): Promise<Cookie[] | null> {
  const raw = await secureStore.get(KEYS.ATG_COOKIES).catch(() => null);
  if (!raw || !isRawString(raw)) return null;
  try {
    return JSON.parse(fromRawString(raw));
  } catch {
    return [];
  }
}

async function addCookies(texts: string[]) {
  const cookies = [...((await readCookies()) ?? []), ...texts.flatMap(parseCookies)];
  const table = new Map(cookies.map((cookie) => [cookie.name, cookie]));
  // Only now, because a server deletes a cookie by sending it once more, expired.
  const freshCookies = [...table.values()].filter(isFresh);
  await secureStore.set(KEYS.ATG_COOKIES, toRawString(asciiJson(freshCookies)));
  logKeychainWrite(KEYS.ATG_COOKIES);
}

async function removeCookies() {
  await secureStore.remove(KEYS.ATG_COOKIES);
  logKeychainClear(KEYS.ATG_COOKIES);
}

const parseCookies = (text: string): Cookie[] =>
  parseSetCookie(text, { split: false, decodeValues: false, silent: true })
    .filter(({ name }) => name)
    .map((cookie) => ({ ...cookie, created: Date.now() }));

function isFresh({ maxAge, expires, created }: Cookie) {
  if (maxAge !== undefined) return created + maxAge * 1000 > Date.now();
  return expires === undefined || new Date(expires).getTime() > Date.now();
}

/** Longer paths first, then older cookies, as servers expect it. */
function toCookieText(cookies: Cookie[]) {
  const pathLength = ({ path = '' }: Cookie) => path.length;
  return [...cookies.filter(isFresh), channelCookie]
    .sort((a, b) => pathLength(b) - pathLength(a) || a.created - b.created)
    .map(({ name, value }) => `${name}=${value}`)
    .join('; ');
}

/** JSON text with every other character escaped, so that its hexadecimal form has two digits each. */
const asciiJson = (value: unknown) =>
  JSON.stringify(value).replace(/[^ -~]/g, (character) => {
    return `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`;
  });
