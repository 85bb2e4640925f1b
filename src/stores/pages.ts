import type { StoreApi } from 'zustand';

/** A part of the stores' holder: its data, and the operations on it. */
export type Part<Value> = (set: StoreApi<Value>['setState'], get: () => Value) => Value;

/** A list that comes page by page. The records of its ids stand beside it. */
export type Pages = {
  ids: string[];
  /** How many records have come, repeated ones included. */
  skip: number;
  canLoadMore: boolean;
  /** The last request for it failed: it may lack something. */
  hasFailed?: boolean;
};

type Entry = { id: string };

const noPages: Pages = { ids: [], skip: 0, canLoadMore: false };

/** A list with its next page; without `former` it is the first. A page that isn't full is the last one. */
export const withPage = (page: Entry[], fullPage: number, former = noPages): Pages => ({
  ids: [...new Set([...former.ids, ...page.map(({ id }) => id)])],
  skip: former.skip + page.length,
  canLoadMore: page.length === fullPage,
});

/** Keeps what has come before. */
export const withFailure = (former = noPages): Pages => ({ ...former, hasFailed: true });

export const recordsById = <Record extends Entry>(records: Record[]): { [id: string]: Record } =>
  Object.fromEntries(records.map((record) => [record.id, record]));
