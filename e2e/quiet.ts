import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from 'playwright-core';

/** So long after its last reply a page may still ask for more. */
const SETTLING_MS = 250;
const PATIENCE_MS = 10_000;

/**
 * Counts what a page asks for from now on. The function that it gives waits until all has been answered; `networkidle`
 * tells that of the first load alone.
 */
export function watchRequests(page: Page) {
  let unanswered = 0;
  let lastChange = Date.now();
  const count = (change: 1 | -1) => () => {
    unanswered += change;
    lastChange = Date.now();
  };
  page.on('request', count(1)).on('requestfinished', count(-1)).on('requestfailed', count(-1));

  return async () => {
    lastChange = Date.now();
    const end = lastChange + PATIENCE_MS;
    while (Date.now() < end && (unanswered > 0 || Date.now() - lastChange < SETTLING_MS)) await sleep(25);
  };
}
