/*
 * Brings books into the store, asking the gateway for one EAN per request and the reading
 * community when the gateway doesn't deliver. `fetchBooksAction` picks the books, marks them under
 * `bookFetch` in `useApi` and queues a task for each; that shared status keeps later calls from
 * asking again. The related questions need a work id, so their action may look the book up first.
 */
import { normalizeAtgBookDetailsToBookModelArray } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import { bookSelector } from '#/catalog/selectors';
import { useApi } from '#/core/holders/api';
import type { ApiResponse } from '#/core/http/apiResponse';
import { Logger } from '#/core/log/logger';
import type { ActionFunction } from '#/core/store/actions';
import { RequestStatus } from '#/core/store/requestStatus';
import { getBookModel, getBookRelatedQuestions, normalizeBookModelResponseData } from './bookCalls';
import { queueBookFetch } from './bookFetchQueue';
import { SET_BOOK_RELATED_QUESTIONS } from './communitiesSlice';
import { setBooksAction } from './legacyBooksSlice';
import { normalizeQuestionsReponseData } from './records/question';

/** Fetches those of the books into the store's book list that are neither there nor on their way. */
export const fetchBooksAction =
  (eans: string[]): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    const { statusesById, fetchingBook } = useApi.getState();
    // A book without a status is treated like a failed one, so both are fetched. Any other status,
    // such as that of a running or finished fetch, leaves the book out.
    const missing = eans.filter(
      (ean) => (statusesById.bookFetch?.[ean]?.requestStatus ?? RequestStatus.FAILED) === RequestStatus.FAILED,
    );
    // The mark is set before queueing, because a task may wait long for its turn and another call
    // must already see the book as on its way. The action's promise doesn't wait for the queued
    // fetches.
    for (const ean of missing) {
      fetchingBook('bookFetch', ean);
      queueBookFetch(() => dispatch(fetchBookAction(ean)));
    }
  };

const fetchBookAction =
  (ean: string): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    const { ok, data } = await getBooksDetails([ean]);
    // A reply can arrive well and still report no success in its body; both cases lead to the
    // community search.
    if (!ok || !data?.response?.success) {
      Logger.getInstance().info(`Missing Book from ATG: ${ean}`);
      // Awaited, so the task keeps its place in the queue until the second look-up has ended too.
      await dispatch(fetchBookFromYarnixAction(ean));
      return;
    }
    const [book, ...others] = normalizeAtgBookDetailsToBookModelArray(data);
    // Stored only when the reply holds exactly one book, and under the EAN that this book itself
    // carries.
    if (book && others.length === 0) dispatch(setBooksAction({ [book.ean]: book }));
    useApi.getState().successBook('bookFetch', ean);
  };

/** Looks a book up in the reading community, by its number or by a search text. */
export const fetchBookFromYarnixAction =
  (query: string): ActionFunction<Promise<ApiResponse>> =>
  async (dispatch) => {
    const { fetchingBook, successBook, failedBook } = useApi.getState();
    fetchingBook('bookFetch', query);
    const reply = await getBookModel({ query });
    // Null after a failed call as well as after an empty result, so both end in `failedBook` and
    // may be tried again.
    const book = reply.ok ? normalizeBookModelResponseData(reply.data ?? []) : null;
    if (book) {
      dispatch(setBooksAction({ [book.ean]: book }));
      successBook('bookFetch', query);
    } else {
      failedBook('bookFetch', query);
      if (reply.ok) Logger.getInstance().warn(`Book '${query}' was not found using yarnix's external/quillfield APIs`);
    }
    return reply;
  };

/** Fetches the questions that were answered with a book into the store, and gives their ids. */
export const fetchBookAndRelatedQuestionsAction =
  (ean: string): ActionFunction<Promise<string[]>> =>
  async (dispatch, getState) => {
    if (!bookSelector(getState(), { ean }).workId) await dispatch(fetchBookFromYarnixAction(ean));
    // Read afresh, since the look-up above may just have put the book into the store. Still
    // without a work id, no questions are requested and the list is empty.
    const { workId } = bookSelector(getState(), { ean });
    const { ok, data } = workId ? await getBookRelatedQuestions({ workId }) : { ok: false, data: null };
    if (!ok) return [];
    const { questions, questionIds } = normalizeQuestionsReponseData(data ?? []);
    dispatch({ type: SET_BOOK_RELATED_QUESTIONS, payload: { questions } });
    return questionIds;
  };
