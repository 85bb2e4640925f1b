import type { Awaiter } from '#/core/gateway/awaiter';
import { createHolder } from '#/core/holders/createHolder';
import { fieldOf, type Load, loadInto } from '#/core/load';
import { fetchHighlights, type Highlights } from './browse/highlights';
import {
  fetchBrowseTopNavDetails,
  normalizeBrowseTopNavDetailsResponseData,
  type TopNavItem,
} from './replies/topNavigation';

/** The shop's departments, and what its customers like best. */
type BrowseContextValue = {
  /** Empty until they have been loaded. */
  topNavDetails: TopNavItem[];
  /** Loads them anew. When that fails, those of before stay. */
  getBrowseTopNavDetails(awaitedBy?: Awaiter): Promise<void>;
  highlights?: Load<Highlights>;
  /** Loads them anew, unless they are on their way. */
  getHighlights(): Promise<void>;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    browse: BrowseContextValue;
  }
}

export const { Provider: BrowseContextProvider, useHolder: useBrowseContext } = createHolder(
  'browse',
  (set, get) => ({
    topNavDetails: [],

    async getBrowseTopNavDetails(awaitedBy) {
      const { ok, data } = await fetchBrowseTopNavDetails(awaitedBy);
      const details = data?.response?.topNavDetails;
      if (ok && details) set({ topNavDetails: normalizeBrowseTopNavDetailsResponseData(details) });
    },

    async getHighlights() {
      if (get().highlights?.status === 'loading') return;
      await loadInto(fieldOf(get, set, 'highlights'), fetchHighlights);
    },
  }),
  { outlastsCustomer: true },
);
