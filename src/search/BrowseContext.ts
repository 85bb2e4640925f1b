import type { Awaiter } from '#/core/gateway/awaiter';
import { createHolder } from '#/core/holders/createHolder';
import {
  fetchBrowseTopNavDetails,
  normalizeBrowseTopNavDetailsResponseData,
  type TopNavItem,
} from './replies/topNavigation';

/** The shop's departments. */
type BrowseContextValue = {
  /** Empty until they have been loaded. */
  topNavDetails: TopNavItem[];
  /** Loads them anew. When that fails, those of before stay. */
  getBrowseTopNavDetails(awaitedBy?: Awaiter): Promise<void>;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    browse: BrowseContextValue;
  }
}

export const { Provider: BrowseContextProvider, useHolder: useBrowseContext } = createHolder(
  'browse',
  (set) => ({
    topNavDetails: [],

    async getBrowseTopNavDetails(awaitedBy) {
      const { ok, data } = await fetchBrowseTopNavDetails(awaitedBy);
      const details = data?.response?.topNavDetails;
      if (ok && details) set({ topNavDetails: normalizeBrowseTopNavDetailsResponseData(details) });
    },
  }),
  { outlastsCustomer: true },
);
