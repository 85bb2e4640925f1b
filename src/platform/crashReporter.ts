// A leaf that imports nothing. Only here can nobody forget it.
import { redact } from '#/core/log/redact';
import { makeRecorder } from './recorder';
import { onUncaughtError } from './uncaughtErrors';

type Attributes = Record<string, unknown>;

export type CrashRecord =
  | { kind: 'event'; name: string; attributes: Attributes }
  | { kind: 'error'; label: string; message: string; stack?: string; attributes: Attributes }
  | { kind: 'attribute'; name: string; value: unknown }
  | { kind: 'user'; id: string };

const { records, record } = makeRecorder<CrashRecord>('crashReporter');

/** The stack says where in the code; the build's source map reads it. */
const factsOf = (error: unknown) =>
  error instanceof Error ? { message: error.message, stack: error.stack } : { message: String(error) };

let isInstalled = false;

/** The outside crash and event reporter. It gives nothing back, never fails, and never learns a secret. */
export const crashReporter = {
  event: (name: string, attributes: Attributes = {}) => record(redact({ kind: 'event', name, attributes })),

  /** An error that the app survived, under a label that gathers its like. */
  error: (error: unknown, label: string, attributes: Attributes = {}) =>
    record(redact({ kind: 'error', label, ...factsOf(error), attributes })),

  /** A fact that goes with every later record. */
  attribute: (name: string, value: unknown) =>
    record({ kind: 'attribute', name, value: redact({ [name]: value })[name] }),

  user: (id: string) => record({ kind: 'user', id }),

  /** Once is enough: on Android, the screens may start anew while the app's code runs on. */
  installGlobalHandler() {
    if (!isInstalled) onUncaughtError((error) => crashReporter.error(error, 'Uncaught error'));
    isInstalled = true;
  },

  records,
};
