import { Routes } from '#/navigation/routes';
import { reset } from '#/navigation/service';
import { adoptOrderAddress, loadBehindOrder } from '../address/orderAddress';
import { renewOrder } from '../delivery/speeds';
import type { CheckoutVisit } from '../visit/checkoutVisit';
import { type Agreement, differencesBetween, tellDifferences } from './agreement';
import { tellEverywhere, tellProblem } from './orderProblem';

const NOTHING_LEFT = 'There is nothing left to order. Check your e-mail or order history.';

/** Shows the order as the gateway holds it, and in what it isn't the one that the customer has agreed to. */
export async function showHeldOrder(visit: CheckoutVisit, agreed: Agreement, held: Agreement) {
  // Checkout leads back to the cart then.
  if (held.items.length === 0) tellEverywhere(NOTHING_LEFT);
  const differences = differencesBetween(agreed, held);
  if (differences.includes('address') && held.address) {
    adoptOrderAddress(visit, held.address);
    loadBehindOrder(visit);
  }
  // Where that fails, the price or the speeds are missing: the message is about the order alone.
  await renewOrder(visit);
  if (held.items.length > 0) tellProblem(visit, tellDifferences(differences));
}

/** Leads back to the cart when nothing is left of the order: it may have been placed on another phone. */
export function leaveGoneOrder(visit: CheckoutVisit) {
  // Whoever is asked for the security code has pressed the button, and would find an empty cart without a word.
  if (visit.getState().cvvAskedFor) tellEverywhere(NOTHING_LEFT);
  reset(0, [{ name: Routes.CART__MAIN }]);
}
