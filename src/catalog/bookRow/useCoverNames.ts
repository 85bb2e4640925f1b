import { useEffect, useState } from 'react';
import { type BookModel, normalizeAtgBookDetailsToBookModelArray } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import { isScreenReaderRunning } from '#/platform/screenReader';

/** Finds out what products are called whose covers stand without a title. Only for those who can't see the covers. */
export function useCoverNames(eans: readonly string[]) {
  const [books, setBooks] = useState<readonly BookModel[]>([]);
  const list = eans.join();
  useEffect(() => {
    let isShown = true;
    async function load() {
      if (!list || !(await isScreenReaderRunning())) return;
      const { data } = await getBooksDetails(list.split(','), 'nobody');
      if (isShown) setBooks(normalizeAtgBookDetailsToBookModelArray(data));
    }
    load();
    return () => {
      isShown = false;
    };
  }, [list]);
  return books;
}
