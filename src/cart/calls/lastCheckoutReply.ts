/*
 * Keeps one checkout reply on the device as JSON; failed writes and removals are logged, never
 * raised.
 */
import { config } from '#/core/config/config';
import { logDanger } from '#/core/log/console';
import { keyValue } from '#/platform/keyValue';

export const CHECKOUT_STATE_LOCAL_STORAGE_KEY = `${config.configName}_last_checkout_response`;

/**
 * A missing reply is stored as `{}`, because `JSON.stringify(undefined)` gives no text.
 */
export const saveCheckoutStateToLocalStorage = (reply?: unknown) =>
  logFailure(keyValue.set(CHECKOUT_STATE_LOCAL_STORAGE_KEY, JSON.stringify(reply ?? {})));

export const clearCheckoutStateFromLocalStorage = () => logFailure(keyValue.remove(CHECKOUT_STATE_LOCAL_STORAGE_KEY));

const logFailure = (writing: Promise<void>) => writing.catch((error) => logDanger(`Error: ${error}`));
