import { useEffect } from 'react';
import { useCartContext } from '#/cart/CartContext';
import {
  addItemToSaveForLaterList,
  fetchSaveForLaterListId,
  moveSaveForLaterItemToCart,
  removeSaveForLaterItem,
} from '#/cart/calls/savedItemCalls';
import { settle, showRefusal } from '#/cart/cartError';
import { cartListsOf, getChildPdpFrom } from '#/cart/line/companions';
import { whileCustomerStays } from '#/core/customer';
import { createHolder } from '#/core/holders/createHolder';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { validateAPIResponse } from '#/core/validation/validateAPIResponse';
import { customerId, useCustomer } from '#/customer/customer';
import { showError } from '#/navigation/showError';
import { loadSavedItems, type SaveForLaterItem } from './savedItems';

/** What the customer set aside from the cart. Guests have nothing there. */
export type SaveForLaterContextValue = {
  saveForLaterList: SaveForLaterItem[];
  /** The list couldn't be loaded; what was there before still is. */
  hasFailed: boolean;
  /** What a guest wants to set aside. It happens when they have signed in, and this is empty again after that. */
  guestSaveForLaterItemEan: string;
  setGuestSaveForLaterItemEan(ean: string): void;

  getSaveForLaterListAction(): Promise<void>;
  /**
   * Takes lines out of the cart and into the list. What belongs to them, a protection plan or a free gift, leaves the cart.
   * False when they are still there.
   */
  addItemToSaveForLaterListAction(itemIds: string[], childId?: string): Promise<boolean>;
  /** Both tell over the screen why they failed. */
  moveSaveForLaterItemToCartAction(item: SaveForLaterItem): Promise<boolean>;
  removeSaveForLaterItemAction(id: string): Promise<boolean>;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    saveForLater: SaveForLaterContextValue;
  }
}

export const { Provider: SaveForLaterContextProvider, useHolder: useSaveForLaterContext } = createHolder(
  'saveForLater',
  (set, get) => ({
    saveForLaterList: [],
    hasFailed: false,
    guestSaveForLaterItemEan: '',
    setGuestSaveForLaterItemEan: (guestSaveForLaterItemEan) => set({ guestSaveForLaterItemEan }),

    async getSaveForLaterListAction() {
      if (!customerId()) return set({ saveForLaterList: [], hasFailed: false });
      const loading = loadSavedItems().catch(() => null);
      const list = await whileCustomerStays<SaveForLaterItem[] | null | undefined>(loading, () => undefined);
      if (list) set({ saveForLaterList: list, hasFailed: false });
      else if (list === null) set({ hasFailed: true });
    },

    async addItemToSaveForLaterListAction(itemIds, childId) {
      const profileId = customerId();
      if (!profileId) return false;
      const { data } = await fetchSaveForLaterListId(profileId).catch(getStandardFailureAPIResponse);
      const listId = data?.wishlistItems?.listId ?? '';
      const reply = await settle(addItemToSaveForLaterList({ itemList: itemIds, listId }));
      const { success } = validateAPIResponse({ response: reply });
      if (!success && reply.data?.formError) showError('cart', { body: 'Please try again later' });
      const cart = useCartContext.getState();
      // Each loads the cart anew.
      if (success && childId) await cart.hardRemoveItemAction(childId);
      else await cart.refreshCart({ isQuiet: !success });
      await get().getSaveForLaterListAction();
      return success;
    },

    async moveSaveForLaterItemToCartAction({ id, ean, productId }) {
      const reply = await settle(moveSaveForLaterItemToCart({ itemIds: id, catalogRefIds: ean, productId }));
      const judged = validateAPIResponse({ response: reply });
      if (!judged.success) showRefusal(reply, judged);
      await useCartContext.getState().refreshCart({ isQuiet: !judged.success });
      await get().getSaveForLaterListAction();
      return judged.success;
    },

    async removeSaveForLaterItemAction(itemId) {
      const reply = await settle(removeSaveForLaterItem({ itemId }));
      const judged = validateAPIResponse({ response: reply });
      if (!judged.success) showRefusal(reply, judged);
      await get().getSaveForLaterListAction();
      return judged.success;
    },
  }),
  { useEffects: useGuestWish },
);

/** Does what somebody wanted as a guest. Signing in has given the lines new ids; the product's number is the same. */
function useGuestWish() {
  const userId = useCustomer(({ atgProfile }) => atgProfile?.atgUserId);
  useEffect(() => {
    if (userId) saveGuestItem();
  }, [userId]);
}

async function saveGuestItem() {
  const { guestSaveForLaterItemEan: ean, setGuestSaveForLaterItemEan, ...list } = useSaveForLaterContext.getState();
  if (!ean) return;
  await useCartContext.getState().refreshCart({ isQuiet: true });
  const { items } = useCartContext.getState().cartData;
  const item = items.find((each) => each.ean === ean);
  const child = item && getChildPdpFrom(item, cartListsOf(items).shippedItems);
  if (item) await list.addItemToSaveForLaterListAction([item.id], child?.id);
  setGuestSaveForLaterItemEan('');
}
