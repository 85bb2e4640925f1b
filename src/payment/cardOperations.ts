/*
 * Runs the requests for a customer's payment cards and reports the outcome through the `setState`
 * it is given; it keeps no state itself. Each reply passes a validator, which decides between
 * success and a logged failure. After a card was removed, made the default, or added to the order
 * by somebody with an account session, the whole list is loaded again instead of being patched, so
 * what is shown comes from the gateway.
 */
import type { Awaiter } from '#/core/gateway/awaiter';
import { type ApiResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { logDanger } from '#/core/log/console';
import {
  validateAddBillingAddressAndCardDetails,
  validateAddCCToProfile,
  validateGetCreditCardList,
  validateSetCCAsDefault,
} from '#/core/validation/validators';
import { useCustomer } from '#/customer/customer';
import type { AddCardRequest, AddMyCardRequest } from './cardRequests';
import {
  addBillingAndCard,
  addCardOnProfile,
  type CardOfCustomer,
  getCreditCardList,
  removeCCFromProfile,
  setCCAsDefault,
} from './paymentCalls';
import { defaultCardFirst, type SavedCreditCard } from './savedCards';
import { validateRemoveCC } from './validators';

export type CardState = {
  /** The usual one first; absent until they have been loaded once. */
  creditCards?: SavedCreditCard[];
  /** The last time, the cards couldn't be loaded. */
  areCreditCardsMissing: boolean;
  /** Raised after a card was added. Whoever shows the cards loads them anew and lowers it. */
  addedNewCC: boolean;
};

/**
 * `satisfies` checks the shape and keeps the literal's own types. `creditCards` is spelled out as
 * undefined so that merging this object into a state also clears a list loaded before.
 */
export const initialCardState = {
  creditCards: undefined,
  areCreditCardsMissing: false,
  addedNewCC: false,
} satisfies CardState;

export type CardOperations = {
  setAddedNewCC(isAdded: boolean): void;
  getCreditCards(customer: { atgUserId?: string }, awaitedBy?: Awaiter): Promise<void>;
  /** Puts a new card and its billing address on the open order. */
  addCC(card: AddCardRequest): Promise<ApiResponse>;
  /** Adds a card to the account. */
  addMyCC(card: AddMyCardRequest): Promise<ApiResponse>;
  setCCAsDefaultCC(card: CardOfCustomer): Promise<void>;
  /** A refusal also opens the account's settings. */
  removeCC(card: CardOfCustomer): Promise<ApiResponse>;
};

export function cardOperations(setState: (changed: Partial<CardState>) => void): CardOperations {
  async function getCreditCards({ atgUserId }: { atgUserId?: string }, awaitedBy?: Awaiter) {
    // Without an account id nothing is asked and nothing changes, not even the flag for missing
    // cards.
    if (!atgUserId) return;
    // A rejected call becomes a failure reply, so it takes the same path as a refusal: logged and
    // flagged, not thrown.
    const reply = await getCreditCardList({ atgUserId }, awaitedBy).catch(getStandardFailureAPIResponse);
    const { success, errorMessage } = validateGetCreditCardList(reply);
    if (!success) {
      logDanger(`The payment cards could not be loaded: ${errorMessage}`);
      // Only the flag is handed over. A list from an earlier load isn't cleared here.
      return setState({ areCreditCardsMissing: true });
    }
    // A successful reply without a list counts as having no cards, not as a failure.
    const creditCards = defaultCardFirst(reply.data?.response?.creditCardList ?? []);
    setState({ creditCards, areCreditCardsMissing: false });
  }

  return {
    setAddedNewCC: (addedNewCC) => setState({ addedNewCC }),
    getCreditCards,

    async addCC(card) {
      const { atgProfile, guestEmail, userLoginSession, user } = useCustomer.getState();
      // A guest's address outlives the guest: a customer's own goes first.
      const reply = await addBillingAndCard({ ...card, email: atgProfile?.email || guestEmail });
      const { success, errorMessage } = validateAddBillingAddressAndCardDetails(reply);
      if (!success) logDanger(`The card was not added: ${errorMessage}`);
      else if (userLoginSession?.atg.atgAccount) await getCreditCards({ atgUserId: user.pId });
      // The caller gets the reply whether the card was added or not, and after the reload, because
      // that is awaited.
      return reply;
    },

    // Neither loads the list nor raises `addedNewCC`; a caller that wants the new card shown does
    // one of the two itself.
    async addMyCC(card) {
      const { atgProfile } = useCustomer.getState();
      const reply = await addCardOnProfile({ ...card, email: atgProfile?.email });
      const { success, errorMessage } = validateAddCCToProfile(reply);
      if (!success) logDanger(`The card was not added: ${errorMessage}`);
      return reply;
    },

    async setCCAsDefaultCC(card) {
      const { success, errorMessage } = validateSetCCAsDefault(
        await setCCAsDefault(card).catch(getStandardFailureAPIResponse),
      );
      // The card doubles as the customer here: `getCreditCards` takes the `atgUserId` from it, and
      // without one the list stays as it was.
      if (success) await getCreditCards(card);
      else logDanger(`The usual card stays: ${errorMessage}`);
    },

    async removeCC(card) {
      const reply = await removeCCFromProfile(card);
      const { success, errorMessage } = validateRemoveCC(reply);
      if (success) await getCreditCards(card);
      else logDanger(`The card stays: ${errorMessage}`);
      return reply;
    },
  };
}
