import { getGenericOrderDetails } from '#/cart/calls/cartCalls';
import { extractProductDetails } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import type { ProductRecord } from '#/catalog/productRecord';
import { onCustomerLeaving, whileCustomerStays } from '#/core/customer';
import type { Awaiter } from '#/core/gateway/awaiter';
import { type ApiResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { asNumber } from '#/core/http/records';
import { htmlToText } from '#/core/validation/htmlToText';
import { validateGetGenericOrderDetails } from '#/core/validation/validators';
import { useCustomer } from '#/customer/customer';
import { initialBopisStore, type StoreDetails } from '#/stores/storeDetails';
import type { CartData, CartDiscounts, GiftCardBalanceEntry, SelectedCartCard, ShippingGroup } from './cartData';
import { cartItemOf, eanOf } from './cartItem';
import { joinMessages } from './lineMessages';
import type { GenericOrderRecord, OrderLine, OrderRecord, OrderReply, ShippingGroupRecord } from './orderReply';
import { readOrder } from './readOrder';

/** Makes a cart of any reply that brings the open order. Nothing comes of a refusal. */
export const parseCartFromResponse = async (
  reply: ApiResponse<OrderReply>,
  shippingMessage?: string,
  giftCardBalances?: GiftCardBalanceEntry[],
  awaitedBy?: Awaiter,
) =>
  validateGetGenericOrderDetails(reply).success
    ? cartOf(reply.data, { shippingMessage, giftCardBalances, awaitedBy })
    : undefined;

type Besides = {
  shippingMessage?: string;
  giftCardBalances?: GiftCardBalanceEntry[];
  awaitedBy?: Awaiter;
  /** Is given the cart as soon as its products are known, while the gateway's notes about them are still to come. */
  onProducts?: (cart: CartData) => void;
};

/**
 * The same of a reply's body. The products' records and the gateway's notes about the order are asked for besides. Nothing
 * comes of a body without an order, and for a customer who has left meanwhile.
 */
export const cartOf = (body: OrderReply | null, besides: Besides = {}) =>
  whileCustomerStays(parse(body, besides), () => undefined);

async function parse(
  body: OrderReply | null,
  { shippingMessage, giftCardBalances = [], awaitedBy, onProducts }: Besides,
): Promise<CartData | undefined> {
  const order = body && readOrder(body.order);
  if (!useCustomer.getState().isAuthenticated || !order) return;

  const products = await whileCustomerStays(productsOf(order, awaitedBy), () => null);
  if (!products) return;
  const joinedWith = (notes: Partial<GenericOrderRecord>) =>
    join({ order, products, notes, giftCardBalances, promotions: body.shippingPromotions, shippingMessage });
  onProducts?.(joinedWith({}));
  const { data } = await getGenericOrderDetails(awaitedBy).catch(getStandardFailureAPIResponse);
  return joinedWith(data?.order ?? {});
}

type Sources = {
  order: OrderRecord;
  products: typeof knownProducts;
  notes: Partial<GenericOrderRecord>;
  giftCardBalances: GiftCardBalanceEntry[];
  promotions?: OrderReply['shippingPromotions'];
  shippingMessage?: string;
};

function join({ order, products, notes, giftCardBalances, promotions, shippingMessage }: Sources): CartData {
  const lineNotes = new Map(notes.commerceItems?.map((line) => [line.id, line]));
  const pickupStore = pickupStoreOf(order);
  const lines = order.commerceItems.map((line) =>
    cartItemOf({ line, generic: lineNotes.get(line.id), product: products.get(eanOf(line)), pickupStore }),
  );

  return {
    ...orderFactsOf(order),
    items: lines.filter((line) => !isGiftWrap(line)),
    giftWrapItems: lines.filter(isGiftWrap),
    giftCardBalanceListVO: giftCardBalances,
    orderLevelMessages: joinMessages(notes.rentalEmagazineErrorCheckout, notes.membershipError),
    shippingMessage: withoutLink(shippingMessage || promotions?.promotionMessage || promotions?.qualifierMessage),
    stampMultiplierMessage: promotions?.stampMultiplierMessage,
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

/** The records of what has been in the cart: prices and messages in them are the customer's own. */
const knownProducts = new Map<string | undefined, ProductRecord>();
onCustomerLeaving(() => knownProducts.clear());

/** The products' records by EAN. One that can't be had now is as it was. */
async function productsOf({ commerceItems }: OrderRecord, awaitedBy?: Awaiter) {
  const eans = commerceItems.map(eanOf);
  const reply = eans.length > 0 && (await getBooksDetails(eans, awaitedBy).catch(getStandardFailureAPIResponse));
  for (const record of extractProductDetails(reply ? reply.data : null)) knownProducts.set(record.qfSKUId, record);
  return knownProducts;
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
