/*
 * Brings books into the store in parts of up to twenty EANs per gateway request. The status under
 * `bookFetch` in `useApi` decides which are still needed, and the queue limits how many requests
 * run together. When a part fails, its books are searched one by one in the reading community. The
 * action for related questions uses the same search to learn a missing work id, and reports how
 * its calls ended along with the ids.
 */
import { normalizeAtgBookDetailsToBookModelObject } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import { bookSelector } from '#/catalog/selectors';
import { useApi } from '#/core/holders/api';
import type { ApiResponse } from '#/core/http/apiResponse';
import { Logger } from '#/core/log/logger';
import type { ActionFunction } from '#/core/store/actions';
import { RequestStatus } from '#/core/store/requestStatus';
import { type PageResult, resultOf } from '../client/pageResult';
import { SET_BOOK_RELATED_QUESTIONS } from '../questions/communitiesSlice';
import { normalizeQuestionsReponseData } from '../records/question';
import { getBookModel, getBookRelatedQuestions, normalizeBookModelResponseData } from './bookCalls';
import { queueBookFetch } from './bookFetchQueue';
import { setBooksAction } from './legacyBooksSlice';

/** As many as the gateway tells of at once. */
const BOOKS_PER_CALL = 20;

/** Fetches those of the books into the store's book list that are neither there nor on their way. */
export const fetchBooksAction =
  (eans: string[]): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    const { statusesById, fetchingBook } = useApi.getState();
    // No status counts as failed, so new and failed books pass, while those being fetched or
    // already fetched drop out.
    const missing = eans.filter(
      (ean) => (statusesById.bookFetch?.[ean]?.requestStatus ?? RequestStatus.FAILED) === RequestStatus.FAILED,
    );
    // All are marked before the first part is queued, so a call made meanwhile doesn't ask for
    // books that still wait in a later part.
    for (const ean of missing) fetchingBook('bookFetch', ean);
    // 45 missing books give parts of 20, 20 and 5; with none missing, nothing is queued.
    for (let start = 0; start < missing.length; start += BOOKS_PER_CALL) {
      const part = missing.slice(start, start + BOOKS_PER_CALL);
      queueBookFetch(() => dispatch(fetchTogetherAction(part)));
    }
  };

const fetchTogetherAction =
  (eans: string[]): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    const { ok, data } = await getBooksDetails(eans, 'page');
    if (!ok || !data?.response?.success) {
      Logger.getInstance().info(`Missing Books from ATG: ${eans}`);
      // The whole part falls back together, with its searches running at the same time. Each sets
      // the status of its own book, and the task holds its queue place until the last has ended.
      await Promise.all(eans.map((ean) => dispatch(fetchBookFromYarnixAction(ean))));
      return;
    }
    dispatch(setBooksAction(normalizeAtgBookDetailsToBookModelObject(data)));
    // Comes after the books are stored, so nobody sees the status of a fetched book before the
    // store has been given the reply.
    for (const ean of eans) useApi.getState().successBook('bookFetch', ean);
  };

/** Looks a book up in the reading community, by its number or by a search text. */
export const fetchBookFromYarnixAction =
  (query: string): ActionFunction<Promise<ApiResponse>> =>
  async (dispatch) => {
    const { fetchingBook, successBook, failedBook } = useApi.getState();
    // Needed when this action is dispatched directly; books that come from a failed part are
    // marked already.
    fetchingBook('bookFetch', query);
    const reply = await getBookModel({ query });
    const book = reply.ok ? normalizeBookModelResponseData(reply.data ?? []) : null;
    if (book) {
      dispatch(setBooksAction({ [book.ean]: book }));
      successBook('bookFetch', query);
    } else {
      failedBook('bookFetch', query);
      // Tells an empty result from a failed call: the latter also ends in `failedBook`, but
      // without this warning.
      if (reply.ok) Logger.getInstance().warn(`Book '${query}' was not found using yarnix's external/quillfield APIs`);
    }
    return reply;
  };

type RelatedQuestions = { result: PageResult; questionIds: readonly string[] };

/** Fetches the questions that were answered with a book into the store, and gives their ids. */
export const fetchBookAndRelatedQuestionsAction =
  (ean: string): ActionFunction<Promise<RelatedQuestions>> =>
  async (dispatch, getState) => {
    // A function, since the work id is read twice: before the search and again after it may have
    // stored the book.
    const workIdOf = () => bookSelector(getState(), { ean }).workId;
    const search = workIdOf() ? undefined : await dispatch(fetchBookFromYarnixAction(ean));
    const workId = workIdOf();
    // Without a work id there is nothing to ask for, and the outcome of the search stands for the
    // whole.
    if (!workId) return { result: search ? resultOf(search) : 'loaded', questionIds: [] };

    const reply = await getBookRelatedQuestions({ workId });
    const { questions, questionIds } = normalizeQuestionsReponseData(reply.data);
    // A failed reply leaves the store's questions as they are; the caller learns of it through
    // `result`.
    if (reply.ok) dispatch({ type: SET_BOOK_RELATED_QUESTIONS, payload: { questions } });
    return { result: resultOf(reply), questionIds };
  };
