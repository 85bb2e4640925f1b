/*
 * Answers typed beginnings with suggestions and whole searches with results. A search runs through
 * a fixed order of cases, and the first that fits gives the answer: a redirect, the unlisted
 * number, no hits, then the list of products.
 */
import type { FastifyInstance } from 'fastify';
import { UNLISTED_EAN } from '../../catalogue/pages';
import { products } from '../../catalogue/products';
import { resultList } from '../../catalogue/records/resultList';
import { search } from '../../catalogue/search';
import { suggestionsFor } from '../../catalogue/suggestions';
import { done } from '../replies';
import { redirectFor } from './searchRedirects';

type SearchRequest = { queryTerm?: string; searchType?: string; sortBy?: string; pageNumber?: number | string };

export function addSearchCalls(gateway: FastifyInstance) {
  // Comes without the envelope.
  gateway.get<{ Querystring: { Ntt?: string } }>('/ecom/type-ahead/typeahead', ({ query }) => ({
    mainContent: [suggestionsFor(query.Ntt ?? '')],
  }));

  gateway.post<{ Body: SearchRequest }>('/ecom/search/getSearchDetails', ({ body }) => {
    const query = body.queryTerm ?? '';
    // A searchType holds refinements, so a search that is already narrowed down stays a search
    // even if its words have a redirect.
    const redirect = body.searchType ? undefined : redirectFor(query);
    if (redirect) return done(redirect);
    // This answer lacks even the empty content lists that a search without hits gets below.
    if (query === UNLISTED_EAN) return done({ searchDetails: {} });

    const found = search(query);
    if (found.length === 0) {
      return done({
        message: 'No results Page has been displayed successfully.',
        searchDetails: { primaryMainContent: [], leftContent: [] },
      });
    }
    // The type "aZb" is split into the refinements "a" and "b".
    const { breadcrumbs, results, navigation } = resultList(found, {
      chosen: body.searchType?.split('Z') ?? [],
      // Joins codes by the same "Z" that searchType is split at: "a" and "b" give "/s/_/N-aZb".
      addressWith: (codes) => (codes.length > 0 ? `/s/_/N-${codes.join('Z')}` : '/s'),
      sort: body.sortBy,
      page: Number(body.pageNumber) || 1,
    });
    // A search for a product's number leads straight to its page.
    const pdpTemplate = products[query.trim()] && { ean: query.trim() };
    return done({
      message: 'Search results have been displayed successfully.',
      searchDetails: { primaryMainContent: [{ ...breadcrumbs, pdpTemplate }, results], leftContent: [{ navigation }] },
    });
  });
}
