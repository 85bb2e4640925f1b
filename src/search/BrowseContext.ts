import { createHolder } from '#/core/holders/createHolder';

/** The entries at the top of the browse pages. */
export type BrowseContextValue = { topNavigation: object[] };

declare module '#/core/holders/createHolder' {
  interface Holders {
    browse: BrowseContextValue;
  }
}

export const { Provider: BrowseContextProvider, useHolder: useBrowseContext } = createHolder(
  'browse',
  () => ({ topNavigation: [] }),
  { outlastsCustomer: true },
);
