import { createContext } from 'react';
import { phoneSystem } from '#/platform/os';

/**
 * iOS shows one modal at a time over a screen, and a second one never appears. So they stand in line: the next comes
 * when the one before is gone. Over a modal starts a line of its own, and there it stands last itself when it has to go:
 * iOS would take away the one above instead.
 */
export function createModalLine() {
  let line: { start: () => void; hasStarted: boolean }[] = [];
  const afterwards: (() => void)[] = [];

  function startNext() {
    if (line.some(({ hasStarted }) => hasStarted)) return;
    for (const goOn of afterwards.splice(0)) goOn();
    const [next] = line;
    if (next) open(next);
  }

  function open(place: (typeof line)[number]) {
    place.hasStarted = true;
    place.start();
  }

  return {
    isEmpty: () => line.length === 0,

    /** Calls `start` when its turn has come; without `waits` that is now. The result leaves the line. */
    join(start: () => void, waits = phoneSystem === 'ios') {
      const place = { start, hasStarted: false };
      line.push(place);
      if (waits) startNext();
      else open(place);
      return () => {
        line = line.filter((one) => one !== place);
        startNext();
      };
    },

    /** Calls back as soon as no modal is open any more. */
    whenFree(goOn: () => void) {
      afterwards.push(goOn);
      startNext();
    },
  };
}

/** The line of the modals over the app's pages. */
export const outermostLine = createModalLine();

export const ModalLine = createContext<Pick<typeof outermostLine, 'join'>>(outermostLine);
