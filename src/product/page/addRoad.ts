/*
 * Takes a product from the tap on a button into the cart, with its protection plan if there is
 * one. `showWarrantyModal` either opens the plan sheet or goes on to `addToCart`, which picks one
 * of three roads in `roadOf`: a marketplace seller's offer, store pickup, or home delivery. The
 * road names its progress flag, its call and what it reports, so the steps around them are the
 * same for all. The plan follows in a second call, because it hangs on the cart line that the
 * first one creates. Gift cards turn off at the start to `addGiftCardToOrder`.
 */
import { sendPlan } from '#/cart/adding/sendPlan';
import { sendToCart } from '#/cart/adding/sendToCart';
import { useCartContext } from '#/cart/CartContext';
import { addItemAsBopis, addItemToCart, addMarketPlaceItemToCart } from '#/cart/calls/cartCalls';
import { DELIVERY_OPTIONS } from '#/cart/delivery/deliveryOptions';
import { preparePickup } from '#/cart/delivery/pickupStore';
import type { BookModel } from '#/catalog/bookModel';
import { isGiftCardType } from '#/catalog/vocabulary';
import { addEvent } from '#/core/analytics/addEvent';
import { LL_ADD_TO_CART } from '#/core/analytics/events';
import { problemOf } from '#/core/change';
import { showError } from '#/navigation/showError';
import { crashReporter } from '#/platform/crashReporter';
import { vibrateOnce } from '#/platform/vibration';
import type { ProtectionPlan } from '#/product/records';
import { showAddedToCartToast, showSimpleToastMessage, type ToastHandle } from '#/ui/toasts/toasts';
import { chosenPlanOf, isPrintMagazineSubscription, offerOf } from './derived';
import type { PagePart, ProductPageState } from './productPage';

export type AddRoad = {
  selectedDeliveryOption?: DELIVERY_OPTIONS;
  /** An add is under way, to be sent home or to be picked up. */
  addToCartProgress: boolean;
  addToCartPickupProgress: boolean;
  /** May be left from another format: `chosenPlanOf` tells whether it still counts. */
  selectedProtectionPlan?: ProtectionPlan;
  /** The customer has picked the plan; otherwise the plan sheet has only proposed it. */
  isPlanConfirmed: boolean;
  isPlanSheetOpen: boolean;
  onSelectOption(option: DELIVERY_OPTIONS): void;
  setSelectedProtectionPlan(plan?: ProtectionPlan, isConfirmed?: boolean): void;
  /** Adds the product with its protection plan, after offering one where none is picked. */
  showWarrantyModal(option?: DELIVERY_OPTIONS): void;
  closeWarrantyModal(): void;
  addToCart(option?: DELIVERY_OPTIONS, withPlan?: boolean): Promise<void>;
  onItemAlreadyInCart(): void;
};

/**
 * Shared by both toasts here, so that they appear at the same height.
 */
const TOAST_OFFSET = 64;

export const addRoad: PagePart<AddRoad> = (set, get) => ({
  addToCartProgress: false,
  addToCartPickupProgress: false,
  isPlanConfirmed: false,
  isPlanSheetOpen: false,

  onSelectOption: (selectedDeliveryOption) => set({ selectedDeliveryOption }),
  // A plan passed alone counts as the customer's choice. Whoever merely proposes one must pass
  // false, or the sheet would be skipped the next time.
  setSelectedProtectionPlan: (selectedProtectionPlan, isPlanConfirmed = true) =>
    set({ selectedProtectionPlan, isPlanConfirmed }),

  showWarrantyModal(option) {
    const { protectionPlans, isPlanConfirmed, selectedDeliveryOption, isInFront } = get();
    // Confirmation alone isn't enough: a plan confirmed for one format may no longer count for the
    // next. `chosenPlanOf` is then undefined and the sheet opens again.
    const isPlanPicked = isPlanConfirmed && chosenPlanOf(get()) !== undefined;
    // Nothing is added on this path. With the page in front the sheet opens and its own button
    // calls `addToCart`; with the page covered the sheet stays shut.
    if (protectionPlans.length > 0 && !isPlanPicked) return set({ isPlanSheetOpen: isInFront });
    // The option of this tap goes first, then the one selected earlier, then home delivery.
    get().addToCart(option ?? selectedDeliveryOption ?? DELIVERY_OPTIONS.ONLINE, true);
  },
  closeWarrantyModal: () => set({ isPlanSheetOpen: false }),

  async addToCart(option, withPlan = false) {
    if (isGiftCardType(get().product?.skuType)) return get().addGiftCardToOrder();
    // Going on with the plan settles the question, so a later tap doesn't open the sheet while
    // that plan still counts.
    if (withPlan) set({ isPlanConfirmed: true });
    // Ean, plan and road are all read before the first await. If the customer changes the format
    // meanwhile, the product sent is still the one that was tapped.
    const { ean, toast } = get();
    const plan = withPlan ? chosenPlanOf(get()) : undefined;
    const { progress, prepare, send, report } = roadOf(get(), option);

    // The flag's name comes from the road, so only the button concerned shows progress. The pickup
    // sheet closes in the same update.
    set({ [progress]: true, shouldOpenModal: false });
    try {
      // When the preparation ends in false, nothing is sent. The `finally` below still lowers the
      // flag, and the return skips the celebration.
      if (prepare && !(await prepare())) return;
      const outcome = await sendToCart(ean, send);
      if (!outcome.isAdded) return;
      report?.();
      // Needs the line id from the answer. A plan that fails shows its own error, yet the
      // celebration follows, since the product itself is in the cart.
      if (plan) await addPlan(plan, outcome.lineId);
    } finally {
      set({ [progress]: false });
    }
    // Reached only after a successful add: every other way out has returned or thrown by now. The
    // flag is already down, so the button doesn't wait for the cart to refresh.
    await celebrateAdd(toast);
  },

  onItemAlreadyInCart: () =>
    showSimpleToastMessage('This Item is already in your bag, please proceed to checkout', get().toast, TOAST_OFFSET),
});

