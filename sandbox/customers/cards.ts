import { randomInt } from 'node:crypto';
import { type AddressForm, makeDefault, readAddress } from './addresses';
import type { Card, Customer } from './customer';
import { addressRecord } from './records';

/** A card as the app's forms send it. Of its number, which the card processor has replaced, the last digits are left. */
export type CardForm = AddressForm & {
  creditCardNumber?: string;
  creditCardType?: string;
  nameOnCard?: string;
  creditCardExpirationMonth?: string;
  creditCardExpirationYear?: string;
  expirationMonth?: string;
  expirationYear?: string;
  makeAsDefault?: boolean;
};

const expiryIn = (form: CardForm) => ({
  month: form.creditCardExpirationMonth ?? form.expirationMonth ?? '',
  year: form.creditCardExpirationYear ?? form.expirationYear ?? '',
});

/** A card is good to the end of its month; months count from 0 here. */
const isGood = ({ month, year }: { month: string; year: string }) =>
  new Date(Number(year), Number(month), 1) > new Date();

/** Null when a part of it is missing or it has expired. */
export function readCard(form: CardForm): Card | null {
  const billingAddress = readAddress(form);
  const lastDigits = form.creditCardNumber?.slice(-4);
  const expiry = expiryIn(form);
  if (!billingAddress || !lastDigits || !isGood(expiry)) return null;
  const type = form.creditCardType ?? 'visa';
  return {
    id: `cc${randomInt(1e6, 1e7)}`,
    nickname: `${type} ${lastDigits}`,
    isDefault: form.makeAsDefault ?? false,
    type,
    lastDigits,
    nameOnCard: form.nameOnCard ?? '',
    ...expiry,
    billingAddress,
  };
}

/** Whether the card took the new expiry date and billing address. */
export function changeCard(card: Card, form: CardForm) {
  const expiry = expiryIn(form);
  if (!isGood(expiry)) return false;
  Object.assign(card, expiry, { billingAddress: readAddress(form) ?? card.billingAddress });
  return true;
}

export function keepCard(customer: Customer, card: Card) {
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
