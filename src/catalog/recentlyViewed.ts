import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { type ActionFunction, createAction } from '#/core/store/actions';

/** A product that the customer has looked at, with the cover that the gateway gives for it. */
export type RecentlyViewedItem = { ean: string; itemImageUrl: string };

export const SET_RECENTLY_VIEWED = 'SET_PDP_RECENTLY_VIEWED';
export const setRecentlyViewed = createAction<RecentlyViewedItem[]>(SET_RECENTLY_VIEWED);

type RecentlyViewedReply = CommerceReply<unknown, { browsedProducts: { eanId: string; imageUrl: string }[] }>;

/** Gives the products that the customer has looked at lately. With an EAN that product joins them. */
export const fetchRecentlyViewed = (ean?: string) =>
  commercePost<RecentlyViewedReply>(
    '/product-details/getRecentlyViewedProducts',
    ean ? { productId: `prd${ean}` } : {},
  );

export const clearRecentlyViewed = () => commercePost('/product-details/clearRecentlyViewedHistory');

/** Loads that list into the store. When there is none, the store keeps what it has. */
export const getRecentlyViewedAction =
  (ean?: string): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    const { ok, data } = await fetchRecentlyViewed(ean).catch(getStandardFailureAPIResponse);
    const browsed = data?.response?.browsedProducts;
    if (!ok || !browsed) return;
    dispatch(setRecentlyViewed(browsed.map(({ eanId, imageUrl }) => ({ ean: eanId, itemImageUrl: imageUrl }))));
  };

/** False when the gateway keeps its list, and with it the store. */
export const clearRecentlyViewedAction = (): ActionFunction<Promise<boolean>> => async (dispatch) => {
  const { ok } = await clearRecentlyViewed().catch(getStandardFailureAPIResponse);
  if (ok) dispatch(setRecentlyViewed([]));
  return ok;
};
