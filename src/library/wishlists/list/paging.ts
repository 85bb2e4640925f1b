import type { PdpListEntry } from '#/search/productRow';

/** How far the customer has come through a list, of which a page at a time is loaded. */
export type Paging = {
  /** The products of the whole list, as the customer sees or will see them. */
  eans: readonly string[];
  /** Those whose pages have come. */
  reached: ReadonlySet<string>;
  /** Those whose page got lost: they are asked for once more, after all others. */
  missed: ReadonlySet<string>;
  /** What is known about products. One that the shop has no record of has no row. */
  products: ReadonlyMap<string, PdpListEntry>;
};

export type Step =
  /** The list has been read anew. Whatever shows keeps its place, and what is new comes at the end. */
  | { kind: 'reread'; eans: readonly string[] }
  /** The customer wants another order, and begins at its top. */
  | { kind: 'sort'; eans: readonly string[] }
  /** The list's own order again, for what shows. What is still to come follows as it would have. */
  | { kind: 'reset'; eans: readonly string[] }
  /** A page has come. */
  | { kind: 'page'; eans: readonly string[]; products: readonly PdpListEntry[] }
  /** A page got lost. */
  | { kind: 'missed'; eans: readonly string[] }
  /** More has become known about some products. */
  | { kind: 'details'; products: ReadonlyMap<string, Partial<PdpListEntry>> };

export const WISHLIST_PAGE_SIZE = 20;

export const unread: Paging = { eans: [], reached: new Set(), missed: new Set(), products: new Map() };

/** How the list stands after something has happened, in whichever order replies come: nothing is in it twice or lost. */
export function paged(list: Paging, step: Step): Paging {
  switch (step.kind) {
    case 'reread':
      return { ...list, ...stillListed(list, step.eans) };
    case 'sort':
      return { ...list, eans: unique(step.eans), reached: new Set(), missed: new Set() };
    case 'reset': {
      const { eans, reached } = stillListed(list, step.eans);
      const toCome = eans.filter((ean) => !reached.has(ean));
      return { ...list, eans: [...unique(step.eans).filter((ean) => reached.has(ean)), ...toCome], reached };
    }
    case 'page': {
      const products = new Map(list.products);
      for (const product of step.products) products.set(product.ean, product);
      return { ...list, reached: new Set([...list.reached, ...step.eans]), products };
    }
    case 'missed': {
      const missed = new Set(step.eans);
      // What shows already stays where it is.
      return { ...list, eans: [...list.eans.filter((ean) => !missed.has(ean)), ...missed], missed };
    }
    case 'details': {
      const products = new Map(list.products);
      for (const [ean, details] of step.products) {
        const product = products.get(ean);
        if (product) products.set(ean, { ...product, ...details });
      }
      return { ...list, products };
    }
  }
}

function stillListed({ eans, reached }: Paging, listed: readonly string[]) {
  const all = new Set(listed);
  const kept = eans.filter((ean) => all.has(ean));
  return { eans: unique([...kept, ...listed]), reached: new Set(kept.filter((ean) => reached.has(ean))) };
}

const unique = (eans: readonly string[]) => [...new Set(eans)];

export const rowsOf = ({ eans, reached, products }: Paging) =>
  eans.flatMap((ean) => (reached.has(ean) && products.get(ean)) || []);

/** The products to be asked for next; none when all have come. */
export function nextPage({ eans, reached, missed }: Paging) {
  const toCome = eans.filter((ean) => !reached.has(ean));
  const neverAsked = toCome.filter((ean) => !missed.has(ean));
  return (neverAsked.length > 0 ? neverAsked : toCome).slice(0, WISHLIST_PAGE_SIZE);
}
