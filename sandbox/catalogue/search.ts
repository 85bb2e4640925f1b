import { code, plain } from './addresses';
import type { SkuType } from './formats';
import type { Product } from './product';
import { editionsOf, products, remainders, titles } from './products';

const namesIn = (product: Product) => Object.values({ ...product.work.credits, ...product.credits }).flat();

/** What a customer may look for a product by. */
const wordsOf = (product: Product) => {
  const { work, publisher, format } = product;
  return plain([work.title, ...namesIn(product), publisher, work.series?.name, ...work.subjects, format].join(' '));
};

const searchIndex = titles.map((product) => ({
  title: plain(product.work.title),
  editions: editionsOf(product).map((edition) => ({ edition, words: wordsOf(edition) })),
}));

export const sortings: Record<string, (a: Product, b: Product) => number> = {
  'Best Sellers': (a, b) => (a.salesRank ?? 1e6) - (b.salesRank ?? 1e6),
  'Newest to Oldest': (a, b) => b.released.localeCompare(a.released),
  'Price - Low to High': (a, b) => a.salePrice - b.salePrice,
  'Price - High to Low': (a, b) => b.salePrice - a.salePrice,
  'Title - A to Z': (a, b) => a.work.title.localeCompare(b.work.title),
};

const productTypes: Partial<Record<SkuType, string>> = {
  book: 'Books',
  eBook: 'Digital Reading',
  digitalAudiobook: 'Listening',
  eMagazine: 'Magazines & Newspapers',
  magazine: 'Magazines & Newspapers',
  music: 'Music',
  movie: 'Films',
  device: 'Devices',
};

const prices: [below: number, label: string][] = [
  [10, 'Under $10'],
  [20, '$10 to $20'],
  [50, '$20 to $50'],
  [Number.POSITIVE_INFINITY, '$50 and above'],
];

function agesOf({ work }: Product) {
  const age = Number.parseInt(work.details?.ageFrom ?? '', 10);
  if (Number.isNaN(age)) return [];
  return [age < 6 ? 'Up to 5 years' : '6 years and older'];
}

/** The ways to narrow a list down, each with its choices. */
export const groupings: Record<string, (product: Product) => string[]> = {
  'Product Type': ({ skuType }) => [productTypes[skuType] ?? 'Toys & Gifts'],
  Subjects: ({ work }) => work.subjects,
  Formats: ({ format }) => [format],
  Prices: ({ salePrice }) =>
    prices
      .filter(([below]) => salePrice < below)
      .map(([, label]) => label)
      .slice(0, 1),
  Ages: agesOf,
};

/** Narrows a list down to the products that have a choice with each of these codes. */
export function refine(found: Product[], codes: string[]) {
  if (codes.length === 0) return found;
  const choicesOf = (product: Product) => Object.values(groupings).flatMap((choices) => choices(product).map(code));
  return found.filter((product) => codes.every((wanted) => choicesOf(product).includes(wanted)));
}

/**
 * Titles with every word of the query somewhere about them, those named like the query first. Who names a format or a
 * narrator finds that edition. A name in quotes may be followed by "?" and search keys, which narrow nothing down in a
 * shop of this size.
 */
export function search(query: string): Product[] {
  const product = products[query.trim()];
  if (product) return [product];
  const wanted = plain(query.replace(/"\?.*$/, '').replaceAll('"', ' ')).trim();
  const words = wanted.split(/\s+/).filter(Boolean);
  if (words.length === 0) return [];
  if (wanted === 'half price') return remainders;
  return searchIndex
    .toSorted((a, b) => Number(b.title.startsWith(wanted)) - Number(a.title.startsWith(wanted)))
    .flatMap(({ editions }) => {
      const found = editions.find((each) => words.every((word) => each.words.includes(word)));
      return found?.edition ?? [];
    });
}
