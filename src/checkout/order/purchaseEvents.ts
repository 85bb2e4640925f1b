import type { PlacedOrderReply } from '#/cart/calls/checkoutCalls';
import type { CartData } from '#/cart/order/cartData';
import type { CartOrderSummary } from '#/cart/order/orderSummary';
import { addEvent } from '#/core/analytics/addEvent';
import { LL_CHECKOUT_COMPLETED, LL_ITEM_PURCHASED, LLEventType } from '#/core/analytics/events';
import { logDanger } from '#/core/log/console';
import { useCustomer } from '#/customer/customer';
import { crashReporter } from '#/platform/crashReporter';
import { chargedTotalOf } from './commitOutcome';

/** The order as it was when the customer placed it. */
export type Purchase = {
  cart: CartData;
  summary?: CartOrderSummary;
  initialMembershipType: string;
  hasJoinedRewards: boolean;
};

/** What is charged to cards: what was agreed on, when the reply with the order's record got lost. */
export const chargedFor = ({ summary }: Purchase, order: PlacedOrderReply['order']) =>
  order ? chargedTotalOf(order) : summary?.total;

/** Tells the analytics services of an order. What goes wrong here is no concern of the customer. */
export function reportPurchase(purchase: Purchase, order: PlacedOrderReply['order']) {
  const reports = [...purchase.cart.items.map((item) => () => reportItem(item)), () => reportCheckout(purchase, order)];
  for (const report of reports) {
    try {
      report();
    } catch (error) {
      logDanger(`The purchase was not reported: ${error}`);
    }
  }
}

/** Both services want to hear of it twice: once for their reports, once as a purchase. */
function reportTwice(name: string, attributes: object, purchase: object, kind: LLEventType) {
  addEvent(name, { ...attributes });
  addEvent(name, { ...purchase }, false, kind);
  crashReporter.event(name, { ...attributes });
  crashReporter.event(name, { ...purchase });
}

function reportItem({ quantity, salePrice, parentFormat, displayName, ean, shipItem }: CartData['items'][number]) {
  reportTwice(
    LL_ITEM_PURCHASED,
    {
      qty: quantity,
      price: salePrice,
      productFormat: parentFormat,
      productTitle: displayName,
      productId: ean,
      bopis: !shipItem,
    },
    { itemName: displayName, itemId: ean, itemType: parentFormat, itemPrice: salePrice },
    LLEventType.TagPurchased,
  );
}

function reportCheckout(purchase: Purchase, order: PlacedOrderReply['order']) {
  const { cart, summary } = purchase;
  const itemCount = order?.commerceItemCount ?? cart.itemCount;
  const { qfMembership, educator, employee, wrenlet } = useCustomer.getState().atgProfile?.membership ?? {};
  reportTwice(
    LL_CHECKOUT_COMPLETED,
    {
      qty: itemCount,
      orderTotal: chargedFor(purchase, order),
      gift: yesNo((order?.commerceItems ?? cart.items).some(({ giftItem }) => giftItem)),
      giftCard: yesNo(Object.keys(summary?.appliedGiftCardDetails ?? {}).length),
      coupon: yesNo(summary?.discountAmount),
      membershipLinked: yesNo(qfMembership || educator || employee || wrenlet),
      rewardsEnrollment: yesNo(purchase.hasJoinedRewards),
      initialMembershipType: purchase.initialMembershipType,
      rewardsApplied: yesNo(summary?.rewardsApplied),
    },
    { totalPrice: Math.round((order?.priceInfo?.total ?? cart.priceInfo.total) * 100), itemCount },
    LLEventType.TagCompletedCheckout,
  );
}

const yesNo = (value: unknown) => (value ? 'yes' : 'no');
