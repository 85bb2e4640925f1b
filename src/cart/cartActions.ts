import { useApi } from '#/core/holders/api';
import { actionsOf } from '#/core/holders/holderActions';
import type { ActionFunction } from '#/core/store/actions';
import type { RootState } from '#/core/store/rootState';
import { useCartContext } from './CartContext';
import { REFRESH_CART } from './cartActionTypes';
import * as discounts from './discounts/discountActions';
import type { CartData } from './order/cartData';

// @public The cart for code that knows the central store alone. The holder keeps it; the `shop` slice shows it.

const actionOf = actionsOf(useCartContext);
const statusActionOf = actionsOf(useApi);

/** They lead how the saving of gift options stands, which `cartGiftApiStatusSelector` shows. */
export const cartGiftApiStatusActions = {
  actions: {
    inProgress: statusActionOf((api) => api.fetching)('cartGift'),
    success: statusActionOf((api) => api.success)('cartGift'),
    failed: statusActionOf((api) => api.failed)('cartGift'),
    clear: statusActionOf((api) => api.reset)('cartGift'),
  },
};

/** Makes another record the open order, and lets the store's subscribers know. Later changes to that record don't count. */
export const refreshCart =
  ({ cart }: { cart: CartData }): ActionFunction =>
  (dispatch) => {
    useCartContext.getState().setCartData(structuredClone(cart));
    dispatch({ type: REFRESH_CART, payload: { cart } });
  };

/** Says over the screen that something is wrong with the order; only for a plain true. */
export const handleShowErrorToastMessage =
  (hasFailed: unknown): ActionFunction =>
  () => {
    if (hasFailed === true) useCartContext.getState().handleShowErrorToastMessage();
  };

export const refreshCartAction = actionOf((cart) => cart.refreshCart);
export const refreshCartWithNewPriceAction = actionOf((cart) => cart.refreshCartWithNewPrice);
export const getShopOrderSummaryAction = actionOf((cart) => cart.getShopOrderSummaryAction);
export const CheckoutAction = actionOf((cart) => cart.getCheckout);
export const ModifyCartAction = actionOf((cart) => cart.modifyCart);
export const HardRemoveItemAction = actionOf((cart) => cart.hardRemoveItemAction);
export const SafeRemoveItemAction = actionOf((cart) => cart.safeRemoveItemAction);
export const setItemPickupStoreAction = actionOf((cart) => cart.setItemPickupStoreAction);
export const setItemShippingStatusAction = actionOf((cart) => cart.setItemShippingStatusAction);
export const sendCartAsGiftAction = actionOf((cart) => cart.sendCartAsGiftAction);

export const editShippingAddressAction = actionOf((cart) => cart.editShippingAddressAction);
export const selectShippingAddressAction = actionOf((cart) => cart.selectShippingAddressAction);
export const addAddressAction = actionOf((cart) => cart.addAddressAction);

const discountActionOf = actionsOf({ getState: () => discounts });

// Each gives whether it has worked.
export const addPromoCodeAction = discountActionOf((discount) => discount.addPromoCodeAction);
export const removePromoCodeAction = discountActionOf((discount) => discount.removePromoCodeAction);
export const addGiftCardAction = discountActionOf((discount) => discount.addGiftCardAction);
export const redeemCardFromAccountAction = discountActionOf((discount) => discount.redeemCardFromAccountAction);
export const removeGiftCardAction = discountActionOf((discount) => discount.removeGiftCardAction);
export const TaxExemptAction = discountActionOf((discount) => discount.TaxExemptAction);
export const addBookfairIdAction = discountActionOf((discount) => discount.addBookfairIdAction);
export const removeBookfairIdAction = discountActionOf((discount) => discount.removeBookfairIdAction);

export const cartItemCountSelector = (_state?: RootState) => useCartContext.getState().cartData.itemCount;
