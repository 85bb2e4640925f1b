import type { BookAuthors } from '#/catalog/contributors';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { commerceGet } from '#/core/gateway/commerceGet';
import { needed, readList } from '#/core/http/records';

export const GET_BROWSE_DETAILS_ENDPOINT = '/browse/getBrowseDetails';

/** A book that a card advertises; without an EAN there is none. */
export type PromotionBook = {
  ean: string;
  name: string;
  cardTitle: string;
  skuType: string;
  description: string;
  averageRating: number;
  authors: Omit<BookAuthors, 'narrators'>;
};

/** What the web store shows about an author. */
export type BrowseDetailsModel = {
  authorImage: string;
  description: string;
  promotionBook: PromotionBook;
  bestsellersEans: string[];
  allEans: string[];
};

type Block = { type?: string; records?: { attributes?: { commonId?: string } }[] };
export type BrowseDetails = { primaryMainContent?: Block[] };

/** Loads a page of the web store, such as an author's, by its address. */
export const getBrowseDetails = (url: string, awaitedBy?: AwaitedBy) =>
  commerceGet<{ browseDetails: BrowseDetails }>(
    GET_BROWSE_DETAILS_ENDPOINT,
    { url, clientId: 'ftdzxx' },
    { awaitedBy },
  );

/** What the web store shows about an author, by the address of their page; null when it can't be had. */
export async function getBrowseDetailsData(url: string, awaitedBy?: AwaitedBy): Promise<BrowseDetailsModel | null> {
  const { ok, data } = await getBrowseDetails(url, awaitedBy);
  const browseDetails = ok && data?.response?.browseDetails;
  return browseDetails ? normalizeBrowseDetailsToModelArray(browseDetails) : null;
}

const noPromotionBook: PromotionBook = {
  ean: '',
  name: '',
  cardTitle: '',
  skuType: '',
  description: '',
  averageRating: 0,
  authors: { directors: [], cast: [], contributors: [] },
};

export const normalizeBrowseDetailsToModelArray = ({ primaryMainContent = [] }: BrowseDetails): BrowseDetailsModel => ({
  authorImage: '',
  description: '',
  promotionBook: {
    ...noPromotionBook,
    authors: { ...noPromotionBook.authors, contributors: [{ name: '', url: '' }] },
  },
  bestsellersEans: extractRecordsByType(primaryMainContent, 'RecordSpotlight'),
  allEans: extractRecordsByType(primaryMainContent, 'ResultsList'),
});

const extractRecordsByType = (blocks: Block[], wanted: string) =>
  blocks
    .filter(({ type }) => type === wanted)
    .flatMap(({ records }) => readList(records, ({ attributes }) => String(needed(attributes?.commonId))));
