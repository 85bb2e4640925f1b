import { tellLate } from '#/navigation/tellLate';
import { isInBackground } from '#/platform/appState';
import type { CheckoutVisit } from '../visit/checkoutVisit';

/** Why an order can't be placed, for the customer. Nothing has been ordered. */
export class OrderProblem extends Error {}

export const NOT_PLACED = 'Your order was not placed. Please try again.';
export const LEFT_CHECKOUT = 'Your order was not placed, because you left the checkout.';
export const TOO_LATE =
  'Your order was not placed, because you were away while it was being prepared. Please try again.';
export const CHANGING = 'Your order was not placed, because you are changing it.';

/** What customers have done themselves is nothing that went wrong. */
export const titleOf = (problem: string) =>
  [CHANGING, LEFT_CHECKOUT, TOO_LATE].includes(problem)
    ? 'Nothing has been ordered'
    : 'Something went wrong with the order';

/** Tells it at the checkout, or wherever the customer is by now. Who is away may come back to another page. */
export const tellProblem = (visit: CheckoutVisit, orderError: string) =>
  visit.getState().isInFront && !isInBackground() ? visit.setState({ orderError }) : tellEverywhere(orderError);

/** Over whatever is shown by now. It stays until it has been read, whatever else goes wrong. */
export const tellEverywhere = (body: string) => tellLate(titleOf(body), body);
