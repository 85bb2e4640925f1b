import { getBooksDetails } from '#/catalog/productDetails';
import { isProductFresh, isProductSeen, seenProduct } from '#/catalog/seenProducts';
import { staysDuring } from '#/core/customer';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import type { ApiResponse } from '#/core/http/apiResponse';
import { asNumber } from '#/core/http/records';
import { htmlToText } from '#/core/validation/htmlToText';
import { validateGetGenericOrderDetails } from '#/core/validation/validators';
import { useCustomer } from '#/customer/customer';
import { initialBopisStore, type StoreDetails } from '#/stores/storeDetails';
import type { CartData, CartDiscounts, GiftCardBalanceEntry, SelectedCartCard, ShippingGroup } from './cartData';
import { cartItemOf, eanOf } from './cartItem';
import { joinMessages } from './lineMessages';
import { loadNotes, notesFor } from './notes';
import type { OrderLine, OrderRecord, OrderReply, ShippingGroupRecord } from './orderReply';
import { readOrder } from './readOrder';

/** Makes a cart of any reply that brings the open order, with all that there is to know of it. Nothing comes of a refusal. */
export async function parseCartFromResponse(
  reply: ApiResponse<OrderReply>,
  shippingMessage?: string,
  giftCardBalances?: GiftCardBalanceEntry[],
) {
  const order = validateGetGenericOrderDetails(reply).success ? readOrder(reply.data?.order) : undefined;
  if (!useCustomer.getState().isAuthenticated || !order) return undefined;
  const learning = loadProducts(order).then(() => loadNotes(order));
  return (await staysDuring(learning))
    ? cartOf(order, { ...reply.data, shippingMessage, giftCardBalances })
    : undefined;
}

type Besides = Pick<OrderReply, 'shippingPromotions'> & {
  /** Takes the place of what the reply says. */
  shippingMessage?: string;
  giftCardBalances?: GiftCardBalanceEntry[];
};

/** The open order, with what is known by now of its products, and the gateway's notes about it. */
export function cartOf(
  order: OrderRecord,
  { shippingPromotions, shippingMessage, giftCardBalances }: Besides,
): CartData {
  const notes = notesFor(order);
  const pickupStore = pickupStoreOf(order);
  const lines = order.commerceItems.map((line) => {
    const generic = notes.lines.get(line.id);
    const isArrivalKnown = generic !== undefined && !notes.isArrivalNew;
    return cartItemOf({ line, generic, isArrivalKnown, product: seenProduct(eanOf(line)), pickupStore });
  });
  const { promotionMessage, qualifierMessage, stampMultiplierMessage } = shippingPromotions ?? {};

  return {
    ...orderFactsOf(order),
    items: lines.filter((line) => !isGiftWrap(line)),
    giftWrapItems: lines.filter(isGiftWrap),
    giftCardBalanceListVO: giftCardBalances ?? [],
    orderLevelMessages: joinMessages(notes.rentalEmagazineErrorCheckout, notes.membershipError),
    shippingMessage: withoutLink(shippingMessage || promotionMessage || qualifierMessage),
    stampMultiplierMessage,
    cartStockAvailableHeaderErrorMsg: notes.cartStockAvailableHeaderErrorMsg ?? '',
    cartItemStockAvailableErrorMsgs: notes.cartItemStockAvailableErrorMsgs ?? [],
  };
}

/** What the order's own record tells. */
export const orderFactsOf = (order: OrderRecord) => ({
  id: order.id,
  lastModified: order.lastModifiedTime,
  itemCount: order.commerceItemCount,
  priceInfo: order.priceInfo,
  shippingRelationship: order.relationships ?? [],
  shippingGroups: (order.shippingGroups ?? []).map(shippingGroupOf),
  discounts: discountsOf(order),
  selectedCard: selectedCardOf(order),
  bopisOnlyOrder: order.bopisOnlyOrder ?? false,
});

/** The paper around a line is a line of its own. */
export const isGiftWrap = ({ commerceitemclasstype }: Pick<OrderLine, 'commerceitemclasstype'>) =>
  commerceitemclasstype === 'giftWrapCommerceItem';

/** Without that, a row could only show a number. */
export const areProductsSeen = ({ commerceItems }: OrderRecord) =>
  commerceItems.every((line) => isProductSeen(eanOf(line)));

/** Asks anew for the products' records that have become old. One that can't be had now is as it was. */
export async function loadProducts({ commerceItems }: OrderRecord, awaitedBy?: AwaitedBy) {
  const eans = commerceItems.map(eanOf).filter((ean) => !isProductFresh(ean));
  if (eans.length > 0) await getBooksDetails(eans, awaitedBy);
}

/** A message ends before its link, which leads nowhere in the app. One that begins with a link stays whole. */
function withoutLink(message?: string) {
  const link = message?.indexOf('<a href') ?? -1;
  return message && htmlToText(link > 0 ? message.slice(0, link).trim() : message);
}

const NO_STORE: StoreDetails = { ...initialBopisStore, id: '', latitude: 0, longitude: 0 };

/** An order has one pickup store for all its lines. Where groups differ, the last one names it. */
const pickupStoreOf = ({ shippingGroups = [] }: OrderRecord) =>
  shippingGroups.map(storeOf).findLast((store) => store !== null) ?? NO_STORE;

function storeOf({ storeId, storeName, shippingAddress }: ShippingGroupRecord): StoreDetails | null {
  if (!storeId || !storeName || !shippingAddress) return null;
  const { address1, city, state, postalCode, phoneNumber } = shippingAddress;
  return {
    ...NO_STORE,
    id: storeId,
    name: storeName,
    address: address1,
    city,
    state,
    zip: postalCode,
    phone: phoneNumber,
  };
}

const shippingGroupOf = (group: ShippingGroupRecord): ShippingGroup => ({
  id: group.id,
  shippingGroupType: group.shippingGroupClassType,
  selectedShippingMethod: group.shippingMethod,
  storeId: group.storeId,
  shippingAddress: group.shippingAddress ? { ...group.shippingAddress, storeName: group.storeName } : undefined,
  proxyName: group.proxyName,
  proxyEmail: group.proxyEmail,
  proxyPhoneNumber: group.proxyPhone,
  textNotificationPhoneNumber: group.shipTextPhone,
  specialInstructions: group.specialInstructions,
  priceInfo: group.priceInfo,
});

const discountsOf = ({ paymentGroups = [], couponCodes = [], bookFairId, taxExempt }: OrderRecord): CartDiscounts => ({
  giftCards: paymentGroups
    .filter(({ paymentMethod }) => paymentMethod === 'giftCard')
    .map(({ id, giftCardNumber, paymentMethod, amount }) => ({
      giftCardNumber,
      paymentId: id,
      paymentMethod,
      discountAmount: asNumber(amount) ?? 0,
    })),
  promoCode: { code: Object.values(couponCodes)[0] ?? '' },
  bookfairId: { code: bookFairId ?? '' },
  taxExempt: { value: taxExempt ?? false },
});

function selectedCardOf({ paymentGroups = [] }: OrderRecord): SelectedCartCard | undefined {
  for (const { paymentMethod, creditCardNumber, creditCardType, billingAddress } of paymentGroups) {
    if (paymentMethod !== 'creditCard' || !creditCardNumber) continue;
    const { firstName = '', lastName = '' } = billingAddress ?? {};
    const nameOnCard = `${firstName} ${lastName}`;
    return { creditCardType, creditCardNumber, displayNumber: creditCardNumber, nameOnCard, billingAddress };
  }
}
