/*
 * Turns a product record into labelled rows, choosing labels and order by the kind of product. The
 * sku type is first reduced to a kind, and a switch then builds the rows from the product details,
 * the sales rank and the age range, which are worked out beforehand. Some kinds drop a row whose
 * value is unknown, while others keep it with empty content for the screen to leave out. The
 * functions are pure and keep no state.
 */
import type { BookModel } from '#/catalog/bookModel';
import { productTypes, SKU_TYPES } from '#/catalog/vocabulary';
import { rankParser } from '#/core/text/text';
import type { BookData, ProductTabDetails } from '#/product/records';
import { searchKeyIn } from './searchKey';

/** A fact about a product with its label. The screen leaves out what has no content. */
export type DetailRow = { fieldName: string; content?: string | number | null };

type Product = Pick<BookModel, 'skuType' | 'numberAnnualIssues' | 'deliveryFrequency'>;

/** What the shop tells of a product, in the words of its kind; null while it has told nothing. */
export function productDetailsHelper(record: BookData, product: Product): DetailRow[] | null {
  const details = record.bookTabs.productDetails;
  // An empty sku type also gives null, so callers must handle null even when details exist.
  if (!details || !product.skuType) return null;

  // The rank may be missing, in which case the text "NO FORMAT FOUND" goes to `rankParser` instead
  // of a number.
  const rank = rankParser(String(getSalesRankByEanFromProductDetails(record)));
  const age = getRangeAge(details);
  // An unknown age is an empty string. Kinds using this list lose the row; those calling `row`
  // with `age` keep it empty.
  const ageIfKnown = age ? [row('Age Range', age)] : [];
  const publisherSearch = row('PublisherURL', searchKeyIn(details.publisherUrl));
  // The test is on the address, not on the key found in it: an address without a readable key
  // still gives a row, with empty content.
  const publisherSearchIfKnown = details.publisherUrl === undefined ? [] : [publisherSearch];
  const description = row('Description', record.description.shipRestrictionMsg);

  switch (kindOf(product.skuType)) {
    case 'book':
      // Unlike the other kinds that carry the publisher search, a book has that row even without
      // an address.
      return [
        row('ISBN-13', details.isbn),
        row('Publisher', details.publisher),
        publisherSearch,
        row('Publication Date', details.publicationDate),
        ...rowIfKnown('Series', details.series),
        row('Pages', details.pages),
        row('Sales rank', rank),
        row('Product dimensions', details.productDimensions),
        row('Language', details.language),
        ...rowIfKnown('Lexile', details.lexile),
        ...ageIfKnown,
      ];
    case 'eBook':
      return [
        row('ISBN-13', details.isbn),
        row('Publisher', details.publisher),
        row('Publication Date', details.publicationDate),
        row('Series', details.series),
        row('Sold by', details.soldBy),
        row('Format', details.parentFormat),
        row('Pages', details.pages),
        row('Sales rank', rank),
        row('File Size', details.fileSize),
        row('Language', details.language),
        row('Product dimensions', details.productDimensions),
        row('Age Range', age),
        ...publisherSearchIfKnown,
      ];
    // Reached by sku types that merely contain "book", such as "digitalAudiobook".
    case 'otherBook':
      return [
        row('ISBN-13', details.isbn),
        row('Publisher', details.publisher),
        row('Publication Date', details.publicationDate),
        row('Series', details.series),
        row('Edition description', details.editionDescription),
        row('Pages', details.pages),
        row('Sales rank', rank),
        row('Product dimensions', details.productDimensions),
        row('Age Range', age),
        ...publisherSearchIfKnown,
      ];
    // The same record fields serve under other names here: `isbn` is shown as the UPC and
    // `publisher` as the label.
    case 'music':
      return [
        row('Release Date', details.publicationDate),
        row('Label', details.publisher),
        row('UPC', details.isbn),
        row('Catalog Number', details.catalogNumber),
        row('Sales rank', rank),
        ...ageIfKnown,
        ...publisherSearchIfKnown,
      ];
    case 'movie':
      return [
        row('Release Date', details.publicationDate),
        row('UPC', details.isbn),
        row('Original Release', details.originalRelease),
        row('Rating', details.contentRating),
        row('Source', details.publisher),
        row('Presentation', details.presentation),
        row('Sound', details.sound),
        row('Region Code', details.regionCode),
        row('Time', details.time),
        row('Format', details.parentFormat),
        row('Sales rank', rank),
        ...ageIfKnown,
      ];
    case 'otherNonDigital':
      return [
        row('UPC', details.isbn),
        row('Manufacturer', details.publisher),
        row('Publication Date', details.publicationDate),
        row('Age Range', age),
      ];
    // Issue count and delivery come from the product, the rest from the record.
    case 'eMagazine':
      return [
        row('Publisher', details.publisher),
        row('# of issues/year', product.numberAnnualIssues),
        row('Delivered', product.deliveryFrequency),
        row('Current Issue', details.currentIssue),
        row('Format', details.parentFormat),
        description,
        ...publisherSearchIfKnown,
        ...ageIfKnown,
      ];
    default:
      return [row('QF ID', details.isbn), description];
  }
}

const row = (fieldName: string, content: DetailRow['content']): DetailRow => ({ fieldName, content });

/**
 * Only undefined drops the row; null or an empty string keeps it.
 */
const rowIfKnown = (fieldName: string, content: DetailRow['content']) =>
  content === undefined ? [] : [row(fieldName, content)];

const KINDS = [
  productTypes.BOOK,
  productTypes.EBOOK,
  productTypes.MUSIC,
  productTypes.MOVIE,
  productTypes.OTHER_NON_DIGITAL,
  SKU_TYPES.E_MAGAZINE,
] as const;

/**
 * Exact kinds must be tried first, since "book" and "eBook" also contain "book" and would
 * otherwise end up as "otherBook". The exact match minds upper and lower case, the fallback
 * doesn't: "digitalAudiobook" becomes "otherBook" and "magazine" becomes "other".
 */
const kindOf = (skuType: string) =>
  KINDS.find((kind) => kind === skuType) ?? (skuType.toLowerCase().includes('book') ? 'otherBook' : 'other');

/** A product's rank stands with its format, if it is the first edition there. */
export function getSalesRankByEanFromProductDetails({ ean, formatDetails }: Pick<BookData, 'ean' | 'formatDetails'>) {
  // Each entry is the list of editions of one format, and just its first is examined. An empty
  // list yields undefined, hence `first?.`. A matching edition without a rank is passed over, so a
  // later format can still supply one.
  const edition = formatDetails.find(([first]) => first?.ean === ean && first.salesRank)?.[0];
  return edition?.salesRank ?? 'NO FORMAT FOUND';
}

/** "3 Years" and "7 Years" as "3 - 7 Years". A lower bound alone stays as it is. */
export function getRangeAge({ ageFrom, ageTo, ageRange }: ProductTabDetails) {
  // A range needs both bounds. With "2 Years" and no upper bound, the ready-made `ageRange` is
  // used, or an empty string.
  if (!ageFrom || !ageTo) return ageRange ?? '';
  const [from, to] = [ageFrom, ageTo].map((bound) => bound.replace(/Years?/, '').trim());
  // The upper bound alone picks the word: "1" to "1" gives "1 - 1 Year", and an upper bound that
  // isn't a number also gives "Year".
  return `${from} - ${to} ${Number(to) > 1 ? 'Years' : 'Year'}`;
}
