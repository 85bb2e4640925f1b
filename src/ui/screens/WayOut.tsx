import { createContext, type ReactNode, useContext } from 'react';

const WayOutContext = createContext<ReactNode>(null);

/** Says what leads on where trying again may not help. */
export const WayOutProvider = WayOutContext.Provider;

/** Stands beside every "Try again". */
export const WayOut = () => useContext(WayOutContext);
