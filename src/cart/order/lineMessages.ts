/*
 * Chooses the texts under a cart item from the gateway's notes, the product's record and its
 * availability. A free gift shows its own sentence and nothing else.
 */
import type { AvailabilityStatus } from '#/catalog/availability';
import type { ProductRecord } from '#/catalog/productRecord';
import { isPrintMagazineType } from '#/catalog/vocabulary';
import type { GenericLine } from './orderReply';

const OUT_OF_STOCK = 'Temporarily out of stock online.';

/** Joins what there is to say, one message a line. */
export const joinMessages = (...messages: (string | false | undefined)[]) => messages.filter(Boolean).join('\n');

/** What the cart says under an item. */
export function lineMessagesOf(
  { gwpFreeItemCart, deliveryPromiseMsg, deliveryPromiseNoteCheckout }: Partial<GenericLine>,
  product: ProductRecord | undefined,
  availability: AvailabilityStatus,
) {
  if (gwpFreeItemCart) {
    // The gateway forgets a blank in this sentence.
    const message = gwpFreeItemCart.replace('THIS ITEM IS FREEw', 'THIS ITEM IS FREE w');
    return { itemLevelMessages: message, reviewIssueMsg: '' };
  }
  const isMagazine = isPrintMagazineType(product?.skuType);
  const isLate = availability !== 'inStock';
  const reviewIssueMsg = isMagazine && product?.edition ? `(${product.edition})` : '';
  // This one text tells of stock and not of a day, so it is dropped. It must match to the letter,
  // full stop included.
  const promise = deliveryPromiseMsg !== OUT_OF_STOCK && deliveryPromiseMsg;
  // A magazine in stock shows its edition and its promise on two lines; another product in stock
  // shows nothing.
  const itemLevelMessages = joinMessages(
    reviewIssueMsg,
    (isLate || isMagazine) && promise,
    isLate && deliveryPromiseNoteCheckout,
  );
  return { itemLevelMessages, reviewIssueMsg };
}
