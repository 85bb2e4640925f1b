import type { Page } from 'playwright-core';

/** Longer ones are the app's own code. */
const LONGEST_TEXT = 1000;

/** Every text that the running app still holds, wherever it may be. */
export async function textsInMemory(page: Page): Promise<string[]> {
  const session = await page.context().newCDPSession(page);
  let snapshot = '';
  session.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => {
    snapshot += chunk;
  });
  await session.send('HeapProfiler.collectGarbage');
  await session.send('HeapProfiler.takeHeapSnapshot');
  const { strings } = JSON.parse(snapshot) as { strings: string[] };
  return strings.filter(({ length }) => length < LONGEST_TEXT);
}
