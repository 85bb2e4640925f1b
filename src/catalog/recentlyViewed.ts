import { change, problemOf } from '#/core/change';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import { createHolder } from '#/core/holders/createHolder';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { isUnanswered } from '#/core/http/askAgain';
import { needed, readList } from '#/core/http/records';

/** A product that the customer has looked at, with the cover that the gateway gives for it. */
export type RecentlyViewedItem = { ean: string; itemImageUrl: string };

/** What the customer has looked at lately, latest first. The gateway keeps the list; this is what it has said last. */
export type RecentlyViewed = {
  recentlyViewed: readonly RecentlyViewedItem[];
  /** With an EAN that product joins the list. */
  getRecentlyViewed(ean?: string, awaitedBy?: AwaitedBy): Promise<void>;
  /** Gives the reason when the list stays. */
  clearRecentlyViewedData(): Promise<string | undefined>;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    recentlyViewed: RecentlyViewed;
  }
}

const MAX_EANS_TO_SHOW = 20;

/** Nobody waits until a product has joined the list. But it has to do so before the list is emptied, or it would stay. */
let isBeingEmptied = false;
const joining = () => (isBeingEmptied ? 'page' : 'nobody');

export const { useHolder: useRecentlyViewed } = createHolder('recentlyViewed', (set) => ({
  recentlyViewed: [],

  async getRecentlyViewed(ean, awaitedBy = joining) {
    const { ok, data } = await fetchRecentlyViewed(ean, awaitedBy).catch(getStandardFailureAPIResponse);
    const browsed = data?.response?.browsedProducts;
    if (!ok || !browsed) return;
    const items = readList(browsed, ({ eanId, imageUrl }) => ({ ean: String(needed(eanId)), itemImageUrl: imageUrl }));
    set({ recentlyViewed: items.slice(0, MAX_EANS_TO_SHOW) });
  },

  async clearRecentlyViewedData() {
    isBeingEmptied = true;
    const outcome = await change(clearRecentlyViewed, {
      // It may as well be emptied twice.
      async hasHappened() {
        const reply = await clearRecentlyViewed();
        return isUnanswered(reply) ? undefined : reply.ok;
      },
    });
    isBeingEmptied = false;
    if (outcome.kind === 'done') set({ recentlyViewed: [] });
    return problemOf(outcome);
  },
}));

export const recentlyViewedSelector = ({ recentlyViewed }: RecentlyViewed) => recentlyViewed;

// The same as store operations
/** @public */ export const getRecentlyViewedAction = (ean?: string) => () =>
  useRecentlyViewed.getState().getRecentlyViewed(ean);
/** @public */ export const clearRecentlyViewedAction = () => () =>
  useRecentlyViewed.getState().clearRecentlyViewedData();

type RecentlyViewedReply = CommerceReply<unknown, { browsedProducts: { eanId: string; imageUrl: string }[] }>;

export const fetchRecentlyViewed = (ean?: string, awaitedBy?: AwaitedBy) =>
  commercePost<RecentlyViewedReply>(
    '/product-details/getRecentlyViewedProducts',
    ean ? { productId: `prd${ean}` } : {},
    { awaitedBy },
  );

export const clearRecentlyViewed = () => commercePost('/product-details/clearRecentlyViewedHistory');
