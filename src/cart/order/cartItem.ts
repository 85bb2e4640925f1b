/*
 * Builds one cart item from the order's line, the gateway's notes about that line and the
 * product's record. Only the line and the pickup store are required. What the notes or the record
 * would have told is otherwise filled with an empty value or left undefined, so an item can be
 * shown before they arrive. The texts under the item come from `lineMessagesOf`, which gets the
 * same availability that the item carries.
 */
import { getAvailabilityStatus } from '#/catalog/availability';
import type { ProductRecord } from '#/catalog/productRecord';
import { SKU_TYPES } from '#/catalog/vocabulary';
import type { StoreDetails } from '#/stores/storeDetails';
import type { CartItemData } from './cartData';
import { lineMessagesOf } from './lineMessages';
import type { GenericLine, OrderLine } from './orderReply';

/**
 * The product id without its prefix: "prd123" becomes "123". An id without it stays as it is.
 */
export const eanOf = ({ productId }: Pick<OrderLine, 'productId'>) => productId.replace('prd', '');

type Sources = {
  line: OrderLine;
  /** Missing when the gateway's second reply about the order is. */
  generic?: GenericLine;
  isArrivalKnown: boolean;
  /** Missing when the product's record can't be had. */
  product?: ProductRecord;
  pickupStore: StoreDetails;
};

/** Puts together what the gateway tells in three places about one thing in the cart. */
export function cartItemOf({ line, generic, isArrivalKnown, product, pickupStore }: Sources): CartItemData {
  const { priceInfo } = line;
  // Of what nobody knows nothing is said: the gateway refuses at the checkout what it can't sell.
  const availabilityStatus = product ? getAvailabilityStatus(product.availabilityStatus) : 'inStock';
  // Amounts that the line lacks become 0. The short arrival text is what stands between the first
  // colon and the next: "Arrives: Friday, May 3" gives "Friday, May 3", and a text without a colon
  // gives undefined. A gift message counts only if the line says that the customer entered it. No
  // item starts out as being taken out; whoever replaces the items in the store has to carry that
  // mark over.
  return {
    id: line.id,
    ean: eanOf(line),
    quantity: line.quantity,
    commerceitemclasstype: line.commerceitemclasstype,
    shipItem: !line.bopisItem,
    storePickUp: pickupStore.name,
    storePickUpDetails: pickupStore,

    unitAmount: priceInfo?.currentPriceDetailsSorted?.[0]?.detailedUnitPrice ?? 0,
    totalAmount: priceInfo?.amount ?? 0,
    salePrice: priceInfo?.salePrice ?? 0,
    listPrice: priceInfo?.listPrice ?? 0,
    discounted: priceInfo?.discounted ?? false,
    discountAmount: discountForOne(line),

    giftItem: line.giftItem ?? false,
    hasGiftWrap: line.hasGiftWrap ?? false,
    giftMessage: (line.userEnteredGiftMessage && line.giftMessage) || '',
    giftWrapEligible: generic?.giftWrapEligible ?? false,
    giftWrapPrice: product?.giftWrapPrice,
    giftMessageEligible: product?.giftMessageEligible,
    giftable: product?.skuType === SKU_TYPES.BOOK || product?.giftable,
    giftCardAmount: line.giftCardAmount,
    giftCardSendFrom: line.giftCardSendFrom,
    giftCardSendTo: line.giftCardSendTo,
    giftCardMessage: line.giftCardMessage,
    gwp: line.gwp ?? product?.gwp,
    protectionPlanItem: line.protectionPlanItem,

    promotionCartMessage: generic?.promotionCartMessage ?? '',
    saveForLaterAvailable: generic?.saveForLaterAvailable ?? false,
    stockStatus: generic?.stockStatus ?? '',
    isArrivalKnown,
    deliveryPromiseMsg: generic?.deliveryPromiseMsg?.split(':')[1]?.trim(),
    reviewPromiseMsg: generic?.deliveryPromiseMsg ?? '',
    deliveryPromiseNoteCheckout: generic?.deliveryPromiseNoteCheckout ?? '',
    ...lineMessagesOf(generic ?? {}, product, availabilityStatus),

    skuType: product?.skuType ?? '',
    displayName: product?.displayName,
    displayAuthor: product?.contributors?.[0]?.name,
    parentFormat: product?.parentFormat,
    secondaryFormat: product?.secondaryFormat,
    freeShippingEligible: product?.eligibleForFreeShipping,
    deliveryPromiseDate: product?.deliveryPromiseDate,
    deliveryMessage: product?.deliveryMessage,
    availabilityStatus,
    bookDetails: product,

    isSafeDeleted: false,
  };
}

/**
 * Looks only at the first adjustment described as "Item Discount"; others don't count here.
 */
function discountForOne({ priceInfo }: OrderLine) {
  const discount = priceInfo?.adjustments?.find(
    ({ adjustmentDescription }) => adjustmentDescription === 'Item Discount',
  );
  // An adjustment of 6 over 3 pieces gives 2 for one. A missing or zero number of pieces gives 0,
  // which also avoids dividing by zero.
  return discount?.quantityAdjusted ? discount.totalAdjustment / discount.quantityAdjusted : 0;
}
