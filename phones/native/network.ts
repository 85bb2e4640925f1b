import { type ClientRequest, request } from 'node:http';
import { setTimeout as pause } from 'node:timers/promises';
import { ports } from '../../sandbox/ports';
import { isIos, phone, tell } from './phone';

export type Call = { method: string; url: string; headers: [name: string, value: string][]; body: Buffer };

const OFFLINE = 'The phone is offline';

/** Sends a request to the sandbox, which the app looks for at the usual ports. `fail` hears when no whole reply comes. */
export function send(
  { method, url, headers, body }: Call,
  answer: (reply: Reply) => void,
  fail: (error: Error) => void,
) {
  const { host, port, pathname, search } = new URL(url);
  const service = (['services', 'site', 'content', 'pictures'] as const).find((name) => ports[name] === Number(port));
  if (!service) throw new Error(`Nobody answers at ${url}`);
  const hasBody = !/^(get|head)$/i.test(method);
  const outgoing = request(new URL(`${pathname}${search}`, outside.sandbox[service]), {
    method,
    headers: { host, ...Object.fromEntries(headers), ...(hasBody && { 'content-length': body.length }) },
  });
  outgoing.on('error', fail);
  outgoing.on('response', async (incoming) => {
    const parts: Buffer[] = [];
    try {
      for await (const part of incoming) parts.push(part);
    } catch {
      return;
    }
    if (phone.isOffline) return fail(new Error(OFFLINE));
    const named = Object.entries(incoming.headersDistinct).map(([name, values = []]) => [name, values.join(', ')]);
    answer({ status: incoming.statusCode ?? 0, headers: Object.fromEntries(named), bytes: Buffer.concat(parts) });
  });
  const refusal = phone.isOffline ? OFFLINE : refusalOf({ method, url, headers, body });
  if (refusal) outgoing.destroy(new Error(refusal));
  else outgoing.end(hasBody ? body : undefined);
  return outgoing;
}

export type Reply = { status: number; headers: Record<string, string>; bytes: Buffer };

/** What the systems send to nobody. */
function refusalOf({ method, headers, body }: Call) {
  if (body.length === 0) return;
  const isGet = /^(get|head)$/i.test(method);
  if (isIos && isGet) return 'resource exceeds maximum size';
  const hasType = headers.some(([name]) => name.toLowerCase() === 'content-type');
  if (!isIos && !isGet && !hasType) return 'Payload is set but no content-type header specified';
}

type Query = {
  url: string;
  method: string;
  data: { string?: string; base64?: string };
  responseType: string;
  timeout: number;
  withCredentials: boolean;
};

const underWay = new Map<number, ClientRequest>();

/** So long after the last reply the app may still ask for more. */
const SETTLING_MS = 250;
let lastChange = 0;

/** Settles when the app has all that it has asked for. */
export async function allReplies() {
  lastChange = performance.now();
  while (underWay.size > 0 || performance.now() - lastChange < SETTLING_MS) await pause(20);
}

function start(id: number, { data, responseType, timeout, withCredentials, ...call }: Query, headers: Call['headers']) {
  // The app keeps the gateway's cookies itself: the phone's own would get in between.
  if (withCredentials) console.warn(`The phone adds its own cookies to ${call.url}`);
  const end = (error: string | null, isTimeout = false) => {
    lastChange = performance.now();
    if (underWay.delete(id)) tell('didCompleteNetworkResponse', [id, error, isTimeout]);
  };
  const body = data.base64 === undefined ? Buffer.from(data.string ?? '') : Buffer.from(data.base64, 'base64');
  const outgoing = send(
    { ...call, headers, body },
    ({ status, headers: received, bytes }) => {
      if (!underWay.has(id)) return;
      tell('didReceiveNetworkResponse', [id, status, received, call.url]);
      tell('didReceiveNetworkData', [id, bytes.toString(responseType === 'base64' ? 'base64' : 'utf8')]);
      end(null);
    },
    ({ message }) => end(message),
  );
  underWay.set(id, outgoing);
  if (timeout > 0) outgoing.setTimeout(timeout, () => end('The request timed out', true));
}

function abortRequest(id: number) {
  const outgoing = underWay.get(id);
  underWay.delete(id);
  outgoing?.destroy();
}

/** Nobody waits for a reply any more. */
export const hangUp = () => [...underWay.keys()].forEach(abortRequest);

let lastId = 0;

const sendRequestOnIos = (
  { headers, ...query }: Query & { headers: Record<string, string> },
  giveId: (id: number) => void,
) => {
  lastId += 1;
  giveId(lastId);
  start(lastId, query, Object.entries(headers));
};

const sendRequestOnAndroid = (
  method: string,
  url: string,
  id: number,
  headers: Call['headers'],
  data: Query['data'],
  responseType: string,
  _isIncremental: boolean,
  timeout: number,
  withCredentials: boolean,
) => start(id, { method, url, data, responseType, timeout, withCredentials }, headers);

/** What React Native's `XMLHttpRequest` drives. */
export const Networking = {
  sendRequest: isIos ? sendRequestOnIos : sendRequestOnAndroid,
  abortRequest,
  addListener() {},
  removeListeners() {},
};
