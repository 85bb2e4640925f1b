import { type Cookie as ParsedCookie, parseSetCookie } from 'set-cookie-parser';
import { logDanger } from '#/core/log/console';
import { secureStore } from '#/platform/secureStore';
import { clearWebCookies } from '#/platform/webCookies';
import { logKeychainClear, logKeychainRead, logKeychainWrite } from './accessLog';
import { KEYS } from './accessors';
import { fromRawString, isRawString, toRawString } from './rawText';

type Cookie = Omit<ParsedCookie, 'expires'> & { expires?: Date | string; created: number };

/** Tells the web store that the app calls. It goes with every request, though no reply ever sets it. */
const channelCookie: Cookie = { name: 'channelType', value: 'MobileApp', created: Date.now() };

/** The jar as the running app has it, from the first look into it; null when there is none. The phone's copy follows. */
let jar: Promise<Cookie[] | null> | undefined;

const openJar = () => {
  jar ??= readCopy();
  return jar;
};

/**
 * The commerce gateway's cookies. The app keeps them itself, beside the phone's own network stack and the web views.
 * Nothing here fails: without a readable jar there are no cookies.
 */
export const AtgCookiesStore = {
  /** The jar as one Cookie text, with all that was set so far; null when nothing is stored. */
  async get(): Promise<string | null> {
    const cookies = await openJar();
    if (!cookies) return null;
    logKeychainRead(KEYS.ATG_COOKIES);
    return toCookieText(cookies);
  },

  /** Adds Set-Cookie texts. A cookie replaces the former one of its name. */
  async set(texts: string[]) {
    jar = openJar().then((cookies) => withCookies(cookies ?? [], texts.flatMap(parseCookies)));
    copySoon();
  },

  /** The web pages' cookies, which are about the same customer, go along. */
  async clear() {
    jar = Promise.resolve(null);
    await Promise.all([copyNow(), clearWebCookies().catch((error) => logDanger(`Web cookies stay: ${error}`))]);
  },
};

/** Cuts a text that holds several Set-Cookie values at the commas between them, not at those within a date. */
export const decodeCookieStringIntoCookieStrings = (text: string) => text.split(/,\s*(?=[^\s=;,]+=)/);

function withCookies(former: Cookie[], added: Cookie[]) {
  const table = new Map([...former, ...added].map((cookie) => [cookie.name, cookie]));
  // Only now, because a server deletes a cookie by sending it once more, expired.
  return [...table.values()].filter(isFresh);
}

async function readCopy(): Promise<Cookie[] | null> {
  const raw = await secureStore.get(KEYS.ATG_COOKIES).catch(() => null);
  if (!raw || !isRawString(raw)) return null;
  try {
    const cookies: unknown = JSON.parse(fromRawString(raw));
    return Array.isArray(cookies) ? cookies : [];
  } catch {
    return [];
  }
}

/** One reply brings cookies in several places: they are written together. */
const GATHERING_MS = 100;

let timer: ReturnType<typeof setTimeout> | undefined;
/** Settled when the phone has what it was given so far. */
let copied = Promise.resolve();

function copySoon() {
  timer ??= setTimeout(copyNow, GATHERING_MS);
}

function copyNow() {
  clearTimeout(timer);
  timer = undefined;
  copied = copied.then(writeCopy).catch((error) => logDanger(`The cookie jar can't be stored: ${error}`));
  return copied;
}

async function writeCopy() {
  const cookies = await openJar();
  if (cookies) {
    await secureStore.set(KEYS.ATG_COOKIES, toRawString(asciiJson(cookies)));
    logKeychainWrite(KEYS.ATG_COOKIES);
  } else {
    await secureStore.remove(KEYS.ATG_COOKIES);
    logKeychainClear(KEYS.ATG_COOKIES);
  }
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
