import { change, problemOf } from '#/core/change';
import { useApi } from '#/core/holders/api';
import { RequestStatus } from '#/core/store/requestStatus';
import { atgGwSetFavoriteStore } from '#/customer/account/accountCalls';
import { refreshProfile } from '#/customer/account/accountRefresh';
import { useCustomer } from '#/customer/customer';
import type { Part } from './part';
import type { StoreDetails } from './storeDetails';
import type { StoreRecords } from './storeRecords';

export type OwnStore = {
  /** The customer's own store: what their account says, or else what they have chosen, or what lies nearby. */
  favoriteStore?: StoreDetails;
  /** The store that they have chosen themselves since the app was started. */
  chosenStoreId?: string;
  /** Where they want everything picked up, while the order still moves there. */
  movingTo?: StoreDetails;
  /**
   * Makes a store the customer's own. What lies in the cart for pickup stays where it is. Gives what to tell them when their
   * account doesn't remember it: then the former one is back.
   */
  setFavoriteStore(store: StoreDetails): Promise<string | undefined>;
  /** Sees to it that the store which the account names is there. A guest has no account. */
  getFavoriteStore(): Promise<void>;
};

const NOT_SAVED = 'This store could not be set as your favourite right now. Please try again later';

const account = () => useCustomer.getState().atgProfile;

/** Whether some store is becoming the customer's own, wherever they have chosen it. */
export const isStoreBeingSet = ({ apiState } = useApi.getState()) =>
  apiState.setStore.requestStatus === RequestStatus.FETCHING;

/** Has the account on the phone say what the gateway is about to learn, or has learned. */
export function nameInAccount(favoriteStoreId?: string) {
  const atgProfile = account();
  if (!atgProfile || atgProfile.favoriteStoreId === favoriteStoreId) return;
  useCustomer.setState({ atgProfile: { ...atgProfile, favoriteStoreId } });
}

export const ownStore: Part<OwnStore, StoreRecords> = (set, get) => ({
  async setFavoriteStore(store) {
    const { favoriteStore: former } = get();
    const { atgUserId, favoriteStoreId: formerId } = account() ?? {};
    set({ favoriteStore: store, chosenStoreId: store.id });
    if (!atgUserId || formerId === store.id) return;

    const api = useApi.getState();
    api.fetching('setStore');
    nameInAccount(store.id);
    const outcome = await change(() => atgGwSetFavoriteStore({ storeId: store.id, atgUserId }), {
      hasHappened: async () => {
        const profile = await refreshProfile('customer');
        return profile ? profile.favoriteStoreId === store.id : undefined;
      },
    });
    // The customer has left, or has chosen another one meanwhile.
    if (outcome.kind === 'dropped' || get().favoriteStore !== store) return;
    const problem = problemOf(outcome, NOT_SAVED);
    if (problem) set({ favoriteStore: former });
    // An account that was loaded meanwhile still named the former one.
    nameInAccount(problem ? formerId : store.id);
    api[problem ? 'failed' : 'success']('setStore', problem);
    return problem;
  },

  async getFavoriteStore() {
    const isWanted = (storeId?: string) =>
      storeId && storeId === account()?.favoriteStoreId && storeId !== get().favoriteStore?.id && !isStoreBeingSet();
    const storeId = account()?.favoriteStoreId;
    if (!storeId || !isWanted(storeId)) return;
    // Nobody who signs in keeps the store that they had as a guest, if their account has one.
    set({ favoriteStore: undefined });
    await get().fetchStoreDetailsAction(storeId);
    const store = get().stores[storeId]?.data;
    if (store && isWanted(storeId)) set({ favoriteStore: store });
  },
});
