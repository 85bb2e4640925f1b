import { logDanger } from '#/core/log/console';

type Job = () => Promise<void>;

const BATCH_DELAY_MS = 100;

const elements: Job[] = [];
let activeProcess: Promise<void> | null = null;

/** Runs a write after all that were accepted before it. Writes that follow one another quickly run in one go. */
export function acceptWrite(job: Job) {
  elements.push(job);
  setTimeout(waitForReadyToRead, BATCH_DELAY_MS);
}

/** Settles when every write accepted so far has ended. Whoever waits here doesn't wait for the delay. */
export async function waitForReadyToRead() {
  if (!activeProcess && elements.length > 0) activeProcess = processElements();
  await activeProcess;
}

async function processElements() {
  for (let job = elements.shift(); job; job = elements.shift()) {
    await job().catch((error) => logDanger(`A write of the cookie jar failed: ${error}`));
  }
  activeProcess = null;
}
