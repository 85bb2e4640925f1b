/*
 * Pins down how card codes and typed digits are read. The readers in cardTypes have their own
 * lists of codes, so a code that one of them knows may fall back in another.
 */
import { cards } from '#/ui/assets/cards';
import {
  doesMatchAmericanExpressCard,
  getWPPaymentCardType,
  kindOfNumber,
  paymentCardIconParser,
  paymentCardName,
  paymentCardType,
} from './cardTypes';

// `ax` shows the difference: the spoken name and the gateway type know it, the icon and the type
// before the digits don't. `undefined` takes all four fallbacks.
test.each([
  ['MC', 'mastercard', 'Mastercard', 'Master Card', 'masterCard'],
  ['Visa', 'visa', 'Visa', 'VISA card', 'visa'],
  ['AMEX', 'amex', 'American Express', 'default card', 'visa'],
  ['ax', 'default', 'Card', 'AMAX card', 'americanExpress'],
  ['master card', 'mastercard', 'Card', 'default card', 'visa'],
  ['mastercard', 'mastercard', 'Mastercard', 'Master Card', 'visa'],
  ['jc', 'default', 'Card', 'default card', 'jcb'],
  [undefined, 'default', 'Card', 'default card', 'visa'],
] as const)('a card of the type %s', (code, icon, type, name, gatewayType) => {
  expect(paymentCardIconParser(code)).toBe(cards[icon]);
  expect([paymentCardType(code), paymentCardName(code), getWPPaymentCardType(code)]).toEqual([type, name, gatewayType]);
});

test('every code of an American Express card asks for its longer security code', () => {
  expect(['amex', 'AmericanExpress', 'ax', 'american_express'].map(doesMatchAmericanExpressCard)).not.toContain(false);
  expect(doesMatchAmericanExpressCard()).toBe(false);
});

// `5` alone stays `default`, since the pattern wants a second digit from 1 to 5; `2221` is settled
// by its first two digits.
test.each([
  ['', 'default'],
  ['4', 'visa'],
  ['5', 'default'],
  ['55', 'master'],
  ['2221', 'master'],
  ['37', 'american_express'],
  ['6011', 'discover'],
])('while "%s" is typed, the card shows as %s', (number, kind) => expect(kindOfNumber(number)).toBe(kind));
