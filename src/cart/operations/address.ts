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
  return status === 200 ? Boolean(present && postalKey(present) === postalKey(address)) : undefined;
};

/** Where the parcels go, of an order that has just been answered. */
const parcelAddressIn = (reply: OrderReply | null) =>
  reply?.order?.shippingGroups?.find(
    ({ shippingGroupClassType }) => shippingGroupClassType === ShippingGroupType.HARD_GOODS,
  )?.shippingAddress;

export const addressOperations = ({ getState, setState }: CartStore): AddressOperations => ({
  async addAddressAction(address) {
    const outcome = await change(() => addAddress({ ...address, profileId: customerId() ?? '' }), {
      once: `address of the order ${addressKey(address)}`,
      hasHappened: goesTo(address),
    });
    noteError('add', outcome);
    if (outcome.kind !== 'done') return { success: false, errorMessage: problemOf(outcome, FALLBACK) ?? '' };
    // Customers choose among the addresses of their book; a guest has this one, and taxes may be others there.
    if (!customerId()) {
      setState({ userShippingAddress: parcelAddressIn(outcome.data) ?? address });
      outdatePrice();
      getState().refreshCart({ isQuiet: true, awaitedBy: 'page' });
    }
    return { success: true, errorMessage: '' };
  },

  async editShippingAddressAction(address) {
    const outcome = await change(() => editShippingAddress(address), { hasHappened: goesTo(address) });
    noteError('change', outcome);
    return outcome.kind === 'done';
  },

  async selectShippingAddressAction(choice, address) {
    setState({ selectShippingAddressError: '' });
    const outcome = await change(() => selectShippingAddress(choice), {
      judge: validateSelectShippingAddress,
      hasHappened: address && goesTo(address),
    });
    await getState().getShopOrderSummaryAction();
    if (outcome.kind === 'done') setState({ userShippingAddress: outcome.data?.shippingAddress ?? address });
    const message = problemOf(outcome, FALLBACK);
    if (message) setState({ selectShippingAddressError: { message } });
    return outcome.kind === 'done';
  },

  setAddedNewAddress: (addedNewAddress) => setState({ addedNewAddress }),
  setSelectShippingAddressError: (selectShippingAddressError) => setState({ selectShippingAddressError }),
  clearAddress: () => setState(noAddress),
  clearWarningMessages: () => setState({ undeliverableFlag: false }),
});
