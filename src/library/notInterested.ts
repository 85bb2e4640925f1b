import { updateNotInterestedList } from '#/account/profileService';
import type { BookModel } from '#/catalog/bookModel';
import { booksListSelector } from '#/catalog/selectors';
import { useDiscoveryFeed } from '#/community/feed/discoveryFeed';
import {
  filterFeaturedRecommendationsAction,
  restoreFeaturedRecommendationsAction,
} from '#/community/legacyBooksSlice';
import { whileCustomerStays } from '#/core/customer';
import { getCancelledAPIResponse } from '#/core/http/apiResponse';
import type { ActionFunction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { clearNotInterestedActions, setNotInterestedAction } from './libraryActions';
import { clearNotInterestedList, setBookAsNotInterestedActions } from './requests';
import { myNotInterestedList } from './selectors';

const send = (marks: Record<string, object | null>) => () =>
  whileCustomerStays(updateNotInterestedList(marks), getCancelledAPIResponse);

/** Nobody recommends the book to the customer any more. */
export const setBookAsNotInterestedAction =
  (ean: string): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    const { ok, data } = await dispatchApiCall(dispatch, setBookAsNotInterestedActions, send({ [ean]: {} }));
    if (!ok) return;
    dispatch(setNotInterestedAction(Object.keys(data ?? {})));
    dispatch(filterFeaturedRecommendationsAction(ean));
    useDiscoveryFeed.getState().filterBook('FEATURED_RECOMMENDATIONS', ean);
  };

/** All such books may be recommended again. Gives whether that is so now. */
export const clearMyNotInterestedList = (): ActionFunction<Promise<boolean>> => async (dispatch, getState) => {
  const eans = [...myNotInterestedList(getState())];
  const marks = Object.fromEntries(eans.map((ean) => [ean, null]));
  const { ok } = await dispatchApiCall(dispatch, clearNotInterestedList, send(marks));
  if (!ok) return false;
  dispatch(clearNotInterestedActions());
  dispatch(restoreFeaturedRecommendationsAction(eans));
  const books = booksListSelector(getState(), { eans }).filter((book): book is BookModel => book !== undefined);
  useDiscoveryFeed.getState().restoreBooks('FEATURED_RECOMMENDATIONS', books);
  return true;
};
