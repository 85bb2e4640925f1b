import { createContext } from 'react';

/** Whether the screen around is the one that the customer sees. The navigators say so. */
export const IsInFront = createContext(true);

/** Gives how long no modal can open over that screen, because it is still on its way to the front, in milliseconds. */
export const TimeToRest = createContext((): number => 0);
