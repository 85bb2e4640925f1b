/*
 * Has an address verified and turns the answer into changes of the cart's state. The operation
 * first resets what the last verification left, then sends the call and hands the answer to
 * `outcomeOf`, which chooses the changes without touching the store.
 */
import { type AddressVerification, verifyAddress } from '#/addresses/addressCalls';
import type { AddressOperations, AddressState, CartStore } from '#/cart/cartContextValue';
import { isDropped, settle } from '#/cart/cartError';

export const verificationOperations = ({
  getState,
  setState,
}: CartStore): Pick<AddressOperations, 'verifyUserAddress'> => ({
  async verifyUserAddress(address) {
    // Goes first because several outcomes don't mention the warnings or `undeliverableFlag`, and
    // would otherwise leave the former ones standing.
    getState().clearWarningMessages();
    setState({
      verifyAddressListFetching: true,
      verifyAddressPromptMessages: undefined,
      verifyAddressList: null,
      addAddressError: null,
    });
    const reply = await settle(verifyAddress(address));
    if (isDropped(reply)) return;
    const isAnswered = reply.ok || reply.status === 200;
    // A reply without a verification becomes an empty object, which ends in the last branch of
    // `outcomeOf`: fetching stops and an error is set.
    setState(outcomeOf(reply.data?.verifyAddress ?? {}, isAnswered));
  },
});

const INCOMPLETE = ['StreetPartial', 'PremisesPartial', 'InteractionRequired'];

/** What a verification changes. In two of its outcomes it counts as running on, until the customer has chosen. */
export function outcomeOf(verification: AddressVerification, isAnswered: boolean): Partial<AddressState> {
  const { verificationType = '', suggestions, prompt, title, description, note, errorCode, errorDesc } = verification;
  const warning = { verifyWarningMessages: { title, description, note } };

  if (isAnswered && INCOMPLETE.includes(verificationType)) {
    const asked = { verifyAddressPromptMessages: { prompt }, verifyAddressListFetching: false };
    // The order decides: an error code leaves the prompt alone, a full warning comes next, and
    // suggestions are offered only when neither is there.
    if (errorCode) return asked;
    if (title && description) return { ...asked, ...warning };
    return {
      ...asked,
      verifyAddressList: suggestions,
      undeliverableFlag: verificationType === 'InteractionRequired',
    };
  }
  if (!errorCode && verificationType === 'No matches') return { ...warning, undeliverableFlag: true };
  // `verifyAddressListFetching` is left out here and in the line before, so it stays true as the
  // operation set it.
  if (['Verified', 'Multiple'].includes(verificationType)) return { verifyAddressList: suggestions };
  // Takes whatever is left, such as "No matches" with an error code, or an incomplete address in a
  // reply that wasn't answered.
  return { verifyAddressListFetching: false, verifyAddressError: { name: errorCode, message: errorDesc } };
}
