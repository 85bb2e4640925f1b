/*
 * Fills the store with books and then sets the lists of EANs that point to them, so that a list is
 * set only after its books are in. Recommendations come as bare EANs: the books already known are
 * taken from the state, the rest are fetched, and the merged set is filtered, shuffled and stored.
 * The search empties its result list first, then stores what it found. A call that fails ends a
 * search, while recommendations can go on with the known books when only the details are lacking.
 */
import { BookEANListName, normalizeAtgBookDetailsToBookModelObject } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import { excludeUserBooksSelector } from '#/catalog/readingListSelectors';
import { booksDetailsSelector } from '#/catalog/selectors';
import { shuffleObject } from '#/core/arrays';
import type { ActionFunction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { CANCELLED_INSTANCE_STATUS_CODE, makeApiActions } from '#/core/store/requestStatus';
import { fetchRecommendedProducts } from '#/home/recommendedProducts';
import { normalizeBooksResult, searchBook } from '../books/bookCalls';
import {
  setBookRecommendationsAction,
  setBooksAction,
  setFeaturedRecommendationsAction,
} from '../books/legacyBooksSlice';
import { resetBooksEANListAction, setBooksEANListAction } from '../lists/communityListings';

const getRecommendedProductsActions = makeApiActions('featuredRecommendations', 'HOME__FEATURED_RECOMMENDATIONS');

/** Fetches what goes with the books: with one, as its own recommendations, with several, as those for the customer. */
export const fetchBookRecommendationsAction =
  (eans: readonly string[]): ActionFunction<Promise<void>> =>
  async (dispatch, getState) => {
    const [ean, ...others] = eans;
    if (!ean) return;
    const { ok, data } = await dispatchApiCall(dispatch, getRecommendedProductsActions, () =>
      fetchRecommendedProducts(eans),
    );
    // A failed call, a reply without data and an empty reply all come out as an empty array, and
    // the lists set earlier then stay as they are.
    const recommended = (ok && data?.recommendations?.map((book) => book.ean)) || [];
    if (recommended.length === 0) return;

    const known = booksDetailsSelector()(getState(), { eans: recommended });
    // If A, B and C are recommended and the state holds B, only A and C are asked for. If it holds
    // all three, no request goes out and `details` stays null.
    const missing = recommended.filter((each) => !known[each]);
    const details = missing.length > 0 ? await getBooksDetails(missing) : null;
    // The customer has left.
    if (details?.status === CANCELLED_INSTANCE_STATUS_CODE) return;
    // Without usable details the normalizer is given null, and the known books are still merged
    // with what it returns.
    const fetched = details?.ok && details.data?.response?.success ? details.data : null;

    const books = { ...known, ...normalizeAtgBookDetailsToBookModelObject(fetched) };
    const chosen = shuffleObject(excludeUserBooksSelector()(getState(), { books }));
    // The list takes its order from the keys of the shuffled object. A thirteen-digit EAN is too
    // large for an array index, so such keys keep their order of insertion and are not sorted by
    // number.
    const chosenEans = Object.keys(chosen);
    dispatch(setBooksAction(chosen));
    dispatch(
      others.length === 0
        ? setBookRecommendationsAction({ ean, books: chosenEans })
        : setFeaturedRecommendationsAction(chosenEans),
    );
  };

/** Looks for books that may answer a question of the reading community. What was found before goes at once. @public */
export const searchBookAction =
  (questionId: string, query: string): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    const list = { name: BookEANListName.SEARCH_RESULT, questionId };
    dispatch(resetBooksEANListAction(list));
    const { ok, data } = await searchBook({ q: query, type: 'book', from: 0, limit: 20 });
    // The list was emptied before the call, so after a failure it stays empty.
    if (!ok) return;
    const { eans, booksList } = normalizeBooksResult(data ?? []);
    dispatch(setBooksAction(booksList));
    dispatch(setBooksEANListAction({ ...list, eans }));
  };
