import { getUniqueArray } from './arrays';

/** A list that a service gives page by page: what has come of it so far. */
export type PagedList<Item = string> = {
  ids: readonly Item[];
  /** Where the next page begins. */
  skip: number;
  canLoadMore: boolean;
};

/** In what the services' lists differ. */
export type Paging = {
  /** A page that holds fewer is the last one. */
  fullPage: number;
  /** A second page is asked for, whatever the first one held. */
  alwaysHasSecondPage?: boolean;
  /** Where the second page begins, if not behind what the first one held. */
  secondPageAt?: number;
  /** What comes again is listed again. */
  keepsRepeats?: boolean;
  /** The first page isn't asked for anew while the list is being loaded. */
  firstPageWaits?: boolean;
  /** The next page of a list that isn't there yet is its first one. */
  beginsWithNextPage?: boolean;
};

export const firstPage = <Item>(
  page: readonly Item[],
  { fullPage, alwaysHasSecondPage = false, secondPageAt = page.length }: Paging,
): PagedList<Item> => ({ ids: page, skip: secondPageAt, canLoadMore: alwaysHasSecondPage || page.length >= fullPage });

/**
 * The service counts all that it has sent, so what has come again counts, too. A late page that begins elsewhere than the list
 * now ends, because that has been loaded anew meanwhile, would leave a gap.
 */
export function withNextPage<Item>(
  list: PagedList<Item> = { ids: [], skip: 0, canLoadMore: false },
  page: readonly Item[],
  { fullPage, keepsRepeats }: Paging,
  from = list.skip,
): PagedList<Item> {
  if (from !== list.skip) return list;
  return {
    ids: keepsRepeats ? [...list.ids, ...page] : getUniqueArray([...list.ids, ...page]),
    skip: list.skip + page.length,
    canLoadMore: page.length >= fullPage,
  };
}

type Position = Pick<PagedList, 'skip' | 'canLoadMore'>;

/** Where the wanted page begins, or null when it mustn't be asked for now. */
export function startOfPage(
  wanted: 'first' | 'next',
  list: Position | undefined,
  isLoading: boolean,
  { firstPageWaits, beginsWithNextPage }: Paging,
) {
  if (wanted === 'first') return isLoading && firstPageWaits ? null : 0;
  if (isLoading) return null;
  if (!list) return beginsWithNextPage ? 0 : null;
  return list.canLoadMore ? list.skip : null;
}
