import { useCartContext } from '#/cart/CartContext';
import {
  addBookfairId,
  addGiftCard,
  addPromoCode,
  DISCOUNTS_FORM,
  redeemFromAccount,
  removeBookfair,
  removeGiftCard,
  removePromoCode,
  TaxExempt,
} from '#/cart/calls/discountCalls';
import { isDropped, refusalText, settle } from '#/cart/cartError';
import { validateRemoveBookFair } from '#/cart/validators';
import { addEvent } from '#/core/analytics/addEvent';
import { LL_GIFT_REDEEMED } from '#/core/analytics/events';
import { useFormContext } from '#/core/holders/forms';
import type { ApiResponse } from '#/core/http/apiResponse';
import { validateAPIResponse } from '#/core/validation/validateAPIResponse';

/** The fields of the discounts form, at which a refusal is told. */
export type DiscountField = 'PromotionCode' | 'GiftCardCode' | 'PinCode' | 'BookfairId' | 'taxExemption';

export const showDiscountError = (field: DiscountField, error: string) =>
  useFormContext.getState().setformErrorMessagesAction(DISCOUNTS_FORM, field, error);
export const clearDiscountError = (field: DiscountField) =>
  useFormContext.getState().clearFormErrorMessagesAction(DISCOUNTS_FORM, field);

const judgeReply = (response: ApiResponse) => validateAPIResponse({ response });

/**
 * Changes what is applied to the order, and gives whether that worked. The order is loaded anew before: after a refusal too,
 * since nobody knows what it holds when the answer was lost.
 */
async function change(field: DiscountField, call: Promise<ApiResponse>, judge = judgeReply) {
  const reply = await settle(call);
  if (isDropped(reply)) return false;
  const judged = judge(reply);
  if (!judged.success) showDiscountError(field, refusalText(reply, judged));
  await useCartContext.getState().refreshCart({ isQuiet: !judged.success });
  return judged.success;
}

export const addPromoCodeAction = (couponCode: string) => change('PromotionCode', addPromoCode(couponCode));
export const removePromoCodeAction = (couponCode: string) => change('PromotionCode', removePromoCode(couponCode));

export async function addGiftCardAction(giftCardNumber: string, pin: string) {
  const isApplied = await change('GiftCardCode', addGiftCard(giftCardNumber, pin));
  if (isApplied) addEvent(LL_GIFT_REDEEMED, { giftCardNumber: giftCardNumber.slice(-4) });
  // The blank gives the field a red border without a second text.
  else showDiscountError('PinCode', ' ');
  return isApplied;
}

/** Pays with a gift card that the account keeps. */
export const redeemCardFromAccountAction = (savedGiftcardIndex: number) =>
  change('GiftCardCode', redeemFromAccount(String(savedGiftcardIndex)));
export const removeGiftCardAction = (paymentGroupId: string) => change('GiftCardCode', removeGiftCard(paymentGroupId));

export const TaxExemptAction = (isExempt: boolean) => change('taxExemption', TaxExempt(isExempt ? 'true' : 'false'));

export const addBookfairIdAction = (bookFairID: string) => change('BookfairId', addBookfairId(bookFairID));
export const removeBookfairIdAction = () => change('BookfairId', removeBookfair(), validateRemoveBookFair);
