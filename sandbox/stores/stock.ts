import { DIGITAL_TYPES, type SkuType } from '../catalogue/formats';
import { marketplace } from '../catalogue/offers';
import type { Product } from '../catalogue/product';
import type { Stock, Store } from './stores';

const DELIVERED_ONLY: SkuType[] = [...DIGITAL_TYPES, 'giftCard', 'magazine', 'Warranty'];

/** Every fourth article or so is missing in a store, and always the same one. */
const isOnTheShelf = (product: Product, store: Store) => (Number(product.work.id) + Number(store.id)) % 4 !== 0;

/** What a store says about an article. Without a store, whether it is one for the stores at all. */
export function stockOf(product: Product, store?: Store): Stock {
  if (product.isUsed || product.ean in marketplace || DELIVERED_ONLY.includes(product.skuType)) {
    return { eligible: 0, available: 0 };
  }
  if (!store) return { eligible: 1, available: 0 };
  if (store.stock && store.stock !== 'unknown') return store.stock;
  // What is sold out in the warehouse may still stand in the stores.
  const isAvailable = product.availability === 'outOfStock' || isOnTheShelf(product, store);
  return { eligible: Number(store.handsOutOrders), available: Number(store.handsOutOrders && isAvailable) };
}
