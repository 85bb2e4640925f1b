import { CheckoutStep, CheckoutStepState } from '../steps';

const { PENDING, EDIT, COMPLETE } = CheckoutStepState;

/** The steps in which the customer decides something. The review follows from them. */
export type WorkStep = Exclude<CheckoutStep, CheckoutStep.REVIEW>;

/** How far the customer has come. */
export type Progress = {
  states: Record<WorkStep, CheckoutStepState>;
  /** So many steps, counted from the first, have been complete once: they stay within reach. */
  doneOnce: number;
};

const workSteps: WorkStep[] = [CheckoutStep.SHIPPING_ADDRESS, CheckoutStep.DELIVERY_OPTIONS, CheckoutStep.PAYMENT];

/** What is only picked up in a store needs no address. */
export const beginProgress = (isPickupOnly: boolean): Progress =>
  withState(
    {
      states: {
        [CheckoutStep.SHIPPING_ADDRESS]: EDIT,
        [CheckoutStep.DELIVERY_OPTIONS]: COMPLETE,
        [CheckoutStep.PAYMENT]: EDIT,
      },
      doneOnce: 0,
    },
    CheckoutStep.SHIPPING_ADDRESS,
    isPickupOnly ? COMPLETE : EDIT,
  );

/** Opens or completes a step. Who completes one is done with all others that they had opened again. */
export function withState({ states, doneOnce }: Progress, step: WorkStep, state: CheckoutStepState): Progress {
  const closesOthers = state === COMPLETE;
  const changed = { ...states, [step]: state };
  if (closesOthers) for (const done of workSteps.slice(0, doneOnce)) changed[done] = COMPLETE;
  const firstOpen = workSteps.findIndex((each, place) => place >= doneOnce && changed[each] !== COMPLETE);
  return { states: changed, doneOnce: firstOpen === -1 ? workSteps.length : firstOpen };
}

/** Opens a step as if it had never been complete: what comes after it is out of reach again. */
export const withoutStep = ({ states, doneOnce }: Progress, step: WorkStep): Progress => ({
  states: { ...states, [step]: EDIT },
  doneOnce: Math.min(doneOnce, step - 1),
});

/** How a step shows itself: one that the customer hasn't reached yet is pending, whatever it knows already. */
export function determineStep({ states, doneOnce }: Progress, step: CheckoutStep): CheckoutStepState {
  if (step === CheckoutStep.REVIEW) return workSteps.every((each) => states[each] === COMPLETE) ? COMPLETE : PENDING;
  const areEarlierDone = workSteps.slice(0, step - 1).every((each) => states[each] === COMPLETE);
  return areEarlierDone || doneOnce >= step ? states[step] : PENDING;
}
