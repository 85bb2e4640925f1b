import { config } from '#/core/config/config';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import type { Awaiter } from '#/core/gateway/awaiter';
import type { CommerceReply } from '#/core/gateway/commercePost';

type Block = {
  records?: { attributes?: { salesRank?: string } }[];
  /** The product that the search is about, when it fits one alone. */
  pdpTemplate?: { ean?: string };
};
export type SearchDetailsReply = CommerceReply<unknown, { searchDetails: { primaryMainContent?: Block[] } }>;

type SearchRequest = {
  searchTerm: string;
  /** Counts from 1. */
  page?: number | string;
  filterTerm?: string;
  /** The label of a sort option. */
  sortTerm?: string;
  searchMode?: string;
};

/** One page of what the web store's search finds. */
export const fetchSearchResults = ({ searchTerm, page, filterTerm, sortTerm, searchMode }: SearchRequest) =>
  askSearch({
    queryTerm: searchTerm,
    ...(filterTerm && { searchType: filterTerm }),
    pageNumber: page,
    ...(sortTerm && { sortBy: sortTerm }),
    ...(searchMode && { searchMode }),
  });

/** What the web store's search knows about a product's number. Its page has more important things to show. */
export const getSearchDetails = (queryTerm: string) => askSearch({ queryTerm }, 'page');

function askSearch(search: Record<string, unknown>, awaitedBy?: Awaiter) {
  const { searchHttpType, searchUrl: endpoint } = config.api.atgGateway;
  return atgApiRequest<SearchDetailsReply>(
    searchHttpType === 'POST'
      ? { method: 'POST', endpoint, data: search, awaitedBy }
      : { method: 'GET', endpoint, params: search, awaitedBy },
  );
}

/** The sales rank of the first product found: empty when the reply can't be read, absent when it names none. */
export function normalizeSalesRank(body: SearchDetailsReply | null) {
  const blocks = body?.response?.searchDetails?.primaryMainContent;
  if (!blocks) return '';
  const rankIn = (block?: Block) => block?.records?.[0]?.attributes?.salesRank;
  return rankIn(blocks[1]) ?? rankIn(blocks[2]);
}
