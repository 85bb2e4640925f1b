import { useCartContext } from '#/cart/CartContext';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { showError } from '#/navigation/showError';
import { DELIVERY_OPTIONS } from '#/product/constants';
import { useBopisContext } from '#/stores/BopisContext';
import { bopisInventoryLookupInStore } from '#/stores/pickupService';
import { useStoresContext } from '#/stores/StoresContext';
import { isStoreChosen, type StoreDetails } from '#/stores/storeDetails';
import { noConfiguration, type PageConfiguration } from './configuration';
import { ropisEnabled, statusOf } from './derived';
import { pickupStore } from './pickupStore';
import type { PagePart } from './productPage';

export type Pickup = {
  configuration: PageConfiguration;
  /** The pickup store has the product, and may hand it out. */
  isBopisAvailable: boolean;
  isBopisEligible: boolean;
  /** Another product has been picked, and the store hasn't said yet whether it has that one. */
  isStockAwaited: boolean;
  /** The sheet in which the customer picks up or reserves. */
  shouldOpenModal: boolean;
  /** Another store would hold for everything in the cart: the customer is asked first. */
  isStoreChangeAsked: boolean;
  lookUpStoreInventory(): Promise<void>;
  handlePickupButtonPress(): Promise<void>;
  /** Leads to the choice of a store. */
  handleOnPressCheckAvailibility(): void;
  onChangeStore(): void;
  closePickup(): void;
};

/** What is known about the stock of a product that has just been picked. */
export const unknownStock = () => ({
  isBopisAvailable: false,
  isBopisEligible: false,
  isStockAwaited: isStoreChosen(pickupStore()),
});

export const pickup: PagePart<Pickup> = (set, get) => {
  /** Which product in which store the stock speaks of. */
  let answered = '';

  return {
    configuration: noConfiguration,
    isBopisAvailable: false,
    isBopisEligible: false,
    isStockAwaited: false,
    shouldOpenModal: false,
    isStoreChangeAsked: false,

    async lookUpStoreInventory() {
      const { ean } = get();
      const store = pickupStore();
      const reply = await bopisInventoryLookupInStore(store.id, ean).catch(getStandardFailureAPIResponse);
      if (get().ean !== ean || pickupStore().id !== store.id) return;

      set({ isStockAwaited: false });
      const asked = `${ean} in ${store.id}`;
      const item = reply.ok && isStoreChosen(store) ? reply.data?.item : undefined;
      // A store that doesn't answer leaves only what it has said before about this very product.
      if (!item && answered === asked) return;
      answered = asked;
      set({ isBopisAvailable: item?.available === 1, isBopisEligible: item?.eligible === 1 });
    },

    async handlePickupButtonPress() {
      if (get().isStockAwaited) {
        const { ean } = get();
        set({ addToCartPickupProgress: true });
        await get().lookUpStoreInventory();
        set({ addToCartPickupProgress: false });
        if (get().ean !== ean) return;
      }
      const { isBopisAvailable, isBopisEligible, configuration, protectionPlans } = get();
      if (isStoreChosen(pickupStore()) && ropisEnabled(get())) return set({ shouldOpenModal: true });
      const canPickUp = configuration.isBopisActive && isBopisAvailable && isBopisEligible;
      if (!canPickUp) return get().handleOnPressCheckAvailibility();

      get().onSelectOption(DELIVERY_OPTIONS.BOPIS);
      if (protectionPlans.length > 0) get().showWarrantyModal(DELIVERY_OPTIONS.BOPIS);
      else get().addToCart(DELIVERY_OPTIONS.BOPIS);
    },

    handleOnPressCheckAvailibility() {
      const hasPickupItems = useCartContext.getState().cartData.items.some(({ shipItem }) => !shipItem);
      if (hasPickupItems) set({ isStoreChangeAsked: true });
      else get().onChangeStore();
    },

    onChangeStore: () =>
      navigate(Routes.PDP__SELECT_STORE, {
        isForPdp: true,
        ean: get().ean,
        availabilityStatus: statusOf(get()),
        changeStoreCallback: handleChangeStore,
      }),

    closePickup: () => set({ shouldOpenModal: false, isStoreChangeAsked: false }),
  };
};

/** The store becomes the favourite and the one for pickup; every open page follows. */
export async function handleChangeStore(store: StoreDetails) {
  useStoresContext.getState().setFavoriteStore(store);
  const isTaken = await useBopisContext.getState().setBopisStoreAction(store);
  if (!isTaken) showError('cart', useBopisContext.getState().storeRefusal);
}
