import { authorPage, collectionPage, seriesPage, subjectPage } from './addresses';
import { departments } from './departments';
import { lives } from './people';
import type { Product } from './product';
import { titles } from './products';
import { coverRow, type Slot } from './records/slots';
import { sortings } from './search';

export type Page = {
  path: string;
  title: string;
  products: Product[];
  /** What the editors have put above the products. */
  slots: Slot[];
  /** The products are a list of the best, in its order. */
  isRanking?: boolean;
  /** The page stands for this product. */
  ean?: string;
};

const BESTSELLERS_SHOWN = 10;

// What has no products here is a page that the site's editors have written.
const pages = new Map<string, Page>(
  departments.filter(({ products }) => products.length > 0).map((department) => [department.path, department]),
);

function addPages(addressOf: (name: string) => string, namesOf: (product: Product) => string[]) {
  const products = new Map<string, Product[]>();
  for (const product of titles) {
    for (const name of namesOf(product)) products.set(name, [...(products.get(name) ?? []), product]);
  }
  for (const [title, found] of products) {
    const path = addressOf(title);
    const bestsellers = found.toSorted(sortings['Best Sellers']).slice(0, BESTSELLERS_SHOWN);
    pages.set(path, { path, title, products: found, slots: [coverRow('Bestsellers', bestsellers, '')] });
  }
}

addPages(subjectPage, ({ work }) => work.subjects);
addPages(collectionPage, ({ work }) => work.collections ?? []);
addPages(seriesPage, ({ work }) => (work.series ? [work.series.name] : []));
addPages(authorPage, ({ work }) => (work.credits.Author ?? []).filter((name) => name in lives));

/** Some products have no record in any list, only a page. */
export const UNLISTED_EAN = '9770000710308';

const harborCourier = '/b/harbor-courier/_/N-8r9';
pages.set(harborCourier, {
  path: harborCourier,
  title: 'The Harbor Courier',
  products: titles.filter(({ ean }) => ean === UNLISTED_EAN),
  slots: [],
  ean: UNLISTED_EAN,
});

/** The shop's page at a path such as "/b/books/romance/_/N-1x2y"; nothing where there is none. */
export const pageAt = (path: string) => pages.get(path);

/** The page at the beginning of a path, and the codes of the refinements that follow it: "/b/books/_/N-29Z8q8Z1x2y". */
export function refinedPageAt(path: string) {
  const parts = path.split('Z');
  for (let length = parts.length; length > 0; length--) {
    const page = pageAt(parts.slice(0, length).join('Z'));
    if (page) return { page, chosen: parts.slice(length) };
  }
  return null;
}

/** Where the department or page of a name stands. */
export const pathOfPageCalled = (name: string) =>
  [...departments, ...pages.values()].find(({ title }) => title.toLowerCase() === name)?.path;
