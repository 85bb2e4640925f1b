/*
 * Most of these selectors take the root state and pick one value out of `shop`, whose getters
 * gather it from the holders at the moment of the call. A result that is kept doesn't follow later
 * changes, so call the selector again for the latest value. The status of the gift options comes
 * straight from the API holder and needs no state.
 */
import { useApi } from '#/core/holders/api';
import type { RootState } from '#/core/store/rootState';

// @public The open order and where it goes, for code that knows the central store alone. Components read the holders.

export const shopDeliveryOptionsSelector = ({ shop }: RootState) => shop.deliveryOptions;
export const cartOrderSummarySelector = ({ shop }: RootState) => shop.orderSummary;
/**
 * An empty list until the address book has data, so callers needn't check for undefined.
 */
export const addressDetailsSelector = ({ shop }: RootState) => shop.addressList;
/**
 * The getter builds a new object at each read: two results are never identical by `===`, even when
 * nothing has changed. Compare their fields instead.
 */
export const selectedShippingAddressSelector = ({ shop }: RootState) => shop.selectedAddress;
export const selectShippingAddressErrorSelector = ({ shop }: RootState) =>
  shop.selectedAddress.selectShippingAddressError;

export const enteredShippingAddressSelector = ({ shop }: RootState) => shop.cart.enteredShippingAddress;
export const suggestedShippingAddressListSelector = ({ shop }: RootState) => shop.cart.suggestedShippingAddressList;
export const verifyListFetchingSelector = ({ shop }: RootState) => shop.cart.verifyListFetching;
export const getVerifyAddressWarningSelector = ({ shop }: RootState) => shop.cart.verifyAddressWarningMessage;
export const getVerifyAddressPromptSelector = ({ shop }: RootState) => shop.cart.verifyAddressPromptMessage;
export const getVerifyAddressErrorSelector = ({ shop }: RootState) => shop.cart.verifyAddressError;
export const getAddressErrorSelector = ({ shop }: RootState) => shop.cart.getAddressError;
export const getAddShippingAddressError = ({ shop }: RootState) => shop.cart.getAddShippingAddressError;

/** How the last saving of gift options stands. */
export const cartGiftApiStatusSelector = () => useApi.getState().apiState.cartGift.requestStatus;
export const allCountrySelector = ({ shop }: RootState) => shop.cart.countries;
export const allStateSelector = ({ shop }: RootState) => shop.cart.states;
