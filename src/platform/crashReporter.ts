export type CrashRecord =
  | { kind: 'event'; name: string; attributes: Record<string, unknown> }
  | { kind: 'error'; label: string; message: string; attributes: Record<string, unknown> }
  | { kind: 'attribute'; name: string; value: unknown }
  | { kind: 'user'; id: string };

const records: CrashRecord[] = [];

/** The outside crash and event reporter. It never fails, and never learns a secret. */
export const crashReporter = {
  event(name: string, attributes: Record<string, unknown> = {}) {
    records.push({ kind: 'event', name, attributes });
  },
  error(error: unknown, label: string, attributes: Record<string, unknown> = {}) {
    records.push({ kind: 'error', label, message: String(error), attributes });
  },
  attribute(name: string, value: unknown) {
    records.push({ kind: 'attribute', name, value });
  },
  user(id: string) {
    records.push({ kind: 'user', id });
  },
  installGlobalHandler() {},
  /** What it was told, oldest first. */
  records: records as readonly CrashRecord[],
};
