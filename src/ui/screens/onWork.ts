import { createContext } from 'react';

/** Hears of each press and of all that is typed below it, in sheets, too. Only who tries a load again isn't at work. */
export const OnWork = createContext<(() => void) | null>(null);
