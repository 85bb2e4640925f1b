/*
 * Builds a product's record in two steps. `toBookData` works without waiting on replies that have
 * already arrived; `withLinks` then loads the page template and returns a copy with the links
 * added. The sales rank stays empty in both.
 */
import type { ApiResponse } from '#/core/http/apiResponse';
import type { BookData } from '#/product/records';
import { type FormatsReply, normalizeBookAvailableFormatsResponseData } from './formats';
import { getPDPTemplate } from './pageTemplate';
import {
  normalizeBookDescriptionResponseData,
  normalizeTabsInfoResponseData,
  type TabInformation,
} from './tabInformation';

type Replies = { tabs: ApiResponse<TabInformation>; formats: ApiResponse<FormatsReply> };

/** Makes a record of what the gateway told about a product. Without the product's texts there is none. */
export function toBookData(ean: string, skuType: string, { tabs, formats }: Replies): BookData | null {
  // Only the texts are indispensable: a failed formats reply still gives a record, with an empty
  // `formatDetails`.
  if (!tabs.ok) return null;
  return {
    ean,
    description: normalizeBookDescriptionResponseData(tabs.data),
    bookTabs: normalizeTabsInfoResponseData(tabs.data, skuType),
    salesRank: '',
    ...formatsIn(formats),
  };
}

function formatsIn({ ok, data }: ApiResponse<FormatsReply>): Pick<BookData, 'formatDetails' | 'availableFormats'> {
  if (!ok || !data?.response?.formatAndEditions) return { formatDetails: [] };
  // Whatever else the normalized reply holds, here `newUsedProducts`, travels along in `offers`.
  const { formats, availableFormat, ...offers } = normalizeBookAvailableFormatsResponseData(data);
  return { availableFormats: formats, formatDetails: availableFormat, ...offers };
}

/** Completes the record with where the product's page leads. */
export async function withLinks(bookData: BookData): Promise<BookData> {
  const pdpTemplate = await getPDPTemplate(bookData.ean);
  // A failed or incomplete reply gives empty links, while the reply itself is kept in the record
  // either way.
  const { seriesLinkURL = '', languageLinkURL = '' } = pdpTemplate.data?.response?.pdpTemplate ?? {};
  return { ...bookData, seriesLink: seriesLinkURL, languageLink: languageLinkURL, pdpTemplate };
}
