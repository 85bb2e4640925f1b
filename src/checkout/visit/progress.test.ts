/*
 * Each case builds a progress from pure functions and compares how all four steps show themselves.
 * No function changes the progress it is given, so the cases can share the three starting points
 * below.
 */
import { CheckoutStep, CheckoutStepState } from '../steps';
import { beginProgress, determineStep, finished, opened, type Progress, settled, withoutStep } from './progress';

const { SHIPPING_ADDRESS: ADDRESS, DELIVERY_OPTIONS: DELIVERY, PAYMENT, REVIEW } = CheckoutStep;
const { EDIT, COMPLETE, PENDING } = CheckoutStepState;

/**
 * Reads the steps in their order, so each expected list stands for address, delivery, payment and
 * review.
 */
const shown = (progress: Progress) => [ADDRESS, DELIVERY, PAYMENT, REVIEW].map((step) => determineStep(progress, step));

const begun = beginProgress(false);
/**
 * Address and delivery are complete now, so `doneOnce` goes from 0 to 2.
 */
const atPayment = settled(begun, ADDRESS);
/**
 * With payment complete too, `doneOnce` is 3. That keeps payment within reach in the cases that
 * open an earlier step again.
 */
const done = settled(atPayment, PAYMENT);

// In the case without an address, `doneOnce` falls from 3 to 0. Delivery is then pending behind
// the open address, while payment still shows as open because the customer has opened it.
test.each<[string, Progress, string[]]>([
  ['begins with the address', begun, [EDIT, PENDING, PENDING, PENDING]],
  ['asks for payment at once when all is picked up', beginProgress(true), [COMPLETE, COMPLETE, EDIT, PENDING]],
  ['offers a speed itself', atPayment, [COMPLETE, COMPLETE, EDIT, PENDING]],
  ['is over after three steps', done, [COMPLETE, COMPLETE, COMPLETE, COMPLETE]],
  ['keeps a payment known beforehand to itself', settled(begun, PAYMENT), [EDIT, PENDING, PENDING, PENDING]],
  [
    'leaves open what the customer has opened, whatever becomes known',
    settled(settled(opened(opened(done, PAYMENT), DELIVERY), ADDRESS), PAYMENT),
    [COMPLETE, EDIT, EDIT, PENDING],
  ],
  [
    'leaves it open also when the order lacks an address again',
    withoutStep(opened(done, PAYMENT), ADDRESS),
    [EDIT, PENDING, EDIT, PENDING],
  ],
  [
    'closes a step that the customer is done with, and no other',
    finished(opened(opened(done, PAYMENT), DELIVERY), PAYMENT),
    [COMPLETE, EDIT, COMPLETE, PENDING],
  ],
])('checkout %s', (_, progress, expected) => expect(shown(progress)).toEqual(expected));
