/*
 * Sends payment requests to the commerce gateway. Each function picks an endpoint, shapes the body
 * and returns the promise of commercePost as it is, so judging the reply is left to the caller.
 * Listing, removing and choosing the default card name the customer by `profileId`; the two calls
 * that add a card read the email from the customer store at the moment of the call.
 */
import { config } from '#/core/config/config';
import type { Awaiter } from '#/core/gateway/awaiter';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { CommerceEndpoints } from '#/core/gateway/commerceEndpoints';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import { useCustomer } from '#/customer/customer';
import type { AddCardRequest, AddMyCardRequest } from './cardRequests';
import type { SavedCreditCard } from './savedCards';

/** Any field may be missing. */
export type RawCard = Partial<SavedCreditCard>;

export type CardOfCustomer = { atgUserId: string; creditCardNickName: string };

export const getCreditCardList = ({ atgUserId }: { atgUserId: string }, awaitedBy?: AwaitedBy) =>
  commercePost<CommerceReply<unknown, { creditCardList: RawCard[] }>>(
    CommerceEndpoints.GET_CREDIT_CARD_LIST,
    { profileId: atgUserId },
    { awaitedBy },
  );

export const setCCAsDefault = ({ atgUserId, creditCardNickName }: CardOfCustomer) =>
  commercePost(CommerceEndpoints.SET_CC_AS_DEFAULT, { profileId: atgUserId, creditCardNickName });

export const removeCCFromProfile = ({ atgUserId, creditCardNickName }: CardOfCustomer) =>
  commercePost(CommerceEndpoints.DELETE_CC_FROM_PROFILE, { profileId: atgUserId, creditCardNickName });

/** Puts a new card and its billing address on the open order, and on the account of a customer. */
export function addBillingAndCard(card: AddCardRequest) {
  const { atgProfile, guestEmail } = useCustomer.getState();
  // A guest's address outlives the guest: a customer's own goes first.
  const email = atgProfile?.email || guestEmail;
  // `email` stands after the spread, so it replaces one that `card` might bring, even when the
  // store has none and the value is undefined.
  return commercePost(CommerceEndpoints.ADD_BILLING_ADDRESS_AND_CARD_DETAILS, { ...card, email });
}

export function addCardOnProfile(card: AddMyCardRequest) {
  // Unlike addBillingAndCard, this has no fallback to `guestEmail`: the card goes to an account,
  // and a guest's address left in the store must not go with it.
  const email = useCustomer.getState().atgProfile?.email;
  return commercePost(CommerceEndpoints.ACC_CARD_ON_PROFILE, { ...card, email });
}

/**
 * The body is typed as a bare object, so the compiler checks none of its fields here or in the
 * next call.
 */
export const editCreditCard = (card: object) => commercePost(CommerceEndpoints.EDIT_CREDIT_CARD, card);
export const updatePaymentFromProfile = (card: object) =>
  commercePost(CommerceEndpoints.UPDATE_PAYMENT_FROM_PROFILE, card);

export const selectCheckoutPayment = (
  choice: { cardNickName: string; email: string; confirmEmail: string },
  awaitedBy?: Awaiter,
) => commercePost(CommerceEndpoints.SELECT_CHECKOUT_PAYMENT, choice, { awaitedBy });

/** The id that the card processor's pay page works under. */
export const getWPPaymentTransactionId = (awaitedBy?: AwaitedBy) =>
  commercePost<CommerceReply<unknown, { paymentTransactionId: string }>>(
    CommerceEndpoints.GET_PAYMENT_TRANSACTION_ID,
    { clientId: config.api.atgGateway.clientId },
    { awaitedBy },
  );

/**
 * The flag in the reply is a text: compare it with 'true', because 'false' is truthy as well.
 */
export const isCvvRequired = (order: { orderId: string; isPostOrder?: boolean }, awaitedBy?: AwaitedBy) =>
  commercePost<CommerceReply<{ cvvRequired: 'true' | 'false' }>>(CommerceEndpoints.IS_CVV_REQUIRED, order, {
    awaitedBy,
  });

type CvvOfOrder = { isPostOrder: boolean; orderId: string; eProtectId: string; cvv: string; email?: string };

/**
 * An undefined or empty email spreads nothing, so the key is then absent from the body.
 */
export const addCvv = ({ email, ...order }: CvvOfOrder) =>
  commercePost(CommerceEndpoints.ADD_CVV, { ...order, ...(email && { email }) });
