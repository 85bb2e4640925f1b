/*
 * Wraps the methods of XMLHttpRequest's prototype and the global `fetch`, so that a listener hears
 * of a request when it is sent and again when it is over. The second time it gets a new object
 * with the same id and the reply added. The wrappers hand the call on to the originals they
 * replaced, and the module keeps one function that puts those back.
 */
import { parseHeaders } from './parseHeaders';

/** One HTTP request of the app and, once there is one, its reply. */
export type Exchange = {
  id: number;
  method: string;
  address: string;
  startedAt: number;
  requestHeaders: Record<string, string>;
  requestBody: string;
  /** Absent while the request runs. Status 0 means that nobody answered. */
  reply?: { status: number; endedAt: number; headers: Record<string, string>; body: string };
};

type Listener = (exchange: Exchange) => void;

let count = 0;
let restore = () => {};

/** Tells somebody of every request that the app's code sends, at its start and at its end. There is one listener at a time. */
export function interceptRequests(listener: Listener) {
  // Must come before the wrapping: otherwise the previous listener's wrappers would be taken for
  // the originals, and both listeners would be told.
  stopIntercepting();
  const restoreXhr = interceptXhr(listener);
  const restoreFetch = interceptFetch(listener);
  restore = () => {
    restoreXhr();
    restoreFetch();
  };
}

export function stopIntercepting() {
  restore();
  // A second stop then does nothing, rather than overwrite what others may have put in place
  // since.
  restore = () => {};
}

function beginExchange(method: string, address: string): Exchange {
  count += 1;
  return {
    id: count,
    method: method.toUpperCase(),
    address,
    startedAt: Date.now(),
    requestHeaders: {},
    requestBody: '',
  };
}

/** Forms, files and the like are named by their kind. */
function textOf(body: unknown) {
  if (body === null || body === undefined) return '';
  return typeof body === 'string' ? body : Object.prototype.toString.call(body);
}

function interceptXhr(listener: Listener) {
  const { open, setRequestHeader, send } = XMLHttpRequest.prototype;
  const exchanges = new WeakMap<XMLHttpRequest, Exchange>();

  XMLHttpRequest.prototype.open = function (this: XMLHttpRequest, ...args: unknown[]) {
    // Kept per request object, as the headers and the body only come with later calls. Opening the
    // same object again begins a new exchange with a new id.
    exchanges.set(this, beginExchange(String(args[0]), String(args[1])));
    Reflect.apply(open, this, args);
  };

  XMLHttpRequest.prototype.setRequestHeader = function (name, value) {
    const exchange = exchanges.get(this);
    if (exchange) exchange.requestHeaders[name] = value;
    setRequestHeader.call(this, name, value);
  };

  XMLHttpRequest.prototype.send = function (body) {
    const exchange = exchanges.get(this);
    if (exchange) {
      // The time counts from sending, not from opening.
      const sent = { ...exchange, startedAt: Date.now(), requestBody: textOf(body) };
      listener(sent);
      // `loadend` also follows errors, timeouts and aborts, so these get a reply too, with status
      // 0.
      this.addEventListener('loadend', () => listener({ ...sent, reply: replyOf(this) }));
    }
    send.call(this, body);
  };

  return () => Object.assign(XMLHttpRequest.prototype, { open, setRequestHeader, send });
}

/**
 * `responseText` throws for response types other than these two, so a JSON reply, for example, is
 * told as `[object Object]`.
 */
const replyOf = (request: XMLHttpRequest) => ({
  status: request.status,
  endedAt: Date.now(),
  headers: parseHeaders(request.getAllResponseHeaders()),
  body: ['', 'text'].includes(request.responseType) ? request.responseText : textOf(request.response),
});

function interceptFetch(listener: Listener) {
  const { fetch } = globalThis;

  globalThis.fetch = async (input, options) => {
    const request = input instanceof Request ? input : { method: 'GET', url: String(input), headers: undefined };
    const sent = {
      ...beginExchange(options?.method ?? request.method, request.url),
      requestHeaders: recordOf(new Headers(options?.headers ?? request.headers)),
      requestBody: textOf(options?.body),
    };
    const end = (reply: { status: number; headers: Record<string, string>; body: string }) =>
      listener({ ...sent, reply: { ...reply, endedAt: Date.now() } });

    listener(sent);
    try {
      const response = await fetch(input, options);
      const { status, headers } = response;
      const endWith = (body: string) => end({ status, headers: recordOf(headers), body });
      // A body can be read only once, so the listener reads a copy. Nobody waits for it here: the
      // caller has its response at once, and the end is told when the whole body has come. If
      // reading breaks off, the error's text stands in for the body, beside the real status.
      response
        .clone()
        .text()
        .then(endWith, (error) => endWith(String(error)));
      return response;
    } catch (error) {
      end({ status: 0, headers: {}, body: String(error) });
      // The caller still sees the failure as it would without a listener.
      throw error;
    }
  };

  return () => {
    globalThis.fetch = fetch;
  };
}

function recordOf(headers: Headers) {
  const record: Record<string, string> = {};
  headers.forEach((value, name) => {
    record[name] = value;
  });
  return record;
}
