/*
 * Gathers a product's details from four requests. Texts, formats and search start together; once
 * texts and formats are in, the caller gets a first version through `tell`, and the sales rank and
 * links follow in the returned record. Failed texts end the work with null, and other failed
 * replies leave their fields empty.
 */
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { type ApiResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { remember } from '#/core/remember';
import type { BookData } from '#/product/records';
import { sortOffers } from '#/product/rules/offers';
import { getSearchDetails, normalizeSalesRank, type SearchDetailsReply } from '#/search/searchDetails';
import { type FormatsReply, getBookAvailableFomats, normalizeBookAvailableFormatsResponseData } from './formats';
import { lasting } from './lasting';
import { getPDPTemplate } from './pageTemplate';
import {
  getBookDescription,
  normalizeBookDescriptionResponseData,
  normalizeTabsInfoResponseData,
} from './tabInformation';

/**
 * What the shop tells of a product beside its record; null when its texts can't be had. `tell` gets the texts and formats
 * as soon as they are there: the customer can pick a format while the rest is on its way.
 */
export async function fetchBookDetails(
  ean: string,
  skuType: string,
  tell: (details: BookData) => void = () => {},
  awaitedBy: AwaitedBy = 'page',
): Promise<BookData | null> {
  // Not awaited yet, so that the search on the next line starts without waiting for these two.
  const texts = Promise.all([getBookDescription(ean, awaitedBy), getBookAvailableFomats(ean, awaitedBy)]);
  // The handler is attached at once because the search is awaited much later, or not at all when
  // the texts fail. A rejection would otherwise go unhandled.
  const search = searches.get(awaitedBy, ean).catch(getStandardFailureAPIResponse);

  const [tabs, formats] = await texts;
  if (!tabs.ok) return null;
  const details = {
    ean,
    description: normalizeBookDescriptionResponseData(tabs.data),
    bookTabs: normalizeTabsInfoResponseData(tabs.data, skuType),
    ...formatsIn(formats),
  };
  // This version has no sales rank, links or `pdpTemplate` yet, so whoever receives it must cope
  // without them.
  tell(details);

  const salesRank = salesRankIn(await search);
  // Requested only after the search has settled, so a slow search delays the links, too.
  const pdpTemplate = await getPDPTemplate(ean, awaitedBy);
  const { seriesLinkURL = '', languageLinkURL = '' } = pdpTemplate.data?.response?.pdpTemplate ?? {};
  return { ...details, salesRank, seriesLink: seriesLinkURL, languageLink: languageLinkURL, pdpTemplate };
}

const searches = remember((awaitedBy, ean: string) => getSearchDetails(ean, { awaitedBy }), lasting);

type Formats = Pick<BookData, 'formatDetails' | 'availableFormats' | 'newUsedProducts'>;

/**
 * A reply without formats gives an empty `formatDetails` and leaves the other two fields out, so
 * "unknown" differs from an empty list of formats.
 */
function formatsIn({ ok, data }: ApiResponse<FormatsReply>): Formats {
  if (!ok || !data?.response?.formatAndEditions) return { formatDetails: [] };
  const { formats, availableFormat, newUsedProducts } = normalizeBookAvailableFormatsResponseData(data);
  return { availableFormats: formats, formatDetails: availableFormat, newUsedProducts: sortOffers(newUsedProducts) };
}

const NOTHING_FOUND = 'No results Page has been displayed successfully.';

/**
 * A search without a hit can succeed and still carry records, so the message is checked before a
 * rank is read from them.
 */
const salesRankIn = ({ ok, data }: ApiResponse<SearchDetailsReply>) =>
  ok && data?.response?.message !== NOTHING_FOUND ? normalizeSalesRank(data) : '';
