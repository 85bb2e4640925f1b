import { isStoreChosen, type StoreDetails } from '#/stores/storeDetails';

/** Whether somebody has answered: not yet, not to be had, or yes. */
export type Answer = 'awaited' | 'missing' | 'given';

/** How the customer's store stands to a product. */
export type PickupFacts = {
  bopisStore?: Pick<StoreDetails, 'id' | 'name'>;
  /** Without one, the rest isn't known. */
  pickupAnswer: Answer;
  /** Stores hand out orders at all. */
  isGlobalBopisEligible: boolean;
  /** They hand out this product. */
  isBopisEligible: boolean;
  /** The store has it. */
  isBopisAvailable: boolean;
};

/** Whether the product may be picked up; without a store, whether that is possible anywhere. */
export const canBePickedUp = ({ bopisStore, ...facts }: PickupFacts) =>
  facts.isGlobalBopisEligible && facts.isBopisEligible && (facts.isBopisAvailable || !isStoreChosen(bopisStore));

/** Whether there is a yes or a no: no store, or one that hasn't answered, is neither. */
export const isPickupKnown = ({ bopisStore, pickupAnswer }: PickupFacts) =>
  isStoreChosen(bopisStore) && pickupAnswer === 'given';

/** What to tell about the store, whose name stands between `before` and `after`. */
export function pickupHeading({ bopisStore, ...facts }: PickupFacts): {
  before: string;
  name?: string;
  after?: string;
} {
  const name = bopisStore?.name;
  if (!name) return { before: 'Your local store may have stock of this item.' };
  if (facts.pickupAnswer === 'awaited') return { before: 'Checking the stock at ', name, after: '…' };
  if (facts.pickupAnswer === 'missing') return { before: 'The stock at ', name, after: " can't be checked right now." };
  if (!facts.isGlobalBopisEligible) {
    return {
      before: 'Pick up in Store is currently unavailable, but this item may be available for in-store purchase.',
    };
  }
  if (!facts.isBopisAvailable) {
    return { before: 'Unavailable at ', name, after: '. May be available for in-store purchase at other stores.' };
  }
  if (facts.isBopisEligible) return { before: 'Get it at ', name };
  return { before: 'Not available for Store Pickup. May be available for in-store purchase at ', name, after: '.' };
}

export function pickupButtonLabel(facts: PickupFacts) {
  if (facts.pickupAnswer === 'given' && !facts.isGlobalBopisEligible) return 'UNAVAILABLE FOR PICKUP';
  return isStoreChosen(facts.bopisStore) && canBePickedUp(facts) ? 'PICK UP IN STORE' : 'FIND IN STORES';
}
