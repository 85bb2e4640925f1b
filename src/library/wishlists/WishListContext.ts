import { change, NOT_ARRIVED, type Outcome } from '#/core/change';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import type { CommerceReply } from '#/core/gateway/commercePost';
import { createHolder } from '#/core/holders/createHolder';
import type { ApiResponse } from '#/core/http/apiResponse';
import { fieldOf, type Load, loadInto, notLoaded, outdate } from '#/core/load';
import { validateAPIResponse } from '#/core/validation/validateAPIResponse';
import { customerId } from '#/customer/customer';
import {
  addItemToWishList,
  checkIfEanExistsInWishlists,
  createWishList,
  deleteWishList,
  fetchWishLists,
  isWhole,
  removeItemFromWishList,
  updateWishList,
  type WishList,
  type WishListChange,
  type WishLists,
} from './wishListCalls';

/** The customer's wish lists. Guests have none: for them every operation fails without asking anybody. */
type WishListContextValue = {
  wishList: Load<WishLists>;
  /** The customer has the sheet open in which a product's lists are chosen. */
  isChoosing: boolean;
  getWishLists(awaitedBy?: AwaitedBy): Promise<void>;
  /** One list as it is now, its products in one of `wishListSorts` or in its own order. Null when it can't be had. */
  wishListSelector(list: { id: string; sortMethod?: string }, awaitedBy?: AwaitedBy): Promise<WishList | null>;
  /** The ids of the lists that hold a product. Null when nobody can tell. */
  checkWishlistsIfEanExists(ean: string, awaitedBy?: AwaitedBy): Promise<string[] | null>;

  createList(list: { name: string; isPublic?: boolean }): Promise<Outcome>;
  updateList(list: { id: string } & WishListChange): Promise<Outcome>;
  deleteList(list: { id: string }): Promise<Outcome>;
  /** `ean` may be several products. What the list holds already is added, too: `wasInList` tells. */
  addToWishList(product: { id: string; ean: string | readonly string[] }): Promise<Outcome<CommerceReply>>;
  removeFromWishList(product: { id: string; ean: string }): Promise<Outcome<CommerceReply>>;
  /** Gives those that may still be there; nothing when the customer has left. */
  removeSeveral(products: { id: string; eans: readonly string[] }): Promise<string[] | undefined>;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    wishLists: WishListContextValue;
  }
}

const nothingSent: Outcome<never> = { kind: 'refused', code: NOT_ARRIVED, data: null };
const noSuchList: Outcome<never> = { kind: 'refused', reason: 'This list no longer exists.', data: null };

