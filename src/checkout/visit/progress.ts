import { CheckoutStep, CheckoutStepState } from '../steps';

const { PENDING, EDIT, COMPLETE } = CheckoutStepState;

/** The steps in which the customer decides something. The review follows from them. */
export type WorkStep = Exclude<CheckoutStep, CheckoutStep.REVIEW>;

/** How far the customer has come. */
export type Progress = {
  states: Record<WorkStep, CheckoutStepState>;
  /** So many steps, counted from the first, have been complete once: they stay within reach. */
  doneOnce: number;
  /** The customer is at work in these. Whatever else becomes known, only they close them. */
  opened: WorkStep[];
};

const workSteps: WorkStep[] = [CheckoutStep.SHIPPING_ADDRESS, CheckoutStep.DELIVERY_OPTIONS, CheckoutStep.PAYMENT];

/** What is only picked up in a store needs no address. */
export const beginProgress = (isPickupOnly: boolean): Progress =>
  withStates(
    { states: { 1: EDIT, 2: COMPLETE, 3: EDIT }, doneOnce: 0, opened: [] },
    { [CheckoutStep.SHIPPING_ADDRESS]: isPickupOnly ? COMPLETE : EDIT },
  );

function withStates(progress: Progress, changed: Partial<Progress['states']>): Progress {
  const states = { ...progress.states, ...changed };
  const firstOpen = workSteps.findIndex((step, place) => place >= progress.doneOnce && states[step] !== COMPLETE);
  return { ...progress, states, doneOnce: firstOpen === -1 ? workSteps.length : firstOpen };
}

/** The customer opens a step, or begins to work in one that was open anyway. */
export const opened = (progress: Progress, step: WorkStep): Progress =>
  withStates({ ...progress, opened: [...new Set([...progress.opened, step])] }, { [step]: EDIT });

/** The customer is done with a step. */
export const finished = (progress: Progress, step: WorkStep): Progress =>
  withStates({ ...progress, opened: progress.opened.filter((one) => one !== step) }, { [step]: COMPLETE });

/** The step that the customer has to do now. */
export const stepToDo = ({ states }: Progress): CheckoutStep =>
  workSteps.find((step) => states[step] !== COMPLETE) ?? CheckoutStep.REVIEW;

/** What a step is about has become known, without the customer. */
export const settled = (progress: Progress, step: WorkStep): Progress =>
  progress.opened.includes(step) ? progress : withStates(progress, { [step]: COMPLETE });

/** Opens a step as if it had never been complete: what comes after it is out of reach again. */
export const withoutStep = (progress: Progress, step: WorkStep): Progress => ({
  ...progress,
  states: { ...progress.states, [step]: EDIT },
  doneOnce: Math.min(progress.doneOnce, step - 1),
});

/** How a step shows itself: one that the customer hasn't reached yet is pending, whatever it knows already. */
export function determineStep({ states, doneOnce, opened }: Progress, step: CheckoutStep): CheckoutStepState {
  if (step === CheckoutStep.REVIEW) return workSteps.every((each) => states[each] === COMPLETE) ? COMPLETE : PENDING;
  const areEarlierDone = workSteps.slice(0, step - 1).every((each) => states[each] === COMPLETE);
  return areEarlierDone || doneOnce >= step || opened.includes(step) ? states[step] : PENDING;
}
