import { setTimeout as sleep } from 'node:timers/promises';
import type { Page, Request } from 'playwright-core';

/** So long after its last reply a page may still ask for more. */
const SETTLING_MS = 250;
const PATIENCE_MS = 10_000;

/**
 * Notes what a page asks for from now on. The function that it gives waits until all has been answered; `networkidle`
 * tells that of the first load alone.
 */
export function watchRequests(page: Page) {
  const unanswered = new Set<Request>();
  let lastChange = Date.now();
  const note = (change: 'add' | 'delete') => (request: Request) => {
    unanswered[change](request);
    lastChange = Date.now();
  };
  page.on('request', note('add')).on('requestfinished', note('delete')).on('requestfailed', note('delete'));

  return async () => {
    lastChange = Date.now();
    const end = lastChange + PATIENCE_MS;
    while (Date.now() < end && (unanswered.size > 0 || Date.now() - lastChange < SETTLING_MS)) await sleep(25);
  };
}
