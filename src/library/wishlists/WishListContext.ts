import { useEffect } from 'react';
import type { Awaiter } from '#/core/gateway/awaiter';
import { createHolder } from '#/core/holders/createHolder';
import { useFormContext } from '#/core/holders/forms';
import { TRY_AGAIN_LATER } from '#/core/validation/constant';
import { customerId, useCustomer } from '#/customer/customer';
import {
  addItemToWishList,
  CREATED_LIST_EXISTS,
  checkIfEanExistsInWishlists,
  createWishList,
  fetchWishLists,
  normalizeWishListsData,
  removeItemFromWishList,
  type WishList,
} from './wishListCalls';

type ProductInList = { id: string; ean: string };

/** The customer's wish lists. Guests have none: for them every operation fails without asking anybody. */
type WishListContextValue = {
  /** By id; absent until they have been loaded. */
  wishList?: ReadonlyMap<string, WishList>;
  /** They couldn't be loaded the last time. */
  hasFailed: boolean;
  getWishLists(awaitedBy?: Awaiter): Promise<void>;
  /** The reason of a failure stands under the field of the name. */
  createList(list: { name: string }): Promise<boolean>;
  addToWishList(product: ProductInList): Promise<boolean>;
  removeFromWishList(product: ProductInList): Promise<boolean>;
  /** The ids of the lists that hold a product. */
  checkWishlistsIfEanExists(ean: string): Promise<string[]>;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    wishLists: WishListContextValue;
  }
}

/** The gateway refuses to add what the list holds already. */
const IS_IN_LIST = 'QF609';

export const { Provider: WishListContextProvider, useHolder: useWishListContext } = createHolder(
  'wishLists',
  (set, get) => ({
    hasFailed: false,

    async getWishLists(awaitedBy) {
      const uid = customerId();
      if (!uid) return;
      const { ok, data } = await fetchWishLists({ uid }, awaitedBy);
      if (customerId() !== uid) return;
      set({ hasFailed: !ok, ...(ok && { wishList: normalizeWishListsData(data?.response?.wishLists) }) });
    },

    async createList({ name }) {
      const uid = customerId();
      if (!uid) return false;
      const { ok, data } = await createWishList({ uid, name });
      if (ok) {
        get().getWishLists();
        return true;
      }
      const reason = data?.response?.message || TRY_AGAIN_LATER;
      useFormContext.getState().setformErrorMessagesAction(CREATED_LIST_EXISTS, 'newListName', reason);
      return false;
    },

    async addToWishList({ id, ean }) {
      const uid = customerId();
      if (!uid) return false;
      const { ok, data } = await addItemToWishList({ uid, id, ean });
      return ok || data?.response?.code === IS_IN_LIST;
    },

    async removeFromWishList({ id, ean }) {
      const uid = customerId();
      if (!uid) return false;
      // The entries may have changed since the lists were loaded.
      const { data } = await fetchWishLists({ uid, id });
      const list = normalizeWishListsData(data?.response?.wishLists).get(id);
      const itemId = list?.items.find((item) => item.ean === ean)?.id;
      return (await removeItemFromWishList({ uid, id, itemId })).ok;
    },

    async checkWishlistsIfEanExists(ean) {
      const uid = customerId();
      if (!uid) return [];
      const { ok, data } = await checkIfEanExistsInWishlists(uid, ean);
      return (ok && data?.response?.wishListIds) || [];
    },
  }),
  { useEffects: useWishListEffects },
);

/** Nobody sees the lists of whoever was signed in before. */
function useWishListEffects() {
  const atgUserId = useCustomer(({ atgProfile }) => atgProfile?.atgUserId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each customer
  useEffect(() => useWishListContext.setState({ wishList: undefined }), [atgUserId]);
}
