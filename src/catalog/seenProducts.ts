import { onCustomerLeaving } from '#/core/customer';
import type { ProductRecord } from './productRecord';

/** More than anybody has in the cart, or remembers of what they have looked at. */
const MOST = 300;

/** What a record says of stock holds for a while. */
const FRESH_MS = 5 * 60_000;

/** The latest records by EAN; undefined where the gateway has none. What they say of prices is meant for the customer alone. */
const products = new Map<string, { record?: ProductRecord; askedAt: number }>();
onCustomerLeaving(() => products.clear());

/** Keeps what the gateway has told of these products, for whoever shows them again. A record that is missing now stays. */
export function noteProducts(eans: string[], records: readonly ProductRecord[]) {
  const byEan = new Map(records.map((record) => [record.qfSKUId, record]));
  for (const ean of eans) {
    const record = byEan.get(ean) ?? seenProduct(ean);
    // The latest stands last.
    products.delete(ean);
    products.set(ean, { record, askedAt: Date.now() });
  }
  for (const ean of [...products.keys()].slice(0, -MOST)) products.delete(ean);
}

/** Whether the gateway has been asked about a product, and has answered. */
export const isProductSeen = (ean: string) => products.has(ean);
export const seenProduct = (ean: string) => products.get(ean)?.record;

/** There is nothing new to be learned about it yet. */
export function isProductFresh(ean: string) {
  const { askedAt = 0 } = products.get(ean) ?? {};
  return Math.abs(Date.now() - askedAt) < FRESH_MS;
}
