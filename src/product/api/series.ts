/*
 * Asks the gateway for the titles of a product's series and maps the records to list items.
 * getMits builds the request from the product and the links in its book data, `series` sends it
 * under the shared `lasting` policy, and itemOf shapes the records.
 */
import type { BookModel } from '#/catalog/bookModel';
import { config } from '#/core/config/config';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import { needed, readList } from '#/core/http/records';
import { remember } from '#/core/remember';
import type { BookData, MoreInThisSeriesItem } from '#/product/records';
import { lasting } from './lasting';

type SeriesRecord = {
  productEAN: string;
  productTitle?: string;
  record?: { attributes?: { P_Series_Number?: string[]; P_Image_Url?: string[] } };
};
type SeriesReply = CommerceReply<unknown, { moreInThisSeriesResults: { records?: SeriesRecord[] } }>;

/** The other titles of a product's series; null when they can't be had. */
export async function getMits(
  product: BookModel,
  { seriesLink, languageLink }: BookData,
  awaitedBy: AwaitedBy = 'page',
) {
  const { ean, workId, skuType, seriesNumber } = product;
  const { data } = await series.get(awaitedBy, {
    ean,
    // The gateway wants texts, and knows "undefined" for what is missing.
    workId: String(workId),
    seriesLink: String(seriesLink),
    languageLink: String(languageLink),
    skuType: String(skuType),
    seriesNumber: String(seriesNumber),
  });
  const records = data?.response?.moreInThisSeriesResults?.records;
  // The product itself is taken out by EAN, should the reply contain it: for product 1, records 1,
  // 2 and 3 leave 2 and 3. A missing records field gives null, an empty one is still read as a
  // list.
  return records ? readList(records, itemOf).filter((item) => item.ean !== ean) : null;
}

const series = remember(
  (awaitedBy, title: object) =>
    commercePost<SeriesReply>(
      '/product-details/getMits',
      { clientId: config.api.atgGateway.clientId, ...title },
      { awaitedBy },
    ),
  lasting,
);

/**
 * Attributes arrive as lists, of which the first value counts; a missing or empty list gives null,
 * and a missing title an empty text.
 */
const itemOf = ({ productEAN, productTitle, record }: SeriesRecord): MoreInThisSeriesItem => ({
  ean: needed(productEAN),
  title: productTitle ?? '',
  seriesNumber: record?.attributes?.P_Series_Number?.[0] ?? null,
  itemImageUrl: record?.attributes?.P_Image_Url?.[0] ?? null,
});
