import { developmentHost } from './developmentHost';

const isSandboxed = process.env.EXPO_PUBLIC_ENVIRONMENT !== 'production';
const address = `http://${developmentHost}:${process.env.EXPO_PUBLIC_SANDBOX_PORT ?? 4100}/outbox`;

/** Gives the sandbox what a phone would hand to its mail program or to an outside service, so that it can be read there. */
export function putInOutbox(kind: string, content: unknown) {
  if (!isSandboxed) return;
  const headers = { 'Content-Type': 'application/json' };
  fetch(`${address}/${kind}`, { method: 'POST', headers, body: JSON.stringify(content) }).catch(() => {});
}
