import { makeGate } from '#/core/gate';

/**
 * Closed while the app, at its start or its return to the foreground, signs its customer in or opens a guest session.
 * Requests wait for it, so nothing that runs meanwhile may wait for a request.
 */
const gate = makeGate();

export const isAppLaunchInProgress = gate.isClosed;
export const waitIfAppLaunchInProgress = gate.waitUntilOpen;
export const setAppLaunchInProgress = gate.close;
export const setAppLaunchHasEnded = gate.open;
