import { createContext } from 'react';
import { phoneSystem } from '#/platform/os';

/**
 * iOS shows one modal at a time over a screen, and a second one never appears. So they stand in line: the next comes
 * when the one before is gone. Over a modal starts a line of its own, and there it stands last itself when it has to go:
 * iOS would take away the one above instead.
 */
export function createModalLine() {
  const line: { start: () => void; waits: boolean }[] = [];
  return {
    /** Calls `start` when its turn has come. The result leaves the line. */
    join(start: () => void, waits = phoneSystem === 'ios') {
      const place = { start, waits };
      line.push(place);
      if (line.length === 1 || !waits) start();
      return () => {
        const wasFirst = line[0] === place;
        line.splice(line.indexOf(place), 1);
        if (wasFirst && line[0]?.waits) line[0].start();
      };
    },
  };
}

export const ModalLine = createContext(createModalLine());
