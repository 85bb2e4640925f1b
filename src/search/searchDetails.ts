import { config } from '#/core/config/config';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import type { CommerceReply } from '#/core/gateway/commercePost';
import type { Waiting } from '#/core/http/apiResponse';
import type { ContentEntry } from './replies/listReply';
import type { SearchDetails } from './replies/searchResults';

/** A search may lead to a page of the site in place of a list. */
export type SearchDetailsReply = CommerceReply<
  unknown,
  { searchDetails: SearchDetails; browseDetails: { canonicalRequestUri?: string }; redirectUrl: string }
>;

export type SearchRequest = {
  searchTerm: string;
  /** Counts from 1. */
  page?: number | string;
  filterTerm?: string;
  /** The label of a sort option. */
  sortTerm?: string;
  searchMode?: string;
};

/** One page of what the web store's search finds. */
export const fetchSearchResults = (
  { searchTerm, page, filterTerm, sortTerm, searchMode }: SearchRequest,
  waiting: Waiting = {},
) =>
  askSearch(
    {
      queryTerm: searchTerm,
      ...(filterTerm && { searchType: filterTerm }),
      pageNumber: page,
      ...(sortTerm && { sortBy: sortTerm }),
      ...(searchMode && { searchMode }),
    },
    waiting,
  );

/** What the web store's search knows about a product's number. */
export const getSearchDetails = (queryTerm: string, waiting: Waiting = {}) => askSearch({ queryTerm }, waiting);

function askSearch(search: Record<string, unknown>, options: Waiting) {
  const { searchHttpType, searchUrl: endpoint } = config.api.atgGateway;
  return atgApiRequest<SearchDetailsReply>(
    searchHttpType === 'POST'
      ? { ...options, method: 'POST', endpoint, data: search }
      : { ...options, method: 'GET', endpoint, params: search },
  );
}

/** The sales rank of the first product found: empty when the reply can't be read, absent when it names none. */
export function normalizeSalesRank(body: SearchDetailsReply | null) {
  const content = body?.response?.searchDetails?.primaryMainContent;
  if (!content) return '';
  const rankIn = (entry?: ContentEntry) => entry?.records?.[0]?.attributes?.salesRank;
  return rankIn(content[1]) ?? rankIn(content[2]);
}
