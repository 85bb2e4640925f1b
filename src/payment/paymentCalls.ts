import { config } from '#/core/config/config';
import type { Awaiter } from '#/core/gateway/awaiter';
import { CommerceEndpoints } from '#/core/gateway/commerceEndpoints';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import type { SavedCreditCard } from './savedCards';

export type CardOfCustomer = { atgUserId: string; creditCardNickName: string };

export const getCreditCardList = ({ atgUserId }: { atgUserId: string }, awaitedBy?: Awaiter) =>
  commercePost<CommerceReply<unknown, { creditCardList: SavedCreditCard[] }>>(
    CommerceEndpoints.GET_CREDIT_CARD_LIST,
    { profileId: atgUserId },
    { awaitedBy },
  );

export const setCCAsDefault = ({ atgUserId, creditCardNickName }: CardOfCustomer) =>
  commercePost(CommerceEndpoints.SET_CC_AS_DEFAULT, { profileId: atgUserId, creditCardNickName });

export const removeCCFromProfile = ({ atgUserId, creditCardNickName }: CardOfCustomer) =>
  commercePost(CommerceEndpoints.DELETE_CC_FROM_PROFILE, { profileId: atgUserId, creditCardNickName });

/** The card forms build the records of these calls, in the form that the card processor in use asks for. */
export const addBillingAndCard = (card: object) =>
  commercePost(CommerceEndpoints.ADD_BILLING_ADDRESS_AND_CARD_DETAILS, card);
export const addCardOnProfile = (card: object) => commercePost(CommerceEndpoints.ACC_CARD_ON_PROFILE, card);
export const editCreditCard = (card: object) => commercePost(CommerceEndpoints.EDIT_CREDIT_CARD, card);
export const updatePaymentFromProfile = (card: object) =>
  commercePost(CommerceEndpoints.UPDATE_PAYMENT_FROM_PROFILE, card);

export const selectCheckoutPayment = (choice: { cardNickName: string; email: string; confirmEmail: string }) =>
  commercePost(CommerceEndpoints.SELECT_CHECKOUT_PAYMENT, choice);

/** The id that the card processor's pay page works under. */
export const getWPPaymentTransactionId = () =>
  commercePost<CommerceReply<unknown, { paymentTransactionId: string }>>(CommerceEndpoints.GET_PAYMENT_TRANSACTION_ID, {
    clientId: config.api.atgGateway.clientId,
  });

export const isCvvRequired = (order: { orderId: string; isPostOrder?: boolean }) =>
  commercePost<CommerceReply<{ cvvRequired: 'true' | 'false' }>>(CommerceEndpoints.IS_CVV_REQUIRED, order);

type CvvOfOrder = { isPostOrder: boolean; orderId: string; eProtectId: string; cvv: string; email?: string };

export const addCvv = ({ email, ...order }: CvvOfOrder) =>
  commercePost(CommerceEndpoints.ADD_CVV, { ...order, ...(email && { email }) });
