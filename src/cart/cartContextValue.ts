import type { StoreApi } from 'zustand';
import type { AddressForm, AddressRecord } from '#/addresses/addressCalls';
import type { Outcome } from '#/core/change';
import type { Awaiter } from '#/core/gateway/awaiter';
import type { ApiResponse } from '#/core/http/apiResponse';
import type { Load } from '#/core/load';
import type { ErrorTexts } from '#/navigation/showError';
import type { StoreDetails } from '#/stores/storeDetails';
import type { CartData, GiftCardBalanceEntry } from './order/cartData';
import type { OrderReply } from './order/orderReply';
import type { CartOrderSummary } from './order/orderSummary';

/** The customer's open order, and where it goes. What is shown is what the gateway last told. */
export type CartContextValue = OrderState & OrderOperations & AddressState & AddressOperations;

export type OrderState = {
  cartData: CartData;
  /** How loading `cartData` stands: changes touch that up meanwhile. */
  cartLoad: Load<true>;
  /** Absent until it has been loaded once. */
  cartOrderSummary?: CartOrderSummary;
  summaryLoad: Load<true>;
  /** What the customer has typed as an item's quantity, until the order is changed. */
  typedQuantity?: { id: string; text: string; isOrdered?: boolean };
  /** What the sign-in said about the cart's items; empty when there is nothing to say. */
  cartWarningMessage: string;
};

/** What the customer wants done with an item, by its id. */
export type GiftOptionSelection = Record<string, { isGift: boolean; hasWrap: boolean; message: string }>;

export type LoadOptions = {
  /** Tells nothing should it fail: nobody asked for it, or the customer has just been told something. */
  isQuiet?: boolean;
  awaitedBy?: Awaiter;
  /** Goes on as soon as the order is there: nobody waits for its price. */
  needsNoPrice?: boolean;
};

/** None of them raises. Those that change the order load it anew, and most return only then. */
export type OrderOperations = {
  setCartData(cartData: CartData): void;
  clearCartData(): void;
  updateCartCount(itemCount: number): void;
  setCartWarningMessage(message: string): void;
  parseCartFromResponse(
    reply: ApiResponse<OrderReply>,
    shippingMessage?: string,
    giftCardBalances?: GiftCardBalanceEntry[],
  ): Promise<CartData | undefined>;

  /** Loads the order anew. When that fails, the customer is told, what the cart held stays, and this gives false. */
  refreshCart(options?: LoadOptions): Promise<boolean>;
  /** The same, for whoever has just changed the order: that has worked, so no failure is told over the screen. */
  refreshCartWithNewPrice(): Promise<boolean>;
  /** Loads what the order costs; with `isRepriced` the gateway works the prices out anew before. */
  getShopOrderSummaryAction(isRepriced?: boolean, options?: LoadOptions): Promise<void>;
  /** Whether the gateway lets the order go to checkout. */
  getCheckout(): Promise<boolean>;
  /** Tells over the screen what is wrong with the order. */
  handleShowErrorToastMessage(message?: string): void;

  /** Adds `modifier` to an item's quantity. Gives what has become of it unless that was done. */
  modifyCart(change: { id: string; modifier: number }): Promise<Outcome | undefined>;
  typeQuantity(id: string, text: string): void;
  /**
   * Orders as many as were typed; false when that wasn't done. Every other change does so first, and the checkout: these
   * show the order when they are through themselves.
   */
  takeTypedQuantity(options?: { isShownLater?: boolean }): Promise<boolean>;
  /** Takes an item out, with its free gift or protection plan. False when it is still there, which `failure` tells. */
  hardRemoveItemAction(id: string, childId?: string, failure?: ErrorTexts): Promise<boolean>;
  safeRemoveItemAction(removal: { id: string; remove: boolean; idChild?: string }): Promise<boolean>;
  /** With `status` the item is sent home, without it the customer picks it up. */
  setItemShippingStatusAction(change: { itemId: string; status: boolean }): Promise<ChangeResult>;
  /** Moves everything that is picked up to a store, and the item with it when it is the first. */
  setItemPickupStoreAction(choice: { itemId: string; store: StoreDetails }): Promise<void>;
  /** False when one of the wishes, or more, was refused. */
  sendCartAsGiftAction(selection: GiftOptionSelection): Promise<boolean>;
};

/** Without a message there is nothing to tell; an empty one is a failure that nobody has explained. */
type ChangeResult = { success: boolean; message?: string };

export type AddressState = {
  /** Where the open order goes, once the customer has said so. */
  userShippingAddress?: AddressRecord;
  /** Why it can't go there; empty after it has been cleared. */
  selectShippingAddressError?: { message: string } | '';
  /** The customer wants the address as they typed it, though the checking service doesn't know it. */
  undeliverableFlag: boolean;
  /** An address has just been added; checkout takes note of it and resets it. */
  addedNewAddress: boolean;
};

export type AddressOperations = {
  /** Sends the open order to a new address, which joins the address book of a customer. */
  addAddressAction(address: AddressForm): Promise<{ success: boolean; errorMessage: string }>;
  /** Changes the address that the open order goes to. */
  editShippingAddressAction(address: AddressForm): Promise<boolean>;
  /** Sends the open order to an address of the address book. */
  selectShippingAddressAction(
    choice: { isPostOrder: boolean; shippingNNameId: string },
    address?: AddressRecord,
  ): Promise<boolean>;

  setAddedNewAddress(isAdded: boolean): void;
  setSelectShippingAddressError(error?: { message: string } | ''): void;
  clearAddress(): void;
  clearWarningMessages(): void;
};

/** How an operation reads and changes the cart's latest state. */
export type CartStore = Pick<StoreApi<CartContextValue>, 'getState' | 'setState'>;
