import { useCartContext } from '#/cart/CartContext';
import type { CartItemData } from '#/cart/order/cartData';
import { SKU_TYPES } from '#/catalog/vocabulary';
import { LL_CHECKOUT_STARTED } from '#/core/analytics/events';
import { report } from '#/core/analytics/report';
import { guestDelay } from '#/core/randomDelay';
import { useCustomer } from '#/customer/customer';
import { Routes } from '#/navigation/routes';
import { getCurrentRoute, push } from '#/navigation/service';

/** Copies from other sellers have a stock of their own: the gateway decides. */
const isSoldOut = ({ availabilityStatus, skuType, bookDetails }: CartItemData) =>
  availabilityStatus === 'outOfStock' && skuType !== SKU_TYPES.TEXTBOOK && !bookDetails?.outsourceEanDetails;

/** The item that keeps the order from checkout. One that is picked up comes from the store's own stock. */
export function soldOutItemOf(items: readonly CartItemData[]) {
  const soldOut = items.find(isSoldOut);
  return soldOut?.shipItem ? soldOut : undefined;
}

/** Has the gateway check the order and goes on with it: to the gift options first, if it holds a gift. */
export async function goToCheckout(includesGift: boolean) {
  if (!useCustomer.getState().user.loggedIn) await guestDelay();

  const { getCheckout, getShopOrderSummaryAction } = useCartContext.getState();
  const isAccepted = await getCheckout();
  // What an accepted order costs is still on its way.
  if (isAccepted) getShopOrderSummaryAction(false, { isQuiet: true, awaitedBy: 'nobody' }).then(reportCheckout);
  else reportCheckout();
  // Somebody who has gone elsewhere meanwhile stays there.
  if (!isAccepted || getCurrentRoute() !== Routes.CART__MAIN) return;
  const { id: orderId } = useCartContext.getState().cartData;
  push(includesGift ? Routes.CART__GIFT_OPTIONS : Routes.CART__CHECKOUT, { orderId });
}

function reportCheckout() {
  const { cartData, cartOrderSummary } = useCartContext.getState();
  if (!cartOrderSummary) return;
  const { qfMembership, educator, employee, wrenlet } = useCustomer.getState().atgProfile?.membership ?? {};
  report(LL_CHECKOUT_STARTED, {
    qty: cartData.itemCount,
    orderTotal: cartOrderSummary.total,
    gift: yesNo(cartData.items.some(({ giftItem }) => giftItem)),
    giftCard: yesNo(Object.keys(cartOrderSummary.appliedGiftCardDetails).length),
    coupon: yesNo(cartOrderSummary.discountAmount),
    membershipLinked: yesNo(qfMembership ?? educator ?? employee ?? wrenlet),
  });
}

const yesNo = (value: unknown) => (value ? 'yes' : 'no');
