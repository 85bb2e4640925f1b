import { createContext, useContext } from 'react';
import { outermostLine } from './modalLine';

/** Closes the modal around a piece of content, and those around that one. */
export const SheetsAround = createContext<(() => void) | null>(null);

/**
 * Gives the way out of all sheets around a component, for a press with which they have done their work: the way back
 * shall not lead to them again, or the phone itself shows something. An iPhone would open that in the last sheet's window,
 * and take it away in the place of the sheet. So what comes next follows when that has gone:
 * `leaveSheets(() => addToCalendar(event))`.
 */
export function useLeaveSheets() {
  const closeSheets = useContext(SheetsAround);
  return (goOn: () => void) => {
    if (!closeSheets) return goOn();
    closeSheets();
    outermostLine.whenFree(goOn);
  };
}
