import { useEffect } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { bookOrEanLocalFilterSelector } from '#/catalog/readingListSelectors';
import { fetchBooksAction } from '#/community/books/bookLoaders';
import { useApi } from '#/core/holders/api';
import type { storeBackDoor } from '#/core/store/backDoor';
import type { RootState } from '#/core/store/rootState';
import { areBooksMissing, fetchingBooksApiStatus, missingBooksOf } from './missingBooks';

/** The books of a list. Those that the app doesn't know are fetched, and stand by their numbers until they come. */
export function useBooks(eans: readonly string[]) {
  const books = useSelector((state: RootState) => bookOrEanLocalFilterSelector(state, { eans }), shallowEqual);
  const isBusy = useApi(({ statusesById }) => fetchingBooksApiStatus(books, statusesById.bookFetch));
  const hasFailed = useApi(({ statusesById }) => areBooksMissing(books, statusesById.bookFetch));
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();

  const missing = missingBooksOf(books).join();
  const fetchMissingBooks = () => dispatch(fetchBooksAction(missing.split(',')));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each list of missing books is asked for once
  useEffect(() => {
    if (missing) fetchMissingBooks();
  }, [missing]);

  return { books, isBusy, hasFailed, fetchMissingBooks };
}
