/*
 * Sends the order's shipping address to the gateway and keeps the accepted one in the cart store.
 * Adding and editing both go through change, with goesTo as the check on the order's present
 * address, and hand the outcome to noteError; on success showSent stores the address and starts a
 * reload. Choosing an address instead waits for a new order summary whatever the outcome, and
 * leaves its message in selectShippingAddressError.
 */
import { addressKey } from '#/addresses/address';
import { noteError } from '#/addresses/addressBook';
import type { AddressRecord } from '#/addresses/addressCalls';
import { postalKey } from '#/addresses/postalKey';
import {
  addAddress,
  editShippingAddress,
  getCurrentOrderShippingInfo,
  selectShippingAddress,
} from '#/cart/calls/deliveryCalls';
import type { AddressOperations, AddressState, CartStore } from '#/cart/cartContextValue';
import { outdatePrice } from '#/cart/order/openPrice';
import type { OrderReply } from '#/cart/order/orderReply';
import { ShippingGroupType } from '#/cart/order/shippingGroups';
import { change, problemOf } from '#/core/change';
import { validateSelectShippingAddress } from '#/core/validation/validators';
import { customerId } from '#/customer/customer';

const FALLBACK = 'Something went wrong';

/** Nobody has said yet where the order goes. */
export const noAddress = { userShippingAddress: undefined, undeliverableFlag: false } satisfies Partial<AddressState>;

export const initialAddressState: AddressState = { ...noAddress, addedNewAddress: false };

/** Whether the order goes there now, as far as the gateway tells. */
const goesTo = (address: AddressRecord) => async () => {
  const { status, data } = await getCurrentOrderShippingInfo();
  const present = data?.hardGoodShippingAddress;
  // Three answers are possible: true or false after a status of 200, where an order without an
  // address gives false, and undefined when the status leaves the question open.
  return status === 200 ? Boolean(present && postalKey(present) === postalKey(address)) : undefined;
};

/** Where the parcels go, of an order that has just been answered. */
const parcelAddressIn = (reply: OrderReply | null) =>
  reply?.order?.shippingGroups?.find(
    ({ shippingGroupClassType }) => shippingGroupClassType === ShippingGroupType.HARD_GOODS,
  )?.shippingAddress;

/** The order has been sent there, where taxes and speeds may be others. */
function showSent({ getState, setState }: CartStore, userShippingAddress: AddressRecord) {
  setState({ userShippingAddress });
  // The stored price was worked out for the former address, so it is marked as outdated before the
  // reload starts. The reload isn't awaited, and callers return while it may still be running.
  outdatePrice();
  getState().refreshCart({ isQuiet: true, awaitedBy: 'page' });
}

export const addressOperations = ({ getState, setState }: CartStore): AddressOperations => ({
  async addAddressAction(address) {
    // The profile id is an empty string when there is no customer id.
    const outcome = await change(() => addAddress({ ...address, profileId: customerId() ?? '' }), {
      once: `address of the order ${addressKey(address)}`,
      hasHappened: goesTo(address),
    });
    noteError('add', outcome);
    // Every outcome but done counts as a failure, even one for which problemOf has no message;
    // errorMessage is then empty, so callers should go by success.
    if (outcome.kind !== 'done') return { success: false, errorMessage: problemOf(outcome, FALLBACK) ?? '' };
    // The address in the reply's hard goods group goes before the one entered, which only fills in
    // when the reply has none.
    showSent({ getState, setState }, parcelAddressIn(outcome.data) ?? address);
    return { success: true, errorMessage: '' };
  },

  async editShippingAddressAction(address) {
    const outcome = await change(() => editShippingAddress(address), { hasHappened: goesTo(address) });
    noteError('change', outcome);
    if (outcome.kind === 'done') showSent({ getState, setState }, outcome.data?.shippingAddress ?? address);
    return outcome.kind === 'done';
  },

  async selectShippingAddressAction(choice, address) {
    // Clears the message of an earlier attempt, so that it doesn't stand beside the new one.
    setState({ selectShippingAddressError: '' });
    // The address is optional here: without it hasHappened is undefined, and change has no way to
    // ask the order whether the choice went through.
    const outcome = await change(() => selectShippingAddress(choice), {
      judge: validateSelectShippingAddress,
      hasHappened: address && goesTo(address),
    });
    await getState().getShopOrderSummaryAction(false, { isQuiet: true });
    if (outcome.kind === 'done') setState({ userShippingAddress: outcome.data?.shippingAddress ?? address });
    const message = problemOf(outcome, FALLBACK);
    if (message) setState({ selectShippingAddressError: { message } });
    return outcome.kind === 'done';
  },

  setAddedNewAddress: (addedNewAddress) => setState({ addedNewAddress }),
  setSelectShippingAddressError: (selectShippingAddressError) => setState({ selectShippingAddressError }),
  // Leaves addedNewAddress as it is, because noAddress holds only the address and the
  // undeliverable flag.
  clearAddress: () => setState(noAddress),
  clearWarningMessages: () => setState({ undeliverableFlag: false }),
});
