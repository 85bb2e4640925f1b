/*
 * Loads the feed in stages: first the book lists, then the cards made from them, and last the
 * tips. The two list actions compare the store with what is needed, ask only for the rest and
 * store the result, so repeated loading costs few requests. The cards read those lists from the
 * store, which is why the stages can't be swapped.
 */
import { booksByContentSelector, booksByInterestSelector } from '#/catalog/selectors';
import { Logger } from '#/core/log/logger';
import type { ActionFunction } from '#/core/store/actions';
import {
  ContentName,
  getCategoryBooks,
  getContentBooks,
  normalizeCategoryBooksResponse,
  normalizeContentBooksResponse,
} from '#/home/contentCache';
import { setBooksAction, setBooksByContentAction, setBooksByInterestAction } from '../books/legacyBooksSlice';
import { myInterestCommunities } from '../me/selectors';
import { homeDiscoveryAddCards } from './cardLoaders';
import { useDiscoveryFeed } from './discoveryFeed';
import { homeDiscoveryGenerateUserTips } from './userTips';

/** Loads the customer's whole personal feed. Raises when the backend no longer accepts their session. */
export const fetchHomeContentAction = (): ActionFunction<Promise<void>> => async (dispatch) => {
  const start = Date.now();
  Logger.getInstance().info('fetchHomeContentAction starting');
  const { setDiscoveryLoading, clearCardsContent, orderCards } = useDiscoveryFeed.getState();
  // The old content goes and the cards are put in order before anything arrives, so that they
  // don't change places while they fill.
  setDiscoveryLoading(true);
  clearCardsContent();
  orderCards();
  // The two requests are independent and run together, but both must be done before the next step,
  // because the cards by interest only read the store.
  await Promise.all([dispatch(booksByInterestAction()), dispatch(booksByContentAction())]);
  await dispatch(homeDiscoveryAddCards());
  // Tips are placed by counting the cards that show something, so they have to wait for the
  // content.
  await dispatch(homeDiscoveryGenerateUserTips());
  // Also ends the loading state of cards whose loader failed.
  setDiscoveryLoading(false);
  Logger.getInstance().info(`Home tab fetched in ${Date.now() - start} ms`);
};

/** Fetches the lists for those of the customer's interests that have none yet. */
export const booksByInterestAction = (): ActionFunction<Promise<void>> => async (dispatch, getState) => {
  const state = getState();
  // An interest with at least one list counts as present. If 12 has only bestsellers and 40 has
  // nothing, only 40 is asked for.
  const missing = myInterestCommunities(state).filter(
    (id) => Object.keys(booksByInterestSelector(state, id)).length === 0,
  );
  if (missing.length === 0) return;
  const { ok, data } = await getCategoryBooks(missing);
  // A failed reply changes nothing, so the same interests are still missing, and asked for, next
  // time.
  if (!ok || !data) return;
  const { booksDetails, result } = normalizeCategoryBooksResponse(getState(), { data });
  // The books go in before the lists that name them, so a list doesn't point to books that the
  // store lacks.
  dispatch(setBooksAction(booksDetails));
  dispatch(setBooksByInterestAction(result));
};

/** Fetches those of the lists for everybody that aren't there yet. */
export const booksByContentAction = (): ActionFunction<Promise<void>> => async (dispatch, getState) => {
  const state = getState();
  // Here each list is checked by itself, so a reply without bestsellers leads to a later request
  // for just those.
  const missing = Object.values(ContentName).filter((name) => booksByContentSelector(state, name).length === 0);
  if (missing.length === 0) return;
  const { ok, data } = await getContentBooks(missing);
  if (!ok || !data) return;
  const { booksDetails, result } = normalizeContentBooksResponse(getState(), { data });
  dispatch(setBooksAction(booksDetails));
  dispatch(setBooksByContentAction(result));
};
