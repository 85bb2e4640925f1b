/*
 * Builds the address operations of the cart's store: lists of countries and states, the customer's
 * address book, and the shipping address of the order. An operation typically sends a call, judges
 * the reply and writes either the result or an error into the shared state. Operations reach each
 * other through `getState()`, as an edit does when it reloads the book and then sets the default.
 * Several also return whether they succeeded, so a caller needn't read the state for it.
 */
import {
  type AddressForm,
  addAddressToProfile,
  getAddressDetails,
  getAllCountries,
  getAllStatesForCountry,
  type SavedAddress,
  setDefaultAddressOnProfile,
} from '#/addresses/addressCalls';
import { addAddress, editShippingAddress, selectShippingAddress } from '#/cart/calls/deliveryCalls';
import type { AddressOperations, AddressState, CartStore } from '#/cart/cartContextValue';
import { isDropped, settle } from '#/cart/cartError';
import type { ApiResponse } from '#/core/http/apiResponse';
import {
  validateAddShippingAddress,
  validateEditShippingAddress,
  validateSelectShippingAddress,
} from '#/core/validation/validators';
import { customerId } from '#/customer/customer';
import { verificationOperations } from './addressVerification';

/**
 * Stands in where a refused change of the order's address brings no message.
 */
const FALLBACK = 'Something went wrong';

export const initialAddressState: AddressState = {
  allCountries: {},
  allStates: {},
  addressDetails: [],
  addedNewAddress: false,
  verifyAddressListFetching: false,
  undeliverableFlag: false,
};

