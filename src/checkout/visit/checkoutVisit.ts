import { createContext, useContext } from 'react';
import { createStore, type StoreApi, useStore } from 'zustand';
import type { AddressRecord, SavedAddress } from '#/addresses/addressCalls';
import type { Awaiter } from '#/core/gateway/awaiter';
import type { ProvidedSpeeds } from '../delivery/speeds';
import type { Agreement } from '../order/agreement';
import { useOrderAttempt } from '../order/attempt';
import { CHANGING } from '../order/orderProblem';
import { CheckoutStep, CheckoutStepState } from '../steps';
import {
  beginProgress,
  determineStep,
  finished,
  opened,
  type Progress,
  settled,
  stepToDo,
  type WorkStep,
} from './progress';

/** What one visit to checkout knows, beside the order itself. Every visit begins anew. */
type CheckoutVisitState = {
  /** The customer is at checkout, and not at a screen above it or in another tab. */
  isInFront: boolean;
  progress: Progress;
  /**
   * The customer opens a step: only they close it again. What they have just agreed to is not ordered then; once it has been
   * sent, no step opens any more.
   */
  open(step: WorkStep): void;
  /** The customer does something in a step that is open. From then on it is as if they had opened it. */
  workIn(step: WorkStep): void;
  /** Gives what tells later on whether the customer has done nothing more in a step. */
  watch(step: WorkStep): () => boolean;
  /** The customer has done what a step asks of them. */
  finish(step: WorkStep): void;
  /** What a step is about has become known. It stays open when the customer has opened it. */
  settle(step: WorkStep): void;
  /**
   * Finishes a step when `save` has worked, unless the customer has gone on working there meanwhile. Another one that they
   * have opened stays as they have left it.
   */
  goOnFrom(step: WorkStep, save: () => Promise<boolean>): Promise<void>;
  /** The customer has just completed the last step. */
  hasGoneOn: boolean;
  /**
   * What comes after the step that the customer has just completed, until they are led there. Nobody is led away from
   * another one that they have opened meanwhile.
   */
  next?: CheckoutStep;

  /** Where the customer wants the order to go. */
  address?: SavedAddress;
  /** What the customer has just entered, until it turns up in the address book. */
  entered?: EnteredAddress;
  /** The gateway has been asked to send the order there. */
  addressAskedFor?: SavedAddress;
  /** It didn't say yes the last time. After a lost reply the order may go there all the same. */
  isAddressDoubtful: boolean;
  /** The gateway has told where the order goes. */
  isShippingInfoAvailable: boolean;

  providedSpeeds: ProvidedSpeeds;

  /** The customer asks for marketing e-mails. */
  isOptedIn: boolean;
  /** The customer wants to join the rewards programme with this order, and then: they have. */
  joinsRewards: boolean;
  hasJoinedRewards: boolean;

  /** What the customer has typed of their card's security code. */
  cvv: string;
  /** The order that they agreed to before they were asked for it. */
  cvvAskedFor?: Agreement;
  /** Why the order wasn't placed. */
  orderError: string;
  /** So many times the bank has refused the order. */
  refusals: number;
};

export type EnteredAddress = {
  address: AddressRecord;
  makeDefault?: boolean;
  /** Whether the customer has waited for it, and hasn't begun to choose another one since. */
  isChosen: () => boolean;
};

export type CheckoutVisit = StoreApi<CheckoutVisitState>;

export const createCheckoutVisit = (isPickupOnly: boolean): CheckoutVisit =>
  createStore<CheckoutVisitState>()((set, get) => {
    const move = (next: (progress: Progress, step: WorkStep) => Progress) => (step: WorkStep) =>
      set(({ progress }) => ({ progress: next(progress, step) }));
    /** How much the customer has done in each step. */
    const deeds: Partial<Record<WorkStep, number>> = {};
    return {
      isInFront: true,
      progress: beginProgress(isPickupOnly),
      open(step) {
        const { stage } = useOrderAttempt.getState();
        if (stage === 'sent') return;
        if (stage === 'preparing' || get().cvvAskedFor) set({ cvvAskedFor: undefined, orderError: CHANGING });
        if (stage) useOrderAttempt.setState({ stage: 'calledOff' });
        move(opened)(step);
      },
      workIn(step) {
        const { progress, open } = get();
        if (progress.states[step] !== CheckoutStepState.EDIT) return;
        deeds[step] = (deeds[step] ?? 0) + 1;
        if (!progress.opened.includes(step)) open(step);
      },
      watch(step) {
        const before = deeds[step];
        return () => deeds[step] === before;
      },
      finish(step) {
        move(finished)(step);
        set(({ progress }) => ({ next: progress.opened.length > 0 ? undefined : stepToDo(progress) }));
      },
      settle: move(settled),
      async goOnFrom(step, save) {
        const isLeftAlone = get().watch(step);
        if (!(await save()) || !isLeftAlone()) return;
        get().finish(step);
        set(({ progress }) => ({
          hasGoneOn: determineStep(progress, CheckoutStep.REVIEW) === CheckoutStepState.COMPLETE,
        }));
      },
      hasGoneOn: false,
      isAddressDoubtful: false,
      isShippingInfoAvailable: false,
      providedSpeeds: {},
      isOptedIn: false,
      joinsRewards: false,
      hasJoinedRewards: false,
      cvv: '',
      orderError: '',
      refusals: 0,
    };
  });

/** Who waits for what a step shows when it opens: nobody but the page, until the customer has opened it. */
export const awaitedInStep =
  ({ getState }: CheckoutVisit, step: WorkStep) =>
  (): Awaiter =>
    getState().progress.opened.includes(step) ? 'customer' : 'page';

const VisitContext = createContext<CheckoutVisit | null>(null);
export const CheckoutVisitProvider = VisitContext.Provider;

export function useCheckoutVisit(): CheckoutVisit {
  const visit = useContext(VisitContext);
  if (!visit) throw new Error('This belongs into checkout');
  return visit;
}

/** Reads from the visit what `select` picks, and redraws when that changes. */
export const useVisitState = <Selected>(select: (state: CheckoutVisitState) => Selected) =>
  useStore(useCheckoutVisit(), select);
