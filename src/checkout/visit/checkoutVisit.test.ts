/*
 * These tests drive a visit without any screen, through the functions in its state. They cover
 * where the customer is led after a step, and whether a step closes when its saving ends. Each
 * test creates its own visit, because the progress lives in it.
 */
import { CheckoutStep, CheckoutStepState } from '../steps';
import { createCheckoutVisit } from './checkoutVisit';
import type { WorkStep } from './progress';

const { SHIPPING_ADDRESS: ADDRESS, DELIVERY_OPTIONS: DELIVERY, PAYMENT, REVIEW } = CheckoutStep;

test('who completes a step is led to the next, but never away from one that they have opened meanwhile', () => {
  const { getState } = createCheckoutVisit(false);
  getState().finish(ADDRESS);
  // Delivery counts as complete from the start, so payment is the first step left to do.
  expect(getState().next).toBe(PAYMENT);
  getState().finish(PAYMENT);
  expect(getState().next).toBe(REVIEW);
  getState().open(DELIVERY);
  getState().open(PAYMENT);
  getState().finish(DELIVERY);
  // Payment is still among the opened steps after delivery is finished, and any opened step leaves
  // `next` undefined.
  expect(getState().next).toBeUndefined();
});

test.each<[string, WorkStep[], CheckoutStepState]>([
  ['closes when it is saved', [], CheckoutStepState.COMPLETE],
  ['closes though the customer works in another one', [PAYMENT], CheckoutStepState.COMPLETE],
  ['stays open for a customer who works on in it', [ADDRESS], CheckoutStepState.EDIT],
])('a step %s', async (_, workedIn, expected) => {
  const { getState } = createCheckoutVisit(false);
  // This puts the address among the opened steps and counts one deed there, before `goOnFrom`
  // notes the count.
  getState().workIn(ADDRESS);
  await getState().goOnFrom(ADDRESS, async () => {
    // This happens while the saving is under way. Working in the address raises its count from 1
    // to 2, so the step stays open; working in payment leaves that count at 1.
    for (const step of workedIn) getState().workIn(step);
    return true;
  });
  expect(getState().progress.states[ADDRESS]).toBe(expected);
});
