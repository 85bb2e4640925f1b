import { createContext, useContext } from 'react';
import { createStore, type StoreApi, useStore } from 'zustand';
import type { AddressForm, SavedAddress } from '#/addresses/addressCalls';
import { CheckoutStepState } from '../steps';
import { beginProgress, type Progress, type WorkStep, withState } from './progress';

/** What one visit to checkout knows, beside the order itself. Every visit begins anew. */
export type CheckoutVisitState = {
  /** The customer hasn't left checkout yet. */
  isOpen: boolean;
  progress: Progress;
  setStepState(step: WorkStep, state: CheckoutStepState): void;
  /** Completes a step at the customer's wish. */
  goOnFrom(step: WorkStep): void;
  /** The customer has just done so. */
  hasGoneOn: boolean;
  /** So many changes of the order are under way that nobody has pressed a button for. It may cost something else then. */
  changesUnderWay: number;
  during<Result>(change: Promise<Result>): Promise<Result>;

  /** Where the customer wants the order to go. */
  address?: SavedAddress;
  /** What the customer has just entered, until it turns up in the address book. */
  entered?: { address: AddressForm; makeDefault?: boolean };
  /** The gateway has been asked to send the order there. */
  addressAskedFor?: SavedAddress;
  /** It didn't say yes the last time. After a lost reply the order may go there all the same. */
  isAddressDoubtful: boolean;
  /** The gateway has told where the order goes. */
  isShippingInfoAvailable: boolean;
  /** The customer's address book is being loaded, or could not be. */
  addressBook: 'loading' | 'loaded' | 'failed';

  /** The customer asks for marketing e-mails. */
  isOptedIn: boolean;
  /** The customer wants to join the rewards programme with this order, and then: they have. */
  joinsRewards: boolean;
  hasJoinedRewards: boolean;

  /** What the order cost when the customer pressed the button that places it. */
  agreedTotal?: number;
  /** What the customer has typed of their card's security code; it is asked for while `isCvvAsked`. */
  cvv: string;
  isCvvAsked: boolean;
  /** Why the order wasn't placed. */
  orderError: string;
  /** So many times the bank has refused the order. */
  refusals: number;
};

export type CheckoutVisit = StoreApi<CheckoutVisitState>;

export const createCheckoutVisit = (isPickupOnly: boolean): CheckoutVisit =>
  createStore<CheckoutVisitState>()((set) => ({
    isOpen: true,
    progress: beginProgress(isPickupOnly),
    setStepState: (step, state) => set(({ progress }) => ({ progress: withState(progress, step, state) })),
    goOnFrom: (step) =>
      set(({ progress }) => ({ progress: withState(progress, step, CheckoutStepState.COMPLETE), hasGoneOn: true })),
    hasGoneOn: false,
    changesUnderWay: 0,
    during(change) {
      set(({ changesUnderWay }) => ({ changesUnderWay: changesUnderWay + 1 }));
      return change.finally(() => set(({ changesUnderWay }) => ({ changesUnderWay: changesUnderWay - 1 })));
    },
    isAddressDoubtful: false,
    isShippingInfoAvailable: false,
    addressBook: 'loading',
    isOptedIn: false,
    joinsRewards: false,
    hasJoinedRewards: false,
    cvv: '',
    isCvvAsked: false,
    orderError: '',
    refusals: 0,
  }));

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
