import { getDeliveryOptions } from '#/cart/calls/deliveryCalls';
import {
  type DeliveryOptionsByShippingGroup,
  parseCartDeliveryOptionFromResponse,
} from '#/cart/delivery/deliveryOptions';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { NOT_PLACED, OrderProblem } from '../order/orderProblem';
import { useShopContext } from '../ShopContext';

/** Nobody waits once more for days that were promised just now. */
const GOOD_FOR_MS = 10 * 60_000;

/** The speeds as the customer reads them, each with the day that it promises. */
export const speedsOnScreen = (): DeliveryOptionsByShippingGroup =>
  useShopContext.getState().cartDeliveryOptions.data ?? {};

/** What holds by now, within a turn that was taken for the order. Raises when it can't be had. */
export async function speedsNow(): Promise<DeliveryOptionsByShippingGroup> {
  const speeds = speedsOnScreen();
  const isPromised = Object.values(speeds).some((offered) => offered.length > 0);
  if (!isPromised || Date.now() < useShopContext.getState().speedsCameAt + GOOD_FOR_MS) return speeds;
  const { ok, data } = await getDeliveryOptions('turn').catch(getStandardFailureAPIResponse);
  if (!ok) throw new OrderProblem(NOT_PLACED);
  return parseCartDeliveryOptionFromResponse(data);
}
