import { onCustomerLeaving } from '#/core/customer';
import type { ProductRecord } from './productRecord';

/** More than anybody has in the cart, or remembers of what they have looked at. */
const MOST = 300;

/** The latest records by EAN; undefined where the gateway has none. What they say of prices is meant for the customer alone. */
const products = new Map<string, ProductRecord | undefined>();
onCustomerLeaving(() => products.clear());

/** Keeps what the gateway has told of these products, for whoever shows them again. */
export function noteProducts(eans: string[], records: readonly ProductRecord[]) {
  for (const ean of eans) {
    products.delete(ean);
    products.set(
      ean,
      records.find(({ qfSKUId }) => qfSKUId === ean),
    );
  }
  for (const ean of [...products.keys()].slice(0, -MOST)) products.delete(ean);
}

/** Whether the gateway has been asked about a product, and has answered. */
export const isProductSeen = (ean: string) => products.has(ean);
export const seenProduct = (ean: string) => products.get(ean);
