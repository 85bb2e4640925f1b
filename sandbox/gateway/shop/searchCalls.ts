import type { FastifyInstance } from 'fastify';
import { pageAt } from '../../catalogue/pages';
import { products } from '../../catalogue/products';
import { listRecord, resultList } from '../../catalogue/records/resultList';
import { search, sortings } from '../../catalogue/search';
import { done, refusal } from '../replies';

type SearchRequest = { queryTerm?: string; searchType?: string; sortBy?: string; pageNumber?: number | string };

const BESTSELLERS_SHOWN = 10;

export function addSearchCalls(gateway: FastifyInstance) {
  gateway.post<{ Body: SearchRequest }>('/ecom/search/getSearchDetails', ({ body }) => {
    const query = body.queryTerm ?? '';
    const found = search(query);
    if (found.length === 0) {
      return done({
        message: 'No results Page has been displayed successfully.',
        searchDetails: { primaryMainContent: [], leftContent: [] },
      });
    }
    const { breadcrumbs, results, navigation } = resultList(found, {
      chosen: body.searchType?.split('Z') ?? [],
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

  gateway.get<{ Querystring: { url?: string; pageNumber?: string } }>('/ecom/browse/getBrowseDetails', ({ query }) => {
    // Chosen refinements follow the page's own code: "/b/books/romance/_/N-1x2yZ3z4".
    const [path = '', ...chosen] = query.url?.split('?')[0]?.split('Z') ?? [];
    const page = pageAt(path);
    if (!page) return refusal('QF404', 'This page could not be found.');
    const { breadcrumbs, results, navigation } = resultList(page.products, {
      chosen,
      addressWith: (codes) => [path, ...codes].join('Z'),
      page: Number(query.pageNumber) || 1,
    });
    const bestsellers = page.products.toSorted(sortings['Best Sellers']).slice(0, BESTSELLERS_SHOWN);
    return done({
      browseDetails: {
        title: page.title,
        canonicalRequestUri: path,
        primaryMainContent: [
          breadcrumbs,
          { type: 'RecordSpotlight', subType: 'default', title: 'Bestsellers', records: bestsellers.map(listRecord) },
          results,
        ],
        leftContent: [{ navigation }],
      },
    });
  });
}
