/*
 * Fills the store's book list, first from the web store's book details and, where those fail, from
 * the reading community. Bulk requests are filtered by request status and then queued one book at
 * a time, while a single lookup goes to the community directly. Both paths store books under the
 * number found in the reply, not the one asked for.
 */
import { normalizeAtgBookDetailsToBookModelArray } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import { bookSelector } from '#/catalog/selectors';
import { setBooksAction } from '#/community/legacyBooksSlice';
import { getApi } from '#/core/holders/accessors';
import type { ApiResponse } from '#/core/http/apiResponse';
import { Logger } from '#/core/log/logger';
import type { ActionFunction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { RequestStatus } from '#/core/store/requestStatus';
import { getBookModel, normalizeBookModelResponseData } from '#/product/api/communityBooks';
import { queueBookFetch } from './bookFetchQueue';
import { bookFetchApiStatusActions } from './pdpSlice';

/** Fetches those of the books into the store's book list that are neither there nor on their way. */
export const fetchBooksAction =
  (eans: string[]): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    // A book without a status counts as failed, so new books and failed ones are both fetched. Any
    // other status keeps a book out.
    const statuses = getApi()?.apiState.bookFetch ?? {};
    const missing = eans.filter(
      (ean) => (statuses[ean]?.requestStatus ?? RequestStatus.FAILED) === RequestStatus.FAILED,
    );
    if (missing.length === 0) return;
    dispatch(bookFetchApiStatusActions(missing).actions.inProgress);
    // The queued requests are not awaited: the returned promise settles once all are queued, not
    // when the books have arrived.
    for (const ean of missing) queueBookFetch(() => dispatch(fetchBookAction(ean)));
  };

const fetchBookAction =
  (ean: string): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    const { ok, data } = await getBooksDetails([ean]);
    if (!ok || !data?.response?.success) {
      Logger.getInstance().info(`Missing Book from ATG: ${ean}`);
      await dispatch(fetchBookFromYarnixAction(ean));
      return;
    }
    // Only a reply with exactly one book is stored, since a request names a single number.
    const [book, ...others] = normalizeAtgBookDetailsToBookModelArray(data);
    if (book && others.length === 0) dispatch(setBooksAction({ [book.ean]: book }));
    dispatch(bookFetchApiStatusActions(ean).actions.success);
  };

/** Looks a book up in the reading community, by its number or by a search text. */
export const fetchBookFromYarnixAction =
  (query: string): ActionFunction<Promise<ApiResponse>> =>
  async (dispatch) => {
    getApi()?.fetchingBook('bookFetch', query);
    const reply = await dispatchApiCall(dispatch, bookFetchApiStatusActions(query), () => getBookModel({ query }));
    // A failed call leaves the book list as it was, and the caller gets the reply to judge for
    // itself.
    if (!reply.ok) return reply;

    getApi()?.successBook('bookFetch', query);
    const book = normalizeBookModelResponseData(reply.data ?? []);
    if (book) {
      dispatch(setBooksAction({ [book.ean]: book }));
    } else {
      // An answer without a book was marked as success just above; this later call turns the
      // lookup into a failed one.
      getApi()?.failedBook('bookFetch', query);
      Logger.getInstance().warn(`Book '${query}' was not found using yarnix's external/quillfield APIs`);
    }
    return reply;
  };

/** Gives a book of the store's list, with its work id. Where either is missing, the reading community is asked first. */
export const findBookAction =
  (ean: string): ActionFunction<Promise<{ workId?: string } | undefined>> =>
  async (dispatch, getState) => {
    // A book that is in the list but has no work id is looked up again too.
    if (!bookSelector(getState(), { ean }).workId) await dispatch(fetchBookFromYarnixAction(ean));
    // Reads the state afresh after the wait, because the lookup may have added the book. Undefined
    // when it is still not there.
    return getState()._legacybooks.booksList[ean];
  };
