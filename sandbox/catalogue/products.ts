import { formats } from './formats';
import type { Product, Title } from './product';
import { novels } from './shelves/novels';

const shelves: Title[][] = [novels];

function articlesOf({ editions, ...work }: Title): Product[] {
  return editions.map((edition) => {
    const { skuType, parentFormat = edition.format } = formats[edition.format];
    return {
      ...edition,
      work,
      skuType,
      parentFormat,
      salePrice: edition.price,
      listPrice: edition.listPrice ?? edition.price,
      availability: edition.availability ?? 'inStock',
      publisher: edition.publisher ?? work.publisher,
    };
  });
}

const articlesByTitle = shelves.flat().map(articlesOf);

/** Every article of the shop by its EAN. */
export const products: Record<string, Product> = Object.fromEntries(
  articlesByTitle.flat().map((product) => [product.ean, product]),
);

/** All formats and editions of a title, the one that stands in front first. */
export const editionsOf = ({ work }: Product): Product[] =>
  articlesByTitle.find(([first]) => first?.work === work) ?? [];

/** One article of each title: what lies on the tables of the shop. */
export const titles: Product[] = articlesByTitle.flatMap(([first]) => (first ? [first] : []));
