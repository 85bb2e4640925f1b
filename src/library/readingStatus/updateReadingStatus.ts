import type { ReadingStatus } from '#/catalog/vocabulary';
import type { ActionFunction } from '#/core/store/actions';

/** How far the customer has come with a book, by its EAN; null takes it off their lists. */
type StatusByEan = Record<string, { status: ReadingStatus | null }>;

/** Nothing keeps the customer's reading lists, so there is nothing to change. */
export const updateReadingStatusAction =
  (_changes: StatusByEan): ActionFunction<Promise<void>> =>
  async () => {};