export const { Provider: WishListContextProvider, useHolder: useWishListContext } = createHolder(
  'wishLists',
  (set, get) => {
    const place = fieldOf(get, set, 'wishList');

    /** Loads the lists after something was done to them. When that fails, nobody sees those that there were before. */
    function loadAfter({ kind }: Outcome) {
      if (kind !== 'refused') outdate(place);
      return get().getWishLists();
    }

    /** The customer sees at once what they have changed. What has become of the lists otherwise, the gateway tells. */
    function showAfter(outcome: Outcome, changed: (lists: WishLists) => WishLists) {
      const { data } = get().wishList;
      if (outcome.kind === 'done' && data) set({ wishList: { data: changed(data), status: 'loaded' } });
      else if (outcome.kind !== 'dropped') loadAfter(outcome);
      return outcome;
    }

    /** The list has just been read: what it doesn't hold has been removed already, on another phone perhaps. */
    async function removeFrom(list: WishList, ean: string): Promise<Outcome<CommerceReply>> {
      const { id } = list;
      const entry = entryOf(list, ean);
      if (!entry) return isWhole(list) ? { kind: 'done', data: null } : nothingSent;
      return change(() => removeItemFromWishList({ uid: customerId() ?? '', id, itemId: entry.id }), {
        async hasHappened() {
          const left = await get().wishListSelector({ id });
          return left ? !entryOf(left, ean) : undefined;
        },
      });
    }

    return {
      wishList: notLoaded,
      isChoosing: false,

      async getWishLists(awaitedBy) {
        const uid = customerId();
        if (!uid) return;
        await loadInto(place, () => fetchWishLists({ uid }, awaitedBy));
      },

      async wishListSelector({ id, sortMethod: sortBy }, awaitedBy) {
        const uid = customerId();
        return (uid && id && (await fetchWishLists({ uid, id, sortBy }, awaitedBy))?.get(id)) || null;
      },

      async checkWishlistsIfEanExists(ean, awaitedBy) {
        const uid = customerId();
        return uid && ean ? checkIfEanExistsInWishlists(uid, ean, awaitedBy) : null;
      },

      async createList({ name, isPublic }) {
        const uid = customerId();
        if (!uid) return nothingSent;
        const former = get().wishList.data;
        const outcome = await change(() => createWishList({ uid, name, isPublic }), {
          async hasHappened() {
            const lists = await fetchWishLists({ uid });
            return lists
              ? [...lists.values()].some((list) => isCalled(list, name) && !former?.has(list.id))
              : undefined;
          },
        });
        // Whoever comes back to their lists finds the new one among them.
        if (outcome.kind !== 'refused') await loadAfter(outcome);
        return outcome;
      },

      async updateList({ id, ...wanted }) {
        const uid = customerId();
        if (!uid) return nothingSent;
        const outcome = await change(() => updateWishList({ uid, id, ...wanted }), {
          async hasHappened() {
            const list = await get().wishListSelector({ id });
            if (!list) return undefined;
            const { name, isPublic } = { ...list, ...wanted };
            return isCalled(list, name) && list.isPublic === isPublic;
          },
        });
        return showAfter(outcome, (lists) => {
          const list = lists.get(id);
          return list ? new Map(lists).set(id, { ...list, ...wanted }) : lists;
        });
      },

      async deleteList({ id }) {
        const uid = customerId();
        if (!uid) return nothingSent;
        const outcome = await change(() => deleteWishList({ uid, id }), {
          async hasHappened() {
            const lists = await fetchWishLists({ uid });
            return lists ? !lists.has(id) : undefined;
          },
        });
        return showAfter(outcome, (lists) => new Map([...lists].filter(([each]) => each !== id)));
      },

      async addToWishList({ id, ean }) {
        const uid = customerId();
        const eans = [ean].flat();
        if (!uid || !id || !eans.some(Boolean)) return nothingSent;
        return change(() => addItemToWishList({ uid, id, ean: eans.join() }), {
          judge: judgeAdding,
          async hasHappened() {
            const list = await get().wishListSelector({ id });
            return list ? eans.every((each) => entryOf(list, each)) : undefined;
          },
        });
      },

      async removeFromWishList({ id, ean }) {
        const uid = customerId();
        // The entries may have changed since the lists were loaded.
        const lists = uid ? await fetchWishLists({ uid, id }) : null;
        const list = lists?.get(id);
        if (list) return removeFrom(list, ean);
        return lists ? noSuchList : nothingSent;
      },

      async removeSeveral({ id, eans }) {
        const list = await get().wishListSelector({ id });
        if (!list) return [...eans];
        const left: string[] = [];
        for (const ean of eans) {
          const { kind } = await removeFrom(list, ean);
          if (kind === 'dropped') return;
          if (kind !== 'done') left.push(ean);
        }
        return left;
      },
    };
  },
);

export const loadWishLists = () => useWishListContext.getState().getWishLists();

type Held = Pick<WishListContextValue, 'wishList'>;
export const wishListIdsSelector = ({ wishList }: Held) => [...(wishList.data?.keys() ?? [])];
export const wishListsSelector = ({ wishList }: Held) => [...(wishList.data?.values() ?? [])];

/** The gateway may take away the blanks around a name. */
const isCalled = (list: WishList, name: string) => list.name.trim() === name.trim();

const entryOf = ({ items }: WishList, ean: string) => items.find((item) => item.ean === ean);

/** The gateway refuses to add what the list holds already. */
const IS_IN_LIST = 'QF609';

const isInList = (reply: CommerceReply | null) => reply?.response?.code === IS_IN_LIST;

function judgeAdding(response: ApiResponse<CommerceReply>) {
  const judgement = validateAPIResponse({ response });
  return { ...judgement, success: judgement.success || isInList(response.data) };
}

/** Whether the list held the product before it was added. */
export const wasInList = (outcome: Outcome<CommerceReply>) => outcome.kind === 'done' && isInList(outcome.data);
