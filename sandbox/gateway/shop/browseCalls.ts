/*
 * Answers the calls for the site's menu, its browse pages and the page for a search without
 * results. A browse address is split into path and sort order, refinedPageAt finds the page with
 * the refinements chosen in it, and pageRecord lays out slots, products and navigation. The links
 * made for the result list carry the sort order in the same Ns parameter that the browse call
 * reads.
 */
import type { FastifyInstance } from 'fastify';
import { departments } from '../../catalogue/departments';
import { type Page, refinedPageAt } from '../../catalogue/pages';
import { titles } from '../../catalogue/products';
import { resultList } from '../../catalogue/records/resultList';
import { describedRow } from '../../catalogue/records/slots';
import { ports } from '../../ports';
import { done, refusal } from '../replies';

/** Further pages, which the site shows beside the products. */
const guidedNavigation = [
  links('Departments', departments.slice(0, 5)),
  links('For the whole family', departments.slice(2, 6)),
];

export function addBrowseCalls(gateway: FastifyInstance) {
  gateway.get('/ecom/global/getTopNavDetails', () =>
    done({
      topNavDetails: {
        topNavContent: departments.map(({ title, path, icon }) => ({
          contents: [
            {
              storeFrontTitle: title,
              linkUrl: `http://localhost:${ports.site}${path}`,
              imageUrl: `/content/dam/ccr/icons/${icon}.svg`,
            },
          ],
        })),
      },
    }),
  );

  gateway.get<{ Querystring: { url?: string; pageNumber?: string } }>('/ecom/browse/getBrowseDetails', ({ query }) => {
    // "/b/x?Ns=a" gives the path "/b/x" and the order "a". Without a url both end up as empty
    // text.
    const [path = '', search] = query.url?.split('?') ?? [];
    const order = new URLSearchParams(search).get('Ns') ?? '';
    const found = refinedPageAt(path);
    if (!found) return refusal('QF404', 'This page could not be found.');
    // A page number that is missing, zero or no number counts as page 1.
    return done({ browseDetails: pageRecord(found.page, found.chosen, order, Number(query.pageNumber) || 1) });
  });

  gateway.post('/ecom/search/getNoResultsDetails', () =>
    done({
      noResultsDetails: {
        title: 'QF No Results Page',
        mainContent: [describedRow('Perhaps one of these instead?', titles.slice(0, 12), '/b/books/_/N-1fZ29Z8q8')],
      },
    }),
  );
}

function pageRecord(
  { path, title, products, slots, isRanking, ean }: Page,
  chosen: string[],
  order: string,
  page: number,
) {
  const { breadcrumbs, results, navigation } = resultList(products, {
    chosen,
    // The path "/b/N-1" with the codes "2" and "3" becomes "/b/N-1Z2Z3". An empty sort adds no
    // query.
    addressWith: (codes, sort) => [path, ...codes].join('Z') + (sort && `?Ns=${encodeURIComponent(sort)}`),
    sort: order,
    page,
    type: isRanking ? 'TopXList' : 'ResultsList',
  });
  // Whoever has narrowed a list down wants the list.
  const shownSlots = chosen.length === 0 ? slots : [];
  // Parts that do not apply are left out by spreading nothing: the template without an ean, the
  // results without products. The canonical address keeps the refinements but neither order nor
  // page.
  return {
    title,
    canonicalRequestUri: [path, ...chosen].join('Z'),
    primaryMainContent: [
      { ...breadcrumbs, ...(ean && { pdpTemplate: { ean } }) },
      ...shownSlots,
      ...(products.length > 0 ? [results] : []),
    ],
    leftContent: [{ navigation: isRanking ? [] : navigation, guidedNavigation }],
  };
}

/**
 * Has to stay a function declaration, since guidedNavigation calls it while the module loads,
 * before this line is reached.
 */
function links(name: string, pages: { title: string; path: string }[]) {
  return {
    navigation: [{ name, AugmentNavLinks: pages.map(({ title, path }) => ({ linkText: title, url: path })) }],
  };
}
