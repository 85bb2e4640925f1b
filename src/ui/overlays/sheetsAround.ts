import { createContext, useContext } from 'react';
import { outermostLine } from './modalLine';

/** Closes the modal around a piece of content, and those around that one. */
export const SheetsAround = createContext<(() => void) | null>(null);

/**
 * Gives the way out of all sheets around a component, for a press with which they have done their work: the way back shall
 * not lead to them again. A page opens at once, before any that a link may ask for: `leaveSheets(); navigate(…)`. What the
 * phone itself shows has to wait until the sheets have gone: an iPhone would open it in the last one's window, and take it
 * away in the place of that. `leaveSheets(() => addToCalendar(event))` sees to it.
 */
export function useLeaveSheets() {
  const closeSheets = useContext(SheetsAround);
  return (goOn?: () => void) => {
    closeSheets?.();
    if (!goOn) return;
    if (closeSheets) outermostLine.whenFree(goOn);
    else goOn();
  };
}