type Road = {
  progress: 'addToCartProgress' | 'addToCartPickupProgress';
  /** False when it can't be sent. */
  prepare?(): Promise<boolean>;
  send(): ReturnType<typeof addItemToCart>;
  report?(): void;
};

/** Which way the product goes into the cart. What others sell is always sent home. */
function roadOf(state: ProductPageState, option?: DELIVERY_OPTIONS): Road {
  const { ean, product } = state;
  const offer = offerOf(state);
  // For the ean 123 the product id becomes "prd123".
  const item = { catalogRefIds: ean, quantity: 1, productId: `prd${ean}` };

  // Tested before pickup, so with an offer from another seller the `option` has no say.
  if (product?.isOutSourceEan && offer) {
    const { outsourceNewEan, outsourceUsedEan } = product.outSourceEanDetails ?? {};
    const { catalogRefIds, productId } = item;
    // Only the exact format 'BUY USED' takes the used ean, any other the new one. Either may be
    // undefined when the product has no outsource details.
    const sellersEan = offer.format === 'BUY USED' ? outsourceUsedEan : outsourceNewEan;
    return {
      progress: 'addToCartProgress',
      send: () => addMarketPlaceItemToCart({ catalogRefIds, productId, ean: sellersEan }),
      report: () =>
        addEvent(LL_ADD_TO_CART, addedProduct(product, Boolean(product.rewardMessage1 && product.rewardMessage2))),
    };
  }

  if (option === DELIVERY_OPTIONS.BOPIS) {
    return {
      progress: 'addToCartPickupProgress',
      prepare: preparePickup,
      // Called only after `preparePickup` has answered true.
      send: () => addItemAsBopis({ ...item, listPrice: 0, webPrice: 0, skuType: product?.skuType ?? '' }),
    };
  }

  return {
    progress: 'addToCartProgress',
    send: () => addItemToCart(item, isPrintMagazineSubscription(state)),
    report() {
      // The product may not have loaded yet. The add needs just the ean and goes through, but
      // there is nothing to describe in an event.
      if (!product) return;
      const attributes = addedProduct(product, product.rewardsEligible);
      addEvent(LL_ADD_TO_CART, attributes);
      crashReporter.event('ADD_TO_CART', attributes);
    },
  };
}

const yesOrNo = (isTrue: unknown) => (isTrue ? 'Yes' : 'No');

/**
 * One shape for the marketplace and the home delivery events. They differ in how rewards are
 * judged: the first needs both reward messages, the second takes `rewardsEligible`.
 */
const addedProduct = (product: BookModel, hasRewards?: boolean) => ({
  productFormat: product.parentFormat,
  productTitle: product.name,
  productId: product.ean,
  price: product.listPrice,
  qty: 1,
  premiumEligible: yesOrNo(product.memberPromoMessage1),
  rewardsEligible: yesOrNo(hasRewards),
});

/** Puts the plan to the line that the product has just got. The product stays in the cart without it, too. */
async function addPlan(plan: ProtectionPlan, lineId?: string) {
  // A `planTerm` of 2 gives "2-Year Protection Plan".
  const name = `${plan.planTerm}-Year Protection Plan`;
  const failure = `The ${name} could not be added to your cart.`;
  // Without a line there is nothing to attach the plan to, so the customer is told and no call is
  // made.
  if (!lineId) return showError('product', { body: failure });
  const outcome = await sendPlan(lineId, plan.ean);
  const problem = problemOf(outcome, failure);
  // An outcome that is neither done nor a problem passes without a word.
  if (outcome.kind === 'done') vibrateOnce();
  else if (problem) showError('product', { body: problem });
}

/** Ends when the cart holds what the gateway has. */
export async function celebrateAdd(toast: ToastHandle | null) {
  // The toast and the vibration come before the refresh, so the customer needn't wait for the
  // network to learn of the success.
  showAddedToCartToast(toast, TOAST_OFFSET);
  vibrateOnce();
  await useCartContext.getState().refreshCartWithNewPrice();
}
