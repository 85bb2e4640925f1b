import { createContext, useContext } from 'react';

/** Closes the modal around a piece of content, and those around that one. */
export const SheetsAround = createContext<(() => void) | null>(null);

/** How long sheets take to make room for the next screen, in milliseconds. */
const CLOSING_TIME = 300;

/**
 * Gives the way out of all sheets around a component. Whatever opens a screen from in there goes it, or the screen would
 * stand beneath them: `leaveSheets(() => navigateToUrl(address))`. Without a sheet the screen opens at once.
 */
export function useLeaveSheets() {
  const closeSheets = useContext(SheetsAround);
  return (openScreen: () => void) => {
    if (!closeSheets) return openScreen();
    closeSheets();
    setTimeout(openScreen, CLOSING_TIME);
  };
}
