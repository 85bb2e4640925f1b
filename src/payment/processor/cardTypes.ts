import { cards } from '#/ui/assets/cards';

// The gateway, the card processor and the saved cards name the same network differently, and each reading below knows
// the codes that can reach it. Upper and lower case are the same to all.

type Reading<Value> = { codes: string[]; value: Value }[];

function read<Value>(reading: Reading<Value>, code: string | undefined, other: Value): Value {
  const known = code?.toLowerCase() ?? '';
  return reading.find(({ codes }) => codes.includes(known))?.value ?? other;
}

/** The kinds of card that the forms show as accepted, in this order. */
export const CARD_TYPES_LIST = ['american_express', 'master', 'discover', 'visa', 'default'] as const;
export type CardKind = (typeof CARD_TYPES_LIST)[number];

/** The picture of a card's network. */
export const paymentCardIconParser = (code?: string) =>
  read(
    [
      { codes: ['master', 'mastercard', 'master card', 'mc'], value: cards.mastercard },
      { codes: ['visa', 'vi'], value: cards.visa },
      { codes: ['american_express', 'americanexpress', 'amex'], value: cards.amex },
      { codes: ['discover', 'di'], value: cards.discover },
    ],
    code,
    cards.default,
  );

/** Stands before a card's last digits. */
export const paymentCardType = (code?: string) =>
  read(
    [
      { codes: ['master', 'mastercard', 'mc'], value: 'Mastercard' },
      { codes: ['visa', 'vi'], value: 'Visa' },
      { codes: ['american_express', 'americanexpress', 'amex'], value: 'American Express' },
      { codes: ['discover', 'di'], value: 'Discover' },
    ],
    code,
    'Card',
  );

/** What a screen reader says for a card's picture. */
export const paymentCardName = (code?: string) =>
  read(
    [
      { codes: ['master', 'mastercard', 'mc'], value: 'Master Card' },
      { codes: ['visa', 'vi'], value: 'VISA card' },
      { codes: ['american_express', 'americanexpress', 'ax'], value: 'AMAX card' },
      { codes: ['discover', 'di'], value: 'Discover card' },
    ],
    code,
    'default card',
  );

/** The type that the gateway takes with a card registered at the processor. Whatever else there is counts as Visa. */
export const getWPPaymentCardType = (code?: string) =>
  read(
    [
      { codes: ['master', 'mc'], value: 'masterCard' },
      { codes: ['american_express', 'americanexpress', 'ax'], value: 'americanExpress' },
      { codes: ['dc'], value: 'dinersClub' },
      { codes: ['discover', 'di'], value: 'discover' },
      { codes: ['jc'], value: 'jcb' },
    ],
    code,
    'visa',
  );

/** These cards have a security code of four digits. */
export const doesMatchAmericanExpressCard = (code?: string) =>
  read([{ codes: ['amex', 'americanexpress', 'ax', 'american_express'], value: true }], code, false);

const firstDigits: [RegExp, CardKind][] = [
  [/^4/, 'visa'],
  [/^(5[1-5]|2[2-7])/, 'master'],
  [/^3[47]/, 'american_express'],
  [/^6(011|4[4-9]|5)/, 'discover'],
];

/** The kind of a card whose number is being typed, as soon as it shows. */
export const kindOfNumber = (number: string): CardKind =>
  firstDigits.find(([pattern]) => pattern.test(number))?.[1] ?? 'default';
