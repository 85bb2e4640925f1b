import type { CartData } from '#/cart/order/cartData';

/** The steps of checkout, in their order. */
export enum CheckoutStep {
  SHIPPING_ADDRESS = 1,
  DELIVERY_OPTIONS,
  PAYMENT,
  REVIEW,
}

/** Without the address, everything comes one step earlier. */
export const numberOf = (step: CheckoutStep, { bopisOnlyOrder }: Pick<CartData, 'bopisOnlyOrder'>) =>
  step - Number(bopisOnlyOrder);

/** How a step shows itself. */
export const CheckoutStepState = {
  /** Not reachable yet: number and title only. */
  PENDING: 'pending',
  EDIT: 'edit',
  /** Done: a summary, and the way back. */
  COMPLETE: 'complete',
  /** Looks like `EDIT`. */
  FETCHING: 'fetching',
} as const;
export type CheckoutStepState = (typeof CheckoutStepState)[keyof typeof CheckoutStepState];
