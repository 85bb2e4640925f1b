/*
 * Lets a test run the real axios clients without a network or a phone. Requests pass through the
 * clients' interceptors and end in a fake adapter, which notes them and replies as the test says.
 * The session that those interceptors ask for comes from a fake phone, whose state the test may
 * change even while a call is under way. Plug the phone in before the first call.
 */
import { AxiosError, type AxiosInstance, type InternalAxiosRequestConfig } from 'axios';
import { type NavigationPort, plugIn, type SessionPort } from '#/core/ports';
import { openBackDoor } from '#/core/store/backDoor';

type SentRequest = {
  method?: string;
  url?: string;
  params: Record<string, unknown>;
  headers: Record<string, unknown>;
  body: unknown;
};
type Answer = { status?: number; data?: unknown; headers?: Record<string, string | string[]> };

/** For tests: answers a client's requests in place of the network, and remembers them. */
export function answerRequests(client: AxiosInstance, answer: (request: SentRequest) => Answer | Promise<Answer>) {
  const requests: SentRequest[] = [];
  // By now axios has turned the body into text, hence the parsing below. The adapter stays on the
  // shared client until another one is set.
  client.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
    const { method, url, params = {}, headers, data: body } = config;
    const request = { method, url, params, headers: headers.toJSON(), body: body && JSON.parse(body) };
    // Noted before the answer is asked for, so an answer that looks at `requests.length` finds 1
    // during the first request.
    requests.push(request);
    const { status = 200, data, headers: replyHeaders = {} } = await answer(request);
    const response = { status, data, headers: replyHeaders, statusText: '', config };
    if (status < 300) return response;
    // An adapter has to reject by itself. The error carries `config`, where the gateway's
    // interceptor looks for `asCalled` before it sends again.
    throw new AxiosError(`Request failed with status code ${status}`, undefined, config, undefined, response);
  };
  return requests;
}

/** For tests: a phone with a guest's session, whose every renewal gives the next token. Shows what became of it. */
export function plugInPhone(overrides: Partial<SessionPort & NavigationPort> = {}) {
  const phone = {
    token: 'token-1' as string | null,
    cameAt: Date.now() - 60_000,
    pId: 'p1',
    cookies: [] as string[],
    hasCredentials: false,
  };
  const renew = () => {
    // `token-1` becomes `token-2`, and no token at all becomes `token-1`.
    phone.token = `token-${Number(phone.token?.split('-')[1] ?? 0) + 1}`;
  };
  const text = (get: () => string | null) => ({ get: async () => get(), set: async () => {}, clear: async () => {} });

  const session = {
    waitIfAppLaunchInProgress: async () => {},
    waitIfLoginInProgress: async () => {},
    holdSession: async () => () => {},
    doesDeviceHaveCredentials: async () => phone.hasCredentials,
    getCredentialsFromDevice: async () => ({ username: 'ada@example.com', password: 'secret' }),
    loginAnewOrRestoreLogin: jest.fn(async () => {
      renew();
      return { success: true };
    }),
    sendSignInRequest: jest.fn(async () => renew()),
    atgFetchGuestSession: jest.fn(async () => {
      renew();
      // A guest's renewal reports `succes`, a sign-in `success`: the code that renews reads
      // whichever is there.
      return { succes: true };
    }),
    startAnew: jest.fn(async () => {}),
    atgUserSession: text(() => phone.token),
    sessionCameAt: () => phone.cameAt,
    atgPidSession: text(() => phone.pId),
    atgUserIdSession: text(() => null),
    storedUserName: async () => null,
    atgCookies: {
      get: async () => phone.cookies.join('; ') || null,
      set: async (cookies: string[]) => {
        // Cookies of the same name aren't merged, so a test sees each one in the order it came.
        phone.cookies.push(...cookies);
      },
    },
    decodeCookieStringIntoCookieStrings: (joined: string) => joined.split(', '),
    ...overrides,
  } satisfies SessionPort;

  const navigation = {
    navigate: jest.fn(),
    openLink: jest.fn(),
    leaveCheckout: jest.fn(() => false),
    getPublicIpAddress: () => undefined,
    ...overrides,
  } satisfies NavigationPort;

  const dispatch = jest.fn();
  openBackDoor({ getState: () => ({}) as never, dispatch });
  plugIn({ session, navigation });
  return { phone, session, navigation, dispatch };
}