export const addressOperations = (store: CartStore): AddressOperations => {
  const { getState, setState } = store;
  // The operation is looked up in the store at each call, so this can be defined before the
  // operations exist.
  const fetchOwnAddresses = () => getState().fetchAddressDetails(customerId() ?? '');

  /** What failed for a customer who has left is nobody's business. */
  const fail = (reply: ApiResponse, errors: Partial<AddressState>) => {
    if (!isDropped(reply)) setState(errors);
  };

  return {
    ...verificationOperations(store),

    async getAllCountriesData() {
      // A failure sets no error here: the countries loaded before stay as they are.
      const reply = await getAllCountries();
      if (isAnswered(reply) && reply.data?.countries) setState({ allCountries: reply.data.countries });
    },

    async getStates(countryCode) {
      const reply = await getAllStatesForCountry(countryCode);
      // The states replace the former ones whole, so `allStates` holds those of one country, the
      // last that was answered.
      if (isAnswered(reply) && reply.data?.states) setState({ allStates: reply.data.states });
    },

    async fetchAddressDetails(profileId) {
      const reply = await settle(getAddressDetails(profileId));
      const addresses = reply.data?.response?.addressList;
      // An empty list passes this check, since an empty array is truthy: it empties
      // `addressDetails` and returns true. A reply without a list returns false and changes
      // nothing.
      if (!isAnswered(reply) || !addresses) return false;
      setState({ addressDetails: defaultFirst(addresses) });
      return true;
    },

    async addAddressAction(address) {
      const reply = await settle(addAddress(address));
      // These defaults apply to undefined only, and the reply is judged by the validator rather
      // than by its status.
      const { success, errorMessage = FALLBACK, errorCode: name = '' } = validateAddShippingAddress(reply);
      if (!success) {
        // `fail` may leave the state alone, but the caller is told of the failure in either case.
        fail(reply, { addAddressError: { name, message: errorMessage } });
        return { success, errorMessage };
      }
      setState({ updateAddressError: null, addAddressError: null });
      // An order can have groups of other classes; the first one of this class gives the address.
      const group = reply.data?.order?.shippingGroups?.find(
        ({ shippingGroupClassType }) => shippingGroupClassType === 'hardgoodShippingGroup',
      );
      // A guest has no address book; the one address of the order stands in for it.
      const isGuest = !customerId();
      // The list is replaced, not added to, so a guest's second address takes the place of the
      // first. For a customer the book is not reloaded here.
      if (isGuest && group?.shippingAddress) setState({ addressDetails: [group.shippingAddress] });
      return { success, errorMessage: '' };
    },

    async editShippingAddressAction(address) {
      const reply = await settle(editShippingAddress(address));
      const { success, errorMessage, errorCode: name = '' } = validateEditShippingAddress(reply);
      if (!success) {
        fail(reply, { updateAddressError: { name, message: errorMessage || FALLBACK } });
        return false;
      }
      // The address from the reply is kept apart from the book, which is fetched anew next.
      setState({ updateAddressError: null, editUserShippingAddress: reply.data?.shippingAddress });
      await fetchOwnAddresses();
      // This runs after the edit has succeeded, and its result doesn't change the `true` that is
      // returned. It names the address by `shippingNNameId`, so the form has to carry that.
      if (address.makeDefault) await getState().updateDefaultAddressCall(address);
      return true;
    },

    async selectShippingAddressAction(choice, address) {
      // Cleared before the call, so the message of an earlier choice doesn't stand while this one
      // is under way.
      setState({ selectShippingAddressError: '' });
      const reply = await settle(selectShippingAddress(choice));
      // The summary is reloaded before the reply is judged, so it happens after a refusal too, and
      // `userShippingAddress` changes only once it has ended.
      await getState().getShopOrderSummaryAction();
      const { success, errorMessage } = validateSelectShippingAddress(reply);
      // The caller's `address` is used when the reply succeeds without naming one.
      if (success) setState({ userShippingAddress: reply.data?.shippingAddress ?? address });
      else fail(reply, { selectShippingAddressError: { message: errorMessage || FALLBACK } });
      return success;
    },

    async addAddressToProfileAction(address: AddressForm) {
      const reply = await settle(addAddressToProfile(address));
      // With no data at all, the empty object leaves `success` undefined, which the next check
      // treats as a failure.
      const { success, code, message, userDetails } = reply.data?.response ?? {};
      // Both conditions are needed: a reply with status 200 can still carry a refusal in its body.
      if (!isAnswered(reply) || !success) {
        fail(reply, { addAddressError: { name: code, message } });
        return false;
      }
      setState({
        addAddressToUser: userDetails?.userInfo?.addressList,
        updateAddressError: null,
        addAddressError: null,
      });
      // Awaited so that `addressDetails` has been asked for anew before the caller goes on; a
      // failed reload still returns true, because the address was added.
      await fetchOwnAddresses();
      return true;
    },

    async updateDefaultAddressCall({ shippingNNameId }) {
      const reply = await settle(setDefaultAddressOnProfile(shippingNNameId));
      const { code, message, userDetails } = reply.data?.response ?? {};
      if (isAnswered(reply)) setState({ addAddressToUser: userDetails?.userInfo?.addressList });
      else fail(reply, { updateAddressError: { name: code, message } });
    },

    setEnteredShippingAddress: (enteredShippingAddress) => setState({ enteredShippingAddress }),
    setAddressDetails: (addressDetails) => setState({ addressDetails }),
    setAddedNewAddress: (addedNewAddress) => setState({ addedNewAddress }),
    setSelectShippingAddressError: (selectShippingAddressError) => setState({ selectShippingAddressError }),
    clearAddress: () => setState({ addressDetails: [], userShippingAddress: undefined }),
    clearWarningMessages: () => setState({ verifyWarningMessages: undefined, undeliverableFlag: false }),
  };
};

/** These calls come without the envelope that tells a refusal; the status has to do. */
const isAnswered = ({ ok, status }: ApiResponse) => ok || status === 200;

/**
 * The default address moves to the front and the others keep their order: of A, B and C with B as
 * default, it gives B, A, C. With no default the same array comes back. Entries are compared by
 * identity, so a second one marked as default is not lost.
 */
function defaultFirst(addresses: SavedAddress[]) {
  const chosen = addresses.find(({ defaultAddress }) => defaultAddress);
  return chosen ? [chosen, ...addresses.filter((address) => address !== chosen)] : addresses;
}
