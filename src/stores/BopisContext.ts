import { useAuthContext } from '#/auth/session/AuthContext';
import { createHolder } from '#/core/holders/createHolder';
import { useFormContext } from '#/core/holders/forms';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { CART_ERROR_MODAL } from '#/shell/modals/formIds';
import { populateStoreDetails } from './pickupService';
import { useStoresContext } from './StoresContext';
import { initialBopisStore, type StoreDetails } from './storeDetails';

/** The store where the customer picks up, all items in the same one. */
export type BopisContextValue = {
  bopisStore: StoreDetails;
  /** Makes it the favourite store, too. False when the cart's error modal has something to say about it. */
  setBopisStoreAction(store: StoreDetails): Promise<boolean>;
  clearBopisStore(): void;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    bopis: BopisContextValue;
  }
}

const NO_PICKUP_HERE = 'The store id provided is invalid or not eligible for BOPIS, kindly provide a valid store id.';

export const { Provider: BopisContextProvider, useHolder: useBopisContext } = createHolder('bopis', (set) => ({
  bopisStore: initialBopisStore,

  async setBopisStoreAction(store) {
    // At once: the gateway may have other calls to answer first.
    set({ bopisStore: store });
    const { atgProfile, setAtgProfile } = useAuthContext.getState();
    if (atgProfile) setAtgProfile({ ...atgProfile, favoriteStoreId: store.id });
    useStoresContext.getState().setFavoriteStore(store);

    const { ok, data } = await populateStoreDetails(store.id).catch(getStandardFailureAPIResponse);
    const message = data?.response?.message;
    if (!atgProfile || ok || !message) return true;
    const { setformErrorMessagesAction: say } = useFormContext.getState();
    const isKnown = message === NO_PICKUP_HERE;
    say(CART_ERROR_MODAL, 'body', isKnown ? "We're sorry for the inconvenience. Please try again later." : message);
    say(CART_ERROR_MODAL, 'title', isKnown ? 'Pick Up in Store is Currently Unavailable' : '');
    return false;
  },

  clearBopisStore: () => set({ bopisStore: initialBopisStore }),
}));
