import { createContext, useContext } from 'react';

/** Closes the modal around a piece of content, and those around that one. */
export const SheetsAround = createContext<(() => void) | null>(null);

/** How long sheets take to close, in milliseconds. */
const CLOSING_TIME = 300;

/**
 * Gives the way out of all sheets around a component, for a press with which they have done their work: the way back
 * shall not lead to them again, or the phone itself shows something that would lie beneath them. What comes next follows
 * when they are closed: `leaveSheets(() => addToCalendar(event))`.
 */
export function useLeaveSheets() {
  const closeSheets = useContext(SheetsAround);
  return (goOn: () => void) => {
    if (!closeSheets) return goOn();
    closeSheets();
    setTimeout(goOn, CLOSING_TIME);
  };
}
