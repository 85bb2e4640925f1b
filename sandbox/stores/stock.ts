import { marketplace } from '../catalogue/offers';
import type { Product } from '../catalogue/product';
import type { Store } from './stores';

const DELIVERED_ONLY = ['eBook', 'digitalAudiobook', 'eMagazine', 'eGiftCards', 'giftCard', 'magazine', 'Warranty'];

/** Every fourth article or so is missing in a store, and always the same one. */
const isOnTheShelf = (product: Product, store: Store) => (Number(product.work.id) + Number(store.id)) % 4 !== 0;

/** Whether a store may hand an article out, and whether it has one: 1 or 0. */
export function stockOf(product: Product, store: Store) {
  const isDelivered = product.isUsed || product.ean in marketplace || DELIVERED_ONLY.includes(product.skuType);
  const eligible = store.handsOutOrders && !isDelivered;
  // What is sold out in the warehouse may still stand in the stores.
  const isAvailable = product.availability === 'outOfStock' || isOnTheShelf(product, store);
  return { eligible: Number(eligible), available: Number(eligible && isAvailable) };
}
