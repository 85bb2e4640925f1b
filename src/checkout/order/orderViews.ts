import { useCartContext } from '#/cart/CartContext';
import { fetchOrderSummary, getOrderDetails } from '#/cart/calls/cartCalls';
import { eanOf } from '#/cart/order/cartItem';
import { normalizeShopOrderSummaryResponseData } from '#/cart/order/orderSummary';
import { isGiftWrap, orderFactsOf } from '#/cart/order/parseCart';
import { readOrder } from '#/cart/order/readOrder';
import { validateAPIResponse } from '#/core/validation/validateAPIResponse';
import { parcelAddressOf } from '../address/orderAddress';
import { speedsNow, speedsOnScreen } from '../delivery/promisedDays';
import type { CheckoutVisit } from '../visit/checkoutVisit';
import type { Agreement } from './agreement';
import { NOT_PLACED, OrderProblem } from './orderProblem';

/** The open order as it stands on the screen; undefined while nobody knows what it costs. */
export function orderOnScreen(visit: CheckoutVisit): Agreement | undefined {
  const { cartData, cartOrderSummary } = useCartContext.getState();
  const address = cartData.bopisOnlyOrder ? undefined : visit.getState().address;
  return cartOrderSummary && { ...cartData, address, speeds: speedsOnScreen(), total: cartOrderSummary.total };
}

/** The open order as the gateway holds it, within a turn that was taken for it. Raises when it can't be had. */
export async function orderAtGateway(): Promise<Agreement> {
  const speeds = await speedsNow();
  // The price first: what may still change it until the order comes shows in the order itself.
  const summary = await fetchOrderSummary(undefined, undefined, 'turn');
  const reply = await getOrderDetails('turn');
  const refusal = [summary, reply].map((response) => validateAPIResponse({ response })).find(({ success }) => !success);
  const order = readOrder(reply.data?.order);
  const isPriced = summary.data?.response?.orderSummaryDetails !== undefined;
  if (refusal || !order || !isPriced) throw new OrderProblem(refusal?.errorMessage || NOT_PLACED);

  const facts = orderFactsOf(order);
  return {
    ...facts,
    items: order.commerceItems
      .filter((line) => !isGiftWrap(line))
      .map((line) => ({ ean: eanOf(line), quantity: line.quantity, shipItem: !line.bopisItem })),
    address: facts.bopisOnlyOrder ? undefined : parcelAddressOf(facts),
    speeds,
    total: normalizeShopOrderSummaryResponseData(summary.data).total,
  };
}
