/*
 * Marks a book as uninteresting, or takes all marks off again, and keeps the recommendations in
 * step. Both thunks ask the backend first and touch nothing else unless the outcome is `done`.
 * They then update the stored marks, the recommended EANs in the store and the card in the
 * discovery feed, which is a separate store and needs its own call.
 */
import type { BookModel } from '#/catalog/bookModel';
import { booksListSelector } from '#/catalog/selectors';
import {
  filterFeatureRecommendationsAction,
  restoreFeatureRecommendationsActions,
} from '#/community/books/legacyBooksSlice';
import { changeInCommunity } from '#/community/client/changeInCommunity';
import { useDiscoveryFeed } from '#/community/discovery/discoveryFeed';
import type { Outcome } from '#/core/change';
import type { ActionFunction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { clearNotInterestedActions, setNotInterestedAction } from './libraryActions';
import { updateNotInterestedList } from './profileCalls';
import { clearNotInterestedList, setBookAsNotInterestedActions } from './requests';
import { myNotInterestedList } from './selectors';

/** Nobody recommends the book to the customer any more. @public */
export const setBookAsNotInterestedAction =
  (ean: string): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    const outcome = await changeInCommunity(() =>
      dispatchApiCall(dispatch, setBookAsNotInterestedActions, () => updateNotInterestedList({ [ean]: {} })),
    );
    if (outcome.kind !== 'done') return;
    // The reply names all marked books, so its keys are passed on as the whole list, not just the
    // new EAN.
    dispatch(setNotInterestedAction(Object.keys(outcome.data ?? {})));
    dispatch(filterFeatureRecommendationsAction(ean));
    useDiscoveryFeed.getState().filterBook('FEATURED_RECOMMENDATIONS', ean);
  };

/** All such books may be recommended again. */
export const clearMyNotInterestedList = (): ActionFunction<Promise<Outcome>> => async (dispatch, getState) => {
  // Taken before the marks are cleared, since the EANs are still needed afterwards to restore the
  // books.
  const eans = [...myNotInterestedList(getState())];
  // For `a` and `b` this gives `{ a: null, b: null }`.
  const marks = Object.fromEntries(eans.map((ean) => [ean, null]));
  const outcome = await changeInCommunity(() =>
    dispatchApiCall(dispatch, clearNotInterestedList, () => updateNotInterestedList(marks)),
  );
  if (outcome.kind !== 'done') return outcome;
  dispatch(clearNotInterestedActions());
  dispatch(restoreFeatureRecommendationsActions(eans));
  // The feed needs whole books, so EANs the store has no book for are left out here.
  const books = booksListSelector(getState(), { eans }).filter((book): book is BookModel => book !== undefined);
  useDiscoveryFeed.getState().restoreBooks('FEATURED_RECOMMENDATIONS', books);
  return outcome;
};
