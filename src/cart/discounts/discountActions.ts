/*
 * Changes the discounts of an order: coupon, gift cards, tax exemption and book fair. The exported
 * actions differ in the request they send and in how they recognise its result in the cart, and
 * they hand both to one shared function. That function runs the change against the cart store and
 * puts a refusal at its field in the form store. Callers get just true or false, and read the rest
 * from the stores.
 */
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
import { changeDiscounts } from '#/cart/operations/acceptedChanges';
import { changeOrder, leadHomeIfRefused } from '#/cart/operations/changeOrder';
import type { CartDiscounts } from '#/cart/order/cartData';
import { addEvent } from '#/core/analytics/addEvent';
import { LL_GIFT_REDEEMED } from '#/core/analytics/events';
import { problemOf } from '#/core/change';
import { useFormContext } from '#/core/holders/forms';
import type { ApiResponse } from '#/core/http/apiResponse';
import { useCustomer } from '#/customer/customer';

/** The fields of the discounts form, at which a refusal is told. */
type DiscountField = 'PromotionCode' | 'GiftCardCode' | 'PinCode' | 'BookfairId' | 'taxExemption';

/**
 * Goes through getState instead of a hook, so it can be called from actions and event handlers.
 */
export const showDiscountError = (field: DiscountField, error: string) =>
  useFormContext.getState().setformErrorMessagesAction(DISCOUNTS_FORM, field, error);
export const clearDiscountError = (field: DiscountField) =>
  useFormContext.getState().clearFormErrorMessagesAction(DISCOUNTS_FORM, field);

type DiscountChange = {
  /** The first learns why it failed, the others are marked with it. */
  fields: [DiscountField, ...DiscountField[]];
  /**
   * Runs leadHomeIfRefused on the outcome before an error is shown. Only the removal of the book
   * fair sets it.
   */
  leadsHomeWhenRefused?: boolean;
  send: () => Promise<ApiResponse>;
  /**
   * Has to describe the wanted result and not the act: for a removal it is true once the thing is
   * gone.
   */
  isMade: (discounts: CartDiscounts) => boolean;
  /** What stands there once it is made. Of a card that has come to pay, only the order itself can tell. */
  made?: (discounts: CartDiscounts) => Partial<CartDiscounts>;
};

/** Changes what is applied to the order, and gives whether that worked. The order has been loaded anew by then. */
async function change({ fields: [field, ...marked], leadsHomeWhenRefused, send, isMade, made }: DiscountChange) {
  const { kind } = await changeOrder(useCartContext, {
    send,
    isMade: ({ cartData }) => isMade(cartData.discounts),
    onOutcome(outcome) {
      const { discounts } = useCartContext.getState().cartData;
      // An accepted change can be absent from the cart, for instance when the reload fails. Then
      // the expected result is written in, so 'SAVE' shows although the order wasn't loaded. If
      // isMade already holds, the cart's own version stays. Adding a gift card has no made, so
      // nothing is written for it.
      if (outcome.kind === 'done' && made && !isMade(discounts)) changeDiscounts(useCartContext, made(discounts));
      if (leadsHomeWhenRefused) leadHomeIfRefused(outcome);
      // A cancelled change has no problem text, so it leaves no error, though the action still
      // gives false.
      const problem = problemOf(outcome, 'Something went wrong');
      if (!problem) return;
      showDiscountError(field, problem);
      // The blank gives a field its red border without a second text.
      for (const other of marked) showDiscountError(other, ' ');
    },
  });
  return kind === 'done';
}

/**
 * The typed code is trimmed and case is ignored, so 'save ' matches 'SAVE'.
 */
const isCoupon = (code: string) => (discounts: CartDiscounts) =>
  discounts.promoCode.code.toUpperCase() === code.trim().toUpperCase();

export const addPromoCodeAction = (couponCode: string) =>
  change({
    fields: ['PromotionCode'],
    send: () => addPromoCode(couponCode),
    isMade: isCoupon(couponCode),
    made: () => ({ promoCode: { code: couponCode.trim() } }),
  });

export const removePromoCodeAction = (couponCode: string) =>
  change({
    fields: ['PromotionCode'],
    send: () => removePromoCode(couponCode),
    // A different coupon in its place counts as removed too, so made empties the code only while
    // the old one still stands.
    isMade: (discounts) => !isCoupon(couponCode)(discounts),
    made: () => ({ promoCode: { code: '' } }),
  });

const isPaidBy = (number?: string) => (discounts: CartDiscounts) =>
  discounts.giftCards.some(({ giftCardNumber }) => giftCardNumber === number);

export async function addGiftCardAction(giftCardNumber: string, pin: string) {
  const isApplied = await change({
    fields: ['GiftCardCode', 'PinCode'],
    send: () => addGiftCard(giftCardNumber, pin),
    isMade: isPaidBy(giftCardNumber),
  });
  // Clears the errors of the whole discounts form, so the blank mark at the PIN goes as well. The
  // event gets just the last four characters of the number.
  if (isApplied) {
    useFormContext.getState().clearFormErrorMessagesAction(DISCOUNTS_FORM);
    addEvent(LL_GIFT_REDEEMED, { giftCardNumber: giftCardNumber.slice(-4) });
  }
  return isApplied;
}

/** Pays with a gift card that the account keeps. */
export function redeemCardFromAccountAction(savedGiftcardIndex: number) {
  // The request goes by index, but a paying card is recognised by its number, so the number is
  // looked up in the profile first.
  const cards = useCustomer.getState().atgProfile?.giftCards;
  const card = cards?.find(({ giftCardIndex }) => giftCardIndex === savedGiftcardIndex);
  return change({
    fields: ['GiftCardCode'],
    send: () => redeemFromAccount(String(savedGiftcardIndex)),
    isMade: isPaidBy(card?.giftCardNumber),
  });
}

export const removeGiftCardAction = (paymentGroupId: string) =>
  change({
    fields: ['GiftCardCode'],
    send: () => removeGiftCard(paymentGroupId),
    // Goes by payment id and not by card number. With p1 and p2 on the order, removing p1 leaves
    // p2 alone.
    isMade: ({ giftCards }) => giftCards.every(({ paymentId }) => paymentId !== paymentGroupId),
    made: ({ giftCards }) => ({ giftCards: giftCards.filter(({ paymentId }) => paymentId !== paymentGroupId) }),
  });

export const TaxExemptAction = (isExempt: boolean) =>
  change({
    fields: ['taxExemption'],
    // The call takes the flag as text, while the cart holds a boolean.
    send: () => TaxExempt(isExempt ? 'true' : 'false'),
    isMade: ({ taxExempt }) => taxExempt.value === isExempt,
    made: () => ({ taxExempt: { value: isExempt } }),
  });

export const addBookfairIdAction = (bookFairID: string) =>
  change({
    fields: ['BookfairId'],
    send: () => addBookfairId(bookFairID),
    // Compared exactly, unlike a coupon: case and spaces count.
    isMade: ({ bookfairId }) => bookfairId.code === bookFairID,
    made: () => ({ bookfairId: { code: bookFairID } }),
  });

export const removeBookfairIdAction = () =>
  change({
    fields: ['BookfairId'],
    leadsHomeWhenRefused: true,
    send: removeBookfair,
    // The order holds a single id, so the removal names none and looks for the empty code.
    isMade: ({ bookfairId }) => bookfairId.code === '',
    made: () => ({ bookfairId: { code: '' } }),
  });
