import { DELIVERY_OPTIONS } from '#/cart/delivery/deliveryOptions';
import { changePickupStore, doesPickupMove, isCartKnown, pickupStore } from '#/cart/delivery/pickupStore';
import type { Awaiter } from '#/core/gateway/awaiter';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { logDanger } from '#/core/log/console';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import type { Answer } from '#/product/rules/pickup';
import { bopisInventoryLookupInStore } from '#/stores/pickupService';
import { isStoreChosen } from '#/stores/storeDetails';
import { fetchConfiguration, noConfiguration, type PageConfiguration } from './configuration';
import { pickupAnswerOf, ropisEnabled, statusOf, titleOf } from './derived';
import { locateNearestStore } from './ownStore';
import type { PagePart } from './productPage';

export type Pickup = {
  configuration: PageConfiguration;
  /** There is a pickup store, or one may still be found. */
  mayHaveStore: boolean;
  /** The pickup store has the product, and may hand it out. */
  isBopisAvailable: boolean;
  isBopisEligible: boolean;
  /** Without one from the store, the two above aren't known. */
  stockAnswer: Answer;
  /** The sheet in which the customer picks up or reserves. */
  shouldOpenModal: boolean;
  /** Another store would hold for everything in the cart: the customer is asked first. */
  isStoreChangeAsked: boolean;
  /** Sees to it that the page has a configuration. */
  loadConfiguration(awaitedBy?: Awaiter): Promise<void>;
  findStore(): Promise<void>;
  lookUpStoreInventory(): Promise<void>;
  handlePickupButtonPress(): Promise<void>;
  /** Leads to the choice of a store. */
  handleOnPressCheckAvailibility(): Promise<void>;
  onChangeStore(): void;
  closePickup(): void;
};

/** What is known about the stock before the store has answered. */
export const unknownStock = { isBopisAvailable: false, isBopisEligible: false, stockAnswer: 'awaited' } as const;

export const pickup: PagePart<Pickup> = (set, get) => {
  /** Which product in which store the stock speaks of. */
  let subject = '';

  return {
    configuration: noConfiguration,
    mayHaveStore: true,
    ...unknownStock,
    shouldOpenModal: false,
    isStoreChangeAsked: false,

    async loadConfiguration(awaitedBy) {
      if (get().configuration.answer !== 'given') set({ configuration: await fetchConfiguration(awaitedBy) });
    },

    async findStore() {
      const mayHaveStore = await locateNearestStore().catch((error) => {
        logDanger(`The nearest store can't be found: ${error}`);
        return false;
      });
      set({ mayHaveStore });
    },

    async lookUpStoreInventory() {
      const { ean, stockAnswer } = get();
      const store = pickupStore();
      const asked = `${ean} in ${store.id}`;
      // What the store has said about this very product holds until it says something else.
      if (stockAnswer !== 'given' || subject !== asked) set(unknownStock);
      subject = asked;
      if (!isStoreChosen(store)) return;

      const reply = await bopisInventoryLookupInStore(store.id, ean).catch(getStandardFailureAPIResponse);
      if (get().ean !== ean || pickupStore().id !== store.id) return;
      const item = reply.ok ? reply.data?.item : undefined;
      if (item) {
        set({ isBopisAvailable: item.available === 1, isBopisEligible: item.eligible === 1, stockAnswer: 'given' });
      } else if (get().stockAnswer !== 'given') set({ stockAnswer: 'missing' });
    },

    async handlePickupButtonPress() {
      const { ean } = get();
      const { id } = pickupStore();
      const isAnswered = !isStoreChosen(pickupStore()) || pickupAnswerOf(get()) === 'given';
      set({ addToCartPickupProgress: true });
      await Promise.all([
        isCartKnown(),
        ...(isAnswered ? [] : [get().loadConfiguration('customer'), get().lookUpStoreInventory()]),
      ]);
      set({ addToCartPickupProgress: false });
      // The page shows another product now, or the order has come with a store of its own.
      if (get().ean !== ean || pickupStore().id !== id) return;
      const { isBopisAvailable, isBopisEligible, configuration, protectionPlans, isInFront } = get();
      if (isStoreChosen(pickupStore()) && ropisEnabled(get())) return set({ shouldOpenModal: isInFront });
      const canPickUp = configuration.isBopisActive && isBopisAvailable && isBopisEligible;
      if (!canPickUp) return get().handleOnPressCheckAvailibility();

      get().onSelectOption(DELIVERY_OPTIONS.BOPIS);
      if (protectionPlans.length > 0) get().showWarrantyModal(DELIVERY_OPTIONS.BOPIS);
      else get().addToCart(DELIVERY_OPTIONS.BOPIS);
    },

    async handleOnPressCheckAvailibility() {
      const isStoreChangeAsked = await doesPickupMove();
      if (!get().isInFront) return;
      if (isStoreChangeAsked) set({ isStoreChangeAsked });
      else get().onChangeStore();
    },

    onChangeStore: () =>
      navigate(Routes.PDP__SELECT_STORE, {
        isForPdp: true,
        ean: get().ean,
        productName: titleOf(get())?.name,
        availabilityStatus: statusOf(get()),
        changeStoreCallback: (store) => changePickupStore(store),
      }),

    closePickup: () => set({ shouldOpenModal: false, isStoreChangeAsked: false }),
  };
};
