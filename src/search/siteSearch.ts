import { config } from '#/core/config/config';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';

type SearchRequest = {
  searchTerm: string;
  /** Counts from 1. */
  page?: number | string;
  filterTerm?: string;
  /** The label of a sort option. */
  sortTerm?: string;
  searchMode?: string;
};

/** What the gateway answers to a search. A search that fits one product alone names it in the first entry. */
type SearchReply = {
  response?: { searchDetails?: { primaryMainContent?: { pdpTemplate?: { ean?: string } }[] } };
};

/** The web store's own search. */
export function fetchSearchResults({ searchTerm, page, filterTerm, sortTerm, searchMode }: SearchRequest) {
  const { searchHttpType, searchUrl } = config.api.atgGateway;
  const search = {
    queryTerm: searchTerm,
    ...(filterTerm && { searchType: filterTerm }),
    pageNumber: page,
    ...(sortTerm && { sortBy: sortTerm }),
    ...(searchMode && { searchMode }),
  };
  return atgApiRequest<SearchReply>({
    endpoint: searchUrl,
    ...(searchHttpType === 'POST' ? { method: 'POST', data: search } : { method: 'GET', params: search }),
  });
}
