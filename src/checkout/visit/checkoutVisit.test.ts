import { CheckoutStep } from '../steps';
import { createCheckoutVisit } from './checkoutVisit';

const { SHIPPING_ADDRESS: ADDRESS, DELIVERY_OPTIONS: DELIVERY, PAYMENT, REVIEW } = CheckoutStep;

test('who completes a step is led to the next, but never away from one that they have opened meanwhile', () => {
  const { getState } = createCheckoutVisit(false);
  getState().finish(ADDRESS);
  expect(getState().next).toBe(PAYMENT);
  getState().finish(PAYMENT);
  expect(getState().next).toBe(REVIEW);
  getState().open(DELIVERY);
  getState().open(PAYMENT);
  getState().finish(DELIVERY);
  expect(getState().next).toBeUndefined();
});
