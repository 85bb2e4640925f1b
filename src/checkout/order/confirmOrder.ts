import { useCartContext } from '#/cart/CartContext';
import { loadCart } from '#/cart/operations/loading';
import { refreshAccount } from '#/customer/account/accountRefresh';
import { customerId } from '#/customer/customer';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { CART_ROUTES, Routes } from '#/navigation/routes';
import { getCurrentRoute, navigate, push, reset } from '#/navigation/service';
import type { OrderSubmittedParams } from '../confirmation/NewOrderSubmittedScreen';
import type { CheckoutVisit } from '../visit/checkoutVisit';
import type { CommitOutcome } from './commitOutcome';
import { chargedFor, type Purchase, reportPurchase } from './purchaseEvents';

type PlacedOrder = Extract<CommitOutcome, { kind: 'placed' }>;

/** Shows the customer that their order has been placed. Nothing that goes wrong afterwards stands in front of that. */
export function confirmOrder(visit: CheckoutVisit, purchase: Purchase, { number, order }: PlacedOrder) {
  const confirmation: OrderSubmittedParams = {
    orderId: number,
    orderTotal: chargedFor(purchase, order),
    joinedRewards: visit.getState().joinsRewards,
    joinRewardsStatus: purchase.hasJoinedRewards,
    rewardStatus: purchase.cart.items.some(({ bookDetails }) => bookDetails?.rewardsEligible),
  };
  // First, so that nothing of checkout sees the next order.
  show(confirmation);
  useCartContext.getState().clearCartData();
  useCartContext.getState().clearAddress();
  visit.setState({ cvv: '' });
  loadCart(useCartContext, { isQuiet: true });

  reportPurchase(purchase, order);
  if (!customerId()) useGuestInfoContext.getState().setGuestEmailObj('');
  // Gift cards, rewards and the membership may have changed.
  refreshAccount();
}

/** Brings the confirmation to the front, wherever the customer is by now. */
function show(confirmation: OrderSubmittedParams) {
  const isInCart = CART_ROUTES.has(getCurrentRoute());
  reset(1, [{ name: Routes.CART__MAIN }, { name: Routes.CART__ORDERS, params: confirmation }]);
  if (isInCart) return;
  // Whoever comes from elsewhere sees the cart first: its tab always opens on it.
  navigate(Routes.CART__MAIN);
  push(Routes.CART__ORDERS, confirmation);
}
