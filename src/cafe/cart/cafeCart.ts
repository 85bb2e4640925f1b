import { ravidedodApiRequest } from '../services';
import { isUnderWay, loadCafe, useCafe } from '../useCafe';
import { type CafeCart, normalizeGetCartResponseData, type RawCart } from './cartRecord';

export const CART = '/users/v1/orders/items';

/** Null when it can't be had. */
export async function getCart(): Promise<CafeCart | null> {
  const { ok, data } = await ravidedodApiRequest<RawCart>({ method: 'GET', endpoint: CART });
  return ok && data ? normalizeGetCartResponseData(data) : null;
}

/** Reads the cart, unless that is being done already; after a change it is read in any case. */
export async function updateCartAction(isForced = false) {
  if (isForced || !isUnderWay(useCafe.getState().cart)) await loadCafe('cart', getCart, 'cafeCartOrderSummary');
}

export const fetchCartAction = () => updateCartAction();
