import type { ApiResponse } from '#/core/http/apiResponse';
import type { BookData } from '#/product/records';
import { type FormatsReply, normalizeBookAvailableFormatsResponseData } from './formats';
import { getPDPTemplate } from './pageTemplate';
import {
  normalizeBookDescriptionResponseData,
  normalizeTabsInfoResponseData,
  type TabInformation,
} from './tabInformation';

type Replies = { tabs: ApiResponse<TabInformation>; formats: ApiResponse<FormatsReply>; salesRank?: string };

/** Makes one record of what the gateway told about a product. Without the product's texts there is none. */
export async function toBookData(
  ean: string,
  skuType: string,
  { tabs, formats, salesRank }: Replies,
): Promise<BookData | null> {
  if (!tabs.ok) return null;
  const pdpTemplate = await getPDPTemplate(ean);
  const { seriesLinkURL = '', languageLinkURL = '' } = pdpTemplate.data?.response?.pdpTemplate ?? {};
  return {
    ean,
    description: normalizeBookDescriptionResponseData(tabs.data),
    bookTabs: normalizeTabsInfoResponseData(tabs.data, skuType),
    salesRank,
    seriesLink: seriesLinkURL,
    languageLink: languageLinkURL,
    pdpTemplate,
    ...formatsIn(formats),
  };
}

function formatsIn({ ok, data }: ApiResponse<FormatsReply>): Pick<BookData, 'formatDetails' | 'availableFormats'> {
  if (!ok || !data?.response?.formatAndEditions) return { formatDetails: [] };
  const { formats, availableFormat, ...offers } = normalizeBookAvailableFormatsResponseData(data);
  return { availableFormats: formats, formatDetails: availableFormat, ...offers };
}
