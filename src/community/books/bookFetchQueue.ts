import { logDanger } from '#/core/log/console';

type Task = () => Promise<unknown>;

const MAX_RUNNING = 8;

const waiting: Task[] = [];
let running = 0;

/** Starts look-ups in the order in which they come, but only so many at a time. */
export function queueBookFetch(task: Task) {
  waiting.push(task);
  startNext();
}

function startNext() {
  const task = running < MAX_RUNNING ? waiting.shift() : undefined;
  if (!task) return;
  running += 1;
  task()
    .catch((error) => logDanger(`A book could not be fetched: ${error}`))
    .finally(() => {
      running -= 1;
      startNext();
    });
}
