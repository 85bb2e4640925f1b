import type { Middleware } from '@reduxjs/toolkit';
import { developerFlags } from '#/core/config/developerFlags';
import { logDanger, logInfo } from '#/core/log/console';
import { Logger } from '#/core/log/logger';
import { type Action, isReset } from './actions';

/** Says in the log which action came and what its payload is made of, never what the payload says. */
export const logActions: Middleware = () => (next) => (action) => {
  Logger.getInstance().info(describeAction(action as Action));
  if (isReset(action as Action)) Logger.getInstance().info('Resetting all Redux state...');
  return next(action);
};

function describeAction({ type, payload }: Action) {
  if (payload === undefined) return `action: ${type}`;
  const keys = payload !== null && typeof payload === 'object' ? Object.keys(payload) : [];
  return `action: ${type}, payload ${typeof payload}, keys: {${keys.join()}}`;
}

/** Keeps the app going when an action can't be applied, and shows developers what the store does. */
export const loggerMiddleware: Middleware = (store) => (next) => (action) => {
  const { type, payload } = action as Action;
  const { enabled, verbose } = developerFlags.logRedux;
  const isVerbose = enabled && verbose;
  if (isVerbose) {
    console.group(type);
    logInfo(describePayload(payload));
  } else if (enabled) {
    logInfo(`Redux Action: ${type}`);
  }

  try {
    const result = next(action);
    if (isVerbose) logInfo(`Next State: ${JSON.stringify(store.getState())}`);
    return result;
  } catch (error) {
    if (error instanceof Error) logDanger(`An error occurred during Redux Action ${type} - ${error.message}`);
    return null;
  } finally {
    if (isVerbose) console.groupEnd();
  }
};

function describePayload(payload: unknown) {
  const json = JSON.stringify(payload);
  if (typeof payload !== 'object') return `Payload: [${typeof payload}] ${json}`;
  return `Payload: [object] Size: ${Math.round(json.length / 1024)} KB`;
}
