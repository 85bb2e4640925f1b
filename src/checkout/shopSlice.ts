import { useAddressBook } from '#/addresses/addressBook';
import { addressesInStore } from '#/addresses/addressesInStore';
import { useCartContext } from '#/cart/CartContext';
import type { Reducer } from '#/core/store/makeReducer';
import { useSavedCards } from '#/payment/savedCards';
import { useShopContext } from './ShopContext';

declare module '#/core/store/rootState' {
  interface RootState {
    shop: typeof shop;
  }
}

const cartContext = () => useCartContext.getState();
const shopContext = () => useShopContext.getState();

/**
 * What the holders of the cart and of checkout keep, for code that knows the central store alone: always the latest,
 * and nothing is kept twice. The store doesn't say when it changes, so components read the holders.
 */
const shop = Object.freeze({
  get cart() {
    return { ...cartContext().cartData, ...addressesInStore() };
  },
  get deliveryOptions() {
    return shopContext().cartDeliveryOptions.data ?? {};
  },
  get orderSummary() {
    return cartContext().cartOrderSummary ?? null;
  },
  get addressList() {
    return useAddressBook.getState().addresses.data ?? [];
  },
  get creditCards() {
    return useSavedCards.getState().cards.data ?? [];
  },
  get selectedAddress() {
    const { userShippingAddress, selectShippingAddressError } = cartContext();
    return { ...userShippingAddress, selectShippingAddressError: selectShippingAddressError || undefined };
  },
});

export const shopReducer: Reducer<typeof shop> = () => shop;
