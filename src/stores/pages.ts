/** A list as far as it has come, page by page. */
export type Pages<Entry> = {
  entries: Entry[];
  /** How many have come, repeated ones included. */
  skip: number;
  canLoadMore: boolean;
};

/** A list with its next page; without `former` it is the first. A page that isn't full is the last one. */
export function withPage<Entry extends { id: string }>(
  page: Entry[],
  fullPage: number,
  former: Pages<Entry> = { entries: [], skip: 0, canLoadMore: false },
): Pages<Entry> {
  const entries = new Map([...former.entries, ...page].map((entry) => [entry.id, entry]));
  return {
    entries: [...entries.values()],
    skip: former.skip + page.length,
    canLoadMore: page.length === fullPage,
  };
}
