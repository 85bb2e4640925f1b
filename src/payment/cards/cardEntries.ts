import { digitsIn } from '#/core/text/digits';
import { kindOfNumber } from '#/payment/processor/cardTypes';
import type { SavedCreditCard } from '#/payment/savedCards';
import type { FormRules } from '#/ui/fields/formTypes';

/** What the customer types of a card: the number without blanks, the expiry as up to four digits. */
export type CardEntries = { name: string; number: string; expiry: string; cvv: string };

export const nothingTyped: CardEntries = { name: '', number: '', expiry: '', cvv: '' };

export const CARD_FORM = 'ShopAddPaymentCard';

/** The gateway names the fields in the same way when it refuses a card. */
export const cardFieldIds = {
  name: 'nameOnCardMissing',
  number: 'emptyCreditCardNumber',
  expiry: 'emptyExpirationMonth',
  cvv: 'cvvMissing',
} satisfies Record<keyof CardEntries, string>;

/** Where the gateway's refusal of a billing address shows. */
export const BILLING_FIELD = 'shippingError';

/** Whether a card is still good is for the gateway to say. */
export const cardRules: FormRules<CardEntries> = {
  name: ({ name }) => !name && 'Cardholder Name is required',
  number: ({ number }) => !checkCardNo(number) && 'Valid Credit / Debit Card Number is required',
  expiry: ({ expiry }) => !expiry && 'Expiration Date is required',
  cvv: ({ cvv }) => !cvv && 'Valid CVV is required',
};

/** Whether a card can have this number, by its check digit. */
export function checkCardNo(number: string) {
  if (!/^\d+$/.test(number) || /^0+$/.test(number)) return false;
  const values = [...number].reverse().map((digit, place) => Number(digit) * (place % 2 ? 2 : 1));
  return values.reduce((sum, value) => sum + (value > 9 ? value - 9 : value), 0) % 10 === 0;
}

/** What the number becomes by an edit of the text that shows it. */
export const typeNumber = (text: string, longest: number) => text.replace(/[\s-]/g, '').slice(0, longest);

/** In groups, as it is printed on the card. */
export function showNumber(number: string) {
  const groups = kindOfNumber(number) === 'american_express' ? [4, 10, 20] : [4, 8, 12, 16, 20];
  return groups
    .map((end, index) => number.slice(groups[index - 1] ?? 0, end))
    .filter(Boolean)
    .join(' ');
}

/** What the expiry becomes by an edit of the text that shows it. */
export function typeExpiry(expiry: string, text: string) {
  const typed = digitsIn(text);
  // No month begins with these, in whatever way the date got here.
  const digits = /^[2-9]/.test(typed) ? `0${typed}` : typed;
  // Phones and browsers may fill in the whole year.
  if (/^\d\d20\d\d$/.test(digits)) return digits.slice(0, 2) + digits.slice(4);
  if (digits.length > 4) return expiry;
  // One sign less, and the same digits: something between them was deleted, and the key shall not seem dead. A date that is
  // filled in once more lacks none of the signs, or several.
  const isDeletion = digits === expiry && text.length === showExpiry(expiry).length - 1;
  return isDeletion ? digits.slice(0, 1) : digits;
}

/** "1", "12 / ", "12 / 27" */
export const showExpiry = (expiry: string) =>
  expiry.length < 2 ? expiry : `${expiry.slice(0, 2)} / ${expiry.slice(2)}`;

/** "0727" for July 2027. A guest's card of a placed order has no date. */
export const expiryOf = ({ creditCardExpMo: month, creditCardExpYr: year }: SavedCreditCard) =>
  month && month.padStart(2, '0') + year.slice(-2);

export const monthOf = (expiry: string) => expiry.slice(0, 2);
export const yearOf = (expiry: string) => `20${expiry.slice(2)}`;

export const typeCvv = (text: string) => digitsIn(text);

/** American Express prints four digits, all others three. Phones fill in number and code at once. */
export const cvvLengthOf = (number: string) => (number === '' || number.startsWith('3') ? 4 : 3);
