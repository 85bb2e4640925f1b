import { setTimeout as sleep } from 'node:timers/promises';
import type { Purchases } from './session/purchases';

type SeenRequest = {
  method: string;
  path: string;
  query: Record<string, string>;
  body: unknown;
  headers: Record<string, string>;
};

/** What journeys do with a sandbox behind the app's back. */
export function backstageOf(services: string) {
  const postToServices = (path: string, body: object, headers: Record<string, string> = {}) =>
    fetch(`${services}${path}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', ...headers },
      body: JSON.stringify(body),
    });

  /** The requests that reached the sandbox under a path, oldest first. */
  async function requestsTo(path: string) {
    const reply = await fetch(`${services}/__control/requests?path=${encodeURIComponent(path)}`);
    return (await reply.json()) as SeenRequest[];
  }

  return {
    postToServices,
    requestsTo,

    /** `reset`, or `faults` with a fault. */
    control: (action: string, body: object = {}) => postToServices(`/__control/${action}`, body),

    async purchases() {
      const reply = await fetch(`${services}/__control/purchases`);
      return (await reply.json()) as Purchases;
    },

    /** What the commerce gateway is asked for meanwhile, by the last part of each path. */
    async gatewayCallsDuring(act: () => Promise<unknown>) {
      const before = (await requestsTo('/ecom/')).length;
      await act();
      return (await requestsTo('/ecom/')).slice(before).map(({ path }) => path.split('/').at(-1));
    },

    /** What the app handed to a mail program ("mail") or told an outside service ("crashReporter", "engagement"). */
    async outbox(kind: string): Promise<Record<string, unknown>[]> {
      const deadline = Date.now() + 5000;
      while (true) {
        const reply = await fetch(`${services}/outbox?kind=${kind}`);
        const entries = (await reply.json()) as { content: Record<string, unknown> }[];
        // The app doesn't wait for its mails to arrive: we do.
        if (entries.length > 0 || Date.now() > deadline) return entries.map(({ content }) => content);
        await sleep(100);
      }
    },
  };
}
