import { isStoreChosen, type StoreDetails } from '#/stores/storeDetails';

/** How the customer's store stands to a product. */
export type PickupFacts = {
  bopisStore?: Pick<StoreDetails, 'id' | 'name'>;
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

/** What to tell about the store, whose name stands between `before` and `after`. */
export function pickupHeading({ bopisStore, ...facts }: PickupFacts): {
  before: string;
  name?: string;
  after?: string;
} {
  const name = bopisStore?.name;
  if (!name) return { before: 'Your local store may have stock of this item.' };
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
  if (!facts.isGlobalBopisEligible) return 'UNAVAILABLE FOR PICKUP';
  return isStoreChosen(facts.bopisStore) && canBePickedUp(facts) ? 'PICK UP IN STORE' : 'FIND IN STORES';
}
