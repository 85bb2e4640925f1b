import { createHolder } from '#/core/holders/createHolder';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { useCustomer } from '#/customer/customer';
import type { ErrorTexts } from '#/navigation/showError';
import { populateStoreDetails } from './pickupService';
import { useStoresContext } from './StoresContext';
import { initialBopisStore, type StoreDetails } from './storeDetails';

/** The store where the customer picks up, all items in the same one. */
export type BopisContextValue = {
  bopisStore: StoreDetails;
  /** Why the gateway has refused the store that was chosen last: what the cart's error modal says. */
  storeRefusal?: ErrorTexts;
  /** Makes it the favourite store, too. False when the gateway refuses it. */
  setBopisStoreAction(store: StoreDetails): Promise<boolean>;
  clearBopisStore(): void;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    bopis: BopisContextValue;
  }
}

const NO_PICKUP_HERE = 'The store id provided is invalid or not eligible for BOPIS, kindly provide a valid store id.';

const pickupUnavailable: ErrorTexts = {
  title: 'Pick Up in Store is Currently Unavailable',
  body: "We're sorry for the inconvenience. Please try again later.",
};

export const { Provider: BopisContextProvider, useHolder: useBopisContext } = createHolder('bopis', (set, get) => ({
  bopisStore: initialBopisStore,

  async setBopisStoreAction(store) {
    // At once: the gateway may have other calls to answer first.
    set({ bopisStore: store, storeRefusal: undefined });
    makeFavorite(store);
    const { ok, data } = await populateStoreDetails(store.id).catch(getStandardFailureAPIResponse);
    const message = data?.response?.message;
    if (get().bopisStore !== store) return true;
    // An account that was loaded meanwhile still names the former one.
    const atgProfile = makeFavorite(store);
    if (!atgProfile || ok || !message) return true;
    set({ storeRefusal: message === NO_PICKUP_HERE ? pickupUnavailable : { body: message } });
    return false;
  },

  clearBopisStore: () => set({ bopisStore: initialBopisStore }),
}));

/** The account comes first: the favourite store would save what the account doesn't name yet. Guests have none. */
function makeFavorite(store: StoreDetails) {
  const { atgProfile } = useCustomer.getState();
  if (atgProfile && atgProfile.favoriteStoreId !== store.id) {
    useCustomer.setState({ atgProfile: { ...atgProfile, favoriteStoreId: store.id } });
  }
  const { favoriteStore, setFavoriteStore } = useStoresContext.getState();
  if (favoriteStore?.id !== store.id) setFavoriteStore(store);
  return atgProfile;
}
