import { create } from 'zustand';
import { redact } from '#/core/log/redact';
import { type Exchange, interceptRequests, stopIntercepting } from '#/platform/requestInterceptor';

export const MAX_REQUESTS = 10_000;
const LONGEST_BODY = 20_000;

/** Says nothing about the app: the phone's check for a connection, and what development tools send on this machine. */
const IGNORED = /^https?:\/\/(clients3\.google\.com|127\.0\.0\.1)\b|\/outbox\//;

/** The requests since debug mode began or the app started, newest first, without their secrets. */
export const useRecordedRequests = create<{ requests: readonly Exchange[] }>()(() => ({ requests: [] }));

export function startNetworkLoggingIf(isDebugMode: boolean) {
  if (isDebugMode) interceptRequests(record);
}

export const stopNetworkLogging = stopIntercepting;

/** An exchange comes twice: as the request, and with its reply. */
function record(exchange: Exchange) {
  if (IGNORED.test(exchange.address)) return;
  const readable = withoutSecrets(exchange);
  useRecordedRequests.setState(({ requests }) => {
    const isKnown = requests.some(({ id }) => id === exchange.id);
    return {
      requests: isKnown
        ? requests.map((known) => (known.id === exchange.id ? readable : known))
        : [readable, ...requests].slice(0, MAX_REQUESTS),
    };
  });
}

function withoutSecrets(exchange: Exchange): Exchange {
  const { requestBody, reply, ...others } = redact(exchange);
  return {
    ...others,
    requestBody: requestBody.slice(0, LONGEST_BODY),
    reply: reply && { ...reply, body: reply.body.slice(0, LONGEST_BODY) },
  };
}
