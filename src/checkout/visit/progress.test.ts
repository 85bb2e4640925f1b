import { CheckoutStep, CheckoutStepState } from '../steps';
import { beginProgress, determineStep, type Progress, withState } from './progress';

const { SHIPPING_ADDRESS, DELIVERY_OPTIONS, PAYMENT, REVIEW } = CheckoutStep;
const { EDIT, COMPLETE } = CheckoutStepState;

const shown = (progress: Progress) =>
  [SHIPPING_ADDRESS, DELIVERY_OPTIONS, PAYMENT, REVIEW].map((step) => determineStep(progress, step));

const complete = (...steps: (typeof SHIPPING_ADDRESS | typeof DELIVERY_OPTIONS | typeof PAYMENT)[]) =>
  steps.reduce((progress, step) => withState(progress, step, COMPLETE), beginProgress(false));

test.each<[string, Progress, string[]]>([
  ['begins with the address', beginProgress(false), ['edit', 'pending', 'pending', 'pending']],
  ['asks for payment at once when all is picked up', beginProgress(true), ['complete', 'complete', 'edit', 'pending']],
  ['offers a speed itself', complete(SHIPPING_ADDRESS), ['complete', 'complete', 'edit', 'pending']],
  ['is over after three steps', complete(SHIPPING_ADDRESS, PAYMENT), ['complete', 'complete', 'complete', 'complete']],
  ['keeps a payment known beforehand to itself', complete(PAYMENT), ['edit', 'pending', 'pending', 'pending']],
])('checkout %s', (_, progress, expected) => expect(shown(progress)).toEqual(expected));

test('completing one of several steps that were opened again closes them all', () => {
  const done = complete(SHIPPING_ADDRESS, PAYMENT);
  const reopened = [SHIPPING_ADDRESS, DELIVERY_OPTIONS, PAYMENT] as const;
  const open = reopened.reduce((progress, step) => withState(progress, step, EDIT), done);
  expect(shown(open)).toEqual(['edit', 'edit', 'edit', 'pending']);
  expect(shown(withState(open, PAYMENT, COMPLETE))).toEqual(['complete', 'complete', 'complete', 'complete']);
});
