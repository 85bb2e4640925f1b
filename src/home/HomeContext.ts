import { createHolder } from '#/core/holders/createHolder';

export type HomeContextValue = {
  /** Whether the hidden debug tab shows. */
  debugMode: boolean;
  setDebugMode(debugMode: boolean): void;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    home: HomeContextValue;
  }
}

export const { Provider: HomeContextProvider, useHolder: useHomeContext } = createHolder(
  'home',
  (set) => ({
    debugMode: false,
    setDebugMode: (debugMode) => set({ debugMode }),
  }),
  { outlastsCustomer: true },
);
