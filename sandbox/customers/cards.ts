/*
 * Turns the app's card forms into stored cards, and stored cards back into the record that the app
 * reads. readCard and changeCard share the expiry check and answer with a refusal instead of
 * throwing. readCard only builds a card; it joins the account once keepCard is called with it,
 * while changeCard works on the stored card itself.
 */
import { randomInt } from 'node:crypto';
import { typeOfNetwork } from '../payment/cardNumbers';
import { cardBehind, type ProtectedCard } from '../payment/cardProtection';
import { type AddressForm, makeDefault, readAddress } from './addresses';
import type { Refusal } from './checks';
import type { Card, Customer } from './customer';
import { addressRecord } from './records';

/** A card as the app's forms send it. Its number has been protected on the way. */
export type CardForm = AddressForm &
  ProtectedCard & {
    nameOnCard?: string;
    creditCardExpirationMonth?: string;
    creditCardExpirationYear?: string;
    expirationMonth?: string;
    expirationYear?: string;
    makeAsDefault?: boolean;
  };

/**
 * Only an absent field gives way to the next name: an empty creditCardExpirationMonth still hides
 * expirationMonth. With neither sent the result is '', which expiryRefusal turns down.
 */
const expiryIn = (form: CardForm) => ({
  month: form.creditCardExpirationMonth ?? form.expirationMonth ?? '',
  year: form.creditCardExpirationYear ?? form.expirationYear ?? '',
});

/** The app chooses the field by the code. */
function expiryRefusal(form: CardForm): Refusal | null {
  const { month, year } = expiryIn(form);
  // Takes "9", "09" and "12", but not "0" or "13". The text is stored as it was typed, so "9"
  // stays "9".
  if (!/^(0?[1-9]|1[0-2])$/.test(month)) {
    return { code: 'invalidExpirationMonth', message: 'Please enter a valid expiration month' };
  }
  if (!/^20\d\d$/.test(year)) {
    return { code: 'invalidExpirationYear', message: 'Please enter a valid expiration year' };
  }
  // A card is good to the end of its month; months count from 0 here.
  const isGood = new Date(Number(year), Number(month), 1) > new Date();
  // Month "09" of 2027 gives 1 October 2027, local time, so the card is good through 30 September.
  // Month "12" runs over into January of the next year, which Date works out by itself.
  return isGood ? null : { code: 'creditcardnotValidOrExpired', message: 'This card has expired' };
}

/** The new card, or why there is none. */
export function readCard(form: CardForm, savedCards: Card[] = []): Card | Refusal {
  const known = cardBehind(form);
  if (!known) return { code: 'creditcardnotValid', message: 'Please enter a valid card number' };
  const refusal = expiryRefusal(form);
  if (refusal) return refusal;
  const billingAddress = readAddress(form);
  if (!billingAddress) return { code: 'shippingError', message: 'Please complete your billing address' };

  const { lastDigits } = known;
  const type = typeOfNetwork(known.network);
  const nickname = `${type} ${lastDigits}`;
  // A saved card holds no full number, so the nickname, such as "visa 1111", decides what counts
  // as the same card. Without savedCards this check finds nothing.
  if (savedCards.some((card) => card.nickname === nickname)) {
    return { code: 'duplicateCreditcard', message: 'This card is already saved on your account' };
  }
  return {
    id: `cc${randomInt(1e6, 1e7)}`,
    nickname,
    isDefault: form.makeAsDefault ?? false,
    type,
    lastDigits,
    nameOnCard: form.nameOnCard ?? '',
    ...expiryIn(form),
    billingAddress,
  };
}

/** Gives a card another expiry date and billing address, or says why not. */
export function changeCard(card: Card, form: CardForm): Refusal | null {
  // A refusal leaves the card as it was. Otherwise it is changed in place, so the customer's list
  // shows it at once; a form without a readable address keeps the old one.
  const refusal = expiryRefusal(form);
  if (!refusal) Object.assign(card, expiryIn(form), { billingAddress: readAddress(form) ?? card.billingAddress });
  return refusal;
}

export function keepCard(customer: Customer, card: Card) {
  // The push has to come first: the length then counts the new card, so 1 means that it is the
  // only one, and it becomes the default even if the form didn't ask for that.
  customer.cards.push(card);
  if (card.isDefault || customer.cards.length === 1) makeDefault(customer.cards, card);
}

export const cardRecord = ({ id, nickname, type, lastDigits, ...card }: Card) => ({
  creditCardId: id,
  creditCardNickName: nickname,
  creditCardType: type,
  displayNumber: lastDigits,
  defaultPayment: card.isDefault,
  nameOnCard: card.nameOnCard,
  creditCardExpMo: card.month,
  creditCardExpYr: card.year,
  billingAddress: addressRecord(card.billingAddress),
});
