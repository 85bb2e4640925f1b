/*
 * Puts an empty `pushPermission` record in the outbox instead of asking the browser.
 */
import { putInOutbox } from './outbox';

export const requestPushPermission = async () => putInOutbox('pushPermission', {});
