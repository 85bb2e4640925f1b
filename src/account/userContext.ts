import { useAddressBook } from '#/addresses/addressBook';
import type { AddressForm } from '#/addresses/addressCalls';
import { applyQFRewards, removeQFRewards } from '#/cart/discounts/rewards/rewardCalls';
import { createHolder } from '#/core/holders/createHolder';
import { answerOf } from '#/core/load';
import { customerId } from '#/customer/customer';
import { getPagelynLocker, normalizePagelynLocker, type PagelynLocker } from '#/library/profileCalls';
import { addGiftCardToAccountAction, removeGiftCardFromAccountAction } from '#/membership/giftCards/savedGiftCards';
import { sendMemberVerificationEmail } from '#/membership/verificationEmail';
import { showRefusal } from '#/navigation/showError';
import { engagement } from '#/platform/engagement';
import { NotificationSetting } from './notificationSettings';

const operations = {
  sendMemberVerificationEmail,
  applyQFRewards,
  removeQFRewards,
  addGiftCardToAccountAction,
  removeGiftCardFromAccountAction,
  setDefaultAddressAction: (addressNickname: string) => useAddressBook.getState().makeDefault(addressNickname),
  /** Gives whether the address is changed now. */
  editAddressOnProfileAction: async (address: AddressForm) =>
    (await useAddressBook.getState().edit(address)).kind === 'done',
  /** Tells the customer when that fails. */
  deleteAddressFromProfileAction: async (addressNickname: string) =>
    showRefusal(await useAddressBook.getState().remove(addressNickname), undefined, 'account'),
};

/** What the app pushes to the customer's phone. */
type PushFlags = {
  /** How a café order stands. */
  orderStatus: boolean;
  /** What the café has on offer. */
  offer: boolean;
  marketing: boolean;
};

/** What customers do with their account, for those who know it by that name, and what belongs to it beside the record. */
type UserContextValue = typeof operations &
  PushFlags & {
    /** The setters only show what is known already; the toggles change it. */
    setOrderStatus(isOn: boolean): void;
    setOffer(isOn: boolean): void;
    setMarketing(isOn: boolean): void;
    toggleOrderStatus(): void;
    toggleOffer(): void;
    toggleMarketing(): void;
    /** Absent until it has been fetched. */
    pagelynLibrary?: { uid: string; pagelynList: PagelynLocker['list']; books: PagelynLocker['books'] };
    /** A guest has no library. */
    fetchPagelynLocker(): Promise<void>;
  };

declare module '#/core/holders/createHolder' {
  interface Holders {
    user: UserContextValue;
  }
}

export const { Provider: UserContextProvider, useHolder: useUserContext } = createHolder('user', (set, get) => {
  const toggle = (flag: keyof PushFlags, name: NotificationSetting) => () => {
    const isOn = !get()[flag];
    set({ [flag]: isOn });
    engagement.setAttribute({ name, value: Number(isOn), scope: 'org' });
  };

  return {
    ...operations,
    orderStatus: false,
    offer: false,
    marketing: false,
    setOrderStatus: (orderStatus) => set({ orderStatus }),
    setOffer: (offer) => set({ offer }),
    setMarketing: (marketing) => set({ marketing }),
    toggleOrderStatus: toggle('orderStatus', NotificationSetting.CAFE_STATUS_PUSH_ENABLED),
    toggleOffer: toggle('offer', NotificationSetting.CAFE_OFFERS_PUSH_ENABLED),
    toggleMarketing: toggle('marketing', NotificationSetting.MARKETING_PUSH_ENABLED),

    async fetchPagelynLocker() {
      const uid = customerId();
      if (!uid) return;
      const locker = await answerOf(async () => {
        const { ok, data } = await getPagelynLocker();
        return ok && data?.books ? normalizePagelynLocker(data) : null;
      });
      if (locker && customerId() === uid)
        set({ pagelynLibrary: { uid, pagelynList: locker.list, books: locker.books } });
    },
  };
});
