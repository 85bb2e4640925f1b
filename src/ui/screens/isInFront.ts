import { createContext } from 'react';

/** Whether the screen around is the one that the customer sees. The navigators say so. */
export const IsInFront = createContext(true);
