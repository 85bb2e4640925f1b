/*
 * Claims and removes what lowers or alters the price of an order: promotion codes, gift cards, tax
 * exemption, book fair and membership. Each function posts once and returns the reply unjudged.
 */
import { CommerceEndpoints } from '#/core/gateway/commerceEndpoints';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import type { AtgUserDetails } from '#/customer/account/atgProfile';

/** The form that learns what is wrong with promotion code, membership and tax exemption. */
export const DISCOUNTS_FORM = 'CartDiscountForm';

export const addPromoCode = (couponCode: string) => commercePost(CommerceEndpoints.CLAIM_COUPON, { couponCode });
export const removePromoCode = (couponCode: string) =>
  commercePost(CommerceEndpoints.REMOVE_PROMO_CODE, { couponCode });

/**
 * Shares its endpoint with `redeemFromAccount`; the body tells them apart, number and pin here, an
 * index there.
 */
export const addGiftCard = (giftCardNumber: string, pin: string) =>
  commercePost(CommerceEndpoints.CLAIM_GIFT_CARD, { giftCardNumber, pin });

/** Pays with a gift card that is saved on the account. */
export const redeemFromAccount = (savedGiftcardIndex: number | string) =>
  commercePost(CommerceEndpoints.CLAIM_GIFT_CARD, { savedGiftcardIndex });

/**
 * Needs the id of the payment group, not the card's number.
 */
export const removeGiftCard = (paymentGroupId: string) =>
  commercePost(CommerceEndpoints.REMOVE_GIFT_CARD, { paymentGroupId });

/**
 * The flag travels as text, not as a boolean.
 */
export const TaxExempt = (taxExempt: 'true' | 'false') =>
  commercePost(CommerceEndpoints.ADD_TAXT_EXEMPT, { taxExempt });

export const addBookfairId = (bookFairID: string) => commercePost(CommerceEndpoints.CLAIM_BOOKFAIRID, { bookFairID });
export const removeBookfair = () => commercePost(CommerceEndpoints.REMOVE_BOOKFAIR);

/**
 * All three arguments are strings, so the compiler won't notice if two are swapped.
 */
export const addMembership = (cardNumber: string, programType: string, profileId: string) =>
  commercePost<CommerceReply<unknown, AtgUserDetails>>(CommerceEndpoints.CLAIM_MEMBERSHIP, {
    profileId,
    programType,
    cardNumber,
  });
