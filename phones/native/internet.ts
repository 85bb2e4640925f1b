import { type ClientRequest, request } from 'node:http';
import { ports } from '../../sandbox/ports';
import { complain } from './console';
import { isIos, phone } from './phone';

export type Call = { method: string; url: string; headers: [name: string, value: string][]; body: Buffer };

export type Reply = { status: number; headers: Record<string, string>; bytes: Buffer };

const underWay = new Set<ClientRequest>();

/** As systems do to an app that has been away for long, and networks to a phone that moves between them. */
export function loseConnections() {
  for (const outgoing of underWay) outgoing.destroy(new Error('The network connection was lost.'));
}

const OFFLINE = 'The phone is offline';

/** Where the sandbox really is, which the app looks for at the usual ports; undefined for other hosts. */
export function addressOf(url: string) {
  const { port, pathname, search } = new URL(url);
  const service = (['services', 'site', 'content', 'pictures'] as const).find((name) => ports[name] === Number(port));
  return service && new URL(`${pathname}${search}`, outside.sandbox[service]);
}

/** Sends a request to the sandbox. `fail` hears when no whole reply comes. */
export function send(
  { method, url, headers, body }: Call,
  answer: (reply: Reply) => void,
  fail: (error: Error) => void,
) {
  const address = addressOf(url);
  if (!address) {
    const refusal = new Error(`The app asks a stranger: ${url}`);
    complain(refusal);
    throw refusal;
  }
  const hasBody = !/^(get|head)$/i.test(method);
  const outgoing = request(address, {
    method,
    headers: {
      host: new URL(url).host,
      ...Object.fromEntries(headers),
      ...(hasBody && { 'content-length': body.length }),
    },
  });
  underWay.add(outgoing);
  outgoing.on('close', () => underWay.delete(outgoing));
  outgoing.on('error', fail);
  outgoing.on('response', async (incoming) => {
    const parts: Buffer[] = [];
    try {
      for await (const part of incoming) parts.push(part);
    } catch {
      return fail(new Error('The connection is lost'));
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

/** What the systems send to nobody. */
function refusalOf({ method, headers, body }: Call) {
  if (body.length === 0) return;
  const isGet = /^(get|head)$/i.test(method);
  if (isIos && isGet) return 'resource exceeds maximum size';
  const hasType = headers.some(([name]) => name.toLowerCase() === 'content-type');
  if (!isIos && !isGet && !hasType) return 'Payload is set but no content-type header specified';
}
