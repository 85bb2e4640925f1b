import { extractProductDetails, normalizeAtgBookDetailsToBookModel } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import { getStandardFailureAPIResponse, type Waiting } from '#/core/http/apiResponse';
import { fetchBrowseDetails, fetchCookiesUrlQueryString, getNoResultsPage } from './browseCalls';
import { getBookUpdatedStatus } from './completeRows';
import type { PdpListEntry } from './productRow';
import {
  type BrowsePageData,
  type BrowseReply,
  normalizeBrowseDetailsResponseData,
  pageProductIn,
} from './replies/browsePage';
import { normalizeSearchResultsResponseData, type SearchResultsData } from './replies/searchResults';
import { fetchSearchResults, getSearchDetails, type SearchRequest } from './searchDetails';

/** Where a search leads in place of a list of products. `term` is a path or an address, or the number of a product. */
export type SearchRedirect = { type: 'browse' | 'w_redirect' | 'general_redirect' | 'pdp_redirect'; term: string };

export type SearchOutcome =
  { type: 'results'; results: SearchResultsData } | { type: 'nothingFound' } | { type: 'failed' } | SearchRedirect;

/**
 * One page of a search, whose rows `completeRows` completes. Opening what it redirects to is left to whoever still wants
 * it.
 */
export async function getSearchResultsData(search: SearchRequest, waiting?: Waiting): Promise<SearchOutcome> {
  const reply = await fetchSearchResults({ page: 1, ...search }, waiting).catch(getStandardFailureAPIResponse);
  const { browseDetails, redirectUrl, searchDetails } = reply.data?.response ?? {};
  if (reply.status !== 200) return { type: 'failed' };
  if (browseDetails) return { type: 'browse', term: browseDetails.canonicalRequestUri ?? '' };
  if (redirectUrl) return { type: redirectUrl.startsWith('/w') ? 'w_redirect' : 'general_redirect', term: redirectUrl };
  if (!searchDetails) return { type: 'failed' };
  const ean = searchDetails.primaryMainContent?.[0]?.pdpTemplate?.ean;
  if (ean) return { type: 'pdp_redirect', term: ean };

  const results = normalizeSearchResultsResponseData(searchDetails);
  return results ? { type: 'results', results } : { type: 'nothingFound' };
}

/** A page of the web store, whose rows `completeRows` completes; null when it couldn't be loaded. */
export async function getBrowseDetailsData(
  page: { url: string; pageNumber?: number },
  waiting?: Waiting,
): Promise<BrowsePageData | null> {
  const { ok, status, data } = await fetchBrowseDetails(page, waiting);
  return (ok || status === 200) && data ? pageIn(data, waiting) : null;
}

/** What the site shows in place of a page that it doesn't have; null when it couldn't be loaded. */
export async function getNoResultsData({ url }: { url: string }, waiting?: Waiting): Promise<BrowsePageData | null> {
  const { ok, status, data } = await getNoResultsPage(url, waiting);
  return (ok || status === 200) && data ? pageIn(data, waiting) : null;
}

async function pageIn(reply: BrowseReply, waiting?: Waiting): Promise<BrowsePageData | null> {
  const ean = pageProductIn(reply);
  const search = ean ? await getSearchDetails(ean, waiting).catch(getStandardFailureAPIResponse) : undefined;
  // Without it nobody knows whether the page has a list.
  if (search && search.status !== 200) return null;
  return normalizeBrowseDetailsResponseData(reply, {
    productContent: search?.data?.response?.searchDetails?.primaryMainContent,
    cookieQuery: await fetchCookiesUrlQueryString(),
  });
}

/** Rows for products of which only the numbers are known, without their ratings. Null when their records can't be had. */
export async function getPdpDetailsData(
  eans: readonly string[],
  waiting: Waiting = {},
): Promise<PdpListEntry[] | null> {
  if (eans.length === 0) return [];
  const { ok, data } = await getBooksDetails([...eans], waiting.awaitedBy, waiting.signal);
  if (!ok) return null;
  return extractProductDetails(data).map((record) => ({
    ean: record.qfSKUId ?? record.eanChar,
    name: record.displayName ?? '',
    skuType: record.skuType,
    contributor: record.contributors?.[0]?.name ?? '',
    format: record.parentFormat,
    listPrice: record.salePrice,
    originalPrice: record.msrp,
    imageUrl: record.imageUrlList?.[0] ?? '',
    ...getBookUpdatedStatus(normalizeAtgBookDetailsToBookModel(record)),
  }));
}
