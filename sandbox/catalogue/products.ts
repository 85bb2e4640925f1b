import { type Format, formats } from './formats';
import type { Product, Size, Title } from './product';
import { remaindersOf } from './remainders';
import { adventures } from './shelves/adventures';
import { detectives } from './shelves/detectives';
import { eReaders } from './shelves/eReaders';
import { ideas } from './shelves/ideas';
import { magazines } from './shelves/magazines';
import { musicAndFilms } from './shelves/musicAndFilms';
import { novels } from './shelves/novels';
import { toysAndGifts } from './shelves/toysAndGifts';
import { youngReaders } from './shelves/youngReaders';

const shelves: Title[][] = [
  novels,
  detectives,
  adventures,
  youngReaders,
  ideas,
  magazines,
  musicAndFilms,
  toysAndGifts,
  eReaders,
];

const PAGE_DEPTH = 0.0023;

/** Width, height and the depth of the binding, in inches. */
const bookSizes: Partial<Record<Format, Size>> = {
  Paperback: [5.1, 7.8, 0.05],
  Hardcover: [6, 9, 0.3],
  'Large Print': [6.1, 9.2, 0.05],
  'Board Book': [6, 6, 0.6],
};

function sizeOf(format: Format, pages = 0): Size | undefined {
  const [width, height, binding] = bookSizes[format] ?? [];
  return width && height && binding ? [width, height, binding + pages * PAGE_DEPTH] : undefined;
}

function articlesOf({ editions, ...work }: Title): Product[] {
  return editions.map((edition) => {
    const { skuType, parentFormat = edition.format } = formats[edition.format];
    const { released = editions[0]?.released ?? '', pages = editions[0]?.pages } = edition;
    return {
      size: sizeOf(edition.format, pages),
      ...edition,
      work,
      skuType,
      parentFormat,
      released,
      pages,
      salePrice: edition.price,
      listPrice: edition.listPrice ?? edition.price,
      availability: edition.availability ?? 'inStock',
      publisher: edition.publisher ?? work.publisher,
    };
  });
}

const articlesByTitle = shelves.flat().map(articlesOf);

/** What lies in the warehouse: five thousand articles that no search for a title finds. */
export const remainders = remaindersOf(articlesByTitle.flatMap(([first]) => (first?.skuType === 'book' ? first : [])));

/** Every article of the shop by its EAN. */
export const products: Record<string, Product> = Object.fromEntries(
  [...articlesByTitle.flat(), ...remainders].map((product) => [product.ean, product]),
);

/** All formats and editions of a title, the one that stands in front first. */
export const editionsOf = ({ work }: Product): Product[] =>
  articlesByTitle.find(([first]) => first?.work.id === work.id) ?? [];

/** One article of each title that can be bought by itself: what lies on the tables of the shop. */
export const titles: Product[] = articlesByTitle
  .flatMap(([first]) => first ?? [])
  .filter(({ skuType, isNeverForSale }) => skuType !== 'Warranty' && !isNeverForSale);
