import type { ClientRequest } from 'node:http';
import { performance } from 'node:perf_hooks';
import { setTimeout as pause } from 'node:timers/promises';
import { complain } from '../console';
import { later } from '../engine';
import { type Call, send } from '../internet';
import { isIos, tell } from '../phone';

type Query = {
  url: string;
  method: string;
  data: { string?: string; base64?: string };
  responseType: string;
  timeout: number;
  withCredentials: boolean;
};

/** How long an iPhone waits for the next sign of life when the app has set no limit. */
const IDLE_MS = 60_000;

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
  if (withCredentials) complain(`The phone adds its own cookies to ${call.url}`);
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
  const giveUp = (reason: string, isTimeout?: boolean) => {
    if (underWay.get(id) !== outgoing) return;
    end(reason, isTimeout);
    outgoing.destroy();
  };
  // An iPhone gives up when nothing has moved for so long. Android gives the whole call this time, up to the reply's last
  // byte, and tells the app no more than when a connection is lost.
  if (isIos) outgoing.setTimeout(timeout || IDLE_MS, () => giveUp('The request timed out.', true));
  else if (timeout > 0) later(timeout).then(() => giveUp('timeout'));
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
