import type { AvailabilityStatus } from '#/catalog/availability';
import type { BookModel } from '#/catalog/bookModel';
import type { NewUsedOffer } from '#/product/records';

/** What can be ordered, also when it is sent later. */
export const isOrderable = (status?: AvailabilityStatus) =>
  status === 'inStock' || status === 'preorder' || status === 'backorder';

type Product = Pick<BookModel, 'availabilityStatus' | 'isOutSourceEan'>;
type Offer = Pick<NewUsedOffer, 'stockStatus' | 'available'>;

/** New copies first; among themselves the offers keep their order. */
export const sortOffers = (offers: readonly NewUsedOffer[]) =>
  [...offers].sort((a, b) => Number(a.format === 'BUY USED') - Number(b.format === 'BUY USED'));

/** The offer that the page is about. Another seller's are chosen by the customer, the shop's own are products themselves. */
export function currentOffer(offers: readonly NewUsedOffer[], pageEan: string, chosenSellerEan: string) {
  if (chosenSellerEan) return offers.find(({ ean }) => ean === chosenSellerEan);
  return offers.find(({ ean }) => ean === pageEan) ?? offers[0];
}

/** How the product can be had: from another seller as that one's offer says, otherwise as the product itself does. */
export const effectiveStatus = (product?: Product | null, offer?: Offer): AvailabilityStatus =>
  (product?.isOutSourceEan ? offer?.stockStatus : product?.availabilityStatus) ?? 'outOfStock';

/** Whether the product can be sent home now. Another seller takes no orders ahead here. */
export function isInStock(product?: Product | null, offer?: Offer) {
  if (offer && product?.isOutSourceEan) return offer.stockStatus === 'inStock';
  return isOrderable(effectiveStatus(product, offer)) && (!offer || offer.available);
}

/** Whether the chosen copy can be had at all, now or later. */
export const isOfferAvailable = (product: Product, offer?: Offer) =>
  product.isOutSourceEan
    ? isOrderable(offer?.stockStatus)
    : isOrderable(product.availabilityStatus) && Boolean(offer?.available);
