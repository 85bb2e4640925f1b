/*
 * Turns recorded requests, analytics calls and crash reports into the same kind of list line,
 * newest first. Titles and hints are worked out for the whole list at once, while `describe`
 * formats the long details only when called. Requests arrive newest first already; the other two
 * lists go through `newestFirst`, which reverses them.
 */
import { type CrashRecord, crashReporter } from '#/platform/crashReporter';
import { engagement } from '#/platform/engagement';
import type { Exchange } from '#/platform/requestInterceptor';

/** One line of the network view; its details are put together when it opens. */
export type Entry = { id: string; title: string; hint: string; hasFailed: boolean; describe: () => string };

export const requestEntries = (requests: readonly Exchange[]): Entry[] => requests.map(requestEntry);

function requestEntry(exchange: Exchange): Entry {
  const { id, method, address, startedAt, requestHeaders, requestBody, reply } = exchange;
  const time = new Date(startedAt).toLocaleTimeString();
  return {
    id: String(id),
    title: `${method} ${address.replace(/^https?:\/\/[^/]+/, '')}`,
    hint: reply ? `${time} · ${reply.status || 'no reply'} · ${reply.endedAt - startedAt} ms` : `${time} · running`,
    hasFailed: reply !== undefined && (reply.status === 0 || reply.status >= 400),
    // Empty parts are dropped, so a request without headers or body leaves no gap of blank lines.
    describe: () =>
      [
        address,
        ...['Request', headerLines(requestHeaders), indented(requestBody)],
        ...(reply ? ['Reply', headerLines(reply.headers), indented(reply.body)] : []),
      ]
        .filter(Boolean)
        .join('\n\n'),
  };
}

const headerLines = (headers: Record<string, string>) =>
  Object.entries(headers)
    .map(([name, value]) => `${name}: ${value}`)
    .join('\n');

/**
 * Only complete JSON can be indented. Plain text, an empty body, or JSON that was cut short when
 * it was recorded fails to parse and is shown as it is.
 */
function indented(text: string) {
  try {
    return JSON.stringify(JSON.parse(text), null, 2);
  } catch {
    return text;
  }
}

export const analyticsEntries = () =>
  newestFirst(engagement.records, ({ call, details }) => ({
    title: typeof details.name === 'string' ? details.name : call,
    hint: call,
    hasFailed: false,
    describe: () => JSON.stringify(details, null, 2),
  }));

export const crashReporterEntries = () =>
  newestFirst(crashReporter.records, (record) => ({
    title: titleOf(record),
    hint: record.kind,
    hasFailed: record.kind === 'error',
    describe: () => JSON.stringify(record, null, 2),
  }));

/**
 * Each kind of record carries its title in another field; whatever is neither an error nor a user
 * has a `name`.
 */
function titleOf(record: CrashRecord) {
  if (record.kind === 'error') return record.label;
  return record.kind === 'user' ? record.id : record.name;
}

/**
 * The id is the position before reversing: three records come out as 2, 1, 0. So a record keeps
 * its id when others are added at the end, which an index taken after the reversal wouldn't do.
 */
const newestFirst = <Record>(records: readonly Record[], toEntry: (record: Record) => Omit<Entry, 'id'>): Entry[] =>
  records.map((record, index) => ({ id: String(index), ...toEntry(record) })).reverse();
