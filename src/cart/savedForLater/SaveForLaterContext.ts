import { useEffect } from 'react';
import { useCartContext } from '#/cart/CartContext';
import {
  addItemToSaveForLaterList,
  fetchSaveForLaterListId,
  moveSaveForLaterItemToCart,
  removeSaveForLaterItem,
} from '#/cart/calls/savedItemCalls';
import { cartListsOf, getChildPdpFrom } from '#/cart/line/companions';
import { titleOf } from '#/cart/line/title';
import { changeItems, noteAddition } from '#/cart/operations/acceptedChanges';
import { asOneChange, changeOrder } from '#/cart/operations/changeOrder';
import type { CartItemData } from '#/cart/order/cartData';
import { change, type Outcome } from '#/core/change';
import type { CommerceReply } from '#/core/gateway/commercePost';
import { createHolder } from '#/core/holders/createHolder';
import { type ApiResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { fieldOf, type Load, loadInto, notLoaded, outdate } from '#/core/load';
import { remember } from '#/core/remember';
import { customerId, useCustomer } from '#/customer/customer';
import { showError, showRefusal } from '#/navigation/showError';
import { fetchSavedRecords, loadSavedItems, type SaveForLaterItem } from './savedItems';

/** What the customer set aside from the cart. Guests have nothing there. */
type SaveForLaterContextValue = {
  saveForLaterList: Load<SaveForLaterItem[]>;
  /** What a guest wants to set aside. It happens when they have signed in, and this is empty again after that. */
  guestSaveForLaterItemEan: string;
  setGuestSaveForLaterItemEan(ean: string): void;

  getSaveForLaterListAction(): Promise<void>;
  /**
   * Takes lines out of the cart and into the list. What belongs to them, a protection plan or a free gift, leaves the cart.
   * Tells over the screen why not, but for a refusal without a reason.
   */
  addItemToSaveForLaterListAction(itemIds: string[], childId?: string): Promise<Outcome['kind']>;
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
  (set, get) => {
    const lists = remember(async (awaitedBy, profileId: string) => {
      await loadInto(fieldOf(get, set, 'saveForLaterList'), () => loadSavedItems(awaitedBy));
      listIds.prepare(profileId);
    });

    async function load(isChanged: boolean) {
      const profileId = customerId();
      if (!profileId) return set({ saveForLaterList: { data: [], status: 'loaded' } });
      if (!isChanged) return lists.get('page', profileId);
      outdate(fieldOf(get, set, 'saveForLaterList'));
      await lists.getAnew('customer', profileId);
    }

    return {
      saveForLaterList: notLoaded,
      guestSaveForLaterItemEan: '',
      setGuestSaveForLaterItemEan: (guestSaveForLaterItemEan) => set({ guestSaveForLaterItemEan }),

      // The cart shows the list in another place when it becomes empty, just when the list is loaded after the change.
      getSaveForLaterListAction: () => load(false),

      async addItemToSaveForLaterListAction(itemIds, childId) {
        const profileId = customerId();
        if (!profileId) return 'refused';
        const moving = setAside(profileId, itemIds);
        const tidying = asOneChange(
          moving.then((kind) => tidyCart(kind, itemIds, childId)),
          (kind) => kind === 'done',
        );
        await moving;
        await Promise.all([tidying, load(true)]);
        return moving;
      },

      async moveSaveForLaterItemToCartAction(item) {
        const isMoved = await asOneChange(moveToCart(item), Boolean);
        await load(true);
        return isMoved;
      },

      async removeSaveForLaterItemAction(itemId) {
        const isRemoved = await changeList(itemId, () => removeSaveForLaterItem({ itemId }));
        await load(true);
        return isRemoved;
      },
    };
  },
  { useEffects: useGuestWish },
);

/** The list in which the gateway keeps what a customer has set aside. */
const listIds = remember(
  async (awaitedBy, profileId: string) => {
    const { data } = await fetchSaveForLaterListId(profileId, awaitedBy).catch(getStandardFailureAPIResponse);
    return data?.wishlistItems?.listId ?? '';
  },
  { goodForMinutes: 60, isGood: (listId) => listId !== '' },
);

async function setAside(profileId: string, itemIds: string[]) {
  const listId = await listIds.get('customer', profileId);
  // They have left meanwhile.
  if (customerId() !== profileId) return 'dropped';
  const { kind } = await changeOrder(useCartContext, {
    send: () => addItemToSaveForLaterList({ itemList: itemIds, listId }),
    isMade: ({ cartData }) => !cartData.items.some(({ id }) => itemIds.includes(id)),
    onOutcome(outcome) {
      if (outcome.kind === 'unknown') showRefusal(outcome);
      else if (outcome.kind === 'refused' && outcome.data?.formError) {
        showError('cart', { body: 'Please try again later' });
      }
    },
    isShownLater: true,
  });
  // It may be another list by now.
  if (kind === 'refused') listIds.getAnew('nobody', profileId);
  return kind;
}

/** Takes out what belonged to the items that have left the cart, and shows it anew. */
async function tidyCart(kind: Outcome['kind'], itemIds: string[], childId?: string) {
  if (kind === 'dropped') return kind;
  const cart = useCartContext.getState();
  if (kind === 'done') changeItems(useCartContext, (items) => items.filter(({ id }) => !itemIds.includes(id)));
  const child = kind === 'done' && cart.cartData.items.find(({ id }) => id === childId);
  // Each loads the cart anew.
  if (child) await cart.hardRemoveItemAction(child.id, undefined, stillThere(child));
  else await cart.refreshCartWithNewPrice();
  return kind;
}

/** Nobody shall pay for a plan unawares whose product they have set aside. */
const stillThere = (plan: CartItemData) => ({
  body: `Your item is saved for later, but ${titleOf(plan)} may still be in your cart. Please have a look.`,
});

async function moveToCart({ id, ean, productId }: SaveForLaterItem) {
  const isMoved = await changeList(id, () =>
    moveSaveForLaterItemToCart({ itemIds: id, catalogRefIds: ean, productId }),
  );
  if (isMoved) noteAddition(useCartContext);
  await useCartContext.getState().refreshCartWithNewPrice();
  return isMoved;
}

/** Takes an item out of the list, and tells over the screen why that failed. When the reply gets lost, the list tells. */
async function changeList(id: string, send: () => Promise<ApiResponse<CommerceReply>>) {
  const outcome = await change(send, {
    hasHappened: async () => (await fetchSavedRecords())?.every((record) => record.id !== id),
  });
  showRefusal(outcome);
  return outcome.kind === 'done';
}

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
