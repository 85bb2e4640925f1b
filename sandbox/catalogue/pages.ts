import { authorPage, collectionPage, seriesPage, subjectPage } from './addresses';
import { lives } from './people';
import type { Product } from './product';
import { titles } from './products';

type Page = { title: string; products: Product[] };

const pages = new Map<string, Page>();

function addPages(addressOf: (name: string) => string, namesOf: (product: Product) => string[]) {
  for (const product of titles) {
    for (const name of namesOf(product)) {
      const page = pages.get(addressOf(name)) ?? { title: name, products: [] };
      page.products.push(product);
      pages.set(addressOf(name), page);
    }
  }
}

addPages(subjectPage, ({ work }) => work.subjects);
addPages(collectionPage, ({ work }) => work.collections ?? []);
addPages(seriesPage, ({ work }) => (work.series ? [work.series.name] : []));
addPages(authorPage, ({ work }) => (work.credits.Author ?? []).filter((name) => name in lives));

/** The shop's page at a path such as "/b/books/romance/_/N-1x2y"; nothing where there is none. */
export const pageAt = (path: string) => pages.get(path);
