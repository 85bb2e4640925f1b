/*
 * Asks the community for a category's books and files the reply in the store: the books
 * themselves, then the list of their EANs. Callers learn the outcome from the returned PageResult.
 */
import { BookEANListName } from '#/catalog/bookModel';
import type { ActionFunction } from '#/core/store/actions';
import { normalizeBooksResult } from '../books/bookCalls';
import { setBooksAction, setBooksToCategoryAction } from '../books/legacyBooksSlice';
import { askCommunity } from '../client/askCommunity';
import { type PageResult, resultOf } from '../client/pageResult';
import { setBooksEANListAction } from '../lists/communityListings';
import type { CommunityBook } from '../records/book';
import type { Id } from '../records/ids';

const fetchCommunityProducts = (interestId: Id, params: { sort: string; from: number; limit: number }) =>
  askCommunity<CommunityBook[]>(`/api/v0/communities/${interestId}/products`, params);

/** Loads the books that a category has been recommended lately. */
export const fetchCategoryAnswerAction =
  (interestId: Id): ActionFunction<Promise<PageResult>> =>
  async (dispatch) => {
    const reply = await fetchCommunityProducts(interestId, { sort: 'recent', from: 0, limit: 9 });
    // A failed read ends before any dispatch, so what an earlier load stored stays as it was.
    if (!reply.ok) return resultOf(reply);
    // A reply without data counts as an empty list, and still ends as 'loaded'.
    const { eans, booksList } = normalizeBooksResult(reply.data ?? []);
    dispatch(setBooksAction(booksList));
    // The id is part of the list's name, so each category has a list of its own.
    dispatch(setBooksEANListAction({ name: BookEANListName.CATEGORY_ANSWERS + interestId, eans }));
    // Which answer recommends which book isn't told.
    dispatch(setBooksToCategoryAction({ interestId }));
    return 'loaded';
  };
